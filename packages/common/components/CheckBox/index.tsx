import {IconNewChecked} from '@tamo/common/assets/icons'
import {CheckPress} from '@tamo/theme/check-press'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CheckBoxProps} from './types'

export type {CheckBoxProps} from './types'

/** What the drawing leaves empty on each side of its disc, as a share of the disc. */
const rimOfTick = 96 / 832

/** The look alone, for a row that takes the presses itself. */
export function CheckMark({checked, disabled, containerStyle, size = 16}: Omit<CheckBoxProps, 'onPress'>) {
  const box = {width: size, height: size}
  if (disabled) return <View style={[styles.disabled, box, containerStyle]} />
  if (!checked) return <View style={[styles.circle, box, {borderRadius: size / 2 || 8}, containerStyle]} />
  const {width} = StyleSheet.flatten([box, containerStyle])
  const disc = typeof width === 'number' ? width : size
  const rim = disc * rimOfTick
  return (
    <View style={[box, containerStyle]}>
      <IconNewChecked size={disc + 2 * rim} style={{margin: -rim}} />
    </View>
  )
}

/** Round; for one choice of several. */
export const CheckBox = memo(function CheckBox({onPress, accessibilityLabel, ...look}: CheckBoxProps) {
  const {checked = false, disabled} = look
  return (
    <CheckPress checked={checked} disabled={disabled} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <CheckMark {...look} />
    </CheckPress>
  )
})

const styles = StyleSheet.create({
  disabled: {borderWidth: 1, borderColor: '#c9cdd4', borderRadius: 9, backgroundColor: '#F2F3F5'},
  circle: {borderWidth: 1, borderColor: '#c9cdd4'},
})
