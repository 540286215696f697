/*
 * Renders `useLoad` and `useSend` against a running test backend and checks what a person gets to
 * see: texts, rows and toasts. A failure is ordered with `services.fail` before the request that
 * is to meet it, and requests are counted with `callsTo`. Two channels of telling are kept apart:
 * a failed load appears in `PageBody`, a failed sending in `floating.show`, which is spied on.
 * Network state and the spy are shared by the tests, so hooks reset them around each one.
 */
import {PageBody} from '@tamo/common/components/PageBody'
import {authModel} from '@tamo/core/sign-in'
import {floating} from '@tamo/theme/floating'
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {firstBookmarks} from '../../../backend/seed/bookmarks'
import {servicesSignedInAs, signIn} from '../../../backend/signedInForTests'
import type {Source} from './endpoint'
import {addAccessApps, getAccessApps, noticeServer} from './endpoints'
import {dataOf, type Load, useLoad, useSend} from './index'

declare const phone: {setNetwork(on: boolean): void}

const services = await servicesSignedInAs('lina')
const shown = vi.spyOn(floating, 'show')

beforeEach(() => {
  shown.mockClear()
})
afterEach(() => phone.setNetwork(true))

const favourites = firstBookmarks('lina')
const favourite = favourites.join()
const reply = (data: unknown) => ({text: JSON.stringify({code: 0, data})})
/**
 * Set anew by each draw of `Favourites`, so that a test can call `again` from outside the
 * component.
 */
let load: Load<string[] | null>

function Favourites() {
  load = useLoad(getAccessApps)
  return <PageBody load={load}>{names => <Text>{names.join()}</Text>}</PageBody>
}

test.each([
  [{code: 9, msg: '门店已停业'}, '门店已停业'],
  [{code: 9, msg: ''}, '操作失败，请稍后再试'],
  [{status: 503}, '系统正在进行维护,请稍后再试'],
  [{text: '{"co'}, '无法连接服务，请检查网络或稍后再试'],
])('a load that meets %j is told by the body alone, and can be repeated', async (failure, text) => {
  services.fail(failure)
  render(<Favourites />)
  screen.getByText('加载中...')
  await screen.findByText(text)
  expect(shown).not.toHaveBeenCalled()
  // The ordered failure is used up by the first request, so this repeat gets the real favourites.
  fireEvent.click(screen.getByText('重试'))
  await screen.findByText(favourite)
})

test('rows stay when a later load fails, and go when the service says that there are none', async () => {
  render(<Favourites />)
  await screen.findByText(favourite)
  services.fail({code: 9, msg: '门店已停业'})
  await act(load.again)
  await screen.findByText('门店已停业')
  // The message and the old rows are on the page together; an empty list, being a real answer,
  // then removes them.
  screen.getByText(favourite)
  services.fail(reply([]))
  fireEvent.click(screen.getByText('重试'))
  await screen.findByText('暂无数据')
})

test('the network coming back repeats a load that failed, and no other', async () => {
  phone.setNetwork(false)
  render(<Favourites />)
  await screen.findByText(/网络不可用/)
  act(() => phone.setNetwork(true))
  await screen.findByText(favourite)
  act(() => phone.setNetwork(false))
  await act(async () => phone.setNetwork(true))
  // This round trip gives a wrongly repeated load time to arrive before the count. That count is 1
  // because the attempt made without network never reached the service.
  await act(() => dataOf(addAccessApps({names: favourites})))
  expect(services.callsTo(getAccessApps.path)).toHaveLength(1)
})

test('a load that breaks only after the network has come back is repeated too', async () => {
  const breaks: ((error: Error) => void)[] = []
  // The first call hangs until the test breaks it, later ones answer at once. While it hangs, the
  // query has no error yet, so the returning network alone doesn't repeat it.
  const source = async () => (breaks.length ? 'rows' : new Promise<string>((_, fail) => breaks.push(fail)))
  const {result} = renderHook(() => useLoad(source))
  act(() => phone.setNetwork(false))
  act(() => phone.setNetwork(true))
  breaks[0](new Error('broken'))
  await waitFor(() => expect(result.current.data).toBe('rows'))
})

test.each<[string, Source<unknown, undefined>]>([
  ['an endpoint that answers with its payload alone', noticeServer.getFocusLists],
  ['a function that passes a reply on', () => getAccessApps()],
])('a refusal through %s is no success', async (_, source) => {
  // Two refusals, as the load and the sending each use one. Neither source hands over a plain
  // envelope of its own, yet the refusal must still be noticed.
  services.fail({code: 9, msg: '门店已停业', times: 2})
  const {result} = renderHook(() => ({load: useLoad(source), ...useSend(source)}))
  expect(await act(() => result.current.send(undefined))).toBe(false)
  await waitFor(() => expect(result.current.load.failed).toBe('门店已停业'))
})

test('two who ask for the same share a request', async () => {
  // The first two bodies differ just in the order of their fields and count as the same, so three
  // hooks make two requests.
  const {result} = renderHook(() => [{a: 1, b: 2}, {b: 2, a: 1}, {a: 2}].map(body => useLoad(getAccessApps, body).data))
  await waitFor(() => expect(result.current).toEqual([favourites, favourites, favourites]))
  expect(services.callsTo(getAccessApps.path)).toHaveLength(2)
})

test('a load that is asked for again takes the place of one still on its way', async () => {
  const answers: ((text: string) => void)[] = []
  const {result} = renderHook(() => useLoad(() => new Promise<string>(answer => answers.push(answer))))
  result.current.again()
  await waitFor(() => expect(answers).toHaveLength(2))
  answers[1]('new')
  // The older answer arrives last on purpose: it must not replace the newer one.
  answers[0]('old')
  await waitFor(() => expect(result.current.data).toBe('new'))
})

test('no draw for the next person holds what was loaded for the last', async () => {
  const draws: unknown[][] = []
  renderHook(() => {
    const {data} = useLoad(async () => authModel.state.userInfos.name, undefined, {keep: true})
    // Each draw is recorded with the name in the model beside the loaded one, since a single wrong
    // draw in between would not show in the final result.
    draws.push([authModel.use(state => state.userInfos.name), data])
  })
  await waitFor(() => expect(draws).toContainEqual(['李娜', '李娜']))
  await act(() => signIn('zhouhm'))
  await waitFor(() => expect(draws).toContainEqual(['周慧敏', '周慧敏']))
  expect(draws).not.toContainEqual(['周慧敏', '李娜'])
})

test('a second tap before the next draw sends nothing, a tap after the answer does', async () => {
  const {result} = renderHook(() => useSend(addAccessApps))
  const {send} = result.current
  // Both calls use the `send` of one draw, so what blocks the second can't depend on a new draw.
  // The third, below, goes through that same function, which makes two requests in sum.
  expect(await act(() => Promise.all([send({names: []}), send({names: []})]))).toEqual([true, false])
  expect(await act(() => send({names: []}))).toBe(true)
  expect(services.callsTo(addAccessApps.path)).toHaveLength(2)
})

// The client and the hook could each show a toast. Once is the rule in every row, also where
// `isHiddenMsg` is set; the silent service is ended by the 50 ms limit.
test.each([
  [{code: 9, msg: '门店已停业'}, {}],
  [{code: 9, msg: '门店已停业'}, {isHiddenMsg: true}],
  [{code: 9, msg: ''}, {}],
  [{status: 503}, {}],
  [{status: 0}, {}],
  [{silent: true}, {timeout: 50}],
])('sending that meets %j with the options %j is told once', async (failure, options) => {
  services.fail(failure)
  const {result} = renderHook(() => useSend(() => dataOf(addAccessApps({names: []}, options))))
  expect(await act(() => result.current.send())).toBe(false)
  expect(shown).toHaveBeenCalledOnce()
})
