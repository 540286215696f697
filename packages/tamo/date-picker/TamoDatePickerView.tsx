import type {DateRangeValue} from '@tamo/core/dates'
import type {GivenValue} from '@tamo/theme/entries'
import {colors, normalize} from '@tamo/theme/foundation'
import {Wheel, type WheelHandle} from '@tamo/theme/wheel'
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {DAY_FORMAT, dayjs} from './calendar'
import {generateYearlyData, getValue, isFuture, type PeriodType, rangeOf, wheelsAt} from './periods'

/** A day is one text, a longer period its first and its last day. */
export type DateChoice = string | DateRangeValue

/** `settle` takes what the wheels show right now, also while they still turn, and gives what that has chosen. */
export type DateViewHandle = {settle: () => DateChoice | undefined}

type TamoDatePickerViewProps = {
  ref?: Ref<DateViewHandle>
  type: PeriodType
  /** The wheels start at its first date, and again when `type` changes. */
  value?: readonly string[] | null
  onChange?: (choice: GivenValue) => void
  /** Days only: false refuses the choice. */
  onChangeBefore?: (values: string[]) => boolean
  /** Its year is the first on the wheel. */
  min?: string
  format?: string
}

const rowHeight = 44
const visibleRows = 5

type KnownChoice<Type> = {type: Type; onChange?: (choice: Type extends 'day' ? string : DateRangeValue) => void}

/** Wheels for a day, week, month, quarter or year that has begun. */
export function TamoDatePickerView<Type extends PeriodType>(
  props: Omit<TamoDatePickerViewProps, 'type' | 'onChange'> & KnownChoice<Type>,
): ReactNode
export function TamoDatePickerView(props: TamoDatePickerViewProps): ReactNode
export function TamoDatePickerView(props: TamoDatePickerViewProps) {
  return <Wheels key={props.type} {...props} />
}
TamoDatePickerView.displayName = 'TamoDatePickerView'

function Wheels({ref, type, value, onChange, onChangeBefore, min, format = DAY_FORMAT}: TamoDatePickerViewProps) {
  const [years] = useState(() => generateYearlyData(type, min))
  const withRows = (values: string[]) => wheelsAt(years, values).map(wheel => wheel.value)
  const [held, setHeld] = useState(() => withRows(getValue(type, value, format)))
  // Two wheels can come to rest before the first has been drawn.
  const latest = useRef(held)
  const handles = useRef<(WheelHandle | null)[]>([]).current
  const wheels = wheelsAt(years, held)

  function judge(values: string[]): {values: string[]; choice: DateChoice} | undefined {
    const future = isFuture(type, values)
    if (type !== 'day') return future ? undefined : {values, choice: rangeOf(type, values, format)}
    if (future) return {values: getValue(type), choice: dayjs().format(format)}
    return !onChangeBefore || onChangeBefore(values) ? {values, choice: values.join('-')} : undefined
  }

  function choose(turned: string[]) {
    const values = withRows(turned)
    const taken = String(values) === String(latest.current) ? undefined : judge(values)
    if (!taken) return undefined
    latest.current = taken.values
    setHeld(taken.values)
    onChange?.(taken.choice)
    return taken.choice
  }

  function rest(wheel: number, row: number) {
    const {entries, index} = wheels[wheel]
    choose(latest.current.map((value, other) => (other === wheel ? entries[row].value : value)))
    // A wheel follows only an index that changes.
    if (row !== index && latest.current[wheel] === held[wheel]) handles[wheel]?.scrollToIndex(index)
  }

  useImperativeHandle(ref, () => ({
    settle: () => choose(wheels.map(({entries, index}, wheel) => entries[handles[wheel]?.shownIndex() ?? index].value)),
  }))

  return (
    <View style={styles.wheels}>
      <View style={styles.band} />
      {wheels.map(({entries, index}, wheel) => (
        <Wheel
          key={wheel}
          ref={handle => {
            handles[wheel] = handle
          }}
          style={styles.wheel}
          rows={entries}
          rowHeight={rowHeight}
          visibleRows={visibleRows}
          index={index}
          onRest={row => rest(wheel, row)}
          renderRow={({label}) => (
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          )}
        />
      ))}
      <View pointerEvents="none" style={[styles.mask, styles.above]} />
      <View pointerEvents="none" style={[styles.mask, styles.below]} />
    </View>
  )
}

const beside = ((visibleRows - 1) / 2) * rowHeight

const styles = StyleSheet.create({
  wheels: {flexDirection: 'row', backgroundColor: '#fff'},
  wheel: {flex: 1},
  band: {
    position: 'absolute',
    top: beside,
    right: 0,
    left: 0,
    height: rowHeight,
    borderRadius: normalize(4),
    backgroundColor: '#F4F5F7',
  },
  label: {fontSize: normalize(16), color: colors.black, textAlign: 'center'},
  mask: {position: 'absolute', right: 0, left: 0, height: beside, backgroundColor: '#fff', opacity: 0.6},
  above: {top: 0},
  below: {bottom: 0},
})
