/*
 * Runs on fixed limits that cover parts of three years, checking both directions: wheel positions
 * into a day, and a day into the rows offered.
 */
import {expect, test} from 'vitest'
import {dateWheels, dayOfWheels} from './dayWheels'

const limits = {earliest: '2022-03-10', latest: '2024-05-15 23:59:59'}

test.each([
  [[2024, 2, 31], {}, '2024-02-29'],
  [[2023, 2, 29], {}, '2023-02-28'],
  [[2024, 2, 5], {}, '2024-02-05'],
  [[2024, 12, 1], limits, '2024-05-15'],
  [[2022, 3, 9], limits, '2022-03-10'],
])('wheels at %j within %j give %s', (values, within, day) => {
  expect(dayOfWheels(values, within)).toBe(day)
})

// 2023 holds neither limit, so its months run in full; 2030 is first pulled back to 2024-05-15,
// which cuts months and days.
test.each([
  ['2023-02-01', '2022年-2024年 1月-12月 1日-28日'],
  ['2022-03-20', '2022年-2024年 3月-12月 10日-31日'],
  ['2024-03-20', '2022年-2024年 1月-5月 1日-31日'],
  ['2030-01-01', '2022年-2024年 1月-5月 1日-15日'],
])('at %s the wheels offer %s', (date, offered) => {
  const ends = dateWheels(date, limits).map(({options}) => `${options[0].label}-${options.at(-1)?.label}`)
  expect(ends.join(' ')).toBe(offered)
})
