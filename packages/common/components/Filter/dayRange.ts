import {dateFormat, dayjs} from '@tamo/core/dates'

/** Start and end as "YYYY-MM-DD"; an end that holds no date is empty. */
export type DayRange = [start: string, end: string]

/** Which of the two. */
export type End = 0 | 1

/** From the first day of the one month to the last of the other. */
export const wholeMonths = ([start, end]: DayRange): DayRange => [
  dateFormat(dayjs(start).startOf('month').toDate()),
  dateFormat(dayjs(end).endOf('month').toDate()),
]

/** The range with one end on another day. The other end comes along where the two would span more than `months`. */
export function withDay([start, end]: DayRange, picking: End, day: string, months?: number, whole = false): DayRange {
  const picked: DayRange = picking ? [start, day] : [day, end]
  if (months) {
    // Of whole months, the picked one is the first.
    const away = whole ? months - 1 : months
    const farthest = dateFormat(
      dayjs(day)
        .add(picking ? -away : away, 'month')
        .toDate(),
    )
    if (picking ? start && start < farthest : end > farthest) picked[picking ? 0 : 1] = farthest
  }
  return whole ? wholeMonths(picked) : picked
}
