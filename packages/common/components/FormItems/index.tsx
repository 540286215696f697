import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode, Ref} from 'react'
import {useController} from 'react-hook-form'
import {StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native'

export type FormFieldRecord = TextInputProps & {
  ref?: Ref<TextInput>
  name: string
  label: string
  /** Draws the red mark. */
  require?: boolean
  /** Stands at the right end. */
  unitComp?: ReactNode
}

function FormItem({name, label, require: marked, unitComp, first, ...props}: FormFieldRecord & {first: boolean}) {
  const {field} = useController({name})
  const readOnly = props.editable === false
  return (
    <View style={[styles.row, !first && styles.line]}>
      <Text aria-hidden style={styles.mark}>
        {marked ? '*' : ''}
      </Text>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        ref={field.ref}
        accessibilityLabel={label}
        placeholderTextColor={colors.placeholderGrey}
        tabIndex={readOnly ? -1 : undefined}
        style={[styles.input, readOnly && styles.readOnly]}
        value={String(field.value ?? '')}
        onChangeText={field.onChange}
        {...props}
      />
      {unitComp}
    </View>
  )
}

/** Labelled rows, each bound by its name to the form around. */
export const FormItems = ({data}: {data: FormFieldRecord[]}) =>
  data.map((record, place) => <FormItem key={record.name} first={!place} {...record} />)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: 50},
  line: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.lineGrey},
  mark: {width: 10, color: colors.danger, fontSize: TOKEN.font_size_4},
  label: {width: normalize(84), color: colors.black, fontSize: TOKEN.font_size_4},
  input: {flex: 1, minWidth: 0, height: '100%', padding: 0, color: colors.black, fontSize: TOKEN.font_size_4},
  readOnly: {color: colors.textGrey},
})
