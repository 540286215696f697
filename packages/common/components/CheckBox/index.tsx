import {IconNewChecked} from '@tamo/common/assets/icons'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {type CheckBoxProps, CheckPress} from './CheckPress'

export type {CheckBoxProps} from './CheckPress'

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
  if (disabled) return <View style={[styles.disabled, box, containerStyle]} />
  return (
    <CheckPress checked={checked} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      {checked ? (
        <IconNewChecked size={size} style={containerStyle} />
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
