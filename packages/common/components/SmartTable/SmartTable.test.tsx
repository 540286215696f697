/*
 * Checks the table mostly as a user meets it: tests render it in a DOM, click headers, cells and
 * the settings sheet by their accessible names, and read back row order, titles and lit arrows.
 * Others call the sorting, layout and settings functions directly. The fixtures are shared, and
 * the expected orders and titles are worked out from them, so changing a row or column changes
 * several results.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {SmartTable} from '.'
import {rowsToDraw, shownColumns, widthOf} from './layout'
import {switched} from './settings'
import {sortRows} from './sorting'
import type {Row, SmartTableColumn, SmartTableProps} from './types'

const features = {sortable: true}
const columns: SmartTableColumn[] = [
  {name: '数量', code: 'count', features},
  {name: '列', code: 'id', lock: true, features: {openSetting: true}},
  {name: '金额', group: [{name: '单价', code: 'price', features}]},
  {name: '备注', code: 'note', hide: true},
]
/**
 * b has a count of 0, which must still be drawn, and c has no price, so it comes last when sorted
 * by price.
 */
const rows = [
  {id: 'a', count: 2, price: '9.00', note: '急'},
  {id: 'b', count: 0, price: '10.00'},
  {id: 'c', count: 7},
]

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
/**
 * Passes the same two arrays unless a test replaces them, so a plain rerender brings no new rows
 * or columns.
 */
const table = (props?: SmartTableProps) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <SmartTable dataSource={rows} columns={columns} {...props} />
  </SafeAreaProvider>
)

const press = (name: string, role = 'button') => fireEvent.click(screen.getByRole(role, {name}))
const textsOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(text => text.textContent)
const order = () => textsOf(/^[abc]$/).join('')
const titles = () => textsOf(/^(数量|金额|备注)$/).join(' ')
/** Which of a header's arrows is lit: 0 the upper, 1 the lower, -1 none. */
const litArrow = (name: string) =>
  [...screen.getByRole('button', {name}).querySelectorAll('path')].findIndex(
    path => path.getAttribute('fill') === '#1A6AFF',
  )

// Each case gives the values, then their order rising and falling. Missing values stay at the end
// both ways, in the order given, and a dash comes between numbers and blanks. The input is
// compared as well, since sorting must leave it as it was.
test.each([
  ['texts as texts', ['9.00', '10.00', '2'], ['10.00', '2', '9.00'], ['9.00', '2', '10.00']],
  ['no value last', [2, undefined, 10, null, 0], [0, 2, 10, undefined, null], [10, 2, 0, undefined, null]],
  ['a dash after numbers', [5, '', '-', 1, 9], [1, 5, 9, '-', ''], [9, 5, 1, '-', '']],
])('sorts %s', (_, values, rising, falling) => {
  const given = values.map(value => ({value}))
  const sorted = (direction: 'ASC' | 'DESC') => sortRows(given, {direction, property: 'value'}).map(row => row.value)
  expect([sorted('ASC'), sorted('DESC'), given.map(row => row.value)]).toEqual([rising, falling, values])
})

test('all columns share one cycle; new rows come unsorted under the old arrows', () => {
  const {rerender} = render(table())
  const after = (name: string) => {
    press(name)
    return [order(), litArrow('数量'), litArrow('单价')]
  }
  // The cycle runs DESC, ASC, none, whichever column is pressed. Counts falling are 7, 2, 0, so c,
  // a, b.
  expect(after('数量')).toEqual(['cab', 1, -1])
  // The second press is ASC although this column was not sorted before. As texts '10.00' comes
  // before '9.00', so b, a, then c without a price.
  expect(after('单价')).toEqual(['bac', -1, 0])
  expect(after('单价')).toEqual(['bac', -1, -1])
  expect(after('数量')).toEqual(['cab', 1, -1])
  rerender(table())
  expect(order()).toBe('cab')
  rerender(table({dataSource: [...rows]}))
  expect([order(), litArrow('数量')]).toEqual(['abc', 1])
})

test('a caller who sorts hears the name, keeps its rows and can move the arrows', () => {
  const setSelfOrder = vi.fn()
  const {rerender} = render(table({setSelfOrder, selfOrder: {direction: '', property: '数量'}}))
  press('数量')
  // The caller gets the column's name, not its code. The rows wait for the caller, yet the arrow
  // lights at once.
  expect([setSelfOrder.mock.calls, order(), litArrow('数量')]).toEqual([
    [[{direction: 'DESC', property: '数量'}]],
    'abc',
    1,
  ])
  rerender(table({setSelfOrder, selfOrder: {direction: 'ASC', property: '单价'}}))
  expect([litArrow('数量'), litArrow('单价')]).toEqual([-1, 0])
})

test('a cell tells its row and code, but not one of the totals', () => {
  const onRowPress = vi.fn()
  render(table({onRowPress, totalData: {count: 99}}))
  for (const text of ['0', '9.00', 'c', '99']) fireEvent.click(screen.getByText(text))
  expect(onRowPress.mock.calls).toEqual([
    [rows[1], 'count'],
    [rows[0], 'price'],
    [rows[2], 'id'],
  ])
})

test('settings reach the table only when saved, and last until other columns come', () => {
  const {rerender} = render(table())
  const set = (...steps: string[]) => {
    press('列')
    for (const step of steps) press(step, /^(数量|金额|备注)$/.test(step) ? 'switch' : 'button')
    return titles()
  }
  expect(set('数量', '取消')).toBe('数量 金额')
  // The first column cannot move forward nor the last one back: both arrows are disabled, so
  // saving changes nothing.
  expect(set('前移数量', '后移备注', '保存')).toBe('数量 金额')
  // From 数量 金额 备注 the first move gives 数量 备注 金额, the second 备注 数量 金额.
  expect(set('备注', '前移备注', '后移数量', '保存')).toBe('备注 数量 金额')
  expect(set('重置', '取消')).toBe('备注 数量 金额')
  expect(set('重置', '金额', '保存')).toBe('数量')
  rerender(table({columns: [...columns]}))
  expect(titles()).toBe('数量 金额')
})

test('what is typed stays with its row and column: far out of sight, sorted, and once columns have moved', () => {
  // The one without an id is a subtotal.
  const many = Array.from({length: 200}, (_, count) => ({id: count === 9 ? undefined : `key${count - 1}`, count}))
  const typing = ['备注', '批次'].map(name => ({
    name,
    render: (_: unknown, row: Row) => <input aria-label={`${name}${row.count}`} />,
  }))
  const {container} = render(table({dataSource: many, columns: [columns[1], columns[0], ...typing]}))
  const names = ['批次10', '批次9']
  // Focus comes first because it is what marks the row to be kept mounted.
  for (const name of names) {
    fireEvent.focus(screen.getByLabelText(name))
    fireEvent.change(screen.getByLabelText(name), {target: {value: name}})
  }

  const scroll = () => {
    for (const box of container.querySelectorAll('div')) fireEvent.scroll(box, {target: {scrollTop: 5000}})
  }
  const set = (step: string, role?: string) => {
    press('列')
    press(step, role)
    press('保存')
  }
  for (const change of [scroll, () => press('数量'), () => set('后移备注'), () => set('备注', 'switch')]) {
    change()
    const filled = screen.getAllByRole<HTMLInputElement>('textbox').filter(({value}) => value)
    expect(filled.map(({ariaLabel, value}) => [ariaLabel, value]).sort()).toEqual(names.map(name => [name, name]))
    // An untouched neighbour is gone, so the two rows are there for their text and not because the
    // whole list is drawn.
    expect(screen.queryByLabelText('批次8')).toBeNull()
  }
})

test('columns of one code switch together, but not those without one, nor the opener', () => {
  const listed: SmartTableColumn[] = [{code: 'a'}, {code: 'a'}, {code: 'a', features: {openSetting: true}}, {}, {}]
  const hidden = (place: number) => switched(listed, listed[place]).flatMap((column, at) => (column.hide ? [at] : []))
  // Two missing codes do not count as equal: switching place 3 leaves place 4 shown.
  expect([hidden(1), hidden(3)]).toEqual([[0, 1], [3]])
})

test('locked columns cover no other, a group is as wide as its members, and a shortened list still draws rows', () => {
  expect(shownColumns(columns).all.map(column => column.name)).toEqual(['列', '数量', '金额'])
  expect(widthOf({group: [{}, {width: 90}]})).toBe(150)
  // Scrolled to row 1400 of a list that now has 5, the range falls back to those 5.
  expect(rowsToDraw(5, 1400, 800)).toEqual({from: 0, to: 5})
})
