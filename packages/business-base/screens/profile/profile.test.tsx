/*
 * Tests the profile page as a whole against a test backend. Each test goes through openDrawer,
 * which signs in an account and renders the page beside the FloatingHost, and then presses texts
 * and labels as a person would. services.fail changes single replies, and callsTo tells which
 * requests went out.
 */
import {NavigationContext} from '@react-navigation/native'
import {PageSpyManager} from '@tamo/core/remote-debugging'
import {authModel} from '@tamo/core/sign-in'
import * as device from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {updates} from '@tamo/remote/updates'
import {FloatingHost, floating} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {Mine} from '.'

declare const phone: {clipboard(): string}

let services: Awaited<ReturnType<typeof servicesForTest>>

beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())
// Puts back the spied-on device facts and clock, so that the handheld or iPhone of one test
// doesn't reach the next.
afterEach(() => vi.restoreAllMocks())

const navigate = vi.fn()
/**
 * Waits for the text to appear, so a press can follow a step that is still loading.
 */
const press = async (text: string) => fireEvent.click(await screen.findByText(text))

async function openDrawer(account: string) {
  // The session, the open dialogs and the recorded calls outlast a test, so they are cleared
  // before the next sign-in.
  await authModel.logout()
  floating.closeAll()
  services.forgetCalls()
  navigate.mockClear()
  await authModel.onePassIdaasLogin({loginType: 'idaas_password', company_id: 1001, account, password: 'tamo1234'})
  render(
    <NavigationContext value={{navigate, isFocused: () => true, addListener: () => () => {}} as never}>
      <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
        <Mine />
        <FloatingHost />
      </SafeAreaInsetsContext>
    </NavigationContext>,
  )
}

test('a short token and an authorisation code may not switch', async () => {
  await openDrawer('fenglei')
  await press('切换账号')
  await screen.findByText('无操作权限')
  // The session changes underneath the rendered page; act lets it draw again before the next look
  // at it.
  await act(async () =>
    authModel.setUserInfos({
      ...authModel.state.userInfos,
      account: undefined,
      access_token: '1234567',
      isTemporarily: true,
    }),
  )
  screen.getByText('深圳福田中心店')
  await press('切换账号')
  // Speaks for both presses, since the mock was last cleared in openDrawer.
  expect(navigate).not.toHaveBeenCalled()
})

test('a handheld has no themes; the red dot follows each opening', async () => {
  vi.spyOn(device.deviceFacts, 'brand', 'get').mockReturnValue('Zebra')
  // Once only: the check after the next opening gets the real answer, and the dot has to go.
  vi.spyOn(updates, 'checkUpdateForRedDot').mockResolvedValueOnce(true)
  await openDrawer('lina')
  await screen.findByLabelText('有新版本')
  expect(screen.queryByText('切换主题')).toBeNull()
  emit('DrawerOpened')
  await waitFor(() => expect(screen.queryByLabelText('有新版本')).toBeNull())
})

test('the sixth quick tap on the avatar lets support in; a pause counts anew', async () => {
  await openDrawer('lina')
  const show = vi.spyOn(PageSpyManager.getInstance(), 'show')
  const now = vi.spyOn(Date, 'now')
  // The taps at 0 to 4 make five. The 3.1 seconds before 7.1 start again at 1, and 8 to 11 bring
  // it to five. The tap at 14 comes exactly 3 seconds later, still counts, and is the sixth; 15
  // begins a new run.
  const calls = [0, 1, 2, 3, 4, 7.1, 8, 9, 10, 11, 14, 15].map(second => {
    now.mockReturnValue(1e6 + second * 1000)
    fireEvent.click(screen.getByLabelText('头像'))
    return show.mock.calls.length
  })
  expect(calls.join('')).toBe('000000000011')
})

test('a supplier copies the link, and counts as certified only when its page was completed', async () => {
  await openDrawer('chenxm')
  // This reply has no console_url, so startCertification shows the toast; the second press gets a
  // real link.
  services.fail({path: 'erp.sign.certification', text: '{"code":"0","data":{}}'})
  await press('实名认证')
  await screen.findByText('数据有误')
  await press('实名认证')
  await press('一键复制')
  emit('TMSCheckRefresh')
  // One check from the first render and one from the event.
  await waitFor(() => expect(services.callsTo('/tms/qel.tms.sign.certification.check')).toHaveLength(2))
  // Copying the link certifies nobody, so the text has to stay away after the second check.
  await expect(screen.findByText('已实名认证', {}, {timeout: 200})).rejects.toThrow()

  // Posting to the copied link completes the certification page in the backend.
  await fetch(phone.clipboard(), {method: 'POST'})
  emit('TMSCheckRefresh')
  await screen.findByText('已实名认证')
  // A failed check shows its message but leaves the last good status on the page.
  services.fail({path: 'certification.check', code: 500, msg: '查询失败'})
  emit('TMSCheckRefresh')
  await screen.findByText('查询失败')
  screen.getByText('已实名认证')
  expect(screen.queryByLabelText('授权员工')).toBeNull()
})

test('a service that writes its 0 as a text has certified the person, too', async () => {
  const data = {is_activated: true, proxy_operator_is_verified: true}
  services.fail({path: 'certification.check', text: JSON.stringify({code: '0', data})})
  await openDrawer('lina')
  await screen.findByText('已实名认证')
})

const employ = '/tms/qel.tms.sign.employ.certification'
const openDialog = async () => fireEvent.click(await screen.findByLabelText('授权员工'))

async function authorise(tel: string, name: string) {
  fireEvent.change(await screen.findByLabelText('手机号'), {target: {value: tel}})
  fireEvent.change(screen.getByLabelText('姓名'), {target: {value: name}})
  await press('确定')
}

test('the administrator reads what is wrong with an employee, and corrects it', async () => {
  await openDrawer('wujing')
  await openDialog()
  await authorise('12911110077', '小林')
  await screen.findByText('请输入正确手机号')
  await authorise('13911110077', '')
  await screen.findByText('请输入正确姓名')
  // Both mistakes were caught before a request was made.
  expect(services.callsTo(employ)).toEqual([])
  await authorise('13911110077', '  ')
  await waitFor(() => expect(screen.getAllByText('姓名不能为空')).toHaveLength(2))
  services.fail({path: employ, status: 503})
  await authorise('13911110077', ' 小林 ')
  await screen.findByText(/系统正在进行维护/)
  await press('确定')
  await press('加载中')
  await screen.findByText('小林 13911110077')
  // One call each for the blank name, the 503 and the press after it; the press on "加载中" adds
  // none.
  expect(services.callsTo(employ)).toHaveLength(3)
})

test('on an iPhone a name is sent with the key right before Enter, and cut only then', async () => {
  vi.spyOn(device, 'whichPhone').mockReturnValue('ios')
  await openDrawer('wujing')
  await openDialog()
  fireEvent.change(await screen.findByLabelText('手机号'), {target: {value: '13911110077'}})
  const name = screen.getByLabelText<HTMLInputElement>('姓名')
  // -1 is the DOM's value for no limit, so the input itself doesn't cut the name while it is
  // typed.
  expect(name.maxLength).toBe(-1)
  // No render comes between the change and the key, so the dialog can't rely on one to learn the
  // name. Of its 14 characters 11 are left, up to the second dot.
  allAtOnce(() => {
    fireEvent.change(name, {target: {value: '阿卜杜热西提·买买提江·艾力'}})
    fireEvent.keyDown(name, {key: 'Enter'})
  })
  await screen.findByText('阿卜杜热西提·买买提江 13911110077')
})

test('the last digit and letter go out, though a busy phone hands them over together with the press', async () => {
  await openDrawer('wujing')
  await openDialog()
  const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), {target: {value}})
  await screen.findByLabelText('手机号')
  // Both values begin one character short, so sending what was last drawn, and not what was last
  // typed, would fail the test.
  type('手机号', '1391111007')
  type('姓名', '小')
  allAtOnce(() => {
    type('手机号', '13911110077')
    type('姓名', '小林')
    fireEvent.click(screen.getByText('确定'))
  })
  await screen.findByText('小林 13911110077')
})

test('a reply that comes after "取消" stays out of the next dialog', async () => {
  await openDrawer('wujing')
  await openDialog()
  // The reply is still under way at the cancel; the 600 ms wait below gives it time to turn up in
  // the second dialog.
  services.fail({path: employ, delay: 100})
  await authorise('13911110077', '小林')
  await press('取消')
  await openDialog()
  await expect(screen.findByText('授权码', {}, {timeout: 600})).rejects.toThrow()
  expect(screen.getByLabelText<HTMLInputElement>('手机号').value).toBe('')
})
