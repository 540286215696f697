import {navigationRef} from '@tamo/core/navigation'
import {getToken, jsonStorage, TAMOStorage} from '@tamo/core/storage'
import {credentials} from '@tamo/phone/credentials'
import {emit} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {push} from '@tamo/phone/push'
import {renderHook} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {
  authModel,
  signInDialogs,
  useAliOnepass,
  useFeishuUrlScheme,
  useLoginStore,
  useLogOut,
  verifyLoginInfo,
} from './index'

const phone = (globalThis as unknown as {phone: Record<string, (...values: unknown[]) => unknown>}).phone

let services: Awaited<ReturnType<typeof servicesForTest>>

beforeAll(async () => {
  services = await servicesForTest()
  renderHook(useLogOut)
})
afterAll(() => services.close())

const store = () => useLoginStore.getState()
const answer = vi.fn()

beforeEach(async () => {
  emit('logOut')
  await authModel.logout()
  store().resetItems()
  answer.mockReset()
  services.forgetCalls()
})

const typePassword = (account: string, pwd = 'tamo1234') => {
  store().setCurTab('2')
  store().setParams({company_id: '1001', account, pwd}, '2')
  return store().idaasHotLogin('2', true, answer)
}

async function typeCode(tel: string) {
  await fetch(`${services.url}/idaas/idaas/login.sms.send`, {
    method: 'POST',
    body: JSON.stringify({phone: {phone_number: tel}}),
  })
  store().setParams({phone: tel, code: tel.slice(-6)}, '1')
  await store().idaasHotLogin('1', true, answer)
}

const signedIn = (account?: string) => ({
  isLoggedIn: Boolean(account),
  isLoading: false,
  userInfos: account ? {account} : {},
})

test.each([
  [1, {phone: '12911110001', code: '1'}, false],
  [1, {phone: '13911110001', code: ''}, false],
  [1, {phone: '13800000000', code: ''}, true],
  [2, {company_id: '', account: '', pwd: ''}, false],
  [3, 'TAMO-2026', true],
  [4, 'anything', false],
])('input of tab %i: %j', (tab, input, complete) => {
  expect(verifyLoginInfo(tab, input)).toBe(complete)
})

test('a code signs the only account of a phone in, and lists several', async () => {
  await typeCode('13911110001')
  expect(authModel.state).toMatchObject(signedIn('lina'))

  emit('logOut')
  await typeCode('13911110006')
  expect(store()).toMatchObject({isLogin: true, accountList: [{isLast: false}, {isLast: true}]})
  await authModel.onePassIdaasLogin(store().accountList[1])
  expect(authModel.state).toMatchObject({...signedIn('sunli'), userInfos: {company_id: 4754}})
})

test('a password that is refused, has run out or must be changed signs nobody in', async () => {
  await typePassword('lina', 'wrong')
  await typePassword('guomin', '123456')
  await typePassword('hewei', '123456')
  expect(answer.mock.calls).toEqual([
    [null, {msg: '账号或密码错误，请重新输入'}],
    [null, {tel: '', token: '', type: 'idaas'}],
    [null, {tel: 'hewei', token: expect.any(String)}],
  ])
  expect(authModel.state).toMatchObject(signedIn())
})

test('a refusal that also ends the session is handed on', async () => {
  services.fail({path: 'oauth2/token', code: 1005})
  await authModel.onePassIdaasLogin({account: 'lina'}, undefined, answer)
  expect(answer).toHaveBeenCalledWith(expect.objectContaining({code: 1005}))
})

test('customer service binds a phone before its first sign-in', async () => {
  await typePassword('kefu01')
  expect(store()).toMatchObject({curTab: '1', verifyStatus: 'verify'})
  expect(authModel.state).toMatchObject(signedIn())
  services.identity.sendCode('13922220008', true)
  store().setParams({phone: '13922220008', code: '220008'}, '1')
  await store().idaasHotLogin('1', true, answer)
  expect(authModel.state).toMatchObject(signedIn('kefu01'))
})

test('one phone too many: the person decides', async () => {
  const dialog = vi.spyOn(signInDialogs, '$modalAlert')
  dialog.mockImplementationOnce((_title, _text, _confirm, cancel) => cancel())
  services.identity.knobs.deviceLimit = true
  await typePassword('lina')
  expect(authModel.state).toMatchObject(signedIn())
  dialog.mockImplementationOnce((_title, _text, confirm) => confirm())
  services.identity.knobs.deviceLimit = true
  await typePassword('lina')
  expect(authModel.state).toMatchObject(signedIn('lina'))
})

test('an authorisation code signs in for a while, the next sign-in for good', async () => {
  store().setParams('TAMO-2026', '3')
  await store().idaasHotLogin('3', true, answer)
  expect(authModel.state.userInfos).toMatchObject({account: 'zhouhm', isTemporarily: true})
  emit('logOut')
  await typePassword('lina')
  expect(authModel.state.userInfos.isTemporarily).toBe(false)
})

test('the old sign-in lists accounts and finishes with the chosen one', async () => {
  store().setParams({company_id: '1001', account: 'lina', pwd: 'tamo1234'}, '2')
  await store().hotLogin('2', true, answer)
  const {accountList, accountInfo} = store()
  await authModel.onLogin('lina', accountList[0].company_id, accountInfo.login_token)
  expect(authModel.state).toMatchObject(signedIn('lina'))
})

test('without the legacy record nobody is signed in, and nothing of the person stays', async () => {
  services.fail({path: '/login/info', status: 500})
  await typePassword('lina')
  expect(authModel.state).toMatchObject({...signedIn(), authorization: '', refreshToken: '', accessToken: ''})
  expect(authModel.state.userInfos).toEqual({})
  expect(await getToken()).toEqual({})
})

test('who signs in again at once stays signed in whole, though the push service never answers', async () => {
  await typePassword('lina')
  phone.setPushAnswers(false)
  emit('logOut')
  expect(authModel.state).toMatchObject({...signedIn(), userInfos: {}})
  await vi.waitFor(async () => expect(await jsonStorage.getItem('loginInfo')).toBeUndefined())
  await typePassword('zhouhm')
  phone.setPushAnswers(true)
  expect(authModel.state).toMatchObject(signedIn('zhouhm'))
  expect(await getToken()).toMatchObject({username: '周慧敏'})
  expect(await jsonStorage.getItem('loginInfo')).toHaveProperty('refresh_token')
  expect(await keyValueStore.getItem('tamo_app')).toContain('周慧敏')
})

test('a sign-out in the middle of a sign-in has the last word, and the next person is let alone', async () => {
  services.fail({path: 'idaas.erp.user.profile', delay: 300})
  const overtaken = typePassword('lina')
  await vi.waitUntil(() => services.callsTo('/erp-mdm/idaas.erp.user.profile').length)
  emit('logOut')
  await typePassword('zhouhm')
  await overtaken
  expect(authModel.state).toMatchObject(signedIn('zhouhm'))
})

test('the phone signs in with its own number, once for all screens that listen', async () => {
  const {result} = renderHook(() => useAliOnepass())
  renderHook(() => useAliOnepass())
  await result.current.init()
  phone.answerOneTap(700006)
  expect(phone.oneTapPage()).toMatchObject({open: true})
  phone.answerOneTap()
  phone.answerOneTap()
  await vi.waitUntil(() => authModel.state.isLoggedIn)
  await vi.waitFor(() => expect(phone.oneTapPage()).toEqual({open: false, loading: false}))
  expect(services.callsTo('/idaas/idaas/login.one.click')).toHaveLength(1)
})

test('the link of an approval signs in whom Feishu knows and opens the approval', async () => {
  renderHook(useFeishuUrlScheme)
  const navigate = vi.fn()
  let routeNames = ['Login']
  navigationRef.current = {navigate, getRootState: () => ({routeNames})} as never
  await typePassword('lina')
  phone.openLink('tamo://approval?id=7&title=%E8%AF%B7%E5%81%87')
  await vi.waitUntil(() => authModel.state.userInfos.account === 'zhouhm', {timeout: 3000})
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(navigate).not.toHaveBeenCalled()
  routeNames = ['Home']
  await vi.waitUntil(() => navigate.mock.calls.length)
  const fromExternal = '{"id":"7","title":"请假"}'
  expect(navigate).toHaveBeenCalledWith('RemoteAppBpm.OA_H5_PAGE', {params: {onlyCenter: true, fromExternal}})
  navigationRef.current = null
})

test('a social account without a phone binds one', async () => {
  await store().socialLogin({code: 'newcomer', type: 'LARK_PUBLIC'})
  expect(store()).toMatchObject({verifyStatus: 'bound', curTab: '1'})
  await typeCode('13911110002')
  expect(authModel.state).toMatchObject(signedIn('wangjg'))
})

test('a sign-out empties the phone of the person, but for what is to stay', async () => {
  await push.addAlias('store-2001')
  await credentials.set('_tamo_userPassword', 'tamo1234')
  await jsonStorage.setItem('storeReplenishmentDetail', {id: 1})
  await jsonStorage.setItem('KMS_SEARCH_HISTORY_101', ['南山'])
  await jsonStorage.setItem('_tamo_voicestate', false)
  TAMOStorage.setUrlSchemeParams({page: 'RemoteAppBpm.OA_H5_PAGE'})
  await authModel.logout()
  expect((await keyValueStore.getAllKeys()).sort()).toEqual(['URL_SCHEME_PARAMS', 'isTour', 'storeReplenishmentDetail'])
  expect(await credentials.get('_tamo_userPassword')).toBeNull()
  expect(phone.push()).toEqual({account: '', aliases: []})
  await TAMOStorage.getAndRemoveUrlSchemeParams()
})
