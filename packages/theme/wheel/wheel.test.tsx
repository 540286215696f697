import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {afterEach, expect, test, vi} from 'vitest'
import {Wheel} from './index'

afterEach(() => vi.useRealTimers())

test('reports the row it comes to rest on, also when thrown beyond its end', () => {
  vi.useFakeTimers()
  const onChange = vi.fn()
  render(
    <Wheel
      count={3}
      rowHeight={40}
      visibleRows={3}
      index={0}
      onChange={onChange}
      renderRow={row => <Text>第{row}行</Text>}
    />,
  )
  const scroll = screen.getByText('第0行').parentElement?.parentElement?.parentElement as HTMLElement
  for (const [scrollHeight, scrollTop] of [
    [500, 43],
    [500, 400],
  ]) {
    Object.defineProperty(scroll, 'scrollHeight', {value: scrollHeight, configurable: true})
    fireEvent.scroll(scroll, {target: {scrollTop}})
    vi.advanceTimersByTime(1000)
  }
  expect(onChange.mock.calls).toEqual([[1], [2]])
})
