/*
 * Draws a small chip with one line of text inside a pressable frame. Colours follow `checked`,
 * faintness follows `disabled`, and the chip keeps no state of its own: a press only reaches the
 * caller's `onPress`, and the look changes when the caller passes new props. The width is either
 * fixed by the length of the text or that of the surrounding column.
 */
import {CheckPress} from '@tamo/theme/check-press'
import {colors} from '@tamo/theme/constants'
import {type PressableProps, StyleSheet, View} from 'react-native'
import {XText} from '../XText'

type XTagProps = Pick<PressableProps, 'onPress' | 'role'> & {
  text?: string | null
  checked?: boolean
  disabled?: boolean
  /** Margin on top. */
  mt?: number
  /** As wide as its column. */
  fillWidth?: boolean
}

export function XTag({text = '', checked = false, disabled, mt = 12, fillWidth, ...press}: XTagProps) {
  // The default covers only undefined, so a null text has to be caught here too.
  if (!text) return null
  // Counted in characters: four still get 75, five get 90. The margin of 5 on both sides comes on
  // top.
  const ownWidth = text.length > 4 ? 90 : 75
  return (
    <CheckPress
      {...press}
      checked={checked}
      disabled={disabled}
      style={[{marginTop: mt}, fillWidth ? styles.filling : styles.own, disabled && styles.disabled]}
    >
      <View style={[styles.chip, {width: fillWidth ? '100%' : ownWidth}, checked && styles.checked]}>
        <XText font999 white={checked} numberOfLines={1} style={styles.text}>
          {text}
        </XText>
      </View>
    </CheckPress>
  )
}

const styles = StyleSheet.create({
  own: {alignSelf: 'flex-start'},
  // Centred, or the chip's margin would push it out of its column.
  filling: {width: '100%', alignItems: 'center'},
  disabled: {opacity: 0.3},
  chip: {
    height: 26,
    margin: 5,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.font999,
    backgroundColor: colors.white,
  },
  checked: {borderColor: colors.primary, backgroundColor: colors.primary},
  text: {lineHeight: 22, textAlign: 'center'},
})
