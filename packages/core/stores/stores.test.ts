/*
 * Exercises the published and the host's own stores through their state, their setters and, where
 * redrawing matters, rendered hooks. The stores are shared by all tests in the module and are not
 * reset between them, so a test sets or resets the fields it depends on. Recurring themes are that
 * resets and changes of person leave no trace of earlier writes, and that null from outside does
 * not end up in a list. Signing in somebody else is played by `authModel.setUserInfos`.
 */
import {ErpHttp} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {useLoginStore} from '@tamo/core/sign-in'
import {act, renderHook} from '@testing-library/react'
import {afterEach, expect, test, vi} from 'vitest'
import type {StoreApi} from 'zustand'
import {
  bmsModal,
  deliveryMargins,
  getSystemStore,
  hostStore,
  publish,
  useDateRangeStore,
  useHomeStore,
  useMapNaviStore,
  useOrderEditStore,
  usePotentialClientStore,
  useRouteStackStore,
  useSelectStore,
  useStockSelectStore,
  useStoreFilterStore,
  useSystemStore,
  useWorkbenchStore,
} from '.'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('the system store is the first one that was published, by whomever', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {})
  // Any store under the key is handed out as it is; `hostStore` merely stands in for one that
  // somebody else published.
  publish('system', hostStore)
  expect(getSystemStore()).toBe(hostStore)
  expect(log).not.toHaveBeenCalled()

  // Clearing the key makes the next lookup create a store. The hook and `getSystemStore` must then
  // share that one, which the single log entry and the changed theme prove.
  publish('system', undefined)
  const {result} = renderHook(() => useSystemStore(state => state.themeName))
  act(() => getSystemStore().getState().setThemeName('green'))
  expect(result.current).toBe('green')
  expect(log.mock.calls).toEqual([['Created new shared system store instance']])
})

test('a reset leaves the fields alone that it does not name', () => {
  const store = {id: 1, store_name: '人民路店'}
  hostStore.setState({storeList: [store], allStoreList: [store]})
  hostStore.getState().resetModel()
  // `allStoreList` is what the person may choose among, and the reset names only `storeList`.
  expect(hostStore.getState()).toMatchObject({storeList: [], allStoreList: [store]})

  deliveryMargins.setState({
    dateType: 'WEEK',
    dateArr: ['2026-01-01'],
    storeList: [1],
    storeInList: [1],
    houseList: [1],
  })
  deliveryMargins.getState().resetModel()
  expect(deliveryMargins.getState()).toMatchObject({dateType: 'DAY', dateArr: [], storeList: [], storeInList: [1]})

  useWorkbenchStore.setState({isEdit: true, name: '盘点', quickAccessApps: ['RemoteAppErp.StockCheckOrder']})
  useWorkbenchStore.getState().resetStore()
  // `isEdit` was set above and stays true, unlike the name and the apps.
  expect(useWorkbenchStore.getState()).toMatchObject({isEdit: true, name: '', quickAccessApps: []})
})

test('a reset and the next person find nothing that was written into a list', () => {
  // Functions, not the lists themselves, because a reset puts new arrays into the state and a kept
  // reference would show the old ones.
  const lists = {
    order: () => useOrderEditStore.getState().details,
    route: () => useMapNaviStore.getState().points,
    stack: () => useRouteStackStore.getState().routeStack,
    tiles: () => useWorkbenchStore.getState().whList,
    accounts: () => useLoginStore.getState().accountList,
  }
  const range = () => useDateRangeStore.getState().dateArr
  // The second round matters: had the first one written into an array that serves as the start
  // value, the text would come back with the next reset.
  for (const id of [1, 2]) {
    for (const list of Object.values(lists)) list().push('written' as never)
    useOrderEditStore.getState().resetModel()
    useMapNaviStore.getState().resetModel()
    useRouteStackStore.getState().resetStore()
    useWorkbenchStore.getState().resetStore()
    useLoginStore.getState().resetItems()
    expect(Object.values(lists).flatMap(list => list())).toEqual([])

    useHomeStore.getState().customModule.push({key: 'written', label: ''})
    range().push('written')
    const heldByLastPerson = lists.tiles()
    authModel.setUserInfos({id})
    // Whoever still holds the previous person's list can write into it without the new person
    // seeing it.
    heldByLastPerson.push('late')
    expect(lists.tiles()).toEqual([])
    expect(useHomeStore.getState().customModule).toEqual([])
    // A third entry here would be the text pushed into the range above.
    expect(range()).toHaveLength(2)
    // Reading twice must give the same array. A hook that selects it compares by identity, and a
    // new array on each read would look like an endless change.
    expect(range()).toBe(range())
  }
})

test('a screen hears of store areas that were added to the list it has given', () => {
  const {result} = renderHook(() => useSelectStore(state => state.AreaList).length)
  const areas: {id: number}[] = []
  for (const id of [1, 2]) {
    // The same array is given both times, one entry longer in the second round, so the store
    // cannot tell the change by comparing references.
    areas.push({id})
    act(() => useSelectStore.getState().setAreaList(areas))
    expect(result.current).toBe(id)
  }
})

test('custom delivery choices may be texts', () => {
  const {setCustomDeliveryList} = useStockSelectStore.getState()
  const stored = (list: unknown) => {
    setCustomDeliveryList(list as unknown[])
    return useStockSelectStore.getState().customDeliveryList
  }
  // A bare text is not a list and gives an empty one, as null does; within a list only the null is
  // dropped.
  expect(['次日达', [null, '次日达', 2], null].map(stored)).toEqual([[], ['次日达', 2], []])
})

test('a member picked through `use` draws its screen again only when it changes', () => {
  let draws = 0
  renderHook(() => {
    draws++
    return deliveryMargins.use.dateArr()
  })
  // The new empty array differs by identity but is shallowly equal to the old one, and `dateType`
  // is not selected, so nothing is drawn. The next step changes the contents and draws once.
  act(() => deliveryMargins.setState({dateArr: [], dateType: 'MONTH'}))
  expect(draws).toBe(1)
  act(() => deliveryMargins.getState().setDayArr(['2026-01-01']))
  expect(draws).toBe(2)
})

test('what remote applications set stays a list or a record, and nothing else is touched', () => {
  // One wrong value for each case: a null inside a list is dropped, a number in a text field
  // becomes '5', and a null list becomes empty. The text in `departData` passes unchanged.
  const given = {quickAccessApps: [null, 'RemoteAppErp.StoreOrder'], name: 5, whList: null, departData: 'none'}
  useWorkbenchStore.setState(given as never)
  expect(useWorkbenchStore.getState()).toMatchObject({
    quickAccessApps: ['RemoteAppErp.StoreOrder'],
    name: '5',
    whList: [],
    departData: 'none',
  })
  const {setCustomModule, setAccountDiyData} = useHomeStore.getState()
  setCustomModule(null as never)
  setAccountDiyData(null as never)
  expect(useHomeStore.getState()).toMatchObject({customModule: [], accountDiyData: {}})
  // Null is a proper value for this field and must not be replaced by an empty record.
  useMapNaviStore.getState().setCustomNativeStop(null)
  expect(useMapNaviStore.getState().customNativeStop).toBeNull()
})

type AnyStore = StoreApi<Record<string, unknown>>
const withLists = [useSelectStore, useStockSelectStore, useStoreFilterStore, usePotentialClientStore]

test.each(withLists as unknown as AnyStore[])(
  'no setter fails over null, and no list holds one',
  ({getState, setState}) => {
    const before = getState()
    const setters = Object.entries(before).filter(([name]) => name.startsWith('set'))
    // Each setter is called with null and then with a list holding only null, whatever type its
    // field has.
    for (const [, set] of setters) for (const value of [null, [null]]) (set as (value: unknown) => void)(value)
    const after = getState()
    // Puts the whole state back before anything is asserted, so that a failure does not spill into
    // later tests.
    setState(before, true)
    // Picks the fields by what they were before. A list that had itself turned into null would
    // still be looked at, and `flatMap` would pass that null on to the assertion.
    const lists = Object.entries(after).filter(([name]) => Array.isArray(before[name]))
    expect(lists.flatMap(([, list]) => list)).not.toContain(null)
  },
)

test('the date range is today, also after midnight, until one is chosen', () => {
  vi.useFakeTimers({now: new Date(2026, 0, 1, 23, 59)})
  const {result, rerender} = renderHook(() => useDateRangeStore(state => state.dateArr))
  expect(result.current).toEqual(['2026-01-01', '2026-01-01'])
  vi.setSystemTime(new Date(2026, 0, 2, 0, 1))
  // The passing of midnight notifies no subscriber, so the new day shows only when the hook reads
  // the state again.
  rerender()
  expect(result.current).toEqual(['2026-01-02', '2026-01-02'])
  act(() => useDateRangeStore.getState().setDateArr(['2025-12-01', '2025-12-31']))
  expect(result.current).toEqual(['2025-12-01', '2025-12-31'])
})

test('a range without a start keeps its end in its place', () => {
  // The cast lets null into a list of texts. If it were dropped like a null in other lists, the
  // end date would move to the front and be taken for the start.
  const range = [null, '2026-01-31'] as string[]
  useDateRangeStore.getState().setDateArr(range)
  deliveryMargins.getState().setDayArr(range)
  expect([useDateRangeStore, deliveryMargins].map(store => store.getState().dateArr)).toEqual([range, range])
})

test('the filters of the store list become its request', () => {
  const {getParams, states, OperatingTechniques, setStates, setOperatingTechniques, resetModel} =
    useStoreFilterStore.getState()
  // Unlike the cart's filter, this one sends an empty list, not '', when no label is chosen.
  const open = {states: '', store_label_ids: [], store_area_ids: [], management_type: '', opening_time_type: ''}
  expect(getParams()).toEqual(open)
  setStates(states.map(option => ({...option, active: ['营建中', '营业中'].includes(option.label)})))
  setOperatingTechniques(OperatingTechniques.map(option => ({...option, active: option.label === '直营'})))
  useStoreFilterStore.setState({LabelList: [{id: 7}]})
  // Labels are sent by their id here, and the 0 of 直营 must arrive as a number instead of counting
  // as no choice.
  expect(getParams()).toEqual({...open, states: ['BUILDING', 'OPENED'], store_label_ids: [7], management_type: 0})
  resetModel()
  expect(getParams()).toEqual(open)
})

test('picked goods are counted once, whichever id they come with', () => {
  const {computeTotal} = useStoreFilterStore.getState()
  computeTotal({id: 1, quantity: 1.1, money: 5})
  computeTotal({item_id: 2, quantity: 3, money: 30})
  // Found through the `item_id` of the second line, whose 3 and 30 are replaced by 2.2 and 20.
  // That gives 1.1 + 2.2 = 3.3 and 5 + 20 = 25, in two lines.
  computeTotal({id: 2, quantity: 2.2, money: 20})
  expect(useStoreFilterStore.getState()).toMatchObject({total: 3.3, totalMoney: 25})
  expect(useStoreFilterStore.getState().addList).toHaveLength(2)
})

test('an order takes new goods in front and forgets its changes without a key', () => {
  const {addGood, setChangeItem} = useOrderEditStore.getState()
  addGood({id: 'A'})
  addGood({id: 'B'})
  expect(useOrderEditStore.getState().details).toEqual([{id: 'B'}, {id: 'A'}])
  setChangeItem('price', 3)
  // An empty text is a change like any other; only a missing key clears the record.
  setChangeItem('memo', '')
  expect(useOrderEditStore.getState().changeItem).toEqual({price: 3, memo: ''})
  setChangeItem()
  expect(useOrderEditStore.getState().changeItem).toEqual({})
})

test('a client that nobody follows goes to whoever turns it over', () => {
  authModel.setUserInfos({id: 1, name: '李娜'})
  // The empty `follow_by` is filled with the name of the person signed in, while 王强 keeps his
  // client.
  usePotentialClientStore.getState().setTurnNormalHouse([
    {id: 1, follow_by: ''},
    {id: 2, follow_by: '王强'},
  ])
  expect(usePotentialClientStore.getState().turnNormalhouse.map(client => client.follow_by)).toEqual(['李娜', '王强'])
})

test('a module added to the home page is marked where it was offered', () => {
  const [news, sales] = [
    {key: 'news', label: '公告'},
    {key: 'sales', label: '销售'},
  ]
  useHomeStore.setState({internalDataSource: [news, sales]})
  // The mark goes on both sides, in the selection and in the offer, and the module that was not
  // added stays without one.
  useHomeStore.getState().handleAdd(sales)
  expect(useHomeStore.getState()).toMatchObject({
    internalSelectData: [{key: 'sales', isSelect: true}],
    internalDataSource: [news, {key: 'sales', isSelect: true}],
  })
})

test('the funds pages know who is signed in, and keep a filter for each person', async () => {
  // The failing request shows that the filter counts even when it cannot be saved, and that the
  // rejection is caught.
  const save = vi.spyOn(ErpHttp, 'post').mockRejectedValue(new Error('no network'))
  authModel.setUserInfos({id: 1, inner_user: true, name: '李娜'})
  bmsModal.getState().setCommonFilter({store_ids: [3]})
  authModel.setUserInfos({id: 2, inner_user: false, name: '王强'})
  bmsModal.getState().setCommonFilter({})
  // The change of person renews `userInfos`, so the second save goes out under another key: id 2
  // and false give '2false'.
  expect(bmsModal.getState()).toMatchObject({userInfos: {id: 2, name: '王强'}, commonFilter: {}})
  // Compares only path and body, whatever further arguments the request is given.
  expect(save.mock.calls.map(([path, body]) => [path, body])).toEqual([
    ['/bms/bms.common.cache.save', {cache_key: '1true', cache_value: '{"store_ids":[3]}'}],
    ['/bms/bms.common.cache.save', {cache_key: '2false', cache_value: '{}'}],
  ])
})
