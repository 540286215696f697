/*
 * Shows date range and period pickers in sections that each keep what was picked in their own
 * state. One formatter turns that state into the note, whether a picker reported a single string
 * or a pair. The period section shares one period type between an inline view and a picker opened
 * by a button. The last two sections show how a stored range is fed back in and how custom chips
 * are turned into dates.
 */
import {dateFormat, dayjs} from '@tamo/core/dates'
import {
  coverDateRangeValueType,
  TamoButton,
  TamoDatePicker,
  TamoDatePickerView,
  TamoDateRangePicker,
  TamoSelector,
} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {Sample, SamplePage} from './Sample'

/**
 * Taken from the view's own props, so the list below fails to compile if it names a type the view
 * doesn't accept.
 */
type PeriodType = ComponentProps<typeof TamoDatePickerView>['type']

const types: {label: string; value: PeriodType}[] = [
  {label: '日', value: 'day'},
  {label: '周', value: 'week'},
  {label: '月', value: 'month'},
  {label: '季', value: 'quarter'},
  {label: '年', value: 'year'},
]

const lastDays = [7, 30, 90].map(days => ({label: `近${days}天`, value: days}))
/**
 * Wrapping and flattening treats a string and an array alike: one date is printed as it is, two
 * are joined as start 至 end, and a missing choice gives 未选择.
 */
const told = (choice?: string | string[]) => (choice ? [choice].flat().join(' 至 ') : '未选择')

export default function KitDateRanges() {
  return (
    <SamplePage title="日期范围">
      <QuickRanges />
      <Periods />
      <SavedRange />
      <OwnChips />
    </SamplePage>
  )
}

/**
 * The range only feeds the note; the picker isn't given it back.
 */
function QuickRanges() {
  const [range, setRange] = useState<string[]>()
  return (
    <Sample name="TamoDateRangePicker" note={`下单日期：${told(range)}`} stacked>
      <TamoDateRangePicker customer onChange={setRange} />
    </Sample>
  )
}

/**
 * The type selector drives both samples, and the button text finds its label in types, so a type
 * must be listed there.
 */
function Periods() {
  const [type, setType] = useState<PeriodType>('day')
  const [period, setPeriod] = useState<string | string[]>()
  const [range, setRange] = useState<string[]>()
  const [open, setOpen] = useState(false)
  const changeType = (next: PeriodType) => {
    // A period picked as a day doesn't fit a week or a month, so a real change of type clears it.
    // Tapping the current type again keeps it.
    if (next !== type) setPeriod(undefined)
    setType(next)
  }
  return (
    <>
      <Sample name="TamoDatePickerView" note={`报表期间：${told(period)}`} stacked>
        <TamoSelector option={types} span={4.8} value={type} onChange={changeType} />
        <TamoDatePickerView type={type} value={[dateFormat()]} onChange={setPeriod} />
      </Sample>
      <Sample name="TamoDatePicker" note={`对账期间：${told(range)}`} stacked>
        <TamoButton size="m" onPress={() => setOpen(true)}>
          按{types.find(({value}) => value === type)?.label}选择起止
        </TamoButton>
        <TamoDatePicker type={type} visible={open} onClose={() => setOpen(false)} onChange={setRange} />
      </Sample>
    </>
  )
}

function SavedRange() {
  // The strings carry slashes and a time, in the same pattern as the format prop below. Both
  // optionValue and date are derived from this state, so each change reaches the picker through
  // both.
  const [range, setRange] = useState<string[] | undefined>(['2024/02/29 00:00:00', '2024/03/15 23:59:59'])
  return (
    <Sample name="保存过的范围，带时间" note={`盘点时间：${told(range)}`} stacked>
      <TamoDateRangePicker
        customer
        format="YYYY/MM/DD HH:mm:ss"
        optionValue={coverDateRangeValueType(range)}
        date={range}
        onChange={setRange}
      />
    </Sample>
  )
}

/**
 * A chip holds a number of days, and the start is worked out by going back one day less, because
 * the last day counts too: 7 goes back 6 days and 30 goes back 29. The unary plus hands the start
 * over as a timestamp in milliseconds.
 */
function OwnChips() {
  const [range, setRange] = useState<string[]>()
  return (
    <Sample name="自己的选项" note={`到货日期：${told(range)}`} stacked>
      <TamoDateRangePicker
        span={8}
        option={lastDays}
        getValueFromEvent={days => [dateFormat(+dayjs().subtract(Number(days) - 1, 'day')), dateFormat()]}
        onChange={setRange}
      />
    </Sample>
  )
}
