/*
 * Tests the way from an approval's nodes to a group chat by running the hook against a test
 * backend, with the opening of screens replaced by a spy. Requests can be held back by path, which
 * lets a test place a sign-in or a newer document between question and answer. Each test gets
 * fresh services and starts signed in as the same person.
 */
import {getUserInfoByOA} from '@tamo/core/im'
import {authModel} from '@tamo/core/session'
import '@tamo/core/sign-in'
import {act, renderHook, waitFor} from '@testing-library/react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {membersOf, withPhones} from './members'
import {useCreateRoom} from './useCreateRoom'

/**
 * `vi.mock` is lifted above the imports, so the spy that its factory uses has to be lifted as
 * well.
 */
const openRoute = vi.hoisted(() => vi.fn())
vi.mock('@tamo/core/navigation/openRoute', () => ({openRoute, useOpenRoute: () => openRoute}))

/**
 * Id 9 gets the name that `membersOf` leaves out.
 */
const node = (node_type: string, ...ids: (number | string)[]) => ({
  node_type,
  user_res_dtos: ids.map(id => ({id, name: id === 9 ? '系统' : `人${id}`})),
})

const signIn = (username: string) =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', username, password: 'tamo1234', company_id: 1001})

const making = '/im/audit/createGroupRoom'
let services: Awaited<ReturnType<typeof servicesForTest>>
/** The next request on a path waits for its promise. */
const held = new Map<string, Promise<undefined>>()

/**
 * The promise's executor runs at once, so `release` is already the resolving one when it is
 * returned. `arrived` waits until the backend has taken the entry out of `held`, which shows that
 * the request came in.
 */
function hold(path: string) {
  let release = () => {}
  held.set(path, new Promise(resolve => (release = () => resolve(undefined))))
  return {arrived: () => waitFor(() => expect(held.has(path)).toBe(false)), release}
}

beforeEach(async () => {
  openRoute.mockClear()
  services = await servicesForTest({
    more: [
      ({path}) => {
        // Taken out before waiting, so a later request on the same path passes straight through.
        const wait = held.get(path)
        held.delete(path)
        return wait
      },
    ],
  })
  await signIn('lina')
})
afterEach(() => services.close())

/**
 * Pass distinct ids other than 0 and 9: the wait ends when the list is as long as `ids`.
 */
async function roomWith(...ids: number[]) {
  const {result} = renderHook(useCreateRoom)
  act(() => {
    result.current.handleFormatCheckboxOptions([node('APPROVE', ...ids)])
    result.current.setPageVisible(true)
  })
  await waitFor(() => expect(result.current.checkboxOption).toHaveLength(ids.length))
  return result
}

test('everybody is listed once; who only got a copy starts unselected, unless it is the person themself', () => {
  // 0, "0" and the system's 9 drop out, and the null and the empty node add nobody. That leaves 1,
  // named twice but kept once, and 2, 3 and 4, who only got a copy.
  const nodes = [node('START', 0, '0', 9), null as never, {}, node('APPROVE', 1, 1), node('SEND', 1, 2, 3, 4)]
  // The phones are the numbers 131, 132 and 133. The id "3" is a text and must still match member
  // 3, who is the person and therefore selected.
  const users = [1, 2, '3'].map(id => ({id, tel: 130 + Number(id)}))
  expect(withPhones(membersOf(nodes), users, '133')).toMatchObject([
    {id: 1, label: '人1', nodeTypes: ['APPROVE', 'SEND'], tel: '131', value: true},
    {id: 2, value: false},
    {id: 3, value: true},
    {id: 4, tel: undefined, value: false},
  ])
  // Two missing phone numbers must not count as the same person.
  expect(withPhones(membersOf([node('SEND', 4)]), [], undefined)[0].value).toBe(false)
})

test('two taps make one group of those with a phone, and its robot posts the card', async () => {
  // 999 has no phone and 104 is dropped before the taps, which leaves 105 and 101, just the two
  // that are needed.
  const room = await roomWith(105, 999, 101, 104)
  const detail = {detailData: {process_definition_name: '报销'}, routerParams: {id: 3}}
  await act(() => {
    // A busy phone hands it over together with the taps.
    room.current.setCheckboxOption(list => list.filter(({id}) => id !== 104))
    return Promise.all([room.current.handleCreateRoom(detail), room.current.handleCreateRoom(detail)])
  })
  expect(services.callsTo(making).map(({body}) => body)).toEqual([
    {userIds: ['13911110001', '13911110005'], title: '报销的群聊', attributes: {}},
  ])
  expect(services.callsTo('/im/chat/send')[0].body.msg).toEqual({
    senderId: 'audit-robot',
    type: 'custom',
    content: {type: 'auditCard', data: detail.detailData, routeRarams: {id: 3}},
  })
  expect(openRoute.mock.calls).toEqual([['RemoteAppIm.ChatScreen', {id: 'group-1'}]])
  expect(room.current.pageVisible).toBe(false)
})

test('the members of an earlier document never stand for those of the next', async () => {
  const room = await roomWith(105, 104)
  const ask = (id: number) => act(() => room.current.handleFormatCheckboxOptions([node('START', id)]))
  act(() => room.current.setCheckboxOption(list => list.slice(1)))

  const older = hold('/oa/qel.oa.user.find')
  ask(121)
  expect(room.current.checkboxOption).toEqual([])
  await older.arrived()
  // A reply without a list of users counts as a failed lookup.
  services.fail({path: 'oa.user.find', text: '{"code":200}'})
  ask(123)
  await waitFor(() => expect(room.current.lookup.failed).toBe('成员加载失败'))
  await act(room.current.lookup.again)
  await waitFor(() => expect(room.current.checkboxOption).toMatchObject([{id: 123}]))

  older.release()
  // Asked later, so answered later.
  await act(() => getUserInfoByOA([]))
  expect(room.current.checkboxOption).toMatchObject([{id: 123}])
})

// A refusal, a reply without a group id, and a card that can't be posted although the group was
// made.
test.each([
  {path: making, code: 401},
  {path: making, text: '{"code":200,"data":{}}'},
  {path: '/chat/send', status: 503},
])('after %j the popup stays and no chat opens', async failure => {
  const room = await roomWith(101, 105)
  services.fail(failure)
  await act(() => room.current.handleCreateRoom({}))
  expect(services.callsTo(making)[0].body.title).toBe('群聊')
  expect(room.current.pageVisible).toBe(true)
  expect(openRoute).not.toHaveBeenCalled()
})

test('the card is not sent in the name of whoever signs in meanwhile', async () => {
  const room = await roomWith(101, 105)
  const group = hold(making)
  const made = room.current.handleCreateRoom({})
  await group.arrived()
  await act(() => signIn('zhouhm'))
  group.release()
  await act(() => made)
  await waitFor(() => expect(room.current.lookup.loading).toBe(false))
  expect(services.callsTo('/im/chat/send')).toEqual([])
  expect(openRoute).not.toHaveBeenCalled()
})
