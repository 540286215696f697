/*
 * Drives the whole tree by clicks and reads the result from the roles and labels on the page. Rows
 * are listed column by column, so 'A E e1' means two rows in the first column and one in the
 * second. The helper `tree` sets `checkable`, because `rows` finds the rows by their boxes.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import type {ComponentProps} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoTree} from '.'

const node = (id: string, ...children: object[]) => ({id, name: id, children})
/**
 * The leaf b2 has the number 2 as its key and no `children` at all, so reports name it 2 while
 * rows show b2, and an absent list is tried beside empty ones.
 */
const options = [node('A', node('B', node('b1'), {id: 2, name: 'b2'}), node('C')), node('E', node('e1'))]
const list = (text: string) => text.split(' ').filter(Boolean)

const open = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
const rows = (checked?: true) => screen.queryAllByRole('checkbox', {checked}).map(one => one.getAttribute('aria-label'))
const tree = (props: ComponentProps<typeof TamoTree>) => <TamoTree options={options} checkable {...props} />

// In the third case A ticks all below it; then b1 is released and takes B and A with it, which
// leaves '2 C'. The fifth shows that one press removes a key that is held twice.
test.each([
  [false, '', 'b1 B', 'b1 B 2', 'B b1 b2'],
  [false, '', 'b1 B b1', '2', 'b2'],
  [false, '', 'A b1', '2 C', 'C b2'],
  [false, '2 2 C', 'b1', '2 C b1', 'A B C b1 b2'],
  [false, '2 2 e1', 'b2', 'e1', 'E'],
  [true, 'b1', 'A B b1', 'A B', 'A B'],
])('apart: %s; "%s" and presses on "%s" report "%s" and show "%s"', (checkStrictly, before, presses, keys, shown) => {
  const onCheck = vi.fn()
  render(tree({checkStrictly, value: list(before), expandedKeys: ['A', 'B'], onCheck}))
  for (const name of list(presses)) fireEvent.click(screen.getByRole('checkbox', {name}))
  expect(onCheck.mock.lastCall?.[0].join(' ')).toBe(keys)
  expect(rows(true)).toEqual(list(shown))
})

test('an opening keeps the deeper keys, which show only below their own parent', () => {
  const onSelect = vi.fn()
  render(tree({expandedKeys: ['A', 'B'], onSelect}))
  open('E')
  expect(onSelect.mock.calls.map(([keys]) => keys)).toEqual([['E', 'B']])
  expect(rows()).toEqual(list('A E e1'))
})

test('options that are written anew with the same keys leave the columns open; a new `expandedKeys` closes them', () => {
  const fresh = (name = 'c1') => ({options: [node('A', node('B', {...node('b1'), name})), node('C')]})
  const {rerender} = render(tree(fresh()))
  open('A')
  rerender(tree(fresh()))
  open('B')
  rerender(tree(fresh('other')))
  expect(rows()).toEqual(list('A C B other'))
  // Twice, because a second empty array has the same content as the first and must still close
  // what was opened in between.
  for (const _ of '12') {
    rerender(tree({...fresh(), expandedKeys: []}))
    expect(rows()).toEqual(list('A C'))
    open('A')
  }
  rerender(tree({options: [node('A', node('B')), node('D')]}))
  expect(rows()).toEqual(list('A D'))
})

test('a search closes the columns and keeps its hits whole; a filter that is written anew leaves them open', () => {
  const {rerender} = render(tree({}))
  open('A')
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'b'}})
  expect(rows()).toEqual(['A'])
  open('A')
  open('B')
  expect(rows()).toEqual(list('A B b1 b2'))
  // Only b2 passes now: B is no longer a hit itself but the way to one, so b1 goes.
  rerender(tree({filterTreeNode: (text, one) => (one as {name: string}).name === `${text}2`}))
  expect(rows()).toEqual(list('A B b2'))
})

test.each([
  ['b1', 'A', 'b1'],
  ['b', 'A', 'B b1 2'],
  ['e1', 'E', 'E e1'],
  ['own', 'F', 'F'],
  ['own', 'own', 'F'],
])('in a search for "%s" a press on "%s" reports "%s", and no group of which it hides some', (text, name, keys) => {
  const onCheck = vi.fn()
  // The first child shares the key F with its parent, so F is reported although the search hides
  // f1.
  const sharing = node('F', {id: 'F', name: 'own'}, node('f1'))
  render(tree({options: [...options, sharing], searchValue: text, expandedKeys: ['F'], onCheck}))
  fireEvent.click(screen.getByRole('checkbox', {name}))
  expect(onCheck.mock.lastCall?.[0].join(' ')).toBe(keys)
  fireEvent.click(screen.getByRole('checkbox', {name}))
  expect(onCheck.mock.lastCall?.[0]).toEqual([])
})

test('other field names decide the columns too, and a new value replaces the ticks', () => {
  const props = {
    options: [{code: 1, text: 'top', below: [null, {text: 'no key'}, {code: 2, text: 'inner'}]}],
    fieldNames: {label: 'text', value: 'code', children: 'below'},
  }
  const {rerender} = render(tree(props))
  open('top')
  expect(rows()).toEqual(['top', 'inner'])
  rerender(tree({...props, value: [2]}))
  // The entries null and 'no key' don't count, so the tick on inner makes top whole.
  expect(rows(true)).toEqual(['top', 'inner'])
})
