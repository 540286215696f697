import {Backdrop, ModalWindow} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

type OverlayProps = {
  isVisible: boolean
  /** The hardware back button counts as a press on the backdrop. */
  onBackdropPress?: () => void
  overlayStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box in the middle of the window, over a dimmed backdrop. */
export function Overlay({isVisible, onBackdropPress, overlayStyle, children}: OverlayProps) {
  return (
    <ModalWindow transparent animationType="fade" visible={isVisible} onRequestClose={onBackdropPress}>
      <Backdrop onPress={onBackdropPress} />
      <View style={styles.place} pointerEvents="box-none">
        <View style={[styles.box, overlayStyle]}>{children}</View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  box: {maxWidth: '100%', maxHeight: '100%', borderRadius: 15, overflow: 'hidden', backgroundColor: '#fff'},
})
