/*
 * Checks that date wheels coming to rest together report the same day that they show, even when
 * the owner has not answered the first of them yet.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {DateWheels} from './index'

beforeEach(() => vi.useFakeTimers({now: new Date(2024, 4, 15)}))
afterEach(() => vi.useRealTimers())

test('wheels that rest together, in years older than the usual ones, tell the day that they show', () => {
  let told = ''
  function Birthday() {
    const [day, setDay] = useState('1960-01-01')
    told = day
    return <DateWheels value={day} onChange={setDay} />
  }
  render(<Birthday />)
  for (const wheel of screen.getAllByTestId('wheel')) {
    Object.defineProperty(wheel, 'scrollHeight', {value: 5000})
    // Two rows of 44 down on each wheel: 1960 becomes 1962, January becomes March, the 1st becomes
    // the 3rd. The timers run only after all three have moved.
    fireEvent.scroll(wheel, {target: {scrollTop: 2 * 44}})
  }
  act(() => vi.advanceTimersByTime(1000))
  const shown = screen.getAllByRole('option', {selected: true}).map(row => row.textContent)
  expect([told, shown.join('')]).toEqual(['1962-03-03', '1962年3月3日'])
})
