/*
 * Runs the selection state of the store selector through chains of pure steps, where each call
 * takes the `Ticks` that the one before returned and `picksOf` gives the ids in the caller's
 * order.
 */
import {expect, test} from 'vitest'
import {allTicked, isAll, listed, opened, picksOf, type Row, type Ticks, ticked} from './ticks'

const store = (id: number) => ({id, store_name: `店${id}`})
const ids = (ticks: Ticks) => picksOf(ticks).map(({id}) => id)

test('ticks outlast other rows, and ticking all concerns the listed ones', () => {
  // The empty record is dropped, and the text '2' meets the number 2 under one key.
  let ticks = listed(opened([{} as Row, store(9), {id: '2'}]), [1, 2, 3].map(store))
  ticks = ticked(ticks, ticks.list[0])
  expect(ids(ticks)).toEqual([9, 1, 2])
  ticks = allTicked(listed(ticks, [2, 4, 4].map(store)))
  expect([ids(ticks), ticks.picks.length, isAll(ticks)]).toEqual([[9, 1, 2, 4], 4, true])
  expect(picksOf(allTicked(ticks))).toEqual(
    [9, 1].map(id => ({...store(id), checked: true, active: true, label: `店${id}`, value: id})),
  )
})

test('a tick replaces one row', () => {
  const before = listed(opened([]), [1, 2, 3].map(store))
  expect(ticked(before, store(2)).list.filter(row => !before.list.includes(row))).toEqual([
    {...store(2), checked: true},
  ])
})

test('the tick that a row brings counts once, and undoes nothing that the person did since', () => {
  const rows = [
    {id: 1, checked: true},
    {id: 2, checked: false},
  ]
  const first = listed(opened([{id: 2}]), rows)
  expect(ids(first)).toEqual([1])
  // Pressing both rows swaps their ticks. Listing them again changes nothing, because both ids are
  // in `met` by then.
  expect(ids(listed(rows.reduce(ticked, first), rows))).toEqual([2])
})
