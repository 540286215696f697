/*
 * Draws the closing row of a dialog, with two equal buttons or confirm alone. Both go through
 * `DialogButton`, which adds the pressed look and passes each press through `once`. Styles are
 * layered from general to particular: the ground by scheme, the style for both buttons, the
 * corners, then the style of the one button, so a later one overrides an earlier one.
 */
import {baseTheme} from '@tamo/theme/base'
import {colors, normalize} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'

/**
 * Corners come as separate values because the row splits them: the left ones go to cancel, the
 * right ones to confirm.
 */
type Corners = Pick<
  ViewStyle,
  'borderTopLeftRadius' | 'borderTopRightRadius' | 'borderBottomLeftRadius' | 'borderBottomRightRadius'
>

/** What the button rows of all dialogs take. */
export type ButtonRowProps = Corners & {
  onCancel?: () => void
  onConfirm?: () => void
  hideCancel?: boolean
  cancelText?: string
  confirmText?: string
  /** "link" draws a line over the row. */
  variant?: string
  /**
   * In spite of its name it colours the ground of both buttons.
   */
  cancelColorScheme?: string
  /**
   * The line between the buttons, drawn on the cancel button; it goes when that button is hidden.
   */
  borderRightWidth?: number
  borderRightColor?: string
}

type DialogButtonsProps = ButtonRowProps & {
  style?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  cancelStyle?: StyleProp<ViewStyle>
  confirmStyle?: StyleProp<ViewStyle>
  cancelTextStyle?: StyleProp<TextStyle>
  confirmTextStyle?: StyleProp<TextStyle>
}

type ButtonProps = {text: string; onPress?: () => void; style: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle>}

/**
 * Widened to plain strings, so that a scheme can be looked up by whatever name a caller passes.
 */
const schemes: Record<string, Record<number, string>> = baseTheme.colors

/**
 * The pressed style comes last, so its grey shows over any ground the caller has set. `onPress`
 * may be missing; the button then still reacts to the finger but does nothing.
 */
function DialogButton({text, onPress, style, textStyle}: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={once(() => onPress?.())}
      style={({pressed}) => [styles.button, style, pressed && styles.pressed]}
    >
      <Text style={[styles.text, textStyle]} numberOfLines={1}>
        {text}
      </Text>
    </Pressable>
  )
}

/** The row that the dialogs end in: cancel on the left, confirm on the right, or confirm alone. */
export function DialogButtons({
  onCancel,
  onConfirm,
  hideCancel = false,
  cancelText = '取消',
  confirmText = '确认',
  variant,
  cancelColorScheme = 'white',
  borderRightWidth,
  borderRightColor = colors.lineGrey,
  borderTopLeftRadius,
  borderTopRightRadius,
  borderBottomLeftRadius,
  borderBottomRightRadius,
  style,
  buttonStyle,
  cancelStyle,
  confirmStyle,
  cancelTextStyle,
  confirmTextStyle,
}: DialogButtonsProps) {
  // In the "link" variant the buttons have no ground of their own and the white of the row shows
  // through. Otherwise it is shade 600 of the scheme, and an unknown scheme name gives no ground
  // instead of an error.
  const ground = {backgroundColor: variant === 'link' ? undefined : schemes[cancelColorScheme]?.[600]}
  // Confirm takes these too when cancel is hidden, since it then fills the row and must round all
  // four corners.
  const left = {borderTopLeftRadius, borderBottomLeftRadius}
  const right = {borderTopRightRadius, borderBottomRightRadius}
  return (
    <View style={[styles.row, variant === 'link' && styles.link, style]}>
      {hideCancel ? null : (
        <DialogButton
          text={cancelText}
          onPress={onCancel}
          style={[ground, buttonStyle, left, {borderRightWidth, borderRightColor}, cancelStyle]}
          textStyle={cancelTextStyle}
        />
      )}
      <DialogButton
        text={confirmText}
        onPress={onConfirm}
        style={[ground, buttonStyle, right, hideCancel && left, confirmStyle]}
        textStyle={confirmTextStyle}
      />
    </View>
  )
}

/**
 * `flex: 1` shares the row equally, and a lone confirm button gets all of it. The height is a
 * minimum, so larger text can make the row grow.
 */
const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', alignItems: 'center'},
  link: {borderTopWidth: 0.5, borderTopColor: colors.bgf0, backgroundColor: colors.white},
  button: {flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  pressed: {backgroundColor: colors.greyBg},
  text: {color: '#1F84FF', fontSize: normalize(16)},
})
