import {Backdrop, ModalWindow} from '@tamo/theme/floating'
import {hasSetHeight, ScrollBox} from '@tamo/theme/scroll-box'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {withinWindow} from '../../blocks/openAlert/AlertBody'

type OverlayProps = {
  isVisible?: boolean
  /** The hardware back button counts as a press on the backdrop. */
  onBackdropPress?: () => void
  overlayStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box in the middle of the window, over a dimmed backdrop. Long content scrolls. */
export const Overlay = ({children, ...frame}: OverlayProps) => (
  <OverlayFrame {...frame}>
    <ScrollBox within={frame.overlayStyle}>{children}</ScrollBox>
  </OverlayFrame>
)

/** For dialogs of which only a part scrolls. */
export function OverlayFrame({isVisible = false, onBackdropPress, overlayStyle, children}: OverlayProps) {
  return (
    <ModalWindow transparent animationType="fade" visible={isVisible} onRequestClose={onBackdropPress}>
      <Backdrop onPress={onBackdropPress} />
      <View style={styles.place} pointerEvents="box-none">
        <View style={[styles.box, !hasSetHeight(overlayStyle) && withinWindow, overlayStyle]}>{children}</View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  box: {maxWidth: '100%', maxHeight: '100%', borderRadius: 15, overflow: 'hidden', backgroundColor: '#fff'},
})
