/*
 * Runs the password screens in a real stack navigator against test services, and reads the outcome
 * from the screen, the routes, the sign-in store and the recorded calls. Each test starts on a
 * bare Login page, so a route list of just Login means that the page under test has left. Several
 * helpers act twice at once, to show that a form is sent a single time.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import type {Routes} from '@tamo/core/navigation'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {authModel, sleep, useLoginStore} from '@tamo/core/sign-in'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {ForgetPassWordScreen, LoginInfo, ResetPasswordScreen} from '.'

const Stack = createNativeStackNavigator<Routes>()
const navigation = createNavigationContainerRef<Routes>()
const Page = () => null

/**
 * Started once for all tests and closed after the last.
 */
let services: Awaited<ReturnType<typeof servicesForTest>>

beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())

// Calls and toasts of an earlier test would spoil the counts and the text searches of the next.
// The old password is put into the sign-in form so that a test can see it go.
beforeEach(() => {
  services.forgetCalls()
  floating.closeAll()
  useLoginStore.getState().setParams({company_id: '1001', pwd: 'the old one'}, '2')
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Login" component={Page} />
        <Stack.Screen name="ForgetPassWord" component={ForgetPassWordScreen} />
        <Stack.Screen name="ResetPassword" component={ResetPasswordScreen} />
        <Stack.Screen name="LoginInfo" component={LoginInfo} />
      </Stack.Navigator>
      <FloatingHost />
    </NavigationContainer>,
  )
})

const signInForm = () => useLoginStore.getState().params.phonePwd
const pages = () => navigation.getRootState()?.routes.map(({name}) => name)
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), {target: {value}})
const tap = (text: string) => fireEvent.click(screen.getByText(text))
/**
 * Both taps share one `act`, so the second comes before the page has been redrawn for the first.
 */
const tapTwice = (text: string) =>
  act(() => {
    tap(text)
    tap(text)
  })

/**
 * The Enter presses follow the typing at once, so the page has to send the text just typed, and
 * send it once.
 */
const enterTwice = (label: string, value: string) =>
  allAtOnce(() => {
    type(label, value)
    for (const _ of [1, 2]) fireEvent.keyDown(screen.getByLabelText(label), {key: 'Enter'})
  })

/**
 * Opens the first step, asks for a code and types it, but does not go on; that is left to the
 * test. The dashes in the number are typed on purpose: the later steps work with the bare digits.
 */
async function proveThePhone() {
  act(() => navigation.navigate('ForgetPassWord'))
  type('手机号码', '139-1111-0006')
  tapTwice('获取验证码')
  await screen.findByText('验证码已发送到尾号为0006的手机上')
  type('验证码', '110006')
}

test('the chosen account gets its new password, and nothing is sent twice', async () => {
  await proveThePhone()
  tap('语音验证')
  tapTwice('下一步')
  await screen.findByText('短信已发送至 +139****0006')
  tap('更换账号')
  tap('4754｜塔莫仓储（东莞）')
  type('请输入8-20位密码', 'Abcdefg1')
  type('请再次输入密码', 'Abcdefg')
  tap('提交')
  await screen.findByText('两次输入的密码不一致')
  enterTwice('请再次输入密码', 'Abcdefg1')
  await screen.findByText('修改成功，即将返回登录页面')
  // Whoever presses back before the page leaves by itself finds the form filled.
  expect(signInForm()).toMatchObject({company_id: '4754', account: 'sunli', pwd: ''})
  // The page is still in its pause here, so this tap must not send a second reset.
  tap('提交')
  await waitFor(() => expect(pages()).toEqual(['Login']))

  // In the order of the paths: one text message for two taps, no voice code although its button
  // was tapped, one lookup and one reset.
  const paths = ['login.sms.send', 'voice.code.send', 'login.sms', 'login.password.reset']
  expect(paths.map(path => services.callsTo(`/idaas/idaas/${path}`).length)).toEqual([1, 0, 1, 1])
  // Only the chosen account has changed; the other one of the same phone keeps its password.
  expect(services.identity.withPhone('13911110006').map(({password}) => password)).toEqual(['tamo1234', 'Abcdefg1'])
})

const submitReset = () => {
  type('请输入8-20位密码', 'Abcdefg2')
  type('请再次输入密码', 'Abcdefg2')
  tap('提交')
}
const submitChange = () => {
  for (const label of ['新密码', '确认新密码']) type(label, 'Abcdefg2')
  type('手机号', '13911110010')
  type('验证码', '110010')
  tap('确定')
}

/**
 * Each row holds a route, its params and the way to fill in and send that page, which is opened
 * directly without the step before it.
 */
const left = [
  ['ResetPassword', {tel: '13911110006', data: {user: {accounts: [{id: 1, account: 'sunli'}]}}}, submitReset],
  ['LoginInfo', {type: 'idaas', company_id: '1001', account: 'guomin'}, submitChange],
] as const

test.each(left)(
  'whoever has left %s loses the old password to a late answer, but nothing typed since',
  async (...row) => {
    const [name, params, submit] = row
    const entries = {company_id: '66666', account: 'lina', pwd: 'old'}
    // The first round types nothing after leaving, so the old password must be cleared. The second
    // types half a password, which must survive the answer.
    for (const typed of [undefined, {...entries, pwd: 'half ty'}]) {
      useLoginStore.getState().setParams(entries, '2')
      const request = vi.spyOn(LoginApi.idaasResetpwdConfirm, 'data').mockResolvedValueOnce({})
      act(() => navigation.navigate(name, params as never))
      submit()
      act(() => navigation.goBack())
      // Stands for typing on the sign-in page: it changes the form that was remembered before the
      // request.
      if (typed) useLoginStore.getState().setParams(typed, '2')
      // Waits for the answer itself, and the sleep below lets the steps that follow it run before
      // the form is read.
      await act(() => request.mock.results.at(-1)?.value)
      await act(() => sleep())
      expect(signInForm()).toMatchObject(typed ?? {pwd: ''})
    }
  },
)

test('a lookup without accounts stays, and one that answers after the person has left moves nothing', async () => {
  await proveThePhone()
  // A successful code with empty data: the lookup is answered, but names no account.
  services.fail({path: 'login.sms', text: '{"code":0,"data":{}}'})
  type('验证码', '11000')
  enterTwice('验证码', '110006')
  await screen.findByText('未找到账户信息')

  // A spy without a replacement still calls through, so its result is the real promise to wait for
  // after going back.
  const lookup = vi.spyOn(LoginApi.getAccountInfo, 'data')
  tap('下一步')
  act(() => navigation.goBack())
  await act(() => lookup.mock.results[0].value)
  expect(pages()).toEqual(['Login'])
})

test('a forced change survives refusals, and binds the phone that was proven', async () => {
  const {identity} = services
  const token = identity.ticketFor(identity.withPhone('13911110009'))
  // `tel` holds the account's name here, so the phone typed later counts as a new one to bind.
  // Without a `type` the change goes through the ERP back end.
  act(() => navigation.navigate('LoginInfo', {company_id: '1001', account: 'hewei', tel: 'hewei', token}))
  tap('获取验证码')
  await screen.findByText('手机号不能为空')
  type('手机号', '139')
  tap('获取验证码')
  await screen.findByText('手机号格式不正确')
  type('手机号', '13922220009')
  tap('获取验证码')
  await screen.findByText('验证码已发送到尾号为0009的手机上')

  type('验证码', '22000')
  type('新密码', 'Abcdefg1')
  type('确认新密码', 'Abcdefg2')
  tap('确定')
  await screen.findByText('两次输入的密码不一致')
  type('确认新密码', 'Abcdefg1')
  enterTwice('验证码', '220009')
  await waitFor(() => expect(pages()).toEqual(['Login']))
  // The first call is the one refused for unequal passwords, the second the one that succeeded;
  // the doubled Enter added none.
  expect(services.callsTo('/erp-mdm/qel.erp.user.pwd.reset')).toHaveLength(2)
  expect(identity.withAccount('hewei', 1001)).toMatchObject({password: 'Abcdefg1', profile: {tel: '13922220009'}})
  expect(signInForm().pwd).toBe('')
})

test('whoever gives up a forced change leaves no token behind', () => {
  authModel.setAuthorization('Bearer held')
  act(() => navigation.navigate('LoginInfo', {token: 'held'}))
  tap('取消')
  expect(authModel.state.authorization).toBe('')
})
