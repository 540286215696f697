import {useTyped} from '@tamo/tamo/held'
import {entriesIn, placesIn} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {XTag} from '../XTag'
import {afterPress, type ChoiceProps, holds, labelOf} from './choice'

type XTagSelectProps<Choice> = ChoiceProps<Choice> & {
  onChange?: (choice: Choice, index: number) => void
  fieldName?: string
  colNumber?: number
  /** Follow the chips in their row. */
  children?: ReactNode
}

/** Between two columns, in percent. */
const GAP = 3.75

export function XTagSelect<Choice>({
  field: given,
  value,
  isMultiple,
  onChange,
  fieldName = 'name',
  fieldValue = 'value',
  colNumber = 4,
  children,
}: XTagSelectProps<Choice>) {
  const field = entriesIn(given)
  const [latest, note] = useTyped(value)
  const {width} = useWindowDimensions()
  // A hair less: on some phones the rounded columns come to more than the whole, and the last would wrap.
  const column = `${(100 - GAP * (colNumber - 1)) / colNumber - 0.001}%` as const
  const fillWidth = field.length > colNumber - 2
  // A chip of its own width may need more than a column of a narrow phone.
  const cell = fillWidth ? {width: column} : {minWidth: column}

  function press(itemValue: unknown, index: number) {
    const next = afterPress(latest.current, itemValue, isMultiple)
    note(next)
    onChange?.(next, placesIn(given)[index])
  }

  return (
    <View style={[styles.grid, {width}]}>
      {field.map((item, index) => {
        const text = labelOf(item, fieldName)
        if (!text) return null
        return (
          // Where one is removed, the finger must not find the next behind the same button.
          <View key={`${index} ${item[fieldValue]}`} style={[cell, (index + 1) % colNumber !== 0 && styles.spaced]}>
            <XTag
              role={isMultiple ? 'checkbox' : 'radio'}
              text={text}
              fillWidth={fillWidth}
              checked={holds(value, item[fieldValue], isMultiple)}
              onPress={() => press(item[fieldValue], index)}
            />
          </View>
        )
      })}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: {maxWidth: '100%', marginTop: -12, flexDirection: 'row', flexWrap: 'wrap'},
  spaced: {marginRight: `${GAP}%`},
})
