/*
 * Renders the pickers in a DOM and moves their drums with scroll events. The first test follows
 * `Picker` from opening through turning and confirming to opening again. The second presses
 * confirm on a bare `PickerItem` while its drums still turn, with owners that answer a change in
 * different ways. The last redraws a header whose component type is new at each draw.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {createElement, useEffect, useState} from 'react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, expect, test, vi} from 'vitest'
import {Picker, PickerItem} from './index'

// The first test fakes the clock, and the tests after it must not inherit that.
afterEach(() => vi.useRealTimers())

/**
 * Given its measures up front, the provider draws its children in the first render instead of
 * waiting for a layout.
 */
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
  // With rows 32 high, 48 is one and a half rows and rests at row 2, while 15 is under half a row
  // and rests at row 0.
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
  // The column without rows still has an index, 0, but neither a value nor a row.
  expect(onConfirm).toHaveBeenCalledWith([
    [20, 0, undefined],
    [2, 0, 0],
    [rows[2], rows[0], undefined],
  ])
  expect(screen.queryByText('Confirm')).toBeNull()

  fireEvent.click(screen.getByText('请选择'))
  fireEvent.click(screen.getByText('Confirm'))
  // Column 0 has no given value and opens at row 2, where it was left. Column 1 was left at row 0,
  // but its value 10 names row 1 and wins.
  expect(onConfirm.mock.lastCall?.[0][1]).toEqual([2, 1, 0])
})

const cities: Record<string, string[]> = {浙江: ['杭州', '宁波'], 海外: ['东京'], 福建: ['福州', '厦门']}

test.each([
  ['at once', 1, '海外 东京 东京区'],
  ['at once', 2, '福建 厦门 厦门区'],
  ['in an effect', 1, '海外 东京 东京区'],
  ['in an effect', 2, '福建 厦门 厦门区'],
  ['by taking the picker away', 1, '海外 宁波 杭州区'],
])('a confirm while drums turn hands back what all show, where the owner answers %s (%i)', (answer, row, confirmed) => {
  const onConfirm = vi.fn()
  function Region() {
    const [picked, setPicked] = useState(['浙江', '杭州'])
    const [late, setLate] = useState(picked)
    useEffect(() => setLate(picked), [picked])
    const [province, city] = answer === 'in an effect' ? late : picked
    // The panel unmounts with its confirm pending, so it hands back what showed at the press: 宁波
    // and 杭州区 still stand beside 海外.
    if (answer.startsWith('by') && province === '海外') return null
    // Each column hangs on the one before. Once 海外 is picked the city drum holds 东京 alone, and the
    // region has to follow that.
    const columns = [Object.keys(cities), cities[province], [`${city}区`]].map(labels => ({
      items: labels.map(label => ({label, value: label})),
    }))
    const change = (value: string, _index: number, _row: unknown, column: number) =>
      setPicked(before => before.with(column, value))
    return <PickerItem items={{columns}} onChange={change} onConfirm={([values]) => onConfirm(values.join(' '))} />
  }
  render(<Region />)
  const [province, city] = screen.getAllByTestId('wheel')
  const turn = (wheel: HTMLElement, scrollTop: number) => fireEvent.scroll(wheel, {target: {scrollTop}})
  for (const wheel of [province, city]) Object.defineProperty(wheel, 'scrollHeight', {value: 500})
  turn(province, 32 * row)
  turn(city, 32)
  // A phone's drum may tell of its turn once more, and a finger tap twice, before anything is drawn.
  const confirm = screen.getByText('Confirm')
  allAtOnce(() => {
    fireEvent.click(confirm)
    turn(province, 32 * row + 4)
    fireEvent.click(confirm)
  })
  // Exactly one call: the second press finds a confirm already pending.
  expect(onConfirm.mock.calls).toEqual([[confirmed]])
})

test('a header that is made anew at each draw is drawn again with its owner', () => {
  const panel = () => (
    <PickerItem items={{columns: [{items: rows}]}} head={() => createElement(() => <Text>选择门店</Text>)} />
  )
  const {rerender} = render(panel())
  rerender(panel())
  screen.getByText('选择门店')
})
