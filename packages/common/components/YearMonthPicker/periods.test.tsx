/*
 * Opens the month and year sheets under a fixed clock, turns their wheels by scroll events and
 * checks what a confirmation hands over. Each test renders a sheet, may turn a wheel and let it
 * rest, and then reads the result through `confirmed`. Leaving out the rest is deliberate where a
 * wheel is to be caught still moving.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {YearMonthPickerFee} from '../YearMonthPickerFee'
import {YearPicker} from '../YearPicker'
import {YearMonthPicker} from './index'

/**
 * Given from the start, so the sheets are drawn without waiting for a measurement.
 */
const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
)
const handleOk = vi.fn()
const sheet = {show: true, setShow() {}, handleOk}

// Months count from 0 here, so this is 15 May 2024.
beforeEach(() => vi.useFakeTimers({now: new Date(2024, 4, 15)}))
afterEach(() => vi.useRealTimers())

/**
 * Wheel 0 holds the years and wheel 1 the months; a row is 30 high. The test page has no layout,
 * so the scroll height is set by hand.
 */
function turn(wheel: number, row: number) {
  const scroll = screen.getAllByTestId('wheel')[wheel]
  Object.defineProperty(scroll, 'scrollHeight', {value: 5000, configurable: true})
  fireEvent.scroll(scroll, {target: {scrollTop: row * 30}})
}
/**
 * Lets the timers run that a wheel waits for before it reports its row.
 */
const rest = () => act(() => vi.advanceTimersByTime(1000))
function confirmed() {
  // Forgets earlier calls, so that a press without effect gives undefined and not an old result.
  handleOk.mockClear()
  fireEvent.click(screen.getAllByText('确定').at(-1) as HTMLElement)
  return handleOk.mock.lastCall?.[0]
}

// The year 1900 and the month 13 are on no wheel, so that sheet falls back to the first row of
// each.
test.each([
  ['2022-03', '2022-03', YearMonthPicker],
  ['1900-13', '2024-01', YearMonthPicker],
  ['2060', '2060', YearPicker],
])('opened at %s and confirmed at once: %s', (dateStr, period, Sheet) => {
  render(<Sheet {...sheet} dateStr={dateStr} />, {wrapper})
  expect(confirmed()).toBe(period)
})

test('a cancelled pick is forgotten', () => {
  const {rerender} = render(<YearMonthPicker {...sheet} dateStr="2022-03" />, {wrapper})
  turn(0, 5)
  rest()
  rerender(<YearMonthPicker {...sheet} dateStr="2022-03" show={false} />)
  rerender(<YearMonthPicker {...sheet} dateStr="2022-03" />)
  expect(confirmed()).toBe('2022-03')
})

test('only the present year lacks the months to come, also before its wheel rests', () => {
  render(<YearMonthPicker {...sheet} dateStr="2023-11" hasFutureMonth={false} />, {wrapper})
  expect(confirmed()).toBe('2023-11')
  // Row 0 is 2024, the newest year. November is still on the other wheel and is cut to May.
  turn(0, 0)
  expect(confirmed()).toBe('2024-05')
  rest()
  expect(screen.queryByText('6月')).toBeNull()
  // Back in 2023 all twelve months return, but the wheel stays on May, where the shorter list had
  // left it.
  turn(0, 1)
  rest()
  expect(confirmed()).toBe('2023-05')
})

test('"重置" brings the present month and the first date type, and empties the returned tag', () => {
  const Tags = ['制单日期', '审核日期'].map(label => ({label, key: label}))
  const active = () => document.querySelector('[role=button][aria-selected=true]')?.textContent
  render(<YearMonthPickerFee {...sheet} dateStr="2022-03" Tags={Tags} />, {wrapper})
  fireEvent.click(screen.getByText('审核日期'))
  expect([active(), confirmed()]).toEqual(['审核日期', {yearMonth: '2022-03', returnParameter: Tags[1]}])
  fireEvent.click(screen.getByText('重置'))
  expect([active(), confirmed()]).toEqual(['制单日期', {yearMonth: '2024-05', returnParameter: {}}])
})
