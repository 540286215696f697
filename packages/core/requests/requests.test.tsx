/*
 * Drives the HTTP clients against a running test backend, from the headers and bodies that they
 * send to the renewal of expired tokens, sign-out, screen lock and error texts. Before each test a
 * real sign-in puts fresh tokens into `authModel`, and the recorded calls, mocks and toasts are
 * cleared. A test then expires tokens or orders failures, sends requests, and compares the replies
 * with the calls that the backend has seen. The listeners for `logOut` and `loadingOverlay` are
 * registered once and stay for the whole run, so their counts mean something just because of that
 * clearing.
 */
import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {on} from '@tamo/phone/events'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {floatingStore} from '@tamo/theme/floating/store'
import {render, screen} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {DeviceHttp, ErpHttp, ErpHttpForm, KmsHttp, TAMOHttp, tellOnce} from './index'
import {tokenPath, tokensOf} from './renewal'
import {configTime, writes} from './rules'

const bookmarks = '/erp/qel.erp.app.bookmark.find'
const tasks = '/erp/qel.erp.homepage.waithandle.app.find'
const notices = '/kms/qel.kms.noticerecord.find'

const phone = (globalThis as unknown as {phone: {setNetwork(on: boolean): void}}).phone

let services: Awaited<ReturnType<typeof servicesForTest>>
/**
 * Really signs out, as `renewTokens` merely emits the event and leaves the clearing of the model
 * to its listener.
 */
const signOuts = vi.fn(() => void authModel.logout())
const overlay = vi.fn<(shown: boolean) => void>()

beforeAll(async () => {
  services = await servicesForTest()
  on('logOut', signOuts)
  on('loadingOverlay', overlay)
})
afterAll(() => services.close())

/**
 * Signs in with a password and hands the tokens back without storing them, so a test can decide
 * when the model gets them.
 */
async function newTokens() {
  const form = {grant_type: 'password', client_id: 'erp', client_secret: BuildConfig.CLIENT_SECRET}
  const {data} = await ErpHttpForm.post<Record<string, string>>(tokenPath, {
    ...form,
    username: 'lina',
    password: 'tamo1234',
    company_id: 1001,
  })
  return data
}

beforeEach(async () => {
  const {access_token, refresh_token} = await newTokens()
  authModel.setAuthorization(`Bearer ${access_token}`)
  authModel.setRefreshToken(refresh_token)
  authModel.setUserInfos({id: 101, company_id: 1001, org_ids: [5, 9], access_token: 'erp', store: {id: 2001}})
  authModel.setIsLoggedIn(true)
  // Comes after the sign-in, which itself calls `tokenPath` and would otherwise be counted as a
  // renewal.
  services.forgetCalls()
  signOuts.mockClear()
  overlay.mockClear()
  floating.closeAll()
})

// The last column tells whether the path counts as writing, which locks the screen. The ending
// alone doesn't decide it: `batchsave` of the bookmarks saves, but doesn't lock.
test.each([
  ['/erp/qel.erp.requestorder.page', 10_000, false],
  ['/erp/qel.erp.item.page', 30_000, false],
  ['/wms/qel.wms.order.depart', 120_000, true],
  ['/erp/qel.erp.order.submit', 15_000, true],
  ['/erp/qel.erp.app.bookmark.batchsave', 15_000, false],
])('%s may take %i ms', (path, limit, locks) => {
  expect([configTime(path), writes(path)]).toEqual([limit, locks])
})

test('tells who asks, and leaves empty fields out', async () => {
  // Zero and false are values and must arrive. The company given here, 7, goes before the person's
  // 1001, in the body and in the `company-id` header alike.
  await ErpHttp.post(bookmarks, {none: '', nil: null, zero: 0, off: false, company_id: 7})
  const [{body, headers}] = services.callsTo(bookmarks)
  expect(body).toEqual({
    zero: 0,
    off: false,
    company_id: 7,
    operator_store_id: 2001,
    tamo_request_start_time: expect.any(Number),
  })
  expect(headers).toMatchObject({
    'access-token': 'erp',
    'company-id': '7',
    'user-id': '101',
    'org-ids': '5,9',
    authorization: authModel.state.authorization,
  })
})

test('the legacy back end has hosts by company and takes plain fields', async () => {
  authModel.setUserInfos({company_id: 66666})
  const payload = await TAMOHttp.post('/login/info', {a: 'x y', b: 1})
  expect(payload).toMatchObject({name: '李娜', store_info: {id: 2001}})
  // The company's id is part of the address, and the body is a form rather than JSON, with a blank
  // written as `%20`.
  expect(services.callsTo('/legacy-66666/login/info')[0].raw.toString()).toBe('a=x%20y&b=1')
})

// Tokens go along with each request, so a path that names a host of its own is refused, also
// without a scheme or with a leading blank and capitals.
test.each(['https://elsewhere.example/x', '//elsewhere.example/x', ' HTTP:elsewhere.example'])(
  'takes no tokens to %s',
  address => expect(ErpHttp.post(address)).rejects.toThrow('path'),
)

test('expired tokens are renewed once for all requests, as often as they expire', async () => {
  // The second round shows that `renewal` is cleared once it has ended: a later expiry starts a
  // new one instead of waiting for the old.
  for (const _time of [1, 2]) {
    services.forgetCalls()
    services.identity.expireTokens()
    const replies = await Promise.all([ErpHttp.post(bookmarks), ErpHttp.post(tasks), ErpHttp.post(bookmarks)])
    expect(replies.map(({code}) => code)).toEqual([0, 0, 0])
    expect(services.callsTo(tokenPath)).toHaveLength(1)
  }
  expect(signOuts).not.toHaveBeenCalled()
})

test('the layout service tells of expired tokens by its own code', async () => {
  // The refusal comes as a code in the reply. It is used up by the first attempt, so the request
  // that is sent again gets 0.
  services.fail({path: '/mdm/page.diy.read', code: 1007})
  expect((await ErpHttp.post('/mdm/page.diy.read')).code).toBe(0)
  expect(services.callsTo(tokenPath)).toHaveLength(1)
})

test.each([true, false])('a layout whose tokens stay expired is told once, by the caller: %s', async callerTells => {
  services.fail({path: 'diy.update', code: 1007})
  services.fail({path: tokenPath, status: 0})
  const reply = await ErpHttp.post('/mdm/account.page.diy.update', {}, {callerTells})
  const toasts = () => floatingStore.getState().entries.length
  // With `callerTells` true there is no toast yet and `tellOnce` shows the first; with false the
  // client has shown one and `tellOnce` adds none. Either way the caller receives the reply with
  // its code 1007, although the renewal was lost.
  expect([reply.code, toasts()]).toEqual([1007, Number(!callerTells)])
  floating.closeAll()
  tellOnce(reply)
  expect(toasts()).toBe(Number(callerTells))
})

test('all clients wait for one renewal, also one whose request is refused only afterwards', async () => {
  services.identity.expireTokens()
  services.fail({path: tokenPath, delay: 100})
  // This refusal arrives at about 300 ms, when the renewal of 100 ms is over. `newTokens` sees
  // that the model's authorization is no longer the one the request was sent with, and sends again
  // without renewing.
  services.fail({path: tasks, delay: 300})
  const replies = await Promise.all([ErpHttp.post(bookmarks), KmsHttp.post(notices), DeviceHttp.post(tasks)])
  expect(replies.map(({code}) => code)).toEqual([0, 0, 0])
  expect(services.callsTo(tokenPath)).toHaveLength(1)
})

test('a renewal that ends after the sign-out leaves the next person alone', async () => {
  services.identity.expireTokens()
  services.fail({path: tokenPath, delay: 100})
  const late = ErpHttp.post('/mdm/account.page.diy.update')
  // The sign-out has to fall between the sending of the renewal and its answer; earlier, there
  // would be no renewal under way to outlive the sign-in.
  await vi.waitUntil(() => services.callsTo(tokenPath).length)
  authModel.logout()
  // Signing out releases the lock at once, without waiting for the request. The mock is cleared so
  // that the late end of that request can be shown to touch the overlay no more.
  expect(overlay).toHaveBeenLastCalledWith(false)
  overlay.mockClear()
  authModel.setAuthorization('Bearer of the next person')
  await expect(late).rejects.toThrow()
  expect(overlay).not.toHaveBeenCalled()
  expect(authModel.state.authorization).toBe('Bearer of the next person')
  expect(floatingStore.getState().entries).toEqual([])
})

test('tokens that a remote application has renewed meanwhile are taken', async () => {
  services.identity.expireTokens()
  services.fail({path: bookmarks, delay: 100})
  const late = ErpHttp.post(bookmarks)
  authModel.setAuthorization(`Bearer ${(await newTokens()).access_token}`)
  // Forgets the sign-in just made by `newTokens`, which uses the same path as a renewal. The delay
  // of 100 ms keeps the refusal of the first request behind it.
  services.forgetCalls()
  expect((await late).code).toBe(0)
  expect(services.callsTo(tokenPath)).toHaveLength(0)
})

test('a refused renewal signs out once', async () => {
  services.identity.expireTokens()
  // The code isn't 0 and the model still holds the refresh token that was sent, so `renewTokens`
  // takes the sign-in for ended. Both requests wait for the same promise, hence one sign-out and
  // two rejections.
  services.fail({path: tokenPath, code: 400, msg: ''})
  const results = await Promise.allSettled([ErpHttp.post(bookmarks), KmsHttp.post(notices)])
  expect(results).toMatchObject([{reason: {message: '登录已过期，请重新登录！'}}, {status: 'rejected'}])
  expect(signOuts).toHaveBeenCalledOnce()
  expect(authModel.state.userInfos).toEqual({})
})

test('a renewal that brings no new refresh token keeps the old one, a sign-in has none then', async () => {
  const {refreshToken} = authModel.state
  const data = {token_type: 'Bearer', access_token: 'new'}
  services.identity.expireTokens()
  services.fail({path: tokenPath, text: JSON.stringify({code: 0, data})})
  // What becomes of the request doesn't matter here, as the backend never issued the token `new`;
  // the test looks at what the model holds afterwards.
  await ErpHttp.post(bookmarks).catch(() => {})
  expect(authModel.state).toMatchObject({authorization: 'Bearer new', refreshToken})
  expect(tokensOf(data).refreshToken).toBe('')
})

/**
 * Replies that count as none: no answer, a web page, JSON cut short, an empty text, and JSON
 * without a `code`.
 */
const noReplies = [{status: 0}, {page: true}, {text: '{"code":0,"da'}, {text: ''}, {text: '{"msg":"ok"}'}]

/**
 * Successes by their code, but lacking the access token or its type; `tokensOf` treats them like a
 * missing reply.
 */
const halfTokens = [{text: '{"code":0,"data":{}}'}, {text: '{"code":0,"data":{"access_token":"a"}}'}]

test.each([...noReplies, ...halfTokens])(
  'an identity service out of reach, %j, is told and leaves the person signed in',
  async how => {
    services.identity.expireTokens()
    services.fail({path: tokenPath, ...how})
    render(<FloatingHost />)
    const error = await ErpHttp.post(bookmarks).catch(error => error)
    expect([error.code, error.config]).toEqual(['ERR_NETWORK', undefined])
    expect(await screen.findByText(/无法连接服务/)).toBeTruthy()
    expect(signOuts).not.toHaveBeenCalled()
    // The tokens are still expired, so this request has to renew them. It can, because the lost
    // attempt has left neither a sign-out nor a pending `renewal` behind.
    expect((await ErpHttp.post(bookmarks)).code).toBe(0)
  },
)

test('an id that no number holds comes as its text, all else as the service writes it', async () => {
  // Cases that `parseJson` must leave alone: long digits inside a string, after an escaped quote;
  // long fractions; and 9007199254740991, the largest whole number that a script holds exactly. By
  // contrast, -9007199254740993 lies beyond the range and comes as text.
  const rest = String.raw`"name":"\",[1234567890123456789]","ratio":0.30000000000000004,"sum":12345678901234567.5,"at":9007199254740991`
  services.fail({
    path: bookmarks,
    text: `{"code":0,"data":{"id":1234567890123456789,"ids":[1, -9007199254740993],${rest}}}`,
  })
  const {data} = await ErpHttp.post(bookmarks)
  expect(data).toEqual({id: '1234567890123456789', ids: [1, '-9007199254740993'], ...JSON.parse(`{${rest}}`)})
})

test('only the sign-in that a request was made under can expire by it', async () => {
  services.fail({code: 1005})
  await ErpHttp.post(bookmarks)
  expect(signOuts).toHaveBeenCalledOnce()

  services.fail({code: 1005})
  const late = ErpHttp.post(bookmarks)
  // The person changes while the answer is on its way, so its 1005 concerns a sign-in that is over
  // and the count of sign-outs stays at one.
  authModel.setUserInfos({id: 102})
  await late
  expect(signOuts).toHaveBeenCalledOnce()
})

test('a path that writes locks the screen until it ends, however it ends', async () => {
  const path = '/erp/qel.erp.order.save'
  services.fail({path, status: 503})
  render(<FloatingHost />)
  await expect(ErpHttp.post(path)).rejects.toMatchObject({response: {status: 503}})
  // The lock is released although the request fails; a lock left behind would keep the screen
  // blocked.
  expect(overlay.mock.calls).toEqual([[true], [false]])
  expect(await screen.findByText('系统正在进行维护,请稍后再试')).toBeTruthy()
})

test.each([
  ['got', () => services.fail({path: tokenPath, delay: 200})],
  ['refused', () => services.identity.forgetRefreshTokens()],
  ['lost', () => services.fail({path: tokenPath, status: 0})],
  ['got in vain', () => services.fail({path: 'diy.update', status: 401, times: 2})],
])('its lock lasts while new tokens are %s, also when others need some, and no longer', async (_, happens) => {
  services.identity.expireTokens()
  services.fail({path: bookmarks, delay: 50})
  happens()
  await Promise.allSettled([ErpHttp.post('/mdm/account.page.diy.update'), ErpHttp.post(bookmarks)])
  const shown = overlay.mock.calls.flat()
  // Equal neighbours are joined: true, true, false becomes true, false and passes, while a lock
  // that opens in between, as in true, false, true, false, does not.
  expect(shown.filter((now, place) => now !== shown[place - 1])).toEqual([true, false])
})

test.each([
  ['Workbench', 1],
  ['Home', 0],
])('without a signal, a request on the page %s opens the page about it %i times', async (name, times) => {
  const navigate = vi.fn()
  const routeNames = ['Home', 'NoNetWork']
  navigationRef.current = {navigate, getCurrentRoute: () => ({name}), getRootState: () => ({routeNames})} as never
  phone.setNetwork(false)
  await expect(ErpHttp.post(bookmarks)).rejects.toMatchObject({code: 'ERR_NETWORK'})
  expect(navigate).toHaveBeenCalledTimes(times)
  phone.setNetwork(true)
  navigationRef.current = null
})

test.each(noReplies)('a service out of reach, %j, is told, and the error holds nothing that was sent', async how => {
  services.fail(how)
  render(<FloatingHost />)
  const error = await ErpHttp.post(bookmarks, {password: 'geheim-1'}).catch(error => error)
  expect(await screen.findByText(/无法连接服务/)).toBeTruthy()
  // An axios error writes its `config` into its JSON, body and headers included, which is why
  // `http` takes it off before passing the error on.
  expect(JSON.stringify(error)).not.toMatch(/geheim-1|Bearer/)
})

test('the report of a time-out masks what is secret, at any depth', async () => {
  Object.assign(settings, {timeoutReportUrl: `${services.url}/chat`})
  services.fail({path: bookmarks, silent: true})
  // Secrets under various names and spellings, one of them nested; `memo` is the counterexample
  // that must stay readable.
  const body = {
    captcha: '110001',
    phone: {pwd: 'geheim-1'},
    new_password: 'geheim-1',
    refreshToken: 'geheim-1',
    memo: '备注',
  }
  await expect(ErpHttp.post(bookmarks, body, {timeout: 50})).rejects.toMatchObject({code: 'ECONNABORTED'})
  // The report is a request of its own and may arrive after the rejection, so the test waits until
  // the backend has it.
  const [report] = await vi.waitUntil(() => services.callsTo('/chat').length && services.callsTo('/chat'))
  const {text} = report.body.content as {text: string}
  expect(text).toContain('备注')
  expect(text).not.toMatch(/geheim-1|110001/)
  expect(text.split('\n')).toHaveLength(15)
})
