/*
 * Checks picks of parties and of order lines by chaining operations and comparing what `result()`
 * gives at the end. Each operation returns new picks, so one starting value serves several
 * expectations unchanged. The three `rows` stand for the list on the screen, while ids 8 and 9
 * stand for picks that it doesn't show.
 */
import {expect, test} from 'vitest'
import {earlierPicks, orderPicks, type Picks, partyPicks} from './picks'

const rows = [1, 2, 3].map(id => ({id, item_id: id, name: `第${id}个`}))
const [one, two, three] = rows

const several = (params: object) => partyPicks({name: 'store', isMultiple: true}, earlierPicks(params))

test('several picks keep their order, and those that are not listed', () => {
  const picks = several({selectedId: [9, '2', 1], selected: [{id: 9, name: '旧店'}]})
  // With several, ids are compared as they are, so the text '2' doesn't match row 2.
  expect(rows.map(picks.has)).toEqual([true, false, false])
  expect(picks.isAll(rows)).toBe(true)
  expect(picks.tap(two).tap(one).result()).toEqual({
    storeId: [9, '2', 2],
    store: [{id: 9, name: '旧店'}, {id: '2'}, two],
  })
  expect(
    several({selectedId: [3]})
      .meet?.(rows)
      .result(),
  ).toEqual({storeId: [3], store: [three]})
  // One pick against three rows isn't all, so `tapAll` replaces the 9 with the rows shown.
  expect(
    several({selectedId: [9]})
      .tapAll(rows)
      .result(),
  ).toEqual({storeId: [1, 2, 3], store: rows})
})

test('a single pick may come as a text, replaces the one before, and goes back as a new record', () => {
  const picks = partyPicks({name: 'buyer'}, earlierPicks({selectedId: '2', selected: two}))
  expect(picks.has(two)).toBe(true)
  expect(picks.tap(two).count).toBe(0)
  const {buyer} = picks.tap(one).result() as {buyer: object}
  expect(buyer).toEqual(one)
  expect(buyer).not.toBe(one)
})

test('callers with only an id get the whole record, also when another list is shown by then', () => {
  const picks = partyPicks({name: 'buyer'}, earlierPicks({selectedId: '2', selected: {}}))
  // The first `meet` finds row 2 and takes its id along, so '2' becomes 2. The second matches
  // nothing and leaves the found record alone.
  expect(picks.meet?.(rows).meet?.([]).result()).toEqual({buyerId: 2, buyer: two})
})

test('what has no id is no pick, and can’t be picked', () => {
  expect([undefined, null, '', [], [''], [null]].map(selectedId => several({selectedId} as object).count)).toEqual(
    Array(6).fill(0),
  )
  const nameless = [{name: '甲'}, {name: '乙'}]
  expect(nameless.map(several({}).tap(nameless[0]).has)).toEqual([false, false])
})

const line = (item_id: number, deleted?: number) => ({item_id, deleted, quantity: 5})
const order = [line(1, 0), line(8, 0), line(2, 1), line(3)]
const deletedIn = (picks: Picks) => (picks.result() as {list: {deleted: number}[]}).list.map(({deleted}) => deleted)

test('an order keeps its other lines and all quantities, whatever is ticked', () => {
  const picks = orderPicks(order)
  expect([rows.map(picks.has), picks.count]).toEqual([[true, false, false], 2])
  expect(deletedIn(picks.tap(three))).toEqual([0, 0, 1, 0])
  expect(deletedIn(picks.tap(one))).toEqual([1, 0, 1, undefined])
  const all = picks.tapAll([...rows, {item_id: 4, name: '新品'}])
  expect(all.result()).toEqual({
    list: [...order.map(old => ({...old, deleted: 0})), {item_id: 4, name: '新品', deleted: 0, isNew: true}],
  })
  expect(deletedIn(all.tapAll(rows))).toEqual([1, 0, 1, 1, 0])
  expect(order[0].deleted).toBe(0)
})

test('where lines can only be added, "全选" takes back just what was added there', () => {
  const all = orderPicks(order.slice(0, 2), true).tapAll(rows)
  // 1 and 8 came with the caller, 2 and 3 were added: a tap on 2 leaves all four, and "全选" drops
  // the two added ones.
  expect([all.count, all.tap(two).count, all.tapAll(rows).count]).toEqual([4, 4, 2])
})
