import {dayjs} from '@tamo/core/dates'

const years = {back: 50, ahead: 10}

const numbers = (first: number, last: number, unit: string) =>
  Array.from({length: last - first + 1}, (_, place) => ({label: `${first + place}${unit}`, value: first + place}))

/** The wheels for a day, with as many days as its month has. */
export function dateWheels(date: string) {
  const day = dayjs(date)
  const thisYear = dayjs().year()
  return [
    {
      options: numbers(Math.min(thisYear - years.back, day.year()), Math.max(thisYear + years.ahead, day.year()), '年'),
      value: day.year(),
    },
    {options: numbers(1, 12, '月'), value: day.month() + 1},
    {options: numbers(1, day.daysInMonth(), '日'), value: day.date()},
  ]
}

/** The day after one wheel was turned; the 31st becomes the last of a shorter month. */
export function turnDate(date: string, wheel: number, value: number) {
  const parts = dateWheels(date).map(({value}) => value)
  parts[wheel] = value
  const [year, month, day] = parts
  const first = dayjs(`${year}-${String(month).padStart(2, '0')}-01`)
  return first.date(Math.min(day, first.daysInMonth())).format('YYYY-MM-DD')
}
