/*
 * Checks the tab bar through what it renders: which tab is selected after its props change, how
 * wide the bar is, and what the sort tags report. The tabs are built from single letters that
 * serve as key and title at once, so a press by text also names the key.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import type {PropsWithChildren} from 'react'
import {Dimensions} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {Tab} from '.'

const tabs = (keys: string) => [...keys].map(key => ({key, title: key}))
const selected = () => screen.queryByRole('tab', {selected: true})?.textContent
const press = (text: string) => fireEvent.click(screen.getByText(text))
const wrapper = ({children}: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>{children}</SafeAreaInsetsContext>
)

// Each row starts with b as the default and c pressed, then passes new keys and a new default. The
// unknown default x leaves the pressed c selected, while a fourth tab brings back b.
test.each([
  ['the same tabs in a new list', 'abc', 'b', 'c'],
  ['a new default', 'abc', 'a', 'a'],
  ['other tabs', 'abcd', 'b', 'b'],
  ['a default that names no tab', 'abc', 'x', 'c'],
  ['the loss of the pressed tab', 'ab', undefined, 'a'],
])('after %s', (_, keys, defaultKey, expected) => {
  const onPress = vi.fn()
  const {rerender} = render(<Tab data={tabs('abc')} defaultKey="b" onPress={onPress} />)
  press('c')
  press('c')
  rerender(<Tab data={tabs(keys)} defaultKey={defaultKey} onPress={onPress} />)
  expect(selected()).toBe(expected)
  // Two presses give two calls, the second on a tab already selected; the change of props adds
  // none.
  expect(onPress.mock.calls).toEqual(Array(2).fill([{key: 'c', title: 'c'}]))
})

test.each([
  [undefined, 'a'],
  ['b', 'b'],
  ['x', undefined],
])('tabs that come late start by the default %s', (defaultKey, expected) => {
  const {rerender, container} = render(<Tab data={[]} defaultKey={defaultKey} total={0} />, {wrapper})
  // Without tabs even the total of 0 is left out.
  expect(container.textContent).toBe('')
  rerender(<Tab data={tabs('ab')} defaultKey={defaultKey} total={0} />)
  expect(selected()).toBe(expected)
  screen.getByText('0')
})

// In a window of 390, margins of 10 and 20 leave 360, and half the window is 195, well under the
// 382 that a margin of 8 leaves.
test.each([
  ['margins of its own', {containerStyle: {marginHorizontal: 20, marginLeft: 10}}, 360],
  ['margins that are already left free', {containerStyle: {margin: 20}, paddingWidth: 40}, 350],
  ['margins in its part of a row', {containerStyle: {marginRight: 8}, widthPercent: 0.5}, 195],
])('with %s it stays in the window', (_, look, width) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({width: 390, height: 844, scale: 1, fontScale: 1})
  render(<Tab data={tabs('abc')} {...look} />)
  expect(screen.getByRole('tablist').style.width).toBe(`${width}px`)
})

test('sort tags cycle, and start anew on another tab without telling', () => {
  const onTagPress = vi.fn()
  const orders = ['P', 'Q'].map(value => ({label: value, value}))
  render(
    <Tab data={tabs('ab')} orders={orders} defaultTag={{direction: 'DESC', property: 'P'}} onTagPress={onTagPress} />,
  )
  for (const text of 'PPPQb') press(text)
  const told = onTagPress.mock.calls.map(([{property, direction}]) => property + direction)
  // P starts at DESC, so its presses give no direction, ASC and DESC; Q begins at ASC, and the
  // press on b adds no call.
  expect(told).toEqual(['P', 'PASC', 'PDESC', 'QASC'])
  expect(screen.getAllByRole('button').map(tag => tag.textContent)).toEqual(['P↓', 'Q'])
})
