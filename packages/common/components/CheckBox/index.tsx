import {IconNewChecked} from '@tamo/common/assets/icons'
import {CheckPress} from '@tamo/theme/check-press'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CheckBoxProps} from './types'

export type {CheckBoxProps} from './types'

/** What the drawing leaves empty on each side of its disc, as a share of the disc. */
const rimOfTick = 96 / 832

/** Round; for one choice of several. */
export const CheckBox = memo(function CheckBox({
  checked = false,
  disabled,
  onPress,
  containerStyle,
  size = 16,
  accessibilityLabel,
}: CheckBoxProps) {
  const box = {width: size, height: size}
  const {width} = StyleSheet.flatten([box, containerStyle])
  const disc = typeof width === 'number' ? width : size
  const rim = disc * rimOfTick
  return (
    <CheckPress checked={checked} disabled={disabled} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      {disabled ? (
        <View style={[styles.disabled, box, containerStyle]} />
      ) : checked ? (
        <View style={[box, containerStyle]}>
          <IconNewChecked size={disc + 2 * rim} style={{margin: -rim}} />
        </View>
      ) : (
        <View style={[styles.circle, box, {borderRadius: size / 2 || 8}, containerStyle]} />
      )}
    </CheckPress>
  )
})

const styles = StyleSheet.create({
  disabled: {borderWidth: 1, borderColor: '#c9cdd4', borderRadius: 9, backgroundColor: '#F2F3F5'},
  circle: {borderWidth: 1, borderColor: '#c9cdd4'},
})
