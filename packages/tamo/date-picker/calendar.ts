import {dayjs} from '@tamo/core/dates'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import isLeapYear from 'dayjs/plugin/isLeapYear'
import isoWeek from 'dayjs/plugin/isoWeek'
import isoWeeksInYear from 'dayjs/plugin/isoWeeksInYear'
import quarterOfYear from 'dayjs/plugin/quarterOfYear'

// Here and not in the core, so that the login page needn't load them.
dayjs.extend(customParseFormat)
dayjs.extend(isLeapYear)
dayjs.extend(isoWeek)
dayjs.extend(isoWeeksInYear)
dayjs.extend(quarterOfYear)

export {dayjs}

export const DAY_FORMAT = 'YYYY-MM-DD'

/** A text in `format`, or in any layout that begins with the year. What is no date gives nothing. */
export function readDate(text: unknown, format?: string) {
  if (!text || typeof text !== 'string') return undefined
  const exact = format ? dayjs(text, format, true) : undefined
  if (exact?.isValid()) return exact
  const date = dayjs(text.replace(/^(\d{4})[年.](\d\d?)[月.](\d\d?)日?/, '$1-$2-$3'))
  return date.isValid() ? date : undefined
}
