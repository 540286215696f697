import {ThemedPortal} from '@tamo/tamo/theme'
import {useKeyboardAway, useSecondTap} from '@tamo/theme/floating'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {BottomModal, type BottomModalProps} from './BottomModal'
import {Sheet} from './Sheet'

export type BottomUpType = 'modal' | 'view' | 'portal'

type BottomUpProps = BottomModalProps & {
  /** A window of its own, a layer in the caller's view, or one above all screens. */
  type?: BottomUpType
  /** "view" only: as high as the window, whatever its parent. */
  fullScreen?: boolean
}

/** The bottom sheet under all pickers and action sheets. Its owner opens and closes it. */
export function BottomUp({type = 'modal', fullScreen = false, modalProps, ...sheet}: BottomUpProps) {
  const {height} = useWindowDimensions()
  useSecondTap(type === 'view' && Boolean(sheet.isVisible))
  useKeyboardAway(sheet.isVisible)
  if (type === 'modal') return <BottomModal {...sheet} modalProps={modalProps} />
  if (!sheet.isVisible) return null

  const layer = (
    <View
      style={[styles.layer, sheet.containerStyle, type === 'view' && fullScreen && {height}]}
      pointerEvents="box-none"
      aria-modal={type === 'view'}
    >
      <Sheet {...sheet} />
    </View>
  )
  return type === 'portal' ? <ThemedPortal onBack={sheet.onBackdropPress}>{layer}</ThemedPortal> : layer
}
BottomUp.displayName = 'BottomUp'

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 999,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
