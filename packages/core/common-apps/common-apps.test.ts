/*
 * Runs the list of common applications against a service started for these tests. A case writes a
 * list straight to the service, lets the phone read it, makes changes through the functions under
 * test, and then compares the store, the phone's cache and the service. All cases share one
 * service and the module's state, so each has to begin with a new sign-in.
 */
import {addAccessApps, deleteAccessApps, getAccessApps} from '@tamo/core/requests/endpoints'
import {endSignIn} from '@tamo/core/session'
import {authModel} from '@tamo/core/sign-in'
import {TAMOStorage} from '@tamo/core/storage'
import {useWorkbenchStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {afterAll, beforeAll, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {firstBookmarks} from '../../../backend/seed/bookmarks'
import {addApps, deleteApps, getApps, moveApp, restoreApps} from '.'

vi.mock('@tamo/theme/floating', async original => ({...(await original<object>()), showToast: vi.fn()}))

let services: Awaited<ReturnType<typeof servicesForTest>>
beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())

const [a, b, c, d] = ['A', 'B', 'C', 'D'].map(screen => `RemoteAppErp.${screen}`)
const signIn = (username: string) =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', username, password: 'tamo1234', company_id: 1001})
const held = () => useWorkbenchStore.getState().quickAccessApps
const cached = () => TAMOStorage.getItem('quickAccessApps')
const saves = () => services.callsTo(addAccessApps.path).length

/** A new phone, which has read nothing of this list yet. */
async function beginWith(names: string[]) {
  // The sign-in has to change before anything else: that makes the module drop its list, its queue
  // and its cache.
  endSignIn()
  await signIn('lina')
  await addAccessApps({names})
  // The list above was written without the module under test. Forgetting that call lets saves()
  // count only what the case causes.
  services.forgetCalls()
  vi.mocked(showToast).mockClear()
}

async function expectEverywhere(names: string[]) {
  expect([held(), await cached(), await getAccessApps.data()]).toEqual([names, names, names])
}

test('quick changes show at once, and build on one another', async () => {
  await beginWith([a, 'B', 'Gone'])
  await getApps()
  // None of these is awaited, so the next line sees the store before any reply. The second c
  // changes nothing, as the first is already in the list.
  const changes = [addApps(c), addApps(c), addApps(d), deleteApps(a)]
  expect(held()).toEqual(['B', 'Gone', c, d])
  // The grid shows the stored text B under its whole route and has no tile for Gone. The drag
  // therefore writes the route in place of B and drops Gone.
  changes.push(moveApp(d, [b, d, c], held()))
  expect(held()).toEqual([b, d, c])
  await Promise.all(changes)
  await expectEverywhere([b, d, c])
})

// In the first drag c was dropped behind a. The other phone's list is d, b, a, c by then, so c
// goes behind a there too, at the end. With no tile ahead of it, a dragged one goes to the front.
test.each<[string, () => Promise<void>, string[], string[]]>([
  ['an addition', () => addApps(d), [c, b], [c, b, d]],
  ['a removal', () => deleteApps(a), [c, a, d], [c, d]],
  ['a drag', () => moveApp(c, [a, c, b], [a, b, c]), [d, b, a, c], [d, b, a, c]],
  ['a drag to the front', () => moveApp(c, [c, a, b], [a, b, c]), [b, a, c, d], [c, b, a, d]],
  ['a drag of what is gone', () => moveApp(a, [b, a, c], [a, b, c]), [c, b], [c, b]],
])('%s leaves alone what another phone has done', async (_, change, there, result) => {
  await beginWith([a, b, c])
  await getApps()
  // This plays the other phone: the service's list changes while the module still holds the old
  // one.
  await addAccessApps({names: there})
  await change()
  await expectEverywhere(result)
})

// The last reply reports success but holds no list, which has to count as a failed read as well.
test.each([{status: 503}, {code: 7}, {text: '{"code":0,"data":{}}'}])(
  'nothing is saved, and the person is told, while the list cannot be read anew: %o',
  async failure => {
    await beginWith([a, b])
    await getApps()
    services.fail({path: 'bookmark.find', ...failure})
    await addApps(c)
    expect([saves(), vi.mocked(showToast).mock.calls.length, held()]).toEqual([0, 1, [a, b]])
    await addApps(c)
    await expectEverywhere([a, b, c])
  },
)

test('a read that fails after a change brings no old list back', async () => {
  await beginWith([a, b, c])
  services.fail({path: 'batchdelete', delay: 150})
  const change = deleteApps(b)
  // Only once the removal has reached the service may reads begin to fail. Earlier, the failure
  // would hit the read before the removal, and nothing would be removed.
  await vi.waitUntil(() => services.callsTo(deleteAccessApps.path).length)
  services.fail({path: 'bookmark.find', code: 7})
  await change
  expect(held()).toEqual([a, c])
  await addApps(d)
  await expectEverywhere([a, c, d])
})

test('an add drops display names, and refuses a thirteenth', async () => {
  const eleven = Array.from({length: 11}, (_, index) => `${a}${index}`)
  // Twelve entries are stored. Adding b drops the display name, which gives 11 + 1 = 12, so c
  // would be the thirteenth.
  await beginWith(['门店补货', ...eleven])
  await Promise.all([addApps(b), addApps(c)])
  await expectEverywhere([...eleven, b])
  expect(vi.mocked(showToast).mock.calls).toEqual([['我的常用最多只能添加12个！']])
})

// The route itself goes before its display name, and a shortened text before another whole route.
// With a display name that isn't in the list, nothing goes, although A is a part of the route.
test.each([
  [[`${a}Detail`, a], undefined, [a]],
  [[a, 'ADetail'], undefined, [a]],
  [['详情', `${a}Detail`], '详情', ['详情']],
  [[a, '详情'], '详情', [a]],
  [[a], '详情', [a]],
])('a removal from %j takes the stored text', async (names, displayName, left) => {
  await beginWith(names)
  await getApps()
  await deleteApps(`${a}Detail`, displayName)
  await expectEverywhere(left)
})

test('a second tap on a badge removes no other application', async () => {
  await beginWith([a, `${a}Detail`])
  await getApps()
  // The second call looks its entry up in the list as it was before the first removal, and so
  // finds the same text. In the shortened list it would find A.
  await Promise.all([deleteApps(`${a}Detail`), deleteApps(`${a}Detail`)])
  await expectEverywhere([a])
})

test('a drag brings no removed application back for the sake of a like route', async () => {
  await beginWith([a, `${a}Detail`, b])
  await getApps()
  await Promise.all([deleteApps(`${a}Detail`), moveApp(b, [b, a, `${a}Detail`], [a, `${a}Detail`, b])])
  await expectEverywhere([b, a])
})

test('nothing of one person reaches the next, not even what was on its way', async () => {
  await beginWith([a])
  await getApps()
  services.fail({path: 'batchsave', delay: 150})
  const late = Promise.all([addApps(b), addApps(c)])
  // The first save is under way at this point and the second still waits in the queue. The sign-in
  // ends between them, so just one save is counted below.
  await vi.waitUntil(saves)
  endSignIn()
  await signIn('wangjg')
  await late
  await restoreApps()
  expect([held(), await cached(), saves(), vi.mocked(showToast).mock.calls]).toEqual([[], undefined, 1, []])
  await addApps(d)
  await expectEverywhere([...firstBookmarks('wangjg'), d])
})
