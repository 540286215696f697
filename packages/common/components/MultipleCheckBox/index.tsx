/*
 * Draws a square check box, either as a bare mark or as a control that takes presses. The control
 * and the mark read the same `checked` and `disabled`, and both leave it to the caller to keep the
 * tick.
 */
import {IconCheckMutipleFull, IconCheckMutipleNull} from '@tamo/common/assets/icons'
import {CheckPress} from '@tamo/theme/check-press'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CheckBoxProps} from '../CheckBox'

type MultipleCheckBoxProps = Omit<CheckBoxProps, 'size'>

/** The look alone, for a row that takes the presses itself. */
export function SquareMark({checked, disabled, containerStyle}: Omit<MultipleCheckBoxProps, 'onPress'>) {
  // This comes before `checked` is read, so a disabled mark is an empty box even when ticked.
  if (disabled) return <View style={[styles.disabled, containerStyle]} />
  if (!checked) return <IconCheckMutipleNull size={18} color="#ccc" />
  return <IconCheckMutipleFull size={18} style={containerStyle} />
}

/** Square; for any number of choices. */
export const MultipleCheckBox = memo(function MultipleCheckBox({
  onPress,
  accessibilityLabel,
  ...look
}: MultipleCheckBoxProps) {
  const {checked = false, disabled} = look
  return (
    <CheckPress checked={checked} disabled={disabled} accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <SquareMark {...look} />
    </CheckPress>
  )
})

/**
 * 14 wide plus a margin of 2 on each side makes 18, the size of the icons, so a row does not
 * shift.
 */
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
