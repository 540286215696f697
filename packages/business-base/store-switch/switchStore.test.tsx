/*
 * Runs store switches against a back end made for tests and checks where the app ends up: in its
 * session, in storage and in what the person is told. Before each test the same account signs in
 * and stands in store 2001 (`nanshan`); most switches go for 2002 (`futian`). `services.fail`
 * scripts what the app hears and `serviceMovesTo` what is true on the service, and the tests of
 * lost or refused switches set the two against each other. Following goes on after `switchStore`
 * has returned, so its results are awaited with `waitFor`.
 */
import {Loading} from '@tamo/common/components/Loading'
import {rootNavigation} from '@tamo/core/navigation'
import {legacyUserInfo} from '@tamo/core/requests/endpoints'
import {type LegacyUserInfo, type StoreRecord, signInNumber, sleep} from '@tamo/core/session'
import {authModel} from '@tamo/core/sign-in'
import {getToken, jsonStorage, TOKEN_KEY} from '@tamo/core/storage'
import {bmsModal, useRefreshStore} from '@tamo/core/stores'
import {emit, on} from '@tamo/phone/events'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {afterEach, beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {stores} from '../../../backend/seed/people'
import {loadTerms, settleSwitch} from './presentStore'
import {chooseStore, switchStore} from './switchStore'

// The pauses between two questions.
vi.mock('@tamo/core/session', async actual => ({
  ...(await actual<object>()),
  sleep: vi.fn(() => new Promise(done => setTimeout(done, 20))),
}))

/**
 * Steers the simulated phone. `pressBack` gives true when something in the app has taken the
 * press.
 */
declare const phone: {pressBack(): boolean; setNetwork(on: boolean): void}

/**
 * Made anew before each test, so queued failures and a moved person end with the test that set
 * them.
 */
let services: Awaited<ReturnType<typeof servicesForTest>>

const signIn = (account: string) =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', company_id: 1001, account, password: 'tamo1234'})
const stored = () => jsonStorage.getItem('currentSelectedStore')
/**
 * The note that `switchStore` writes before it asks the service. While it exists, the outcome of a
 * switch is still open.
 */
const noted = () => jsonStorage.getItem('_tamo_storeSwitch')
const path = 'store.switch'
/** As somebody else, or a switch that the app has lost sight of, moves the person there. */
const serviceMovesTo = (store?: StoreRecord) =>
  Object.assign(services.identity.withAccount('lina', 1001)?.profile ?? {}, {store})

// The session and the floating layer outlive a test, so both are cleared first. The one storehouse
// is there to be lost: an empty list later shows that a store was entered, and 6101 that the old
// one stayed.
beforeEach(async () => {
  services = await servicesForTest()
  await authModel.logout()
  floating.closeAll()
  await signIn('lina')
  authModel.setStorehouseList([{id: 6101}])
  render(<FloatingHost />)
})
afterEach(() => services.close())

// `isTemporarily` and the token's `own` field are things the service's answer doesn't carry, so
// the switch has to bring them over itself.
test('the home is rebuilt in the new store, for a person who stays a temporary one', async () => {
  authModel.setUserInfos({...authModel.state.userInfos, isTemporarily: true})
  await jsonStorage.setItem(TOKEN_KEY, {...(await getToken()), own: 'of an application'})
  let atRebuild: unknown
  // Both reads begin at the moment the home is told to refresh. Checking only after `switchStore`
  // would not show that the store and the tokens were written before the rebuild.
  const stop = useRefreshStore.subscribe(() => {
    atRebuild = Promise.all([stored(), getToken()])
  })
  await switchStore(stores.futian)
  stop()
  const {access_token, old_access_token} = authModel.state.userInfos
  const tokens = {accessToken: old_access_token, currentToken: access_token, own: 'of an application'}
  expect(await atRebuild).toEqual([stores.futian, {...tokens, userId: 101, username: '李娜'}])
  expect(authModel.state).toMatchObject({userInfos: {store_id: 2002, isTemporarily: true}, storehouseList: []})
  expect(bmsModal.getState().userInfos.store_id).toBe(2002)
})

// The first question for the terms is held open by hand, and the second goes to the test back end
// as usual. The answer for 2002 thus arrives when the app is already back in 2001.
test('the terms of the store follow in their own time, and never those of one that was left since', async () => {
  const terms = () => authModel.state.userInfo.store_info
  let answer = (_record: LegacyUserInfo) => {}
  vi.spyOn(legacyUserInfo, 'data').mockImplementationOnce(
    () =>
      new Promise(done => {
        answer = done
      }),
  )
  await switchStore(stores.futian)
  // The switch has resolved although the terms are still unanswered, so it doesn't wait for them.
  expect(terms()).toBeUndefined()
  await switchStore(stores.nanshan)
  await waitFor(() => expect(terms()).toMatchObject({id: stores.nanshan.id}))
  answer({store_info: {id: stores.futian.id}})
  // Gives the late answer a turn to be handled; without it the last check would pass before
  // anything could go wrong.
  await new Promise(done => setTimeout(done))
  expect(terms()).toMatchObject({id: stores.nanshan.id})
})

// Not even a 401 from this back end may sign the person out or raise an alert.
test.each([{status: 0}, {status: 401}, {code: 1005}])(
  'a switch stands while the legacy back end answers %j, and the terms follow later',
  async failure => {
    const signOut = vi.fn()
    onTestFinished(on('logOut', signOut))
    services.fail({path: '/login/info', ...failure, times: 3})
    // The sign-in has asked for terms too, and its calls must not count below.
    services.forgetCalls()
    await switchStore(stores.futian)
    expect(authModel.state).toMatchObject({userInfos: {store_id: 2002}, userInfo: {name: '李娜'}})
    expect(authModel.state.userInfo.store_info).toBeUndefined()
    // As the home does that is built anew.
    loadTerms()
    await waitFor(() => expect(authModel.state.userInfo.store_info).toMatchObject({id: 2002}))
    // Three failures and one success. The extra `loadTerms` above therefore added no question of
    // its own to those already running.
    expect(services.callsTo('/legacy/login/info')).toHaveLength(4)
    expect([signOut.mock.calls, screen.queryAllByRole('alert')]).toEqual([[], []])
  },
)

/**
 * The 50 ms offline outlast a mocked pause of 20 ms, so code that looks at the network between
 * pauses can notice the gap.
 */
async function gap() {
  phone.setNetwork(false)
  await new Promise(done => setTimeout(done, 50))
  phone.setNetwork(true)
}

/**
 * The clock jumps 600 s, far beyond the 81 s of the fourth pause, while the timers run on as
 * before.
 */
function wakeUp() {
  const later = Date.now() + 600_000
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => later)
  onTestFinished(() => clock.mockRestore())
}

// In slices of 3 s, the first three pauses (39 s) make 13 calls of `sleep`, so a 14th belongs to
// the fourth. Four failures are used up by then: the first question and one after each pause. The
// gap has a fifth to get past, and the total must still stay below 81 s.
test.each([
  ['a gap in the network', 5, gap],
  ['a while in which the phone slept', 4, wakeUp],
])('%s ends a long pause between two questions for the terms', async (_, times, end) => {
  // Terms still on their way from the sign-in could use up a failure or fill the gap made next.
  await waitFor(() => expect(authModel.state.userInfo.store_info).toBeDefined())
  authModel.setUserInfo({...authModel.state.userInfo, store_info: undefined})
  services.fail({path: '/login/info', status: 0, times})
  vi.mocked(sleep).mockClear()
  loadTerms()
  // Three pauses, of 3, 9 and 27 s, are over, and the fourth has begun.
  await waitFor(() => expect(vi.mocked(sleep).mock.calls.length).toBeGreaterThan(13), {timeout: 3000})
  await end()
  await waitFor(() => expect(authModel.state.userInfo.store_info).toMatchObject({id: 2001}))
  // That one alone would be as long.
  expect(vi.mocked(sleep).mock.calls.reduce((sum, [pause = 0]) => sum + pause, 0)).toBeLessThan(81_000)
})

// The third reply claims success but has no `id`, so `switchStore` throws and treats it like a
// lost one. `getByText` fails on a second match, which is how "once" is checked.
test.each([
  [{code: 500, msg: '门店已停用'}, '门店已停用'],
  [{status: 0}, '无法连接服务，请检查网络或稍后再试'],
  [{text: '{"code":0,"data":[]}'}, '操作失败，请稍后再试'],
])('after %j the old store stays, and the person is told once', async (failure, text) => {
  services.fail({path, ...failure})
  await act(() => switchStore(stores.futian))
  expect(authModel.state).toMatchObject({userInfos: {store_id: 2001}, storehouseList: [{id: 6101}]})
  expect(await stored()).toBeUndefined()
  screen.getByText(text)
})

test('after a lost reply the app goes by the store that the service names, and lets nobody on before', async () => {
  serviceMovesTo(stores.futian)
  services.fail({path, status: 0})
  services.fail({path: 'user.profile', status: 503})
  // Not awaited here: it stays pending until somebody presses the button in the dialog.
  const switched = switchStore(stores.futian)
  const again = await screen.findByText('重试')
  screen.getByText('暂时无法确认您当前所在的门店：系统正在进行维护,请稍后再试')
  expect(await noted()).toMatchObject({store: stores.futian})
  fireEvent.click(again)
  await act(() => switched)
  expect(authModel.state.userInfos.store_id).toBe(2002)
  expect(await stored()).toEqual(stores.futian)
  expect(await noted()).toBeUndefined()
  expect(screen.queryByRole('alert')).toBeNull()
})

// The profile still names 2001 while `switchStore` runs, so the app reports the failure. Only a
// later question in the background finds the person in 2002.
test('a switch that the service carries out after the app has given up takes the app along, and is told', async () => {
  services.fail({path, status: 0})
  await act(() => switchStore(stores.futian))
  expect(authModel.state.userInfos.store_id).toBe(2001)
  serviceMovesTo(stores.futian)
  await screen.findByText(`门店已切换为${stores.futian.store_name}`)
  await waitFor(async () => expect(await noted()).toBeUndefined())
  expect(authModel.state.userInfos.store_id).toBe(2002)
})

// After a refusal `switchStore` asks for the profile. The message is dropped only if that profile
// has brought the app into the very store chosen.
test('a refusal is not told when the service has carried the switch out all the same', async () => {
  serviceMovesTo(stores.futian)
  services.fail({path, code: 500, msg: '系统繁忙'})
  await act(() => switchStore(stores.futian))
  expect(authModel.state.userInfos.store).toEqual(stores.futian)
  expect(await stored()).toEqual(stores.futian)
  expect(await noted()).toBeUndefined()
  expect(screen.queryByText('系统繁忙')).toBeNull()

  // It has moved the person, but not there.
  services.fail({path, code: 9, msg: '门店已停用'})
  // The app follows to 2001 although `luohu` was chosen, so it has moved and the refusal is told
  // as well.
  serviceMovesTo(stores.nanshan)
  await act(() => switchStore(stores.luohu))
  screen.getByText('门店已停用')
  expect(authModel.state.userInfos.store).toEqual(stores.nanshan)
})

// A profile that names no store is no proof of a move: the app keeps the store it had, and the
// note goes.
test('a refusal stands after a profile without a store', async () => {
  serviceMovesTo(undefined)
  services.fail({path, code: 500, msg: '系统繁忙'})
  await act(() => switchStore(stores.futian))
  screen.getByText('系统繁忙')
  expect(authModel.state.userInfos.store).toEqual(stores.nanshan)
  expect(await noted()).toBeUndefined()
})

// The question after a refusal is a quiet one, so its failure opens no dialog. With no profile to
// go by, the note is handed to `followLate`, which finds the move afterwards.
test('a refusal that nobody confirms is told without a question, and followed', async () => {
  services.fail({path, code: 500, msg: '系统繁忙'})
  services.fail({path: 'user.profile', status: 0})
  await act(() => switchStore(stores.futian))
  screen.getByText('系统繁忙')
  expect(screen.queryByText('门店待确认')).toBeNull()
  serviceMovesTo(stores.futian)
  await waitFor(async () => expect(await noted()).toBeUndefined())
  expect(authModel.state.userInfos.store).toEqual(stores.futian)
})

// The second switch begins with `stopFollowing`, which hands back the first one's note. The second
// is settled by a profile, so only passing that `earlier` note to `followRest` keeps the first
// alive.
test('a lost switch is followed past a second one that is answered', async () => {
  services.fail({path, status: 0})
  await act(() => switchStore(stores.futian))
  services.fail({path, code: 500, msg: '系统繁忙'})
  await act(() => switchStore(stores.futian))
  serviceMovesTo(stores.futian)
  await waitFor(() => expect(authModel.state.userInfos.store).toEqual(stores.futian))
})

// The dialog's button only emits `logOut`; the listener here does the signing out.
test('who signs out instead of waiting is asked about no more', async () => {
  onTestFinished(on('logOut', () => authModel.logout()))
  const profiles = () => services.callsTo('/erp-mdm/idaas.erp.user.profile').length
  const before = profiles()
  services.fail({path: 'user.profile', status: 0})
  const settled = settleSwitch(stores.futian, signInNumber())
  fireEvent.click(await screen.findByText('退出登录'))
  await act(() => settled)
  // Room for ten mocked pauses, in which a loop still running would ask again.
  await new Promise(done => setTimeout(done, 200))
  expect(profiles()).toBe(before + 1)
  expect(await noted()).toBeUndefined()
})

// `loadingOverlay` false is what any other finished request might send; the lock of the switch has
// to outweigh it.
test('the app stays locked until the switch is answered, whatever else is', async () => {
  render(<Loading />)
  const switched = switchStore(stores.futian)
  act(() => emit('loadingOverlay', false))
  screen.getByRole('progressbar')
  expect(phone.pressBack()).toBe(true)
  await act(() => switched)
  act(() => emit('loadingOverlay', false))
  expect(screen.queryByRole('progressbar')).toBeNull()
})

// `fail` only delays the answer here. It comes after another account has signed in, and the
// changed sign-in number makes `switchStore` drop it.
test('no second switch begins meanwhile, and a late answer leaves the next person alone', async () => {
  const navigate = vi.spyOn(rootNavigation, 'navigate')
  services.fail({path, delay: 300})
  const late = switchStore(stores.futian)
  chooseStore()
  await authModel.logout()
  await signIn('fenglei')
  await late
  expect(authModel.state.userInfos.account).toBe('fenglei')
  expect(await stored()).toBeUndefined()

  // The lock is free again, so this call gets past the first check and stops at the next: an
  // access token of six characters or fewer may not choose a store.
  act(chooseStore)
  screen.getByText('无操作权限')
  expect(navigate).not.toHaveBeenCalled()
})
