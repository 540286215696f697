import {IconFont} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {dayWithin} from '@tamo/core/dates'
import {colors} from '@tamo/theme/constants'
import {useRef, useState} from 'react'
import {type Control, type FieldValues, type Path, type RegisterOptions, useController} from 'react-hook-form'
import {Pressable, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {BottomUp} from '../BottomUp'
import {DateWheels, type DateWheelsHandle} from '../DateWheels'
import {ProText} from '../ProText'
import {SheetHeader} from '../SheetHeader'

type ProFormDateProps<Fields extends FieldValues> = {
  name: Path<Fields>
  /** May be left out inside a form provider. */
  control?: Control<Fields>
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
  const {field, fieldState} = useController({name, control, rules})
  const [draft, setDraft] = useState<string>()
  const wheels = useRef<DateWheelsHandle>(null)

  const close = () => {
    setDraft(undefined)
    field.onBlur()
  }
  const confirm = () => {
    if (wheels.current) field.onChange(wheels.current.shownDay())
    close()
  }

  return (
    <>
      <Pressable
        style={[styles.field, style]}
        disabled={disabled}
        accessibilityRole="button"
        onPress={() => setDraft(dayWithin(field.value))}
      >
        <ProText
          numberOfLines={1}
          style={[styles.day, !field.value && styles.placeholder, disabled && styles.disabled]}
        >
          {field.value || placeholder}
        </ProText>
        <IconFont name="iconleft" size={14} color={colors.textGrey} style={styles.arrow} />
      </Pressable>
      {fieldState.error?.message ? <Text style={styles.error}>{fieldState.error.message}</Text> : null}
      <BottomUp isVisible={Boolean(draft)} bottomHeight={320} onBackdropPress={close}>
        <SheetHeader title={title} onCancel={close} onConfirm={confirm} />
        {draft ? <DateWheels ref={wheels} value={draft} onChange={setDraft} /> : null}
      </BottomUp>
    </>
  )
}
ProFormDate.displayName = 'ProFormDate'

const styles = StyleSheet.create({
  field: {minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  day: {...cs.fz14, flexShrink: 1, color: colors.black},
  placeholder: {color: colors.placeholderGrey},
  disabled: {color: colors.textGrey},
  arrow: {flexShrink: 0},
  error: {marginBottom: 4, color: colors.danger, fontSize: 12},
})
