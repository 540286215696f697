/*
 * Builds the rows of a year wheel, counting down from the newest year.
 */
import {dayjs} from '@tamo/core/dates'

const yearsBack = 49

/** Newest first. */
export function yearList(yearsAhead = 0) {
  const newest = dayjs().year() + yearsAhead
  // In 2024 this is 50 rows, 2024 to 1975; with 49 years ahead it is 99, from 2073.
  return Array.from({length: yearsAhead + 1 + yearsBack}, (_, place) => ({
    label: `${newest - place}年`,
    value: newest - place,
  }))
}
