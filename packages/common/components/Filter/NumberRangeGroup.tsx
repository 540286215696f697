/*
 * A filter field for a pair of numbers, lowest and highest, typed into two inputs. The form holds
 * the numbers, while a draft holds both texts during typing and is shown in their place. Each
 * accepted change updates the draft at once and the form after a pause; leaving an input, reset,
 * confirm and closing end the draft, and the inputs show the form's numbers again.
 */
import {toFixed} from '@tamo/core/numbers'
import {colors} from '@tamo/theme/constants'
import {Col, Grid} from '@tamo/theme/grid'
import {useState} from 'react'
import {useWatch} from 'react-hook-form'
import {StyleSheet, Text, TextInput, View} from 'react-native'
import {chipBox} from './Card'
import {asGroup, type GroupProps, useField} from './field'
import {Titled} from './ItemTitle'

type NumberPair = readonly (number | null | undefined)[]

type NumberRangeGroupProps = GroupProps & {defaultValue?: NumberPair | null; placeholder?: readonly string[]}

/**
 * Text without a digit is no number yet: `Number` would make 0 of "" and NaN of "-".
 */
const numberOf = (text: string) => (/\d/.test(text) ? Number(text) : undefined)

/**
 * Limits both the length of the typed text and the decimals shown.
 */
const DIGITS = 16

// Never "1e-7", which could not be edited.
const textOf = (value?: number | null) => ((value ?? '') === '' ? '' : toFixed(value, DIGITS).replace(/\.?0+$/, ''))

export const NumberRangeGroup = asGroup(function NumberRangeGroup(props: NumberRangeGroupProps) {
  const {formState, name, title, defaultValue, placeholder = ['请输入', '请输入']} = props
  const held = useWatch({control: formState.form.control, name}) as NumberPair | undefined
  // What is being typed, such as "1." or "-", which the numbers alone can't show.
  const [draft, setDraft] = useState<string[]>()
  const endDraft = () => setDraft(undefined)
  const {writeLater, flush} = useField(props, defaultValue, {onReset: endDraft, onOperation: endDraft})
  const texts = draft ?? [0, 1].map(end => textOf(held?.[end]))

  const type = (end: number, text: string) => {
    // Refused text leaves the draft alone, so the input keeps its former text. "-", "1." and ".5"
    // pass, "1e5" doesn't.
    if (!/^-?\d*\.?\d*$/.test(text)) return
    // Both ends are written together: "1." typed as the minimum beside an empty maximum gives the
    // draft ["1.", ""] and the value [1, undefined].
    const typed = end ? [texts[0], text] : [text, texts[1]]
    setDraft(typed)
    writeLater(typed.map(numberOf))
  }
  // The waiting value is written first, so that the inputs fall back to the new numbers and not to
  // the old ones.
  const leave = () => {
    flush()
    endDraft()
  }
  const input = (end: number, label: string) => (
    <TextInput
      accessibilityLabel={label}
      keyboardType="numeric"
      maxLength={DIGITS}
      placeholder={placeholder[end]}
      placeholderTextColor={colors.placeholderGrey}
      value={texts[end]}
      onChangeText={text => type(end, text)}
      onBlur={leave}
      style={styles.input}
    />
  )
  return (
    <Titled title={title}>
      <Grid gap={8}>
        <Col span={16}>
          <View style={chipBox}>
            {input(0, '最小值')}
            <Text style={styles.dash}>—</Text>
            {input(1, '最大值')}
          </View>
        </Col>
      </Grid>
    </Titled>
  )
})

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: 4,
    paddingVertical: 0,
    fontSize: 14,
    color: colors.black,
    textAlign: 'center',
  },
  dash: {color: colors.placeholderGrey},
})
