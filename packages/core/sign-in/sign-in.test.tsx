import {CommonActions} from '@react-navigation/native'
import {navigationRef} from '@tamo/core/navigation'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {useAppLock} from '@tamo/core/session'
import {getToken, jsonStorage, TAMOStorage} from '@tamo/core/storage'
import {hostStore} from '@tamo/core/stores'
import {credentials} from '@tamo/phone/credentials'
import {emit} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {oneTap} from '@tamo/phone/one-tap'
import {push} from '@tamo/phone/push'
import {alertId, FloatingHost, floating} from '@tamo/theme/floating'
import {render, renderHook, screen} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {
  authModel,
  hotLogin,
  idaasHotLogin,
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
  floating.closeAll()
  services.forgetCalls()
})

const typePassword = (account: string, pwd = 'tamo1234') => {
  store().setCurTab('2')
  store().setParams({company_id: '1001', account, pwd}, '2')
  return idaasHotLogin('2', true, answer)
}

async function typeCode(tel: string, more = {}) {
  await fetch(`${services.url}/idaas/idaas/login.sms.send`, {
    method: 'POST',
    body: JSON.stringify({phone: {phone_number: tel}}),
  })
  store().setParams({phone: tel, code: tel.slice(-6), ...more}, '1')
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
  await typeCode('13911110001', {region: '华南'})
  expect(authModel.state).toMatchObject(signedIn('lina'))
  expect(services.callsTo('/idaas/idaas/login.sms')[0].body).toMatchObject({region: '华南'})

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

test('an account signs in with the narrow blanks that an iPhone leaves in unfinished pinyin', async () => {
  await typePassword('li\u2006na')
  expect(authModel.state).toMatchObject(signedIn('lina'))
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
  await idaasHotLogin('1', true, answer)
  expect(authModel.state).toMatchObject(signedIn('kefu01'))
})

test('customer service that also owes a new password is led to it after binding the phone', async () => {
  await typePassword('kefu02', '123456')
  services.identity.sendCode('13922220012', true)
  store().setParams({phone: '13922220012', code: '220012'}, '1')
  await idaasHotLogin('1', true, answer)
  expect(answer.mock.calls).toEqual([[null, {tel: 'kefu02', token: expect.any(String)}]])
  expect(store()).toMatchObject({curTab: '2', verifyStatus: null})
})

test('a sign-in starts without the tokens of one that stopped half-way', async () => {
  await typePassword('hewei', '123456')
  store().setParams('TAMO-2026', '3')
  await idaasHotLogin('3', true, answer)
  expect(authModel.state).toMatchObject({...signedIn('zhouhm'), authorization: '', refreshToken: ''})
  expect(services.callsTo('/erp-mdm/qel.erp.user.temp.login')[0].headers.authorization).toBeUndefined()
})

test.each([
  {path: 'oauth2/token', status: 0},
  {path: '/login/info', code: 1005},
  {path: 'oauth2/token', code: 1005},
  {path: 'user.profile', status: 401},
  {path: 'user.profile', code: 1005},
  {path: '/login/info', text: '{"co'},
])('a change of accounts that meets %j leaves the old one whole, and can be repeated', async failure => {
  await typeCode('13911110006')
  const [first, second] = store().accountList
  await authModel.onePassIdaasLogin(first)
  hostStore.getState().setAllStoreList([{id: 2001}])
  const before = [authModel.state, await getToken(), hostStore.getState()]
  services.fail(failure)
  await authModel.accountChange(second, answer)
  expect([authModel.state, await getToken(), hostStore.getState()]).toEqual(before)
  expect(answer).not.toHaveBeenCalled()

  await authModel.accountChange(second, answer)
  expect(answer).toHaveBeenCalledOnce()
  expect(authModel.state).toMatchObject({isLoggedIn: true, userInfos: {id: second.id}})
  expect((await LoginApi.getUserProfile({})).data?.id).toBe(second.id)
  expect(await getToken()).toMatchObject({userId: second.id})
  expect(hostStore.getState().allStoreList).toEqual([])
})

test.each([
  ['a password', () => typePassword('kefu01')],
  ['a code', () => typeCode('13911110001')],
  ['the old way', () => store().hotLogin('2', true, answer)],
])('the app is locked from the first request of a sign-in by %s to its end', async (_, sign) => {
  store().setParams({company_id: '1001', account: 'lina', pwd: 'tamo1234'}, '2')
  const steps: boolean[] = []
  onTestFinished(useAppLock.subscribe(({holder}) => steps.push(Boolean(holder))))
  await sign()
  expect(steps).toEqual([...steps.slice(1).map(() => true), false])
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
  await idaasHotLogin('3', true, answer)
  expect(authModel.state.userInfos).toMatchObject({account: 'zhouhm', isTemporarily: true})
  emit('logOut')
  await typePassword('lina')
  expect(authModel.state.userInfos.isTemporarily).toBe(false)
})

test('the old sign-in lists accounts and finishes with the chosen one', async () => {
  store().setParams({company_id: '1001', account: 'lina', pwd: 'tamo1234'}, '2')
  await hotLogin('2', true, answer)
  const {accountList, accountInfo} = store()
  await authModel.onLogin('lina', accountList[0].company_id, accountInfo.login_token)
  expect(authModel.state).toMatchObject(signedIn('lina'))
})

test.each([
  {path: '/login/info', status: 500},
  {path: '/login/info', text: '{"code":"0","da'},
  {path: 'user.profile', text: '{"code":0,"da'},
  {path: 'user.profile', text: '{"code":0,"data":{}}'},
  {path: 'user.profile', code: 9, msg: ''},
])('a sign-in that meets %j is told, and nothing of the person stays', async failure => {
  render(<FloatingHost />)
  services.fail(failure)
  await typePassword('lina')
  expect(await screen.findByRole('alert')).toBeTruthy()
  expect(authModel.state).toMatchObject({...signedIn(), authorization: '', refreshToken: '', accessToken: ''})
  expect(authModel.state.userInfos).toEqual({})
  expect(await getToken()).toEqual({})
})

test.each([{code: 500}, {text: '{"code":0,"data":null}'}])(
  'a person whose record the legacy back end does not give, %j, signs in without it',
  async how => {
    services.fail({path: '/login/info', ...how})
    await typePassword('lina')
    expect(authModel.state).toMatchObject({...signedIn('lina'), userInfo: {}})
  },
)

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
  expect(useAppLock.getState().holder).toBeUndefined()
  await typePassword('zhouhm')
  await overtaken
  expect(authModel.state).toMatchObject(signedIn('zhouhm'))
})

test.each([
  ['13911110001', 'login.sms'],
  ['13911110001', 'num.check'],
  ['13911110006', 'login.sms'],
])('the code of %s, whose %s is answered late, opens nothing after somebody else was in', async (tel, path) => {
  services.identity.sendCode(tel)
  services.fail({path, delay: 400})
  store().setParams({phone: tel, code: tel.slice(-6)}, '1')
  const late = idaasHotLogin('1', true, answer)
  await new Promise(resolve => setTimeout(resolve, 100))
  await typePassword('zhouhm')
  emit('logOut')
  await late
  expect(authModel.state).toMatchObject(signedIn())
  expect(store().accountList).toEqual([])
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

test.each([
  ['setUIConfig', false],
  ['onePass', true],
  [undefined, true],
] as const)(
  "the carrier's page doesn't lie over somebody who comes in another way during %s, opened before: %s",
  async (step, opens) => {
    const {result} = renderHook(() => useAliOnepass())
    const opened = vi.spyOn(oneTap, 'onePass').mockClear()
    if (step) {
      const real = oneTap[step] as () => Promise<unknown>
      vi.spyOn(oneTap, step).mockImplementationOnce(async () => {
        await typePassword('lina')
        return real()
      })
    }
    await result.current.init()
    if (!step) await typePassword('lina')
    expect(phone.oneTapPage()).toMatchObject({open: false})
    expect(opened.mock.calls.length > 0).toBe(opens)
  },
)

test('the link of an approval signs in whom Feishu knows and opens the approval', async () => {
  renderHook(useFeishuUrlScheme)
  const navigate = vi.fn()
  let routeNames = ['Login']
  navigationRef.current = {
    dispatch: navigate,
    isReady: () => true,
    getRootState: () => ({routeNames, routes: []}),
  } as never
  await typePassword('lina')
  phone.openLink('tamo://approval?id=7&title=%E8%AF%B7%E5%81%87')
  await vi.waitUntil(() => authModel.state.userInfos.account === 'zhouhm', {timeout: 3000})
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(navigate).not.toHaveBeenCalled()
  routeNames = ['Home']
  await vi.waitUntil(() => navigate.mock.calls.length)
  const fromExternal = '{"id":"7","title":"请假"}'
  expect(navigate).toHaveBeenCalledWith(
    CommonActions.navigate('RemoteAppBpm.OA_H5_PAGE', {params: {onlyCenter: true, fromExternal}}),
  )
  navigationRef.current = null
})

test('with a page open, the link of an approval signs out only who agrees, and the latest counts', async () => {
  renderHook(useFeishuUrlScheme)
  navigationRef.current = {isReady: () => true, getRootState: () => ({routes: ['Home', 'Receipt']})} as never
  phone.setFeishu({answer: 'cancel'})
  const dialog = vi.spyOn(signInDialogs, '$modalAlert')
  onTestFinished(() => {
    navigationRef.current = null
    phone.setFeishu({answer: 'success'})
    dialog.mockRestore()
  })
  const answers: Record<'yes' | 'no', () => void>[] = []
  dialog.mockImplementation((_title, _text, yes, no) => {
    answers.push({yes, no})
    floating.show('?', {id: alertId, layer: 'dialog'})
  })
  const answerLatest = async (answer: 'yes' | 'no') => {
    for (const id of [1, 2]) phone.openLink(`tamo://approval?id=${id}`)
    await new Promise(resolve => setTimeout(resolve))
    floating.close(alertId)
    answers.at(-1)?.[answer]()
    await new Promise(resolve => setTimeout(resolve, 50))
    return (await TAMOStorage.getAndRemoveUrlSchemeParams())?.params
  }
  await typePassword('lina')
  expect(await answerLatest('no')).toBeUndefined()
  expect(authModel.state).toMatchObject(signedIn('lina'))
  expect(await answerLatest('yes')).toMatchObject({fromExternal: {id: '2'}})
  expect(authModel.state).toMatchObject(signedIn())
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
  authModel.setVoiceState(false)
  authModel.setFontState(true)
  TAMOStorage.setUrlSchemeParams({page: 'RemoteAppBpm.OA_H5_PAGE'})
  await authModel.logout()
  expect((await keyValueStore.getAllKeys()).sort()).toEqual(['URL_SCHEME_PARAMS', 'isTour', 'storeReplenishmentDetail'])
  expect(authModel.state).toMatchObject({voiceState: true, fontState: false})
  expect(await credentials.get('_tamo_userPassword')).toBeNull()
  expect(phone.push()).toEqual({account: '', aliases: []})
  await TAMOStorage.getAndRemoveUrlSchemeParams()
})
