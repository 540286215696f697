import type {DateRangeValue} from '@tamo/core/dates'
import type {Dayjs} from 'dayjs'
import {DAY_FORMAT, dayjs, readDate} from './calendar'

export type PeriodType = 'day' | 'week' | 'month' | 'quarter' | 'year'
export type WheelEntry = {label: string; value: string; children?: WheelEntry[]}

type Period = {
  /** What stands below a year on the wheels. */
  entries: (year: number) => WheelEntry[] | undefined
  /** The wheel values of a date. */
  values: (date: Dayjs) => string[]
  /** The first and the last day of the period that the wheel values name. */
  days: (values: number[]) => [Dayjs, Dayjs]
}

const twoDigits = (number: number) => String(number).padStart(2, '0')
const dayOf = (year: number, month = 1, day = 1) => dayjs(new Date(year, month - 1, day))
const upTo = (last: number) => Array.from({length: last}, (_, place) => place + 1)
const counted = (last: number, unit: string) =>
  upTo(last).map(number => ({label: `${number}${unit}`, value: twoDigits(number)}))
const whole = (date: Dayjs, unit: 'day' | 'month' | 'quarter' | 'year'): [Dayjs, Dayjs] => [
  date.startOf(unit),
  date.endOf(unit),
]

const periods: Record<PeriodType, Period> = {
  day: {
    entries: year =>
      counted(12, '月').map(month => ({...month, children: counted(dayOf(year, +month.value).daysInMonth(), '日')})),
    values: date => date.format(DAY_FORMAT).split('-'),
    days: ([year, month, day]) => whole(dayOf(year, month, day), 'day'),
  },
  week: {
    entries: year => counted(dayOf(year).isoWeeksInYear(), '周'),
    values: date => [String(date.isoWeekYear()), twoDigits(date.isoWeek())],
    days: ([year, week]) => {
      // Unlike the days around New Year, 1 August always lies in its own week-year.
      const date = dayOf(year, 8).isoWeek(week)
      return [date.startOf('isoWeek'), date.endOf('isoWeek')]
    },
  },
  month: {
    entries: () => counted(12, '月'),
    values: date => date.format('YYYY-MM').split('-'),
    days: ([year, month]) => whole(dayOf(year, month), 'month'),
  },
  quarter: {
    entries: () => upTo(4).map(number => ({label: `第${number}季度`, value: String(number)})),
    values: date => [String(date.year()), String(date.quarter())],
    days: ([year, quarter]) => whole(dayOf(year).quarter(quarter), 'quarter'),
  },
  year: {
    entries: () => undefined,
    values: date => [String(date.year())],
    days: ([year]) => whole(dayOf(year), 'year'),
  },
}

/** The years from that of `min` to the running one, each with what the next wheel lists. */
export function generateYearlyData(type: PeriodType, min?: string): WheelEntry[] {
  const last = Number(getValue(type)[0])
  const first = Math.min((readDate(min) ?? dayjs().subtract(10, 'year')).year(), last)
  return upTo(last - first + 1).map(place => {
    const year = first + place - 1
    return {label: String(year), value: String(year), children: periods[type].entries(year)}
  })
}

/** One text for each wheel. What is no date counts as today. */
export const getValue = (type: PeriodType, value?: readonly string[] | null, format?: string) =>
  periods[type].values(readDate(value?.[0], format) ?? dayjs())

/** The wheels side by side. A value without a row takes the nearest, as the 31st does in a shorter month. */
export function wheelsAt(entries: WheelEntry[] | undefined, [value, ...deeper]: string[]): WheelRows[] {
  if (!entries) return []
  const index = Math.max(0, Math.min(+value - +entries[0].value, entries.length - 1))
  return [{entries, index, value: entries[index].value}, ...wheelsAt(entries[index].children, deeper)]
}

type WheelRows = {entries: WheelEntry[]; index: number; value: string}

export const isFuture = (type: PeriodType, values: string[]) =>
  periods[type].days(values.map(Number))[0].isAfter(dayjs())

/** Years are told as "YYYY-MM-DD" whatever the format. */
export function rangeOf(type: PeriodType, values: string[], format: string): DateRangeValue {
  const [first, last] = periods[type].days(values.map(Number))
  const layout = type === 'year' ? DAY_FORMAT : format
  return [first.format(layout), last.format(layout)]
}
