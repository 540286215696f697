import {formatZero} from '@tamo/core/numbers'

/** `month` counts from 1. */
export type Month = {year: number; month: number}
export type Day = Month & {date: number; value: string}

export function dayOf(moment: Date): Day {
  const [year, month, date] = [moment.getFullYear(), moment.getMonth() + 1, moment.getDate()]
  return {year, month, date, value: `${year}-${formatZero(month)}-${formatZero(date)}`}
}

export const monthAfter = ({year, month}: Month, steps: number): Month => dayOf(new Date(year, month - 1 + steps))

/** The month that a date text names, if any. */
export function monthOf(text?: string | null): Month | undefined {
  const [year, month] = (text ?? '').split('-').map(Number)
  return year > 0 && month >= 1 && month <= 12 ? {year, month} : undefined
}

/** Six weeks from Sunday, filled up with the neighbouring months' days; those that the month doesn't reach are empty. */
export function weeksOf({year, month}: Month): Day[][] {
  const leading = new Date(year, month - 1).getDay()
  const lastDate = new Date(year, month, 0).getDate()
  return Array.from({length: 6}, (_, week) => {
    const sunday = week * 7 + 1 - leading
    return Array.from({length: sunday > lastDate ? 0 : 7}, (_, day) => dayOf(new Date(year, month - 1, sunday + day)))
  })
}
