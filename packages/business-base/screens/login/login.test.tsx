/*
 * Drives the drawn login screen against a test backend and a simulated phone, and checks both what
 * the person reads and which endpoints were called. One backend serves the whole run; the session,
 * the login store, floating layers, recorded calls and spies are put back before a test begins. A
 * test therefore sets up its phone, spies or failures, calls open with the state that matters to
 * it, and then types and presses through the small helpers. Texts are found by waiting, since much
 * of the screen is loaded after the first frame.
 */
import {NavigationContainer} from '@react-navigation/native'
import {navigationRef} from '@tamo/core/navigation'
import {EnvironmentConfig} from '@tamo/core/settings'
import {authModel, useLoginStore} from '@tamo/core/sign-in'
import * as device from '@tamo/phone/device'
import {updateApi} from '@tamo/remote/update-api'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {Alert} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {LoginScreen} from '.'

const phone = (globalThis as unknown as {phone: Record<string, (...values: unknown[]) => unknown>}).phone

let services: Awaited<ReturnType<typeof servicesForTest>>
/**
 * Read by the update handler at the time of the request, so a test may fill it after the backend
 * has started, as long as it does so before open.
 */
let underReview: string[]

beforeAll(async () => {
  const updates = ({path}: {path: string}) =>
    path.endsWith('/native-update.json') ? {body: {android: {auditVersions: underReview}}} : undefined
  services = await servicesForTest({more: [updates]})
})
afterAll(() => services.close())

beforeEach(async () => {
  await authModel.logout()
  useLoginStore.getState().resetItems()
  floating.closeAll()
  services.forgetCalls()
  vi.restoreAllMocks()
  underReview = []
})

type State = Partial<ReturnType<typeof useLoginStore.getState>>

/**
 * A state given here replaces the default rather than adding to it: open({}) leaves the agreement
 * as the reset store has it. The store is filled before rendering, so the first frame already sees
 * it.
 */
function open(state: State = {agreement: true}) {
  useLoginStore.setState(state)
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContainer>
        <LoginScreen />
        <FloatingHost />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  )
}

/**
 * Ten seconds in place of the library's one, because the forms come by dynamic import and the
 * first load can be slow.
 */
const slow = {timeout: 10_000}
const shown = (text: string | RegExp) => screen.findByText(text, {}, slow)
const press = async (text: string) => fireEvent.click(await shown(text))
const pressWeChat = async () => fireEvent.click(await screen.findByLabelText('微信登录', {}, slow))
const field = (name: string) => screen.findByPlaceholderText<HTMLInputElement>(name, {}, slow)
const type = async (name: string, value: string) => fireEvent.change(await field(name), {target: {value}})

/**
 * Changes to the password face first, as its fields don't exist before that. It may be called
 * again on the same screen to try another account.
 */
async function sendPassword(account: string, password = 'tamo1234') {
  await press('账号密码')
  await type('授权机构号', '1001')
  await type('账号', account)
  await type('密码', password)
  await press('立即登录')
}

// The verify status counts for messages on the idaas side only: the fourth row has it set and
// still goes to the voice endpoint. That row also shows that a voice code is sent without the
// agreement.
test.each<[State, string, string]>([
  [{}, '获取验证码', '/idaas/idaas/login.sms.send'],
  [{verifyStatus: 'verify'}, '获取验证码', '/idaas/idaas/login.customer.sms.send'],
  [{isIdaasLogin: false}, '获取验证码', '/erp-mdm/qel.erp.user.logincode.send'],
  [{agreement: false, verifyStatus: 'verify'}, '语音验证', '/idaas/idaas/voice.code.send'],
  [{isIdaasLogin: false}, '语音验证', '/erp-mdm/qel.erp.user.voicecode.send'],
])('with %o two quick taps on %s send one code', async (state, button, path) => {
  open({agreement: true, ...state})
  await type('手机号码', '139-1111-0001')
  // Twelve digits are typed, yet the field keeps eleven, grouped 3-4-4.
  await type('手机号码', '139111100012')
  expect((await field('手机号码')).value).toBe('139 1111 0001')
  const target = await shown(button)
  // Both taps fall into one act, so the second arrives before the screen is drawn again. A button
  // that is merely drawn as disabled would let it through.
  act(() => {
    target.click()
    target.click()
  })
  await shown(/秒后重试/)
  expect(services.callsTo(path)).toHaveLength(1)
})

test.each(['verify.tel', 'sms.send'])('a cut reply of %s is told, and the button works again', async path => {
  open()
  await type('手机号码', '13911110001')
  // JSON that ends in the middle, so reading it fails. The failure is used up by one request: the
  // second press meets a working service without any reset.
  services.fail({path, text: '{"code":0,"da'})
  await press('获取验证码')
  await screen.findByRole('alert', {}, slow)
  await press('获取验证码')
  await shown(/秒后重试/)
})

test('agreeing goes on only with the press that asked for it', async () => {
  phone.setWeChat({account: 'zhouhm', answer: 'success'})
  open({})
  await pressWeChat()
  // Opening the privacy text gives up the waiting WeChat press. The agreement then belongs to the
  // code request, the later press; otherwise the social login would be among the calls.
  fireEvent.click(await shown('《隐私协议》'))
  await type('手机号码', '13911110001')
  await press('获取验证码')
  await press('同意并继续')
  await shown('验证码已发送到尾号为0001的手机上')
  expect(services.callsTo('/idaas/idaas/login.app.social.v2')).toEqual([])
})

// Agreed before, the press runs the handler of useWeChatLogin; otherwise continueWithWeChat takes
// over after the agreement. That is why a cancel on Android reads differently in the first and the
// fourth row.
test.each([
  ['android', true, {answer: 'cancel'}, '已取消授权登录'],
  ['android', true, {answer: 'error'}, '微信授权登录失败'],
  ['android', true, {account: ''}, '请先安装微信应用'],
  ['android', false, {answer: 'cancel'}, '微信登录失败，请重试'],
  ['ios', true, {answer: 'cancel'}, '用户取消了微信登录'],
  ['ios', true, {account: ''}, '请先安装微信应用'],
  ['ios', false, {answer: 'error'}, '微信授权失败'],
  ['ios', false, {account: 'newcomer'}, '请绑定您的手机号'],
])('WeChat on %s, agreed before: %s, %o', async (kind, agreement, weChat, text) => {
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue()
  vi.spyOn(device, 'whichPhone').mockReturnValue(kind as device.PhoneKind)
  phone.setWeChat({account: 'zhouhm', answer: 'success', ...weChat})
  open({agreement})
  await pressWeChat()
  if (!agreement) await press('同意并继续')
  // Some answers are toasts in the page and others are alerts, which are mocked and draw nothing,
  // so both are searched as one text.
  await waitFor(() => expect(document.body.textContent + alert.mock.calls.join()).toContain(text), slow)
})

test('who starts without a network is offered WeChat once it is back', async () => {
  const read = vi.spyOn(updateApi, 'requestApkConfig').mockRejectedValueOnce(new Error('no network'))
  open()
  await waitFor(() => expect(read).toHaveBeenCalled(), slow)
  phone.setNetwork(false)
  phone.setNetwork(true)
  await shown('更多登录方式')
})

test('a version under review offers neither WeChat nor Feishu', async () => {
  underReview = [EnvironmentConfig.appVersion]
  open()
  // The wrong password and the wait for its answer give the update list time to arrive; looked for
  // at once, the missing buttons would prove nothing.
  await sendPassword('lina', 'wrong')
  await shown('找回密码')
  expect(services.callsTo('/apk/prod/native-update.json')).toHaveLength(1)
  expect(screen.queryByText('更多登录方式')).toBeNull()
})

test('a password that has to be changed leads on with what was typed', async () => {
  open()
  const navigate = vi.fn()
  navigationRef.current = {navigate} as never
  await sendPassword('guomin', '123456')
  const typed = {company_id: '1001', account: 'guomin', password: '123456'}
  await waitFor(
    () => expect(navigate).toHaveBeenCalledWith('LoginInfo', {...typed, tel: '', token: '', type: 'idaas'}),
    slow,
  )
})

test('the old sign-in lists even one account, and turns away one that may not use its password', async () => {
  open({agreement: true, isIdaasLogin: false})
  await sendPassword('machao')
  await press('深圳福田中心店-machao')
  await shown('该账号不支持账号密码登录')
  // The refusal leaves the form filled in.
  expect((await field('密码')).value).toBe('tamo1234')

  await sendPassword('lina')
  await press('深圳南山科技园店-lina')
  await waitFor(() => expect(authModel.isLoggedIn).toBe(true), slow)
})
