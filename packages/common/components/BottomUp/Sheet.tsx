import {whichPhone} from '@tamo/phone/device'
import {Backdrop} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {KeyboardSpacer, type KeyboardSpacerProps} from '../KeyboardSpacer'
import {SlideUpView} from '../SlideUpView'
import {sheetHeight} from './height'

export type SheetProps = Omit<ViewProps, 'style'> & {
  isVisible?: boolean
  onBackdropPress?: () => void
  children?: ReactNode
  /** Height as a share of the window's. */
  percent?: number
  /** Height in units; wins over `percent`. */
  bottomHeight?: number
  boxStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  backdropStyle?: StyleProp<ViewStyle>
  /** Lifts the sheet over the keyboard. */
  adaptKeyboard?: boolean
  keyboardSpacerConfig?: KeyboardSpacerProps
  /** iOS: whether the ground under the sheet is white; any colour means yes. */
  iosSafeColor?: ColorValue
}

/** The panel and the backdrop after it, in whatever the sheet is drawn. */
export function Sheet({
  isVisible = false,
  onBackdropPress,
  children,
  percent = 0.8,
  bottomHeight,
  boxStyle,
  containerStyle,
  backdropStyle,
  adaptKeyboard = false,
  keyboardSpacerConfig,
  iosSafeColor = '#fff',
  ...wrapper
}: SheetProps) {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const isIos = whichPhone() === 'ios'
  const safeGround = isIos && iosSafeColor ? insets.bottom : 0
  return (
    <>
      <SlideUpView isVisible={isVisible}>
        <View
          {...wrapper}
          pointerEvents="box-none"
          style={[styles.wrapper, {paddingTop: insets.top, paddingBottom: isIos ? insets.bottom : 0}, containerStyle]}
        >
          <View
            style={[
              styles.box,
              {height: sheetHeight(window.height, percent, bottomHeight)},
              // Into the strip that an iPhone without a home button keeps free; others have none to hide it in.
              isIos && {bottom: -Math.min(30, insets.bottom)},
              boxStyle,
            ]}
          >
            {children}
          </View>
          {isIos ? null : <View style={[styles.underKeys, {height: insets.bottom}]} />}
        </View>
        {adaptKeyboard ? <KeyboardSpacer activeInAndroid {...keyboardSpacerConfig} /> : null}
      </SlideUpView>
      {safeGround ? <View style={[styles.safeGround, {height: safeGround}]} /> : null}
      <Backdrop style={[{bottom: safeGround}, backdropStyle]} onPress={onBackdropPress} />
    </>
  )
}

const styles = StyleSheet.create({
  // A tall sheet gives way to the keyboard, so that its head stays in the window.
  wrapper: {flexShrink: 1},
  box: {
    flexShrink: 1,
    paddingHorizontal: 14,
    paddingVertical: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
  },
  // The navigation keys of Android lie over the window: the panel stands above them.
  underKeys: {backgroundColor: '#fff'},
  safeGround: {position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: '#fff'},
})
