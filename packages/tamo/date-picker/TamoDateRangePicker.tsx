/*
 * Draws chips for the usual date ranges and, with `customer`, one more chip that opens a date
 * picker. A quick chip goes through `chooseQuick`, a pair confirmed in the picker through
 * `chooseOwn`; both note the choice in state and then report it. `member` says which chip is
 * marked and `own` holds the person's pair, so a quick choice has to clear `own`.
 */
import type {DateRangeValue} from '@tamo/core/dates'
import type {GivenValue} from '@tamo/theme/entries'
import {normalize} from '@tamo/theme/foundation'
import {Col} from '@tamo/theme/grid'
import {type ComponentProps, type ReactNode, useState} from 'react'
import {StyleSheet} from 'react-native'
import {TamoSelector} from '../selector'
import {OptionButton} from '../selector/OptionButton'
import {coverWords} from '../text'
import {DAY_FORMAT, readDate} from './calendar'
import {
  coverDateRangeValue,
  coverDateRangeValueToString,
  DefaultDateRangeOptionsValue,
  hasDates,
  quickRanges,
} from './quickRanges'
import {TamoDatePicker} from './TamoDatePicker'

type Member = string | number
type SelectorProps<Params> = ComponentProps<typeof TamoSelector<Member, Params>>

export type TamoDateRangePickerProps<Params = undefined> = Omit<SelectorProps<Params>, 'value' | 'onChange'> & {
  /** Adds a chip for a range of the person's own. */
  customer?: boolean
  /** The chip that is chosen at first. */
  optionValue?: Member | null
  /** The person's own range at first. */
  date?: readonly string[] | null
  format?: string
  /** Gives the range of a quick chip in the picker's place. */
  getValueFromEvent?(member: Member): GivenValue
  /** Gets a pair of texts, or what `getValueFromEvent` gives. */
  onChange?: (range: GivenValue) => void
  children?: ReactNode
  /** Passed by forms, and ignored. */
  value?: unknown
  sperator?: string
}

const {CUSTOM} = DefaultDateRangeOptionsValue

/**
 * Without `getValueFromEvent` the first overload matches, and `onChange` may then be typed for a
 * pair alone.
 */
type PairPickerProps<Params> = Omit<TamoDateRangePickerProps<Params>, 'getValueFromEvent' | 'onChange'> & {
  getValueFromEvent?: undefined
  onChange?: (range: DateRangeValue) => void
}

/** Chips for the usual ranges. */
export function TamoDateRangePicker<Params = undefined>(props: PairPickerProps<Params>): ReactNode
export function TamoDateRangePicker<Params = undefined>(props: TamoDateRangePickerProps<Params>): ReactNode
/**
 * `value` and `sperator` are taken out here because `selector` is spread last below: a `value`
 * left in it would replace `member` as the marked chip.
 */
export function TamoDateRangePicker<Params = undefined>({
  option,
  span = 6,
  customer = false,
  optionValue,
  date,
  format = DAY_FORMAT,
  getValueFromEvent,
  onChange,
  children,
  value: _value,
  sperator: _sperator,
  ...selector
}: TamoDateRangePickerProps<Params>) {
  const [member, setMember] = useState(optionValue)
  // A pair such as ['', ''] counts as none, so the chip keeps its plain label and single width.
  const [own, setOwn] = useState(hasDates(date) ? date : undefined)
  const [open, setOpen] = useState(false)

  function chooseQuick(chosen: Member) {
    setMember(chosen)
    setOwn(undefined)
    // A member outside `quickRanges` gives undefined here unless `getValueFromEvent` answers for
    // it.
    const range =
      typeof getValueFromEvent === 'function' ? getValueFromEvent(chosen) : coverDateRangeValue(chosen, {format})
    onChange?.(range)
  }

  function chooseOwn(pair: DateRangeValue) {
    setMember(CUSTOM)
    setOwn(pair)
    // Both ends are read back in `format` and widened to whole days: with "YYYY/MM/DD HH:mm:ss", 1
    // February to 4 March is told as 2024/02/01 00:00:00 and 2024/03/04 23:59:59. If either end
    // can't be read, nothing is told.
    const [start, end] = pair.map(text => readDate(text, format))
    if (start && end) onChange?.([start.startOf('day').format(format), end.endOf('day').format(format)])
  }

  const ownChip = (
    <Col span={own ? 2 * span : span}>
      <OptionButton
        chosen={member === CUSTOM}
        textStyle={styles.text}
        onPress={() => {
          // The chip is marked as soon as the picker opens, but `onChange` waits for a confirmed
          // pair.
          setMember(CUSTOM)
          setOpen(true)
        }}
      >
        {own ? coverDateRangeValueToString(own, {storedFormat: format}) : '自定义'}
      </OptionButton>
    </Col>
  )

  // With a `request` the quick ranges are held back, so that they don't stand in for its options.
  // Props in `selector` win over those written before it, `extra` and `textStyle` among them.
  return (
    <>
      <TamoSelector<Member, Params>
        option={selector.request ? undefined : (option ?? quickRanges)}
        span={span}
        value={member}
        textStyle={styles.text}
        extra={customer ? ownChip : null}
        onChange={chooseQuick}
        {...selector}
      />
      {coverWords(children)}
      <TamoDatePicker visible={open} value={own} format={format} onClose={() => setOpen(false)} onChange={chooseOwn} />
    </>
  )
}
TamoDateRangePicker.DefaultDateRangeOptionsValue = DefaultDateRangeOptionsValue

const styles = StyleSheet.create({
  text: {fontSize: normalize(12), fontWeight: 'normal'},
})
