/*
 * Checks when a stored sign-in is renewed and what follows from success, refusal or silence, and
 * how an unfinished switch of stores is settled. Most tests call `checkSignIn` against a test
 * backend, and the last one goes through the hook and the app's state. Each begins with the same
 * person signed in and no record of the sign-in time, so a check renews at once unless the test
 * stores a young record.
 */
import {dayjs} from '@tamo/core/dates'
import {navigationRef} from '@tamo/core/navigation'
import {ErpHttp} from '@tamo/core/requests'
import {authModel, useAppLock} from '@tamo/core/session'
import {getToken, jsonStorage, TOKEN_KEY} from '@tamo/core/storage'
import {on} from '@tamo/phone/events'
import {systemWindows} from '@tamo/phone/system-windows'
import {floating} from '@tamo/theme/floating'
import {renderHook} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {servicesForTest} from '../../backend/forTests'
import {stores} from '../../backend/seed/people'
import {checkSignIn, renewalToken, useRenewals} from './signInCheck'
import {useSignInCheck} from './useSignInCheck'

/**
 * `ageSignIn` is the knob that `signInCheck.ts` offers: without an argument it dates the sign-in
 * six days back.
 */
declare const phone: {ageSignIn(): Promise<void>; setAppState(state: 'active' | 'background'): void}

/**
 * Stands in for the navigator with the little that is asked of it. It is taken away after the
 * test, or the pages would also hold back a sign-out in later ones.
 */
function showPages(...names: string[]) {
  const state = {routes: names.map(name => ({name}))}
  navigationRef.current = {isReady: () => true, getRootState: () => state} as never
  onTestFinished(() => {
    navigationRef.current = null
  })
}

const now = dayjs('2026-12-26 09:00:00')
const record = (loginTime: string) => ({loginTime, refresh_token: 'stored'})

// Whole days count: 5 days and 23 hours make 5, which is not above the limit, and one hour more
// makes 6. An unreadable time gives `NaN`, which is never greater, so nothing is renewed. Without
// a record the token of the profile serves.
test.each([
  [record('2026-12-20 10:00:00'), undefined],
  [record('2026-12-20 09:00:00'), 'stored'],
  [record('no time'), undefined],
  ['' as const, 'profile'],
  [undefined, 'profile'],
])('a sign-in of %j is renewed with %s', (stored, token) => {
  expect(renewalToken(stored, 'profile', now)).toBe(token)
})

let services: Awaited<ReturnType<typeof servicesForTest>>
const signedOut = vi.fn()

beforeAll(async () => {
  services = await servicesForTest()
  on('logOut', signedOut)
})
afterAll(() => services.close())

// `signedOut` is cleared after the logout, so that whatever this sets off is not counted in the
// test.
beforeEach(async () => {
  await authModel.logout()
  signedOut.mockClear()
  const lina = services.identity.withAccount('lina', 1001)
  if (!lina) throw new Error('nobody to sign in')
  const {access_token, refresh_token} = services.identity.profileOf(lina)
  authModel.setUserInfos({...lina.profile, access_token, refresh_token})
  authModel.setAuthorization('')
  authModel.setIsLoggedIn(true)
  await jsonStorage.removeItem('loginInfo')
})

// The second call gets the promise of the first. The service takes a refresh token once, so a
// second renewal would be refused and sign the person out. The stored token record is merged:
// `currentToken` changes and the other fields stay.
test('two checks at once renew once', async () => {
  const {refresh_token} = authModel.state.userInfos
  const renewals = useRenewals.getState()
  await jsonStorage.setItem(TOKEN_KEY, {accessToken: 'legacy', currentToken: 'old', own: 'of an application'})
  await Promise.all([checkSignIn(), checkSignIn()])
  expect(signedOut).not.toHaveBeenCalled()
  expect(authModel.state.userInfos.refresh_token).not.toBe(refresh_token)
  expect(await jsonStorage.getItem('loginInfo')).toMatchObject({
    refresh_token: authModel.state.userInfos.refresh_token,
  })
  expect(await getToken()).toEqual({
    accessToken: 'legacy',
    currentToken: authModel.state.userInfos.access_token,
    own: 'of an application',
  })
  expect(useRenewals.getState()).toBe(renewals + 1)
})

// `meanwhile` runs as the renewal is sent, after `renew` has noted the authorization. A changed
// one then shows that another request was faster, and an open page turns the sign-out into a mere
// warning.
test.each([
  ['signs out', () => {}, 1],
  ['goes on with tokens that a request has renewed meanwhile', () => authModel.setAuthorization('Bearer next'), 0],
  ['leaves whoever is on a page alone', () => showPages('Home', 'Receipt'), 0],
])('a refused renewal %s', async (_, meanwhile, times) => {
  authModel.setUserInfos({...authModel.state.userInfos, refresh_token: 'used up'})
  const toast = vi.spyOn(floating, 'show').mockClear()
  // Taken before the spy is set, so the mocked call still reaches the service and gets its
  // refusal.
  const {post} = ErpHttp
  vi.spyOn(ErpHttp, 'post').mockImplementationOnce((...call) => {
    meanwhile()
    return post(...call)
  })
  await checkSignIn()
  expect([signedOut.mock.calls.length, toast.mock.calls.length]).toEqual([times, times])
})

// The service would accept no empty token next time, so both the profile and the stored record
// must keep the one they had.
test('a renewal that brings no new refresh token keeps the old one', async () => {
  const {refresh_token} = authModel.state.userInfos
  services.fail({path: 'token.refresh', text: '{"code":0,"data":{"access_token":"new"}}'})
  await checkSignIn()
  expect(authModel.state.userInfos).toMatchObject({access_token: 'new', refresh_token})
  expect(await jsonStorage.getItem('loginInfo')).toMatchObject({refresh_token})
})

// The note is a bare store here, without a time. The service already knows the new store, so the
// check has to take it over and remove the note.
test('a switch of stores that was under way when the app closed is followed', async () => {
  Object.assign(services.identity.withAccount('lina', 1001)?.profile ?? {}, {store: stores.futian})
  await jsonStorage.setItem('_tamo_storeSwitch', stores.futian)
  await checkSignIn()
  expect(authModel.state.userInfos.store).toEqual(stores.futian)
  expect(await jsonStorage.getItem('_tamo_storeSwitch')).toBeUndefined()
})

const minutes = (count: number) => Date.now() + count * 60_000

// An answer settles the switch once the note is old enough: four minutes are, two are not. Without
// an answer even a very old note stays. A time to come is replaced, as it would otherwise count as
// young for long.
test.each([
  ['goes with an answer after four minutes', minutes(-4), {delay: 100}, false],
  ['stays when that comes sooner', minutes(-2), {delay: 100}, true],
  ['stays without an answer', minutes(-9999), {status: 0}, true],
  ['begins anew after the clock was put back', minutes(9999), {delay: 100}, true],
])('a followed switch delays no start, and its note %s', async (_, at, failure, stays) => {
  await jsonStorage.setItem('_tamo_storeSwitch', {store: stores.luohu, at, told: true})
  services.fail({path: 'user.profile', ...failure})
  services.forgetCalls()
  await checkSignIn()
  // `checkSignIn` has completed while the profile is still being asked for, and nothing may hold
  // the app's lock by then.
  expect(useAppLock.getState().holder).toBeUndefined()
  await vi.waitFor(() => expect(services.callsTo('/erp-mdm/idaas.erp.user.profile')).toHaveLength(1))
  // Longer than the answer's delay of 100 ms, so the note is read after it was dealt with.
  await new Promise(done => setTimeout(done, 200))
  const note = await jsonStorage.getItem<{at: number}>('_tamo_storeSwitch')
  // A note that stays gives `true`, provided its time is not to come. A removed one gives
  // `undefined`, which is why `false` is turned into that.
  expect(note && note.at <= Date.now()).toBe(stays || undefined)
})

// The check has to complete as well: a rejection would fail the test at the `await`.
test('without a reply the person stays signed in', async () => {
  services.fail({path: 'token.refresh', status: 0})
  await checkSignIn()
  expect(signedOut).not.toHaveBeenCalled()
})

test('a return from a picker renews nothing, even if it has answered before; the next return does', async () => {
  // A fresh record keeps the check at the start from renewing. The sign-in is aged after that, so
  // from then on each check would renew.
  await jsonStorage.setItem('loginInfo', record(dayjs().format('YYYY-MM-DD HH:mm:ss')))
  const {result} = renderHook(useSignInCheck)
  await vi.waitFor(() => expect(result.current).toBe(true))
  await phone.ageSignIn()
  const renewals = useRenewals.getState()
  const asked = () => services.callsTo('/erp-mdm/qel.erp.user.token.refresh').length
  services.forgetCalls()

  // The picker has answered before the app comes to the front, yet this return still belongs to
  // it.
  await systemWindows.open(async () => phone.setAppState('background'), 'gone')
  phone.setAppState('active')
  // Nothing is expected to happen, so a wrong renewal is given time to show.
  await new Promise(done => setTimeout(done, 200))
  expect([asked(), useRenewals.getState()]).toEqual([0, renewals])

  // The sign-in is still old, and no picker was opened this time, so the same two steps now lead
  // to a renewal.
  phone.setAppState('background')
  phone.setAppState('active')
  await vi.waitFor(() => expect(useRenewals.getState()).toBe(renewals + 1))
})
