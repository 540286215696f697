/*
 * Drives the wheels, the picker and the range chips through the rendered page, and checks what
 * `onChange` is told. Time is faked and stands at 15 May 2024 unless a test sets another, since
 * "future", "today" and the quick ranges all hang on it. `move` scrolls a wheel and leaves it
 * turning, while `turn` also lets time pass until it rests. The range functions are also called
 * directly, to check that a pair leads back to its chip.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {
  coverDateRangeValue,
  coverDateRangeValueToString,
  coverDateRangeValueType,
  TamoDatePicker,
  TamoDatePickerView,
  TamoDateRangePicker,
} from '.'
import {generateYearlyData} from './periods'
import {quickRanges} from './quickRanges'

const at = (time: string) => vi.setSystemTime(new Date(time))
const wait = () => act(() => vi.advanceTimersByTime(1000))
const press = (text: string) => fireEvent.click(screen.getByText(text))
const shown = () => screen.getAllByRole('option', {selected: true}).map(row => row.textContent)
const onChange = vi.fn()

const show = (control: ReactNode) =>
  render(
    <>
      {control}
      <FloatingHost />
    </>,
  )

/**
 * 44 has to equal `rowHeight` in the view, so row 19 lies at 836. The scroll height is set by
 * hand, and is large enough for the rows used here.
 */
function move(wheel: number, row: number) {
  const scroll = screen.getAllByTestId('wheel')[wheel]
  Object.defineProperty(scroll, 'scrollHeight', {value: 5000, configurable: true})
  fireEvent.scroll(scroll, {target: {scrollTop: row * 44}})
}

function turn(wheel: number, row: number) {
  move(wheel, row)
  wait()
}

beforeEach(() => {
  vi.useFakeTimers()
  at('2024-05-15T10:00:00')
  onChange.mockClear()
})
afterEach(() => vi.useRealTimers())

// In the first case 31 March turned to February takes the nearest day, the 29th. The second lands
// on 20 May, which is still to come, so today is told instead. Longer periods count once they have
// begun: week 20 starts on 13 May and is told, week 21 starts on the 20th and is not. 1 January
// 2021 lies in week 53 of 2020; row 7 is 2021, which has 52 weeks, so its last week is told.
test.each([
  ['day', '2024-03-31', 1, 1, '2024-02-29'],
  ['day', '2024-04-20', 1, 4, '2024/05/15'],
  ['week', '2024-03-31', 1, 19, ['2024/05/13', '2024/05/19']],
  ['week', '2024-03-31', 1, 20, undefined],
  ['week', '2021-01-01', 0, 7, ['2021/12/27', '2022/01/02']],
  ['month', '2024-03-31', 1, 1, ['2024/02/01', '2024/02/29']],
  ['month', '2024-03-31', 1, 5, undefined],
  ['quarter', '2024-03-31', 1, 1, ['2024/04/01', '2024/06/30']],
  ['quarter', '2024-03-31', 1, 2, undefined],
  ['year', '2020-03-31', 0, 10, ['2024-01-01', '2024-12-31']],
] as const)('%s wheels at %s, wheel %i turned to row %i, tell %j', (type, date, wheel, row, told) => {
  show(<TamoDatePickerView type={type} value={[date]} format="YYYY/MM/DD" onChange={onChange} />)
  turn(wheel, row)
  expect(onChange.mock.calls).toEqual(told ? [[told]] : [])
})

// The refused 1 May must leave the 15th in place. Were it held, turning to January would offer 1
// January, which is refused as well, and nothing would be told.
test('a day that the owner refuses is not held', () => {
  show(<TamoDatePickerView type="day" onChangeBefore={([, , day]) => day !== '01'} onChange={onChange} />)
  turn(2, 0)
  turn(1, 0)
  expect(onChange.mock.calls).toEqual([['2024-01-15']])
})

// 30 December 2025 lies in week 1 of 2026, so the year wheel has to reach 2026; the calendar year
// would end it at 2025.
test('the last days of December can belong to the weeks of the next year', () => {
  at('2025-12-30T10:00:00')
  const years = generateYearlyData('week').map(({label, children}) => `${label}: ${children?.length}`)
  expect([years[0], ...years.slice(-2)]).toEqual(['2015: 53', '2025: 52', '2026: 53'])
})

test('months are confirmed from first day to last, also the end that was not turned', () => {
  show(<TamoDatePicker visible type="month" onChange={onChange} />)
  turn(1, 1)
  press('确定')
  expect(onChange.mock.calls).toEqual([[['2024-02-01', '2024-05-31']]])
})

// No time passes after either `move`, so pressing the other end and confirming must each take the
// row shown: row 19 is the 20th, row 9 the 10th.
test('a wheel that still turns counts for its own end, and a backward range stays so', () => {
  show(<TamoDatePicker visible value={['2024-03-01', '2024-03-02']} onChange={onChange} />)
  move(2, 19)
  press('2024年03月02日')
  move(2, 9)
  press('确定')
  expect(onChange.mock.calls).toEqual([[['2024-03-20', '2024-03-10']]])
})

// 03.02.2024 is 3 February only if the format reaches the reading. The chip shows year-first days
// in both cases, and the end that was not edited comes back unchanged.
test.each([
  ['YYYY/MM/DD HH:mm:ss', ['2024/02/03 00:00:00', '2024/03/04 23:59:59'], '2024/02/01 00:00:00'],
  ['DD.MM.YYYY', ['03.02.2024', '04.03.2024'], '01.02.2024'],
])('a saved range in %s is shown, edited and given up for a quick one', (format, date, start) => {
  show(<TamoDateRangePicker customer format={format} date={date} onChange={onChange} />)
  press('2024-02-03~2024-03-04')
  expect(shown()).toEqual(['2024', '2月', '3日'])
  turn(2, 0)
  press('确定')
  expect(onChange.mock.calls).toEqual([[[start, date[1]]]])
  expect(screen.getByRole('radio', {checked: true}).textContent).toBe('2024-02-01~2024-03-04')
  press('上月')
  expect(onChange).toHaveBeenLastCalledWith(coverDateRangeValue('LAST_MONTH', {format}))
  expect(screen.getByText('自定义')).toBeTruthy()
})

// The picker is confirmed without a turn, so both ends are today, and the pair comes as it is.
test('only quick chips go through getValueFromEvent', () => {
  show(<TamoDateRangePicker customer getValueFromEvent={member => [`${member}`, '']} onChange={onChange} />)
  press('昨日')
  press('自定义')
  press('确定')
  expect(onChange.mock.calls).toEqual([[['YESTERDAY', '']], [['2024-05-15', '2024-05-15']]])
})

// The three days up to a Wednesday begin on the same Monday as the week. A week that ended today
// would thus be taken for LAST3, which stands earlier in `quickRanges`.
test.each(['YYYY-MM-DD', 'YYYY/MM/DD HH:mm:ss', 'YYYYMMDD', 'YYYY年M月D日', 'DD/MM/YYYY', 'MM-DD-YYYY HH:mm'])(
  'each quick range in %s is known again, on a Wednesday too',
  format => {
    for (const {value} of quickRanges) expect(coverDateRangeValueType(coverDateRangeValue(value, {format}))).toBe(value)
  },
)

// 1 to 15 May is CUSTOM even though the 15th is today: a month so far is not MONTH.
test('other pairs, and none', () => {
  const pair = ['2024-05-01 00:00:00', '2024-05-15 23:59:59']
  expect([pair, [], null].map(one => coverDateRangeValueType(one))).toEqual(['CUSTOM', undefined, undefined])
  expect(coverDateRangeValueToString(pair, {format: 'YYYY/MM/DD', sperator: '至'})).toBe('2024/05/01至2024/05/15')
})
