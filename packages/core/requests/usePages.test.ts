/*
 * Drives `usePages` through real renders and compares the rows it shows with the page numbers it
 * asked for, so a request too many fails a test as surely as a missing row. Some tests read a
 * store list of 45 rows in pages of 20 from the signed-in test services; others pass a source of
 * their own, often one whose promises stay open until the test settles them in an order it picks.
 * The network switch is shared by the tests and outlives each one, so it is put back after every
 * test.
 */
import {NavigationContext} from '@react-navigation/native'
import {authModel} from '@tamo/core/sign-in'
import {act, renderHook, waitFor} from '@testing-library/react'
import {createElement} from 'react'
import {afterEach, expect, test} from 'vitest'
import {servicesSignedInAs, signIn} from '../../../backend/signedInForTests'
import {getNewStore} from './endpoints'
import {countedPage, Failure, type Page, reloadLists, usePages} from './index'

declare const phone: {setNetwork(on: boolean): void}

const services = await servicesSignedInAs('lina')

afterEach(() => phone.setNetwork(true))

/**
 * Real time for a request that should not happen to show itself. `waitFor` would pass at once on a
 * state that has not changed yet.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)))

const asked = () => services.callsTo(getNewStore.path).map(({body}) => body.page_number)

function openStores() {
  const hook = renderHook(
    (keyword: string) =>
      usePages(
        async (number, options) =>
          countedPage(await getNewStore.data({keyword, page_number: number, page_size: 20}, options), number),
        keyword,
      ),
    {initialProps: '机场'},
  )
  // Rows and `loading` are compared together: 40 rows with a page still on its way do not count as
  // settled, so the next step starts from a quiet list.
  const has = (count: number) =>
    waitFor(() => expect([hook.result.current.rows.length, hook.result.current.loading]).toEqual([count, undefined]))
  const fails = (page: string) => waitFor(() => expect(hook.result.current.failed?.page).toBe(page))
  return {...hook, has, fails}
}

// The last two replies carry no refusal. The third even has code 0 and passes as an envelope, so
// the lack of rows has to be noticed when the page is read.
test.each([
  ['is refused', {code: 9}],
  ['is cut off', {text: '{"code":0,"data":{"cont'}],
  ['has no rows in it', {text: '{"code":0,"data":{"total_elements":45}}'}],
])('a page that %s waits for a tap, and no row is missing or there twice', async (_, failure) => {
  const {result, has, fails} = openStores()
  await has(20)
  result.current.loadMore()
  // Called before a new draw, as two scroll events would. Both calls see a list at rest, and
  // `cancelRefetch: false` has the second join the request of the first.
  result.current.loadMore()
  await has(40)
  services.fail(failure)
  result.current.loadMore()
  await fails('next')
  // Does nothing, because the query is in error and `loadMore` asks only after a success. Reaching
  // the end again must not repeat a failed page.
  await act(async () => result.current.loadMore())
  await has(40)
  await act(() => Promise.all([result.current.again(), result.current.again()]))
  await has(45)
  result.current.loadMore()
  expect(new Set(result.current.rows.map(({id}) => id)).size).toBe(45)
  // Page 2 is there twice: once refused, once for the two joined calls of `again`. The `loadMore`
  // after row 45 adds nothing, since the last page has no more.
  expect(asked()).toEqual([0, 1, 2, 2])
})

test('a refresh asks for the first page alone; when it fails the rows stay, when another search fails they go', async () => {
  const {result, rerender, has, fails} = openStores()
  await has(20)
  result.current.loadMore()
  await has(40)
  services.fail({code: 9})
  // A refresh makes a new key, so page 0 alone is asked for although two pages were loaded. The 40
  // kept rows answer the same keyword and therefore survive the failure.
  act(result.current.refresh)
  await fails('first')
  await has(40)
  await act(result.current.again)
  await has(20)
  expect(asked()).toEqual([0, 1, 0, 0])

  services.fail({code: 9})
  // The kept rows belong to another topic now. They may stay while the new search loads, but go
  // once it has failed.
  rerender('深圳')
  await fails('first')
  await has(0)
})

test('the network coming back brings the page that failed, and no other', async () => {
  phone.setNetwork(false)
  const {result, has, fails} = openStores()
  await fails('first')
  expect(result.current.failed?.offline).toBe(true)
  act(() => phone.setNetwork(true))
  await has(20)
  act(() => phone.setNetwork(false))
  result.current.loadMore()
  await fails('next')
  act(() => phone.setNetwork(true))
  await has(40)
  // Nothing has failed this time, so the return of the network must not ask for anything.
  act(() => phone.setNetwork(false))
  await act(async () => phone.setNetwork(true))
  await has(40)
  expect(asked()).toEqual([0, 1])
})

// Calls are numbered in the order they were made: 0 for "a", 1 for "b", 2 for the next page, 3 for
// the refresh. The newer of each pair is answered first, so the older one arrives when its key is
// no longer in use.
test('a late page joins no newer list', async () => {
  const answers: ((page: Page<string>) => void)[] = []
  const answer = (call: number, row: string) => act(async () => answers[call]({rows: [row], more: true}))
  const {result, rerender} = renderHook(word => usePages<string>(() => new Promise(done => answers.push(done)), word), {
    initialProps: 'a',
  })
  rerender('b')
  await answer(1, 'b')
  await answer(0, 'a')
  await waitFor(() => expect(result.current.rows).toEqual(['b']))
  result.current.loadMore()
  act(result.current.refresh)
  await answer(3, 'fresh')
  await answer(2, 'second page')
  await waitFor(() => expect(result.current.rows).toEqual(['fresh']))
})

// The equal bodies give both lists the same topic; only the `useId` part of the key keeps them
// apart.
test('two lists with equal bodies keep their own rows', async () => {
  const {result} = renderHook(() => ['a', 'b'].map(row => usePages(async () => ({rows: [row], more: false}), {}).rows))
  await waitFor(() => expect(result.current).toEqual([['a'], ['b']]))
})

// Records every draw, since a single one with the former person's rows would be gone before
// `waitFor` looked.
test('no draw for the next person holds the rows of the last', async () => {
  const draws: unknown[][] = []
  renderHook(() => {
    const {rows} = usePages(async () => ({rows: [authModel.state.userInfos.name], more: false}))
    draws.push([authModel.use(state => state.userInfos.name), ...rows])
  })
  await waitFor(() => expect(draws).toContainEqual(['李娜', '李娜']))
  await act(() => signIn('zhouhm'))
  await waitFor(() => expect(draws).toContainEqual(['周慧敏', '周慧敏']))
  expect(draws).not.toContainEqual(['周慧敏', '李娜'])
})

test('a save brings all loaded pages anew in their place, as soon as their screen is in view', async () => {
  let focused = true
  let state = 'old'
  const asked: number[] = []
  const listeners = new Set<() => void>()
  const navigation = {
    isFocused: () => focused,
    // `Set.add` returns the set, which is truthy, so the expression yields the function that
    // unsubscribes.
    addListener: (_: string, call: () => void) => listeners.add(call) && (() => void listeners.delete(call)),
  }
  const turnTo = (view: boolean) =>
    act(() => {
      focused = view
      for (const call of listeners) call()
    })
  const draws: unknown[] = []
  const {result} = renderHook(
    () => {
      // Pages 0 and 1 have a successor, so the list is not at its end when two pages are loaded. A
      // reload must still stop after those two.
      const pages = usePages(async number => {
        asked.push(number)
        if (state === 'refused') throw new Failure('正在维护')
        return {rows: [`${number} ${state}`], more: number < 2}
      })
      draws.push([pages.rows.length, pages.loading])
      return pages
    },
    {wrapper: ({children}) => createElement(NavigationContext, {value: navigation as never}, children)},
  )
  const has = (...rows: string[]) => waitFor(() => expect(result.current.rows).toEqual(rows))
  await has('0 old')
  act(result.current.loadMore)
  await has('0 old', '1 old')

  draws.length = 0
  turnTo(false)
  state = 'new'
  await act(async () => reloadLists())
  expect(asked).toEqual([0, 1])
  turnTo(true)
  await has('0 new', '1 new')
  turnTo(false)
  turnTo(true)
  // A draw of two rows with `loading` undefined reads "2," as text. The single value shows that
  // the rows neither vanished nor showed as loading during the reload.
  expect(new Set(draws.map(String))).toEqual(new Set(['2,']))

  state = 'refused'
  act(reloadLists)
  await waitFor(() => expect(result.current.failed).toMatchObject({page: 'first', text: '正在维护'}))
  await has('0 new', '1 new')
  state = 'newest'
  await act(result.current.again)
  await has('0 newest', '1 newest')
  // First load and next page: 0, 1. Reload on return to view: 0, 1, and nothing for the second
  // return. The refused reload stops at 0, and `again` then brings both pages: 0, 1.
  expect(asked).toEqual([0, 1, 0, 1, 0, 0, 1])
})

test('a list that is on its way when something is saved is asked for again', async () => {
  const answers: ((page: Page<string>) => void)[] = []
  const answer = (call: number, row: string) => act(async () => answers[call]({rows: [row], more: false}))
  const {result} = renderHook(() => usePages<string>(() => new Promise(done => answers.push(done))))
  // Waits for the new call before saving again, so that the second save meets a load already on
  // its way.
  for (const calls of [2, 3]) {
    act(reloadLists)
    await waitFor(() => expect(answers).toHaveLength(calls))
  }
  await answer(2, 'saved twice')
  await answer(1, 'saved once')
  await answer(0, 'old')
  await waitFor(() => expect(result.current.rows).toEqual(['saved twice']))
})

test.each([true, false])(
  'rows that were written into outlast every save, and one reload makes up for all (network: %s)',
  async network => {
    const answers: {resolve(page: Page<string>): void; reject(error: Error): void}[] = []
    const ask = () => new Promise<Page<string>>((resolve, reject) => answers.push({resolve, reject}))
    const answer = (call: number, row: string) => act(async () => answers[call].resolve({rows: [row], more: false}))
    const {result, rerender} = renderHook(written => usePages<string>(ask, undefined, {written}), {initialProps: false})
    const asked = (calls: number) => waitFor(() => expect(answers).toHaveLength(calls))
    await asked(1)
    await answer(0, 'old')
    act(reloadLists)
    await asked(2)
    if (!network) {
      phone.setNetwork(false)
      await act(async () => answers[1].reject(new Error()))
      await waitFor(() => expect(result.current.failed?.offline).toBe(true))
    }
    rerender(true)
    act(() => phone.setNetwork(true))
    // With network, this is the reload that was dropped when writing began. Without it, the
    // promise has already been rejected and this changes nothing.
    await answer(1, 'late')
    for (const _ of ['once', 'twice']) {
      act(reloadLists)
      await settle()
    }
    expect([result.current.rows, answers.length]).toEqual([['old'], 2])

    // The dropped reload and the two saves are made up for by one request, the third in all.
    rerender(false)
    await asked(3)
    await answer(2, 'new')
    await settle()
    expect([result.current.rows, answers.length]).toEqual([['new'], 3])
  },
)

test('once rows are written into, a reload that has failed holds up no further page', async () => {
  let refused = false
  const load = async (number: number) => {
    if (refused) throw new Failure('正在维护')
    return {rows: [number], more: true}
  }
  const {result, rerender} = renderHook(written => usePages(load, undefined, {written}), {initialProps: false})
  await waitFor(() => expect(result.current.rows).toEqual([0]))
  refused = true
  act(reloadLists)
  await waitFor(() => expect(result.current.failed?.text).toBe('正在维护'))
  refused = false
  // The layout effect clears the failure within this rerender. Were it cleared later, the
  // `loadMore` that follows at once would still find an error and do nothing.
  rerender(true)
  // The list is at its end, and tells so only once.
  act(result.current.loadMore)
  await waitFor(() => expect(result.current.rows).toEqual([0, 1]))
  expect(result.current.failed).toBeUndefined()
})

test('what comes due while nothing may be asked for follows once, and no failure is left', async () => {
  let refused = false
  const asked: number[] = []
  const load = async (number: number) => {
    asked.push(number)
    if (refused) throw new Failure('正在维护')
    return {rows: [number], more: true}
  }
  const {result, rerender} = renderHook(enabled => usePages(load, undefined, {enabled}), {initialProps: true})
  const nothing = () => {}
  const reachEnd = () => result.current.loadMore()
  const regainNetwork = () => {
    phone.setNetwork(false)
    phone.setNetwork(true)
  }
  // The rows build on one another: the second loads page 1, so the reload in the third asks for 0
  // and 1, and the fourth fails at page 2.
  for (const [before, meanwhile, due] of [
    [nothing, nothing, []],
    [nothing, reachEnd, [1]],
    [nothing, reloadLists, [0, 1]],
    [reachEnd, regainNetwork, [2]],
  ] as const) {
    refused = before === reachEnd
    await settle()
    act(before)
    await settle()
    refused = false
    asked.length = 0
    rerender(false)
    act(meanwhile)
    await settle()
    expect([asked, result.current.failed]).toEqual([[], undefined])
    // Enabling a second time shows that what was due has been used up and is not asked for again.
    for (const enabled of [true, false, true]) {
      rerender(enabled)
      await settle()
    }
    expect([asked, result.current.failed]).toEqual([due, undefined])
  }
})
