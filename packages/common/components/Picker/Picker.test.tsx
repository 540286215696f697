import {act, fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, expect, test, vi} from 'vitest'
import {Picker} from './index'

afterEach(() => vi.useRealTimers())

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const rows = ['甲', '乙', '丙'].map((label, place) => ({label, value: place * 10}))

test('reports each rest, confirms all columns, and opens again where it was left or where `value` says', () => {
  vi.useFakeTimers()
  const [onChange, onConfirm] = [vi.fn(), vi.fn()]
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Picker
        placeholder="请选择"
        items={{columns: [{items: rows}, {items: rows}, {items: []}]}}
        value={[undefined, 10]}
        onChange={onChange}
        onConfirm={onConfirm}
      />
    </SafeAreaProvider>,
  )
  fireEvent.click(screen.getByText('请选择'))
  for (const [column, scrollTop] of [48, 15].entries()) {
    const scroll = screen.getAllByTestId('wheel')[column]
    Object.defineProperty(scroll, 'scrollHeight', {value: 500})
    fireEvent.scroll(scroll, {target: {scrollTop}})
    act(() => vi.advanceTimersByTime(1000))
  }
  expect(onChange.mock.calls).toEqual([
    [20, 2, rows[2], 0],
    [0, 0, rows[0], 1],
  ])
  fireEvent.click(screen.getByText('Confirm'))
  expect(onConfirm).toHaveBeenCalledWith([
    [20, 0, undefined],
    [2, 0, 0],
    [rows[2], rows[0], undefined],
  ])
  expect(screen.queryByText('Confirm')).toBeNull()

  fireEvent.click(screen.getByText('请选择'))
  fireEvent.click(screen.getByText('Confirm'))
  expect(onConfirm.mock.lastCall?.[0][1]).toEqual([2, 1, 0])
})
