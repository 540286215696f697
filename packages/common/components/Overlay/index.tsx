import {ModalWindow} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

export type OverlayProps = {
  isVisible: boolean
  /** The hardware back button counts as a press on the backdrop. */
  onBackdropPress?: () => void
  overlayStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box in the middle of the window, over a dimmed backdrop. */
export function Overlay({isVisible, onBackdropPress, overlayStyle, children}: OverlayProps) {
  return (
    <ModalWindow
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={isVisible}
      onRequestClose={onBackdropPress}
    >
      <Pressable style={styles.backdrop} onPress={onBackdropPress} tabIndex={-1} testID="backdrop" />
      <View style={styles.place} pointerEvents="box-none">
        <View style={[styles.box, overlayStyle]}>{children}</View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  box: {borderRadius: 15, overflow: 'hidden', backgroundColor: '#fff'},
})
