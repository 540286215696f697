/*
 * Checks the date helpers against a clock that stands still at 10:00 on Wednesday, 15 May 2024.
 * Labels and period names must become ranges, dates must become texts, and order times must become
 * delivery days. Cases that depend on another moment move the clock first.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {
  changeDateType,
  dateFormat,
  dateManipulation,
  dayjs,
  expectedDelivery,
  formatDate,
  formatDateRange,
  formatterTime,
  getTimeValue,
} from '.'

/**
 * A time without a zone is read as local, so the cases mean the same day wherever they run.
 */
const at = (time: string) => vi.setSystemTime(new Date(time))

beforeEach(() => {
  vi.useFakeTimers()
  at('2024-05-15T10:00:00')
})
afterEach(() => {
  vi.useRealTimers()
})

// Both ends count: the last 3 days are the 13th to the 15th. The last 30 days begin on the same
// day of April, as the last month does. Weeks run from Monday to Sunday. "constructor" is a name
// that plain objects inherit, and must fall back to today like an unknown label.
test.each([
  ['昨日', '2024-05-14', '2024-05-14'],
  ['昨天', '2024-05-14', '2024-05-14'],
  ['明日', '2024-05-16', '2024-05-16'],
  ['最近三天', '2024-05-13', '2024-05-15'],
  ['近三天', '2024-05-13', '2024-05-15'],
  ['近3天', '2024-05-13', '2024-05-15'],
  ['近一周', '2024-05-09', '2024-05-15'],
  ['近七天', '2024-05-09', '2024-05-15'],
  ['近15天', '2024-05-01', '2024-05-15'],
  ['最近30天', '2024-04-15', '2024-05-15'],
  ['近30天', '2024-04-15', '2024-05-15'],
  ['近一月', '2024-04-15', '2024-05-15'],
  ['本周', '2024-05-13', '2024-05-19'],
  ['上周', '2024-05-06', '2024-05-12'],
  ['下周', '2024-05-20', '2024-05-26'],
  ['本月', '2024-05-01', '2024-05-31'],
  ['上月', '2024-04-01', '2024-04-30'],
  ['下月', '2024-06-01', '2024-06-30'],
  ['近两月', '2024-04-01', '2024-05-31'],
  ['近三月', '2024-03-01', '2024-05-31'],
  ['本季', '2024-03-01', '2024-05-31'],
  ['今年', '2024-01-01', '2024-05-15'],
  ['今日', '2024-05-15', '2024-05-15'],
  ['constructor', '2024-05-15', '2024-05-15'],
  [undefined, '2024-05-15', '2024-05-15'],
])('%s on a Wednesday in May', (label, start, end) => {
  expect(getTimeValue(label)).toEqual([`${start} 00:00:00`, `${end} 23:59:59`])
})

test('months next to a longer one, and a week on its Sunday', () => {
  // February has no 31st, so merely lowering the month number of a date would run over into March.
  // The range must still be all of February, with 29 days in 2024.
  at('2024-03-31T23:30:00')
  expect(getTimeValue('上月')).toEqual(['2024-02-01 00:00:00', '2024-02-29 23:59:59'])
  expect(getTimeValue('下月')).toEqual(['2024-04-01 00:00:00', '2024-04-30 23:59:59'])
  // JavaScript numbers Sunday as day 0, yet this Sunday has to close the week that began on the
  // 13th.
  at('2024-05-19T00:10:00')
  expect(getTimeValue('本周')).toEqual(['2024-05-13 00:00:00', '2024-05-19 23:59:59'])
})

// Periods that are still running end today, not on their last day; only the past month is whole. A
// custom period has no range of its own.
test.each([
  ['DAY', ['2024-05-15', '2024-05-15']],
  ['WEEK', ['2024-05-13', '2024-05-15']],
  ['MONTH', ['2024-05-01', '2024-05-15']],
  ['LASTMONTH', ['2024-04-01', '2024-04-30']],
  ['QUARTER', ['2024-04-01', '2024-05-15']],
  ['YEAR', ['2024-01-01', '2024-05-15']],
  ['CUSTOM', undefined],
])('period %s', (value, range) => {
  expect(changeDateType({value})).toEqual(range)
})

test('date texts', () => {
  expect(dateFormat()).toBe('2024-05-15')
  expect(dateFormat('2024-05-06 12:30:45', 'MM/DD HH:mm')).toBe('05/06 12:30')
  expect([formatDate(0), formatDate('no date'), formatDate('2024-05-01 08:00:00')]).toEqual(['--', '--', '2024-05-01'])
  expect(formatDateRange('2024-05-01', '2024-05-31')).toBe('2024-05-01 至 2024-05-31')
  expect(formatDateRange('2024-05-01', '')).toBe('--')
  expect([formatterTime('2024-05-06 12:30:45'), formatterTime(5), formatterTime('')]).toEqual([
    '2024-05-06',
    undefined,
    undefined,
  ])
})

// All of these name one moment: 20:30:45 at +08 and 18:00:45 at +0530 are both 12:30:45 in UTC.
test.each([
  [String(Date.parse('2024-05-06T12:30:45Z'))],
  ['2024-05-06T12:30:45.000+0000'],
  ['2024-05-06 20:30:45+08'],
  ['2024-05-06 18:00:45 +0530'],
  ['/Date(1714998645000+0800)/'],
  ['2024-05-06T20:30:45+08:00[Asia/Shanghai]'],
])('the moment %s is read and shown in local time', text => {
  const moment = new Date('2024-05-06T12:30:45Z')
  // The expected text is made from a Date, so it fits whatever time zone the tests run in.
  const local = dateFormat(moment, 'YYYY-MM-DD HH:mm:ss')
  expect(dateFormat(text, 'YYYY-MM-DD HH:mm:ss')).toBe(local)
  expect(dayjs(moment).diff(text)).toBe(0)
})

test('card times leave out the current year', () => {
  const time = '2024-05-06 12:30:45'
  expect(dateManipulation(time)).toBe('05-06 12:30:45')
  expect(dateManipulation(time, false, false, 'HH:mm')).toBe('05-06 12:30')
  expect(dateManipulation(time, true)).toBe('05-06')
  expect(dateManipulation(time, true, true)).toBe('2024-05-06')
  expect(dateManipulation('2023-05-06 12:30:45')).toBe('2023-05-06 12:30:45')
  expect(dateManipulation('2023-05-06')).toBe('2023-05-06 ')
  expect(dateManipulation('')).toBe('')
  // The ISO text is in UTC, and the card must turn it back into local time.
  expect(dateManipulation(new Date(time).toISOString())).toBe('05-06 12:30:45')
  expect(dateManipulation(`${time}.0`)).toBe('05-06 12:30:45')
})

// An order arrives the next day, or a day later when its minute is past the cutoff. A
// delivery_rule of -1, as text or number, adds one more day: 15:31 after a 15:30 cutoff gives the
// 15th + 1 + 1 + 1 = the 18th.
test.each([
  ['09:05', {delivery_day: '15:30'}, '2024-05-16'],
  ['15:30', {delivery_day: '15:30'}, '2024-05-16'],
  ['15:31', {delivery_day: '15:30'}, '2024-05-17'],
  ['15:31', {delivery_day: '15:30', delivery_rule: '-1'}, '2024-05-18'],
  ['23:00', {delivery_rule: -1}, '2024-05-17'],
  ['23:00', undefined, '2024-05-16'],
])('an order at %s under %o arrives on %s', (time, terms, date) => {
  // The 20 seconds show that the cutoff goes by minutes: 15:30:20 is still in time for 15:30.
  at(`2024-05-15T${time}:20`)
  expect(expectedDelivery(terms)).toBe(date)
})
