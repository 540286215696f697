import {dateFormat, dayjs} from '@tamo/core/dates'

/** Start and end as "YYYY-MM-DD"; an end that holds no date is empty. */
export type DayRange = [start: string, end: string]

/** Which of the two. */
export type End = 0 | 1

/** A month that is picked counts whole: from its first day, to its last. */
export const edgeOfMonth = (day: string, end: End) =>
  dateFormat((end ? dayjs(day).endOf('month') : dayjs(day).startOf('month')).toDate())

/** The range with one end on another day. The other end comes along where they would be more than `months` apart. */
export function withDay([start, end]: DayRange, picking: End, day: string, months?: number): DayRange {
  if (!months) return picking ? [start, day] : [day, end]
  const farthest = dateFormat(
    dayjs(day)
      .add(picking ? -months : months, 'month')
      .toDate(),
  )
  return picking ? [start && start < farthest ? farthest : start, day] : [day, end > farthest ? farthest : end]
}
