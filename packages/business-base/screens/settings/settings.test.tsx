/*
 * Tests several settings pages against a test backend, with a person signed in before the first
 * test. `services` makes chosen requests fail or wait and tells which calls arrived; `open` draws
 * a page with the navigation and the host for dialogs around it. Backend, session and stored
 * settings are shared and not reset here between tests, so each test sets up the values it relies
 * on.
 */
import {NavigationContainer} from '@react-navigation/native'
import {reloadLists} from '@tamo/core/requests'
import {updateNoticeStatus} from '@tamo/core/requests/endpoints/erpMdm'
import {authModel} from '@tamo/core/session'
import {nearDevices} from '@tamo/phone/bluetooth/around.web'
import {on} from '@tamo/phone/events'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import type {ComponentType} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {servicesSignedInAs, signIn} from '../../../../backend/signedInForTests'
import {storedSettings} from '../../printing/storedSettings'
import {HelpPage} from './help'
import {getSignature} from './help/getSignature'
import {LabelPrintPage} from './LabelPrintPage'
import {NoticeSetting} from './NoticeSetting'

const services = await servicesSignedInAs('lina')

const open = (Page: ComponentType) =>
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContainer>
        <Page />
        <FloatingHost />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  )

test('a push switch that could not be read says so, stays off, and sends a double tap once', async () => {
  services.fail({path: 'notice.status.read', code: 500, msg: '查不到'})
  open(NoticeSetting)
  await screen.findByText('查不到')
  const push = screen.getByRole('switch', {name: '补货单推送状态', checked: false})
  // Both clicks come before the save is answered. The failed read left the switch off, so the
  // first one asks for `true`, and the second must not send a `false` after it.
  fireEvent.click(push)
  fireEvent.click(push)
  await screen.findByRole('switch', {name: '补货单推送状态', checked: true})
  expect(services.callsTo('/erp-mdm/qel.erp.user.notice.status.update')).toMatchObject([
    {body: {id: 101, request_order_notice_state: true}},
  ])
})

test('a push switch shows what was saved last, also from a page that was left during its save', async () => {
  const shown = (checked: boolean) => screen.findByRole('switch', {name: '补货单推送状态', checked})
  await updateNoticeStatus.data({id: 101, request_order_notice_state: true})
  // The delay keeps the save on its way while the first page is left and the next one opened.
  services.fail({path: 'notice.status.update', delay: 400})
  const left = open(NoticeSetting)
  fireEvent.click(await shown(true))
  left.unmount()

  open(NoticeSetting)
  // The new page still shows the old `true` at first and turns to `false` once the delayed save is
  // through. Reading without waiting for it would leave the page at `true`.
  await shown(true)
  fireEvent.click(await shown(false))
  await shown(true)
  // Saved past the page, so only the reload can bring the `false` onto the screen.
  await updateNoticeStatus.data({id: 101, request_order_notice_state: false})
  act(reloadLists)
  await shown(false)
})

test('after a restart, the printer settings connect the last printer as they open', async () => {
  const {id = '', name} = nearDevices.find(({family}) => family === 1) ?? {}
  // The settings are stored before the page is drawn, as a restarted app would find them.
  // `printers` is keyed by family, so the printer stands under 1, the family chosen above it.
  await storedSettings.isPrint.set(true)
  await storedSettings.family.set(1)
  await storedSettings.printers.set({1: {id, name: name ?? ''}})
  open(LabelPrintPage)
  await screen.findByText('连接成功')
  screen.getByText(name ?? '')
})

test('remote applications hear of the font switch when the model has it', async () => {
  const heard = vi.fn()
  // Notes the event's value together with the model's state at that moment. `[true, true]`
  // therefore proves that the model was changed before the event went out.
  const end = on('WMSFontRefresh', value => heard(value, authModel.state.fontState))
  await act(async () => open(NoticeSetting))
  fireEvent.click(screen.getByRole('switch', {name: '字体大小跟随系统'}))
  await waitFor(() => expect(heard.mock.calls).toEqual([[true, true]]))
  end()
})

test('without the right there is no customer service', async () => {
  await signIn('gaoy')
  open(HelpPage)
  // Finding the feedback row first shows that the page was drawn, so the missing button means
  // something.
  screen.getByText('产品反馈')
  expect(screen.queryByText('在线客服')).toBeNull()
})

test('odd signs in name and number reach the chat page whole, and signed', async () => {
  // Unencoded, `&` would start a second `c_name`, `#` would cut off the rest of the address, and
  // `+` would be read as a space.
  authModel.setUserInfos({...authModel.state.userInfos, name: '<b>&c_name=#', tel: '+86 139'})
  const query = getSignature()
  expect([...new URLSearchParams(query).keys()].join()).toBe(
    'c_name,nonce,timestamp,signature,web_token,encryption_algorithm',
  )
  // The query begins with `&`, so it can follow the plugin's parameter directly. In the answer,
  // 60, 62 and 38 are the character codes of `<`, `>` and `&`.
  const page = await (await fetch(`${services.url}/help/chat?web_plugin_id=1${query}`)).text()
  expect(page).toContain('&#60;b&#62;&#38;c_name=#，您好')
})
