/*
 * Drives the dropdowns through what a person sees: the trigger's text, the dialog and its rows.
 * The helpers open the panel, press inside it and wait until it has gone; the tests then compare
 * the text shown or the calls that onChange received.
 */
import {Failure} from '@tamo/core/requests'
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor, within} from '@testing-library/react'
import type {ComponentProps} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {TamoDropdown, TamoDropdownList} from '.'

/**
 * The value 0 is falsy and the label 120 is a number, for the cases where either needs its own
 * handling.
 */
const options = [
  {label: 'xab', value: 0},
  {label: 'Abc', value: 1},
  {label: 'ba', value: 2},
  {label: 120, value: 3},
]

const page = (props: ComponentProps<typeof TamoDropdownList<number | null, object>>) => (
  <>
    <TamoDropdownList options={options} placeholder="排序" {...props} />
    <FloatingHost />
  </>
)
const trigger = () => screen.getAllByRole('button')[0]
/**
 * Looked up inside the dialog, because the trigger can show the same label.
 */
const press = (text: string) => fireEvent.click(within(screen.getByRole('dialog')).getByText(text))
const closed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
async function open() {
  fireEvent.click(trigger())
  await screen.findByRole('dialog')
}

// In single choice 0 counts as nothing chosen unless namesZero is set. 9 belongs to no option, so
// the button's own text appears. Two values give the placeholder followed by the badge's 2. A
// default only marks the list, so it shows on the trigger only with isFormItem false.
test.each([
  [{value: [1]}, /^Abc/],
  [{value: [0]}, /^排序/],
  [{value: [9]}, /^请选择/],
  [{value: [0], isMultiSelect: true}, /^xab/],
  [{value: [1, 2], isMultiSelect: true}, /^排序2/],
  [{value: [null], isMultiSelect: true, options: [{label: '未分类', value: null}]}, /^未分类/],
  [{defaultValue: [2]}, /^排序/],
  [{defaultValue: [2], isFormItem: false}, /^ba/],
])('the trigger with %o', (props, text) => {
  render(page(props))
  expect(trigger().textContent).toMatch(text)
})

test.each([
  [0, /^xab/],
  ['', /^排序/],
  [undefined, /^排序/],
])('a dropdown of a bar with the value %j, before and after its options have come', (value, text) => {
  const item = (given: object[]) => <TamoDropdown.Item placeholder="排序" options={given} value={value} />
  const {rerender} = render(item([]))
  expect(trigger().textContent).toMatch(/^排序/)
  // The added options would match '' and undefined by value, yet neither may be named. 0 is named
  // only once its row exists; until then the placeholder stays.
  rerender(item([...options, {label: 'none', value: ''}, {label: 'bare'}]))
  expect(trigger().textContent).toMatch(text)
})

test('ticks are reported by "确定" alone, and outlast "重置" and equal lists from the owner', async () => {
  const onChange = vi.fn()
  const field = (value: number[]) => page({isMultiSelect: true, id: 'state', value, defaultValue: [3], onChange})
  // The ticks go from [2] to [2, 1] to [2, 1, 0]. No form surrounds the field, so "重置" just closes
  // the panel and reports nothing.
  const {rerender} = render(field([2]))
  await open()
  press('Abc')
  press('xab')
  press('重置')
  await closed()
  // A new array with equal content must not undo the ticks; the empty one further down differs,
  // and clears them.
  rerender(field([2]))
  await open()
  press('确定')
  await closed()

  rerender(field([]))
  await open()
  press('确定')
  expect(onChange.mock.calls).toEqual([[[2, 1, 0]], [[]]])
})

test('a single pick closes at once; the search ignores case, finds numbers and is still there afterwards', async () => {
  const onChange = vi.fn()
  const listed = () => screen.queryAllByRole('radio').map(row => row.firstChild?.textContent)
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}})
  render(page({showSearch: true, onChange}))
  await open()
  // Matches 'xab' and 'Abc' but not 'ba'. The text must still filter the rows when the panel is
  // opened again.
  type('AB')
  press('Abc')
  await closed()
  expect(onChange.mock.calls).toEqual([[[1]]])
  await open()
  expect(listed()).toEqual(['xab', 'Abc'])
  type('12')
  expect(listed()).toEqual(['120'])
})

test('the panel at the side begins under the status bar', async () => {
  const insets = {top: 30, right: 0, bottom: 0, left: 0}
  render(<SafeAreaInsetsContext value={insets}>{page({horizontal: true})}</SafeAreaInsetsContext>)
  await open()
  expect(getComputedStyle(screen.getByRole('dialog')).paddingTop).toBe('30px')
})

test('does not call itself empty when its options have failed, nor while they are on their way', async () => {
  let reply = (_: object[]) => {}
  // The first call fails; a later one stays pending until `reply` is called, and `reply` is only
  // connected once "重试" has started that call.
  const request = vi.fn(() => new Promise<object[]>(resolve => (reply = resolve)))
  request.mockRejectedValueOnce(new Failure('正在维护'))
  render(page({options: undefined, request}))
  await open()
  await screen.findByText('正在维护')
  expect(screen.queryByText('暂无选项')).toBeNull()
  press('重试')
  await screen.findByRole('progressbar')
  expect(screen.queryByText('暂无选项')).toBeNull()
  reply([])
  await screen.findByText('暂无选项')
})
