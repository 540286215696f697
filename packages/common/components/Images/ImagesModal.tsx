/*
 * Puts the picture viewer into a modal with a close button on top, and supplies a footer that
 * counts the pictures. The viewer's code comes through a dynamic import, with a spinner to show
 * meanwhile. Whether the modal is open is up to the caller, who has to change `visible` in
 * `onRequestClose`, or it stays open.
 */
import {later} from '@tamo/core/navigation'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {ActivityIndicator, type ModalProps, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ProModal} from '../ProModal'
import {CloseButton} from './CloseButton'
import type {ViewerProps} from './Viewer'

const Viewer = later(
  async () => (await import('./Viewer')).Viewer,
  () => <ActivityIndicator size="large" color={colors.white} style={styles.waiting} />,
)

export type ImagesModalProps = ViewerProps & {
  visible: boolean
  /** By the close button or the phone's back button. */
  onRequestClose(): void
  animationType?: ModalProps['animationType']
  /** Sheets that open over the pictures. */
  children?: ReactNode
}

/** The image viewer. It starts afresh at `imageIndex` when it opens, and when that changes. */
export function ImagesModal({visible, onRequestClose, animationType = 'fade', children, ...viewer}: ImagesModalProps) {
  // Stays above the early return, since a hook has to run on every render.
  const {top, left} = useSafeAreaInsets()
  // Rendering nothing unmounts the viewer, so its page and zoom are gone when it opens again.
  if (!visible) return null
  return (
    <ProModal visible animationType={animationType} onRequestClose={() => onRequestClose()}>
      <View style={styles.window}>
        <Viewer key={viewer.imageIndex} {...viewer} />
        <CloseButton style={{position: 'absolute', top, left}} onPress={onRequestClose} />
      </View>
      {children}
    </ProModal>
  )
}

/**
 * `imageIndex` counts from 0: the first of three pictures reads "1 / 3".
 */
export const ImageFooter = ({imageIndex, imagesCount}: {imageIndex: number; imagesCount: number}) => (
  <View style={styles.footer}>
    <Text style={styles.position}>{`${imageIndex + 1} / ${imagesCount}`}</Text>
  </View>
)

/** The `FooterComponent` for so many pictures. */
export const footerOf =
  (imagesCount: number) =>
  ({imageIndex}: {imageIndex: number}) => <ImageFooter imageIndex={imageIndex} imagesCount={imagesCount} />

const styles = StyleSheet.create({
  window: {flex: 1, backgroundColor: '#000'},
  waiting: {flex: 1},
  footer: {height: 64, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000077'},
  position: {color: '#FFF', fontSize: 17},
})
