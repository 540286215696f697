/*
 * Checks in a browser-like document which tab shows as selected, after tabs arrive, change or are
 * pressed, and what the owner is told. The last test reads the padding that gives a strip of
 * button tabs its height.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoTabs, TamoTabsButton} from '.'

const tabsOf = (keys: string) => [...keys].map(key => ({key, title: key}))
/**
 * Undefined where no tab is selected; two selected at once would make the query throw.
 */
const active = () => screen.queryByRole('tab', {selected: true})?.textContent

test.each([
  [{}, 'a'],
  [{defaultValue: 'c'}, 'c'],
  [{defaultValue: 'x'}, undefined],
  [{defaultValue: 'c', value: 'b'}, 'b'],
  [{value: 'x'}, 'a'],
])('tabs that arrive late, with %j, start at %s', (props, expected) => {
  const tabs = (keys: string) => <TamoTabs {...props} data={tabsOf(keys)} renderTab={() => 'below'} />
  const {container, rerender} = render(tabs(''))
  // Without tabs even `renderTab` is left out.
  expect(container.innerHTML).toBe('')
  rerender(tabs('abc'))
  expect(active()).toBe(expected)
})

test('a press holds against the value until the tabs change, and the first tab follows one that has gone', () => {
  const onPress = vi.fn()
  const data = tabsOf('abc')
  const {rerender} = render(<TamoTabs data={data} value="b" onPress={onPress} />)
  fireEvent.click(screen.getByText('c'))
  // The same `data` array and `value` again, so the effect in `TamoTabs` does not run and the
  // press stands.
  rerender(<TamoTabs data={data} value="b" />)
  expect(active()).toBe('c')
  expect(onPress.mock.calls).toEqual([[data[2]]])

  // A new array brings `value` back, though "c" is still there.
  rerender(<TamoTabs data={tabsOf('cab')} value="b" />)
  expect(active()).toBe('b')
  // Now "b" has gone: `value` finds no tab, and the first one takes over.
  rerender(<TamoTabs data={tabsOf('ac')} value="b" />)
  expect(active()).toBe('a')
})

// The value 0 is among the options to show that it is not taken for a missing one.
test.each([
  [{defaultValue: 1}, '0', [[0], [0]]],
  [{value: 1}, '1', [[0], [0]]],
  [{defaultValue: 1, disabled: true}, '1', []],
])('button tabs with %j show %s after presses', (props, expected, reported) => {
  const onChange = vi.fn()
  render(<TamoTabsButton {...props} options={[0, 1, {label: 'off', value: 2, disabled: true}]} onChange={onChange} />)
  for (const label of ['0', '0', 'off']) fireEvent.click(screen.getByText(label))
  expect(active()).toBe(expected)
  expect(onChange.mock.calls).toEqual(reported)
})

// A middle row needs 28 less 2 for the borders, which is 26; the owner's 4 or 12 comes on top.
test.each([
  [{}, 26],
  [{padding: 4, paddingTop: null as never}, 30],
  [{paddingTop: 12, paddingVertical: 4}, 38],
])('the room for the segments comes to the padding %j of the owner', (style, top) => {
  render(<TamoTabsButton options={[0, 1]} style={style} />)
  expect(getComputedStyle(screen.getByRole('tablist')).paddingTop).toBe(`${top}px`)
})
