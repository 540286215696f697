import {dateFormat, dayjs} from '@tamo/core/dates'

/** Start and end as "YYYY-MM-DD"; an end that holds no date is empty. */
export type DayRange = [start: string, end: string]

/** Which of the two. */
export type End = 0 | 1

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
