import type {Dayjs} from 'dayjs'
import {dayjs} from './dayjs'

export type DateRangeValue = [start: string, end: string]
export type PeriodRange = [start: string, end: string] | undefined

type Span = (today: Dayjs) => [start: Dayjs, end: Dayjs]

const DATE = 'YYYY-MM-DD'

const day =
  (offset: number): Span =>
  today => [today.add(offset, 'day'), today.add(offset, 'day')]

/** The days up to today. */
const since =
  (days: number): Span =>
  today => [today.subtract(days, 'day'), today]

const whole =
  (unit: 'week' | 'month', offset: number): Span =>
  today => [today.add(offset, unit).startOf(unit), today.add(offset, unit).endOf(unit)]

/** This month and the ones before it. */
const monthsSince =
  (months: number): Span =>
  today => [today.subtract(months, 'month').startOf('month'), today.endOf('month')]

const SPANS: Record<string, Span | undefined> = {
  昨日: day(-1),
  昨天: day(-1),
  明日: day(1),
  最近三天: since(2),
  近三天: since(2),
  近3天: since(2),
  近一周: since(6),
  近七天: since(6),
  近15天: since(14),
  // 31 days, as the reports count them.
  最近30天: since(30),
  近30天: since(30),
  近一月: since(30),
  本周: whole('week', 0),
  上周: whole('week', -1),
  下周: whole('week', 1),
  本月: whole('month', 0),
  上月: whole('month', -1),
  下月: whole('month', 1),
  近两月: monthsSince(1),
  近三月: monthsSince(2),
  // The last three months, not the calendar quarter.
  本季: monthsSince(2),
  今年: today => [today.startOf('year'), today],
}

/** Any label that names no other range means today. */
export function getTimeValue(label?: string): DateRangeValue {
  const span = (label !== undefined && Object.hasOwn(SPANS, label) && SPANS[label]) || day(0)
  const [start, end] = span(dayjs())
  return [`${start.format(DATE)} 00:00:00`, `${end.format(DATE)} 23:59:59`]
}

const lastRead = new Map<string, DateRangeValue>()
/** All days that each label has had, which tell a copy of them from a range of somebody's own. */
const had = new Set<string>()

/** The same list while it has the same days, so that nobody who reads it again takes it for a change. */
export function rangeNow(label = '') {
  const range = getTimeValue(label)
  had.add(`${label} ${range}`)
  const last = lastRead.get(label)
  if (last?.join() === range.join()) return last
  lastRead.set(label, range)
  return range
}

/** Whether the range came from the label, be it on a day before. */
export const isRangeOf = (label = '', range?: unknown) => had.has(`${label} ${range}`)

const startOfQuarter = (today: Dayjs) => today.startOf('month').subtract(today.month() % 3, 'month')

/** Periods end today; the quarter is the calendar quarter. */
export function changeDateType(option?: {value?: unknown}): PeriodRange {
  const today = dayjs()
  const range = (start: Dayjs, end = today): PeriodRange => [start.format(DATE), end.format(DATE)]
  switch (option?.value) {
    case 'DAY':
      return range(today)
    case 'WEEK':
      return range(today.startOf('week'))
    case 'MONTH':
      return range(today.startOf('month'))
    case 'LASTMONTH':
      return range(...whole('month', -1)(today))
    case 'QUARTER':
      return range(startOfQuarter(today))
    case 'YEAR':
      return range(today.startOf('year'))
  }
}
