import {dayjs} from './dayjs'
import {dateFormat} from './texts'

/** The first and the last day that may be chosen. */
export type DayLimits = {earliest?: string; latest?: string}

const years = {back: 50, ahead: 10}

export const numbers = (first: number, last: number, unit: string) =>
  Array.from({length: last - first + 1}, (_, place) => ({label: `${first + place}${unit}`, value: first + place}))

/** The nearest day that may be chosen, as "YYYY-MM-DD". What is no date counts as today. */
export function dayWithin(date: string | undefined, {earliest, latest}: DayLimits = {}) {
  const day = dateFormat(date) || dateFormat()
  if (latest && dayjs(day).isAfter(latest, 'day')) return dateFormat(latest)
  if (earliest && dayjs(day).isBefore(earliest, 'day')) return dateFormat(earliest)
  return day
}

/**
 * The wheels for a day: year, month and day, each with the rows that lie within the limits. Where there is no limit, the
 * usual years reach out to the day, and to the one that the wheels were `opened` at: no row may go while they turn.
 */
export function dateWheels(date: string, limits: DayLimits = {}, opened = date) {
  const day = dayjs(dayWithin(date, limits))
  const thisYear = dayjs().startOf('year')
  const usual = [thisYear.subtract(years.back, 'year'), thisYear.add(years.ahead, 'year')]
  const offered = [...usual, day, dayjs(dayWithin(opened, limits))]
  const first = dayjs(limits.earliest || Math.min(...offered.map(one => +one.startOf('year'))))
  const last = dayjs(limits.latest || Math.max(...offered.map(one => +one.endOf('year'))))

  const months = [day.isSame(first, 'year') ? first.month() + 1 : 1, day.isSame(last, 'year') ? last.month() + 1 : 12]
  const days = [
    day.isSame(first, 'month') ? first.date() : 1,
    day.isSame(last, 'month') ? last.date() : day.daysInMonth(),
  ]
  return [
    {options: numbers(first.year(), last.year(), '年'), value: day.year()},
    {options: numbers(months[0], months[1], '月'), value: day.month() + 1},
    {options: numbers(days[0], days[1], '日'), value: day.date()},
  ]
}

/** The day that the three wheels make together; the 31st becomes the last of a shorter month. */
export function dayOfWheels([year, month, day]: number[], limits?: DayLimits) {
  const first = dayjs(new Date(year, month - 1))
  return dayWithin(first.date(Math.min(day, first.daysInMonth())).format('YYYY-MM-DD'), limits)
}
