/*
 * Checks `Item` by its rendered text and layout: how empty values read, what hidden entries leave
 * behind and which chips the header shows.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Item} from './index'

const text = (element: React.ReactElement) => render(element).container.textContent

// null reads as '--', while 0 and an empty string are shown as they are. An empty label takes the
// colon with it.
test.each([
  [{label: '件数', value: 0}, '件数：0'],
  [{label: '备注', value: ''}, '备注：'],
  [{label: '备注', value: null}, '备注：--'],
  [{label: '', value: '华南仓'}, '华南仓'],
])('a line of %o reads "%s"', (info, shown) => {
  expect(text(<Item.InfoText {...info} />)).toBe(shown)
})

test('hidden entries leave no trace, and the first column that is left is the wide one', () => {
  const data = [{label: '甲', hidden: true}, null, [{label: '乙', hidden: true}, {value: '丙'}, {value: '丁'}]]
  const {container} = render(<Item.Info data={data} />)
  // If either of the two entries before it left even an empty element, the first child wouldn't be
  // the row of 丙 and 丁.
  const columns = [...(container.firstElementChild?.children ?? [])]
  expect(columns.map(column => [column.textContent, getComputedStyle(column).flexGrow])).toEqual([
    ['丙', '3'],
    ['丁', '2'],
  ])
})

test('what is typed into a column stays there when the one before it is hidden', () => {
  const row = (hidden: boolean) => (
    <Item.Info data={[['甲', '乙'].map((name, at) => ({comp: <input aria-label={name} />, hidden: hidden && !at}))]} />
  )
  const {rerender} = render(row(false))
  fireEvent.change(screen.getByLabelText('乙'), {target: {value: '7'}})
  rerender(row(true))
  // Were 乙 to move into the place of 甲, React would hand it the empty input of 甲, and the 7 would
  // be lost.
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('7')
})

test('the header shows the chips that are there and not hidden', () => {
  const status = [null, {value: '急', hidden: true}, {value: '待审核'}]
  expect(text(<Item title="天河店" status={status} />)).toBe('天河店待审核')
})
