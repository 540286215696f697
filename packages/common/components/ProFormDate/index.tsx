/*
 * Binds a pressable field to one form value and lets the person change it in a `DateSheet`. The
 * form holds the day; the only state here is whether the sheet is open. Confirming writes the day
 * and then closes, cancelling only closes, and both report a blur to the form. A message from the
 * field's rules appears under the field.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {dateFormat} from '@tamo/core/dates'
import {textIn} from '@tamo/core/utilities'
import {colors} from '@tamo/theme/constants'
import {useState} from 'react'
import type {Control, FieldValues, Path, RegisterOptions} from 'react-hook-form'
import {Pressable, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {DateSheet} from '../../blocks/DateSheet'
import {useBoundField} from '../../blocks/useBoundField'
import {ProText} from '../ProText'

type ProFormDateProps<Fields extends FieldValues> = {
  name: Path<Fields>
  /** May be left out inside a form provider. */
  control?: Control<Fields>
  /**
   * The options left out are those that a controller's rules do not take.
   */
  rules?: Omit<RegisterOptions<Fields, Path<Fields>>, 'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'>
  title?: string
  placeholder?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A day of a form, "YYYY-MM-DD". */
export function ProFormDate<Fields extends FieldValues>({
  name,
  control,
  rules,
  title = '选择日期',
  placeholder = '请选择',
  disabled = false,
  style,
}: ProFormDateProps<Fields>) {
  const {field, fieldState} = useBoundField(name, rules, control)
  const [open, setOpen] = useState(false)
  // A value that `dateFormat` turns into nothing is shown as plain text instead. An unset one
  // gives '', which brings up the placeholder and is also what the sheet gets as its start.
  const text = field.value ? dateFormat(field.value) || textIn(field.value) : ''

  // The sheet has no input that could lose focus, so its closing counts as the blur that marks the
  // field as touched.
  const close = () => {
    setOpen(false)
    field.onBlur()
  }
  const confirm = (day: string) => {
    // Before `close`, so that the form already holds the new day when the blur reaches it.
    field.onChange(day)
    close()
  }

  return (
    <>
      <Pressable
        style={[styles.field, style]}
        disabled={disabled}
        accessibilityRole="button"
        onPress={() => setOpen(true)}
      >
        <ProText numberOfLines={1} style={[styles.day, !text && styles.placeholder, disabled && styles.disabled]}>
          {text || placeholder}
        </ProText>
        <IconFont name="iconleft" size={14} color={colors.textGrey} style={styles.arrow} />
      </Pressable>
      {fieldState.error?.message ? <Text style={styles.error}>{fieldState.error.message}</Text> : null}
      <DateSheet visible={open} title={title} start={text} onCancel={close} onConfirm={confirm} />
    </>
  )
}
ProFormDate.displayName = 'ProFormDate'

/**
 * Only the day may shrink: a long text is cut to one line and the arrow keeps its size.
 */
const styles = StyleSheet.create({
  field: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  day: {...cs.fz14, flexShrink: 1, color: colors.black},
  placeholder: {color: colors.placeholderGrey},
  disabled: {color: colors.textGrey},
  arrow: {flexShrink: 0},
  error: {marginBottom: 4, color: colors.danger, fontSize: 12},
})
