import {Backdrop, ModalWindow} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {SlideUpView} from '../../components/SlideUpView'

type RisingWindowProps = {
  visible: boolean
  /** Called for a press on the backdrop and for the hardware back button. */
  onBackdropPress?: () => void
  children?: ReactNode
}

/** Brings a dialog up into the middle of the window, over a dimmed backdrop. */
export function RisingWindow({visible, onBackdropPress, children}: RisingWindowProps) {
  const {height} = useWindowDimensions()
  return (
    <ModalWindow transparent animationType="none" visible={visible} onRequestClose={onBackdropPress}>
      <SlideUpView isVisible={visible}>
        <View style={[styles.place, {height}]} pointerEvents="box-none">
          {children}
        </View>
      </SlideUpView>
      <Backdrop onPress={onBackdropPress} />
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  // It gives way to the keyboard.
  place: {flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
})
