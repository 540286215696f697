import {IconCheckMutipleFull, IconCheckMutipleNull} from '@tamo/common/assets/icons'
import {CheckPress} from '@tamo/theme/check-press'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CheckBoxProps} from '../CheckBox'

/** Square; for any number of choices. */
export const MultipleCheckBox = memo(function MultipleCheckBox({
  checked = false,
  disabled,
  onPress,
  containerStyle,
  accessibilityLabel,
}: Omit<CheckBoxProps, 'size'>) {
  return (
    <CheckPress checked={checked} disabled={disabled} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      {disabled ? (
        <View style={[styles.disabled, containerStyle]} />
      ) : checked ? (
        <IconCheckMutipleFull size={18} style={containerStyle} />
      ) : (
        <IconCheckMutipleNull size={18} color="#ccc" />
      )}
    </CheckPress>
  )
})

const styles = StyleSheet.create({
  disabled: {
    width: 14,
    height: 14,
    margin: 2,
    borderWidth: 1,
    borderColor: '#E5E6EA',
    backgroundColor: '#F2F3F5',
  },
})
