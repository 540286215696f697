/*
 * Runs the background work of the home page against a test backend, and checks what reaches the
 * stores and which calls go out. openHome signs in, forgets the calls made by that, and only then
 * mounts useChores, so the counts cover the page's own calls. The navigation object is driven by
 * hand: a test sets home.focused and calls home.onFocus to play a return to the page. Each test
 * ends with real timers and a sign-out.
 */
import {NavigationContext} from '@react-navigation/native'
import {authModel} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {bmsModal, getSystemStore, hostStore, useWarningStore} from '@tamo/core/stores'
import {renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../../backend/forTests'
import {useChores} from '.'
import {useFocusRefresh} from './useFocusRefresh'
import {useStoreLists} from './useStoreLists'

declare const phone: {setAppState(state: string): void}

vi.mock('@tamo/remote/preloader', () => ({default: {preloadEssentialApps() {}}}))
// initPush rejects here, so whatever the tests find in the stores has arrived without push, the
// location included, although it waits for the push attempt.
vi.mock('../../../push', () => ({useAliCloudPush: () => ({initPush: () => Promise.reject(), acceptNotice() {}})}))

let services: Awaited<ReturnType<typeof servicesForTest>>

beforeAll(async () => {
  services = await servicesForTest({more: [({path}) => (path.endsWith('.json') ? {body: {android: {}}} : undefined)]})
})
afterAll(() => services.close())
afterEach(() => {
  vi.useRealTimers()
  return authModel.logout()
})

const home = {focused: true, onFocus() {}}
const navigation = {
  isFocused: () => home.focused,
  addListener(_: string, onFocus: () => void) {
    Object.assign(home, {onFocus})
    return () => {}
  },
}
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
)

async function openHome(account: string) {
  await authModel.onePassIdaasLogin({loginType: 'idaas_password', company_id: 1001, account, password: 'tamo1234'})
  services.forgetCalls()
  renderHook(useChores, {wrapper})
}

test('a store manager gets storehouses, the expiry warning and a place, though push does not start', async () => {
  await openHome('lina')
  await waitFor(() => {
    expect(authModel.state.storehouseList).toMatchObject([{id: 6101}, {id: 6102, checked: true}])
    expect(authModel.state.default_storehouse).toMatchObject([{value: 6102, label: '南山卖场仓'}])
    expect(useWarningStore.getState().warningObj).toEqual({num: 6, prompt: true})
  })
  const place = {address: '广东省深圳市南山区科苑路15号', currentName: '广东省深圳市南山区'}
  // The place is looked up only after the push attempt has ended, so it gets more than the one
  // second that waitFor grants by default.
  await waitFor(() => expect(getSystemStore().getState().position).toMatchObject(place), {timeout: 3000})
  expect(services.callsTo('/bms/bms.monthbill.app.count')).toEqual([])
  expect(services.callsTo('/erp-stock/qel.erp.server.stockdatechecklog.userquery.check')).toHaveLength(1)
})

test("a franchisee's bills are counted by the client's id", async () => {
  await openHome('wangjg')
  await waitFor(() => expect(bmsModal.getState().monthCount).toBe(2))
  expect(services.callsTo('/bms/bms.monthbill.app.count')[0].body).toMatchObject({store_id: 3201, merchants_type: 2})
})

// The rows are no choice, an ordinary store, a management centre, and a choice left by another
// account. The centre narrows the first list but keeps every store in the second. Id 9 doesn't
// match the person's store 1, so it is passed over.
test.each([
  [null, [1, 2], [1, 2]],
  [{id: 1, store_name: '南山店', enable_organization: true}, [1], [1]],
  [{id: 1, store_name: '华南管理中心', enable_organization: true}, [1], [1, 2]],
  [{id: 9, store_name: 'of the last account'}, [1, 2], [1, 2]],
])('with the chosen store %j queries cover %j of %j', async (chosen, covered, all) => {
  authModel.setUserInfos({id: 7, store: {id: 1}, query_stores: [{id: 1}, {id: 2}]})
  await jsonStorage.setItem('currentSelectedStore', chosen)
  renderHook(useStoreLists)
  await waitFor(() => expect(hostStore.getState().storeList.map(({id}) => id)).toEqual(covered))
  expect(hostStore.getState().allStoreList.map(({id}) => id)).toEqual(all)
})

test('a return refreshes, unless it follows the last one closely or does not last', () => {
  vi.useFakeTimers()
  const refresh = vi.fn()
  renderHook(() => useFocusRefresh(refresh), {wrapper})
  const refreshesAfter = (wait: number, stays = true) => {
    vi.advanceTimersByTime(wait)
    home.onFocus()
    home.focused = stays
    vi.advanceTimersByTime(300)
    return refresh.mock.calls.length
  }
  // The hook refreshes by itself at 300 ms. The first focus settles at 1300, only 1000 later, and
  // is skipped. The second settles at 3600, when the page has lost focus. The third settles at
  // 3900, which is 3600 after the last refresh and past the pause of 2000, so the count becomes 2.
  expect([refreshesAfter(1000), refreshesAfter(2000, false), refreshesAfter(0)]).toEqual([1, 1, 2])
})

test('the app refreshes when it comes back on another day, once, and not beneath another page', () => {
  vi.useFakeTimers({now: new Date(2026, 11, 1, 12)})
  const refresh = vi.fn()
  home.focused = true
  renderHook(() => useFocusRefresh(refresh), {wrapper})
  vi.advanceTimersByTime(300)
  function refreshesAfter(hours: number, focused = true) {
    phone.setAppState('background')
    vi.setSystemTime(Date.now() + hours * 3_600_000)
    home.focused = focused
    phone.setAppState('active')
    vi.advanceTimersByTime(300)
    return refresh.mock.calls.length
  }
  // Starting at noon, 11 hours lead to 23:00 on the same day, so the count stays at 1. Two more
  // reach 01:00 on the next day and refresh. Eight more stay within that day. The last step does
  // reach another day, but the page isn't focused when it settles.
  expect([refreshesAfter(11), refreshesAfter(2), refreshesAfter(8), refreshesAfter(24, false)]).toEqual([1, 2, 2, 2])
})
