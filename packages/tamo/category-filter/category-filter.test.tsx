/*
 * Tests the category filter through what a user sees and what its callbacks and handle report,
 * along with two of the tree functions. The tests share one small tree and a few helpers that find
 * boxes by name, open groups and list the visible rows. Lists of ids are written as words in one
 * string, so that expected orders are easy to read.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type ComponentProps, createRef} from 'react'
import {expect, test, vi} from 'vitest'
import {CategoryFilter, type CategoryFilterHandle, type CategoryNode, filterTreeData, removeRedundantIds} from '.'

/**
 * The id doubles as the title, so a box can be found by its id.
 */
const node = (id: string, ...children: CategoryNode[]): CategoryNode => ({id, title: id, children})
const data = [node('A', node('B', node('b1', node('deep')), node('b2')), node('C')), node('E', node('e1'))]
/**
 * Without the filter an empty string would give a list with one empty id.
 */
const list = (text: string) => text.split(' ').filter(Boolean)

const box = (name: string) => screen.getByRole('checkbox', {name})
const open = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
/**
 * Boxes without an `aria-label` fall out, so the result has the labelled rows in the order of the
 * columns.
 */
const rows = () => screen.getAllByRole('checkbox').flatMap(one => one.getAttribute('aria-label') ?? [])

/**
 * The given props come last and can replace the data or the spies. `give` renders again with other
 * props in place of the first ones, but with the same spies and ref.
 */
function show(props?: ComponentProps<typeof CategoryFilter>) {
  const [onCheck, onConfirm, ref] = [vi.fn(), vi.fn(), createRef<CategoryFilterHandle>()]
  const filter = (more = props) => <CategoryFilter data={data} {...{onCheck, onConfirm, ref}} {...more} />
  const {rerender} = render(filter())
  return {onCheck, onConfirm, ref, give: (more: typeof props) => rerender(filter(more))}
}

// When linked, b2 completes B and then A, which are added in that order, and unticking b1 takes A,
// B and deep with it. When not linked, groups above stay as they are, but unticking B still clears
// what lies in it.
test.each([
  [true, 'C b1', 'b2', 'C b1 b2 B A'],
  [true, 'b2', 'B', 'b2 B b1 deep'],
  [true, 'A B b1 deep b2 C E', 'b1', 'b2 C E'],
  [false, 'C b1', 'b2', 'C b1 b2'],
  [false, 'A B b1 deep b2 C', 'B', 'A C'],
])('linked: %s; "%s" and a press on %s make "%s"', (checkStrictly, before, pressed, after) => {
  const {onCheck} = show({checkStrictly, defaultCheckedIds: list(before)})
  open('A')
  open('B')
  fireEvent.click(box(pressed))
  expect(onCheck.mock.calls.map(([ids]) => ids)).toEqual([list(after)])
})

test.each([
  ['C A B b1 deep b2', 'A'],
  ['A B b1 deep C', 'A B b1 C'],
  ['A B b2', 'A B b2'],
  ['b2 E B b1 deep', 'E B'],
])('"%s" is reduced to "%s"', (ids, reduced) => {
  expect(removeRedundantIds(data, list(ids))).toEqual(list(reduced))
})

test('a tick opens its group, three levels show at most, and a whole group is confirmed alone', () => {
  const {onConfirm} = show({checkStrictly: false, defaultSearchValue: null})
  fireEvent.click(box('A'))
  open('B')
  open('b1')
  // b1 is open too, but its children would be a fourth column. Opening E then replaces the whole
  // path from the first level on.
  expect(rows()).toEqual(list('A E B C b1 b2'))
  open('E')
  expect(rows()).toEqual(list('A E e1'))
  open('确定')
  expect(onConfirm).toHaveBeenCalledWith(['A'], [data[0]])
})

test('a hit shows without its children, yet ticks them; "全选" takes only what the search has left', () => {
  // B matches and hides b1 and b2, though they match as well. Ticking it still adds them and deep,
  // while "全选" takes A and B alone and drops e1, which the search doesn't show.
  const {onCheck} = show({defaultSearchValue: 'b', defaultCheckedIds: ['e1']})
  open('A')
  fireEvent.click(box('B'))
  expect(rows()).toEqual(list('A B'))
  fireEvent.click(box('全选'))
  fireEvent.click(box('全选'))
  expect(onCheck.mock.calls.map(([ids]) => ids.join(' '))).toEqual(['e1 B b1 deep b2', 'A B', ''])
})

test('a page that searches by itself shows its hits in groups that can be ticked and unticked', () => {
  // Here the data itself has been narrowed to A, B and b1, so deep is unknown to the filter and
  // isn't reported.
  const {onCheck} = show({data: filterTreeData(data, 'b1')})
  for (let press = 0; press < 2; press++) fireEvent.click(box('A'))
  expect(onCheck.mock.calls.map(([ids]) => ids)).toEqual([['A', 'B', 'b1'], []])
})

test('a new list replaces the ticks, 1 is not "1", and broken records are left out', () => {
  const odd = [{id: 1, title: 'number', children: [null, {}]}, node('1'), null] as CategoryNode[]
  const {give, ref} = show({data: odd, checkedIds: [1]})
  expect(ref.current?.getCheckTree().map(({checked}) => checked)).toEqual([true, false])
  // The handle changes state outside of an event, so `act` has to flush the render before the keys
  // are read.
  act(() => ref.current?.onAllCheck())
  expect(ref.current?.getCheckKeys()).toEqual([1, '1'])
  give({data: odd, checkedIds: ['1']})
  expect(screen.getByRole('checkbox', {checked: true})).toBe(box('1'))
})

test('the handle finds the relatives of a node', () => {
  const handle = show().ref.current
  expect(handle?.getParentKeys('b2')).toEqual(list('A B'))
  expect(handle?.getChildKeys('B')).toEqual(list('b1 deep b2'))
  expect(['C', 'E', 'gone'].map(id => handle?.getSiblingKeys(id).join(' '))).toEqual(['B C', 'A E', ''])
})
