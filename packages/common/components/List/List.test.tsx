/*
 * Tests how the list reads replies, when it asks its service again, and what happens to typed text
 * and checked quantities meanwhile. The paging functions and the hook for checked rows are first
 * called directly, without a list. The tests that run over `lists` hold List and ProList to the
 * same behaviour, and the others render List alone. Requests are counted through stub services,
 * and `reloadLists` stands for a save made elsewhere.
 */
import {NavigationContext} from '@react-navigation/native'
import {type PageQuery, reloadLists, type Source} from '@tamo/core/requests'
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react'
import {type ComponentType, createElement} from 'react'
import {expect, test, vi} from 'vitest'
import {ProList} from '../ProList'
import {List} from '.'
import {type ListReply, type Paging, pageOf, queryFor} from './paging'
import {type Checked, useCheckedRows} from './useCheckedRows'

/**
 * Goes the way of the list's own load: the query is built first, and its page number and size then
 * decide how the reply is read.
 */
const read = (reply: ListReply<number>, number: number, paging: Paging) =>
  pageOf(reply, queryFor(number, {}, paging), paging)

// Pages count from 0. With 20 rows a page, page 1 ends at row 40, so a total of 45 leaves more and
// a total of 40 doesn't. A total of 0 empties the page even if rows came along, except with
// `isPage: false`, which is settled before the total is looked at.
test.each<[Paging, ListReply<number>, number, rows: number, more: boolean]>([
  [{}, {content: [1], total_pages: 3}, 1, 1, true],
  [{}, {content: [1], total_pages: 3}, 2, 1, false],
  [{}, {content: [1], total_elements: 0, total_pages: 3}, 0, 0, false],
  [{}, {total_elements: 0}, 0, 0, false],
  [{}, {content: null, total_pages: 0}, 0, 0, false],
  [{}, {content: [1]}, 0, 1, true],
  [{}, {content: []}, 1, 0, false],
  [{}, [1, 2], 0, 2, false],
  [{isPage: false}, {content: [1], total_elements: 0, total_pages: 3}, 0, 1, false],
  [{isOld: true}, {list: [1], total: 45}, 1, 1, true],
  [{isOld: true}, {list: [1], total: 40}, 1, 1, false],
  [{isNewApi: true}, {content: [1], total_pages: 1, has_more: true}, 0, 1, true],
  [{isNewApi: true}, {content: [1], total_pages: 3, has_more: false}, 0, 1, false],
  [{isNewApi: true}, {content: [], has_more: true}, 0, 0, false],
  [{needHasMoreLimit: true}, {content: [1], total_pages: 3}, 0, 1, false],
])('paging %j reads %j as page %i with %i rows, more: %s', (paging, reply, number, rows, more) => {
  const page = read(reply, number, paging)
  expect([page.rows.length, page.more]).toEqual([rows, more])
})

// Missing rows are accepted only where the reply itself says that there are none, as
// `total_elements: 0` does in the table above. Here a total of 45 or 3 pages contradicts them, or
// the rows stand under the wrong name.
test.each<[Paging, ListReply<number>]>([
  [{}, null],
  [{}, {total_elements: 45}],
  [{}, {content: null, total_pages: 3}],
  [{isOld: true}, {content: [1], total: 1}],
])('with paging %j the reply %j is a failure', (paging, reply) => {
  expect(() => read(reply, 0, paging)).toThrow()
})

test("the caller's parameters may set the size of a page, but not its number", () => {
  // The size 5 replaces the default 20 because the caller's parameters are spread after it; the
  // page number is written last, so 9 gives way to 2.
  expect(queryFor(2, {page_size: 5, page_number: 9}, {})).toEqual({page_size: 5, page_number: 2})
  expect(queryFor(2, {a: 1}, {isOld: true})).toEqual({pageNum: 2, pageSize: 20, a: 1, page_number: 2})
})

test('equal parameters in a new record reload, and so does coming back to a search', async () => {
  const api = vi.fn(async () => ({total_elements: 0}))
  const onListRefresh = vi.fn()
  const focus = new Set<() => void>()
  // `add` returns the set, which is truthy, so the result is the function that unsubscribes. The
  // list's effect uses it as its cleanup.
  const addListener = (_: string, call: () => void) => focus.add(call) && (() => void focus.delete(call))
  const navigation = {isFocused: () => true, addListener}
  const comeBack = () =>
    act(() => {
      for (const call of focus) call()
    })
  const list = (params: {keyword: string}) => (
    <NavigationContext value={navigation as never}>
      <List api={api} params={params} focusFetch onListRefresh={onListRefresh} />
    </NavigationContext>
  )
  // Both counts have to agree, since each request in this test is for the first page, and that is
  // what calls `onListRefresh`.
  const loaded = async (times: number) => {
    await screen.findByText('暂无数据')
    await waitFor(() => expect([api.mock.calls.length, onListRefresh.mock.calls.length]).toEqual([times, times]))
  }

  const params = {keyword: '奶'}
  const {rerender} = render(list(params))
  await loaded(1)
  // The very same record: no request.
  rerender(list(params))
  await loaded(1)
  rerender(list({...params}))
  await loaded(2)
  comeBack()
  await loaded(3)
  // The new record reloads once. An empty keyword is no search, so the focus listener is gone and
  // coming back leaves the count at 4.
  rerender(list({keyword: ''}))
  await loaded(4)
  comeBack()
  await loaded(4)
})

type Stores = Source<{name: string}[], PageQuery>

/**
 * The two components differ here in the name of the prop that takes the endpoint.
 */
const lists = [
  ['List', 'api', List],
  ['ProList', 'request', ProList],
] as const

/**
 * Gives requests and renders that might still come 20 ms to do so, before a test claims that
 * nothing happened.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)))

test.each(lists)('%s keeps what was typed into its rows while its endpoint is away', async (_, key, Control) => {
  const data = vi.fn(async () => [{name: '营业'}])
  // The source and its `data` are the same mock, so a request is counted whichever of them is
  // called.
  const open: Stores = Object.assign(data, {path: 'open', data})
  const list = (source?: Stores) =>
    createElement(Control as ComponentType<Record<string, unknown>>, {[key]: source, renderItem: () => <input />})
  const {rerender} = render(list(open))
  fireEvent.change(await screen.findByRole('textbox'), {target: {value: '3'}})
  // The endpoint goes, comes back and goes again. The same endpoint coming back is no reason to
  // ask, so the count below is still 1.
  for (const source of [undefined, open, undefined]) {
    rerender(list(source))
    await settle()
    screen.getByDisplayValue('3')
  }
  // Without an endpoint this reload can't be carried out; it is made up for when the endpoint is
  // back, as the second call shows.
  act(reloadLists)
  await settle()
  expect(data).toHaveBeenCalledTimes(1)
  rerender(list(open))
  await waitFor(() => expect(data).toHaveBeenCalledTimes(2))
})

test.each(lists)('%s keeps what was typed with its record, whatever comes before that', async (_, key, Control) => {
  // The last row has no id and stands at place 3, next to the ids 3 and 'key3'. None of these may
  // be mistaken for another, or typed text would turn up in the wrong row.
  const rows = [{name: '甲', id: 1}, {name: '乙', id: 'key3'}, {name: '丙', id: 3}, {name: '合计'}]
  // The first reply has one more row in front, so after the reload each record that stays has
  // moved up by one place.
  const source = vi.fn(async () => rows).mockResolvedValueOnce([{name: '先', id: 0}, ...rows.slice(0, 3)])
  const renderItem = ({item}: {item: {name: string}}) => <input aria-label={item.name} />
  render(createElement(Control as ComponentType<Record<string, unknown>>, {[key]: source, renderItem}))
  for (const name of ['甲', '丙']) fireEvent.change(await screen.findByLabelText(name), {target: {value: name}})
  act(reloadLists)
  await screen.findByLabelText('合计')
  const typed = screen.getAllByRole<HTMLInputElement>('textbox').map(field => [field.ariaLabel, field.value])
  expect(Object.fromEntries(typed)).toEqual({甲: '甲', 乙: '', 丙: '丙', 合计: ''})
})

test.each(lists)(
  '%s follows its endpoint, which may come late, but not what is written into its parameters',
  async (_, key, Control) => {
    const params = {keyword: ''}
    const asked: string[] = []
    const answer = (name: string) => {
      asked.push(name)
      return Promise.resolve([{name}])
    }
    // Called directly, the source would note an empty name; only its `data` notes the real one.
    // `asked` thus also proves which of the two was used.
    const endpointOf = (name: string): Stores => Object.assign(() => answer(''), {path: name, data: () => answer(name)})
    const [open, done] = ['营业', '停业'].map(endpointOf)
    const list = (source?: Stores) =>
      createElement(Control as ComponentType<Record<string, unknown>>, {
        [key]: source,
        params,
        renderItem: ({item}: {item: {name: string}}) => <p>{item.name}</p>,
      })
    const {rerender} = render(list())
    await settle()
    for (const source of [done, open, done]) {
      rerender(list(source))
      await screen.findByText(`${source.path}`)
    }
    // Written into the record that the list already holds: the record is the same, so no fourth
    // request follows.
    params.keyword = '奶'
    rerender(list(done))
    await settle()
    expect(asked).toEqual(['停业', '营业', '停业'])
  },
)

test('checked quantities go into copies of their rows, the last entry winning, and outlast an empty list', () => {
  const rows = [{item_id: 1, quantity: 0}, {item_id: 2}]
  const {result, rerender} = renderHook(checked => useCheckedRows({rows, loading: undefined}, checked), {
    initialProps: [] as Checked[],
  })
  // Item 1 is listed twice and ends with 3 and 9, item 7 matches no row, and item 2 has no entry
  // and stays as it is.
  rerender([{item_id: 1, quantity: 2}, {item_id: 1, quantity: 3, money: 9}, {item_id: 7}])
  rerender([])
  expect(result.current).toEqual([{item_id: 1, quantity: 3, money: 9}, {item_id: 2}])
  // The service's own row is untouched; the quantity went into a copy.
  expect(rows[0].quantity).toBe(0)
})

test('checked quantities outlast a save elsewhere; the list follows once no entry is left', async () => {
  const api = vi.fn(async () => [{item_id: 1, quantity: 0}])
  const list = (checkedList: (Checked | null)[]) => (
    <List api={api} checkedList={checkedList} renderItem={({item}) => <p>{item.quantity}</p>} />
  )
  const {rerender} = render(list([]))
  await screen.findByText('0')
  // A null in the list is passed over and doesn't count as an entry.
  rerender(list([null, {item_id: 1, quantity: 3}]))
  act(reloadLists)
  await settle()
  screen.getByText('3')
  // No entry is left, so the reload that was held back runs now, and the service's 0 takes the
  // place of the 3. That makes two requests in all.
  rerender(list([null]))
  await screen.findByText('0')
  expect(api).toHaveBeenCalledTimes(2)
})

test('checked quantities go into later pages and searches too, until the same query is asked anew', async () => {
  // A first page without rows has the list ask for the next at once.
  const api = async ({page_number}: PageQuery) => ({
    content: page_number ? [0, 1].map(item_id => ({item_id, quantity: 0})) : [],
    total_pages: 2,
  })
  const {container, rerender} = render(null)
  const first = [0, 1].map(item_id => ({item_id, quantity: 3}))
  // Has no entry for item 0, which therefore shows the service's 0 in the last round: '04'.
  const next = [{item_id: 1, quantity: 4}]
  // Each round passes a new `params` record and so asks again. The second round changes the
  // keyword and keeps the entries; the third repeats both, and the service's quantities hold.
  for (const [keyword, checkedList, shown] of [
    ['', first, '33'],
    ['奶', first, '33'],
    ['奶', first, '00'],
    ['奶', next, '04'],
  ] as const) {
    rerender(
      <List api={api} params={{keyword}} checkedList={checkedList} renderItem={({item}) => <p>{item.quantity}</p>} />,
    )
    await screen.findByText('已加载全部')
    expect([...container.querySelectorAll('p')].map(row => row.textContent).join('')).toBe(shown)
  }
})
