/*
 * Draws a square tick box that holds no state: a press reports the opposite of `checked` through
 * `onChange`, and the picture changes once the owner passes the new value back. The tick is made
 * of two rotated bars, not an icon.
 */
import {CheckPress} from '@tamo/theme/check-press'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {accent} from './accent'

type CheckboxProps = {
  checked?: boolean
  onChange?: (checked: boolean) => void
  disabled?: boolean
  size?: number
  activeColor?: string
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Later styles win, so the owner's `style` can override the size and even the colours of a ticked
 * box.
 */
export function Checkbox({
  checked = false,
  onChange,
  disabled = false,
  size = 16,
  activeColor = accent,
  accessibilityLabel,
  style,
}: CheckboxProps) {
  return (
    <CheckPress
      checked={checked}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onChange?.(!checked)}
      style={({pressed}) => [
        styles.box,
        {width: size, height: size},
        checked && {borderColor: activeColor, backgroundColor: activeColor},
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      {checked && <View style={[styles.bar, styles.short]} />}
      {checked && <View style={[styles.bar, styles.long]} />}
    </CheckPress>
  )
}

/**
 * The bars are placed in percent of the box, so the tick follows `size`, while its strokes stay 2
 * thick.
 */
const styles = StyleSheet.create({
  box: {borderWidth: 1, borderRadius: 2, borderColor: '#DDDDDD'},
  pressed: {opacity: 0.8},
  disabled: {opacity: 0.4},
  bar: {position: 'absolute', height: 2, backgroundColor: '#FFFFFF'},
  short: {width: '25%', bottom: '45%', left: '25%', transform: [{rotate: '45deg'}]},
  long: {width: '45%', bottom: '40%', right: '20%', transform: [{rotate: '-45deg'}]},
})
