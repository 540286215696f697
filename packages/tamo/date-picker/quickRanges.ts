import {type DateRangeValue, dateFormat, getTimeValue} from '@tamo/core/dates'
import {DAY_FORMAT, readDate} from './calendar'

export const DefaultDateRangeOptionsValue = {
  TODAY: 'TODAY',
  YESTERDAY: 'YESTERDAY',
  LAST3: 'LAST3',
  WEEK: 'WEEK',
  LAST_WEEK: 'LAST_WEEK',
  MONTH: 'MONTH',
  LAST_MONTH: 'LAST_MONTH',
  /** Set by hand. */
  CUSTOM: 'CUSTOM',
} as const
export type DefaultDateRangeOptionsValue = keyof typeof DefaultDateRangeOptionsValue

/** The labels are also the words that `getTimeValue` knows. */
export const quickRanges: {label: string; value: DefaultDateRangeOptionsValue}[] = [
  {label: '今日', value: 'TODAY'},
  {label: '昨日', value: 'YESTERDAY'},
  {label: '近3天', value: 'LAST3'},
  {label: '本周', value: 'WEEK'},
  {label: '上周', value: 'LAST_WEEK'},
  {label: '本月', value: 'MONTH'},
  {label: '上月', value: 'LAST_MONTH'},
]

type Pair = readonly (string | null | undefined)[] | null

/** An empty field may hold an empty text as well as nothing, or a pair of those. */
export const hasDates = (pair?: Pair): pair is NonNullable<Pair> => Array.isArray(pair) && pair.some(Boolean)

/** Nothing for a value that is no quick range. */
export function coverDateRangeValue(member: unknown, {format = DAY_FORMAT} = {}): DateRangeValue | undefined {
  const range = quickRanges.find(({value}) => value === member)
  if (!range) return undefined
  const [start, end] = getTimeValue(range.label)
  return [dateFormat(start, format), dateFormat(end, format)]
}

/** Where the year comes last, a text without its format doesn't tell which of the other two is the month. */
const yearLast = /^(\d\d?)\D(\d\d?)\D(\d{4}).*/
const orders = ['$3-$2-$1', '$3-$1-$2']

/** Nothing without a pair, so that an empty filter marks no chip. */
export function coverDateRangeValueType(pair?: Pair, storedFormat?: string): DefaultDateRangeOptionsValue | undefined {
  if (!hasDates(pair)) return undefined
  const readings = storedFormat ? [pair] : orders.map(order => pair.map(text => String(text).replace(yearLast, order)))
  const days = readings.map(texts => coverDateRangeValueToString(texts, {storedFormat}))
  const same = quickRanges.find(({value}) => days.includes(coverDateRangeValueToString(coverDateRangeValue(value))))
  return same?.value ?? DefaultDateRangeOptionsValue.CUSTOM
}

type Wording = {
  format?: string
  sperator?: string
  /** That of the pair itself; needed only where the year isn't first. */
  storedFormat?: string
}

export const coverDateRangeValueToString = (
  pair?: Pair,
  {format = DAY_FORMAT, sperator = '~', storedFormat}: Wording = {},
) => (pair || []).map(text => readDate(text, storedFormat)?.format(format) ?? text).join(sperator)
