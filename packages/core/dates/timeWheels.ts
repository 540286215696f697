import {dayjs} from './dayjs'
import {numbers} from './dayWheels'
import {dateFormat} from './texts'

export const MINUTE_FORMAT = 'YYYY-MM-DD HH:mm'

type Moment = string | number | Date

export type MomentLimits = {minimumDate?: Moment; maximumDate?: Moment}

/** The nearest minute that may be chosen. What is no date counts as now. */
export function minuteWithin(moment: Moment | undefined, {minimumDate, maximumDate}: MomentLimits = {}) {
  const minute = dateFormat(moment, MINUTE_FORMAT) || dateFormat(undefined, MINUTE_FORMAT)
  if (maximumDate && dayjs(minute).isAfter(maximumDate, 'minute')) return dateFormat(maximumDate, MINUTE_FORMAT)
  if (minimumDate && dayjs(minute).isBefore(minimumDate, 'minute')) return dateFormat(minimumDate, MINUTE_FORMAT)
  return minute
}

/** The wheels for a time of day: hour and minute, each with the rows that lie within the limits. */
export function timeWheels(moment: string, limits: MomentLimits = {}) {
  const time = dayjs(minuteWithin(moment, limits))
  const first = dayjs(minuteWithin(+time.startOf('day'), limits))
  const last = dayjs(minuteWithin(+time.endOf('day'), limits))
  const minutes = [time.isSame(first, 'hour') ? first.minute() : 0, time.isSame(last, 'hour') ? last.minute() : 59]
  return [
    {options: numbers(first.hour(), last.hour(), '时'), value: time.hour()},
    {options: numbers(minutes[0], minutes[1], '分'), value: time.minute()},
  ]
}
