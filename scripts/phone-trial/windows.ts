import assert from 'node:assert/strict'
import {setTimeout as pause} from 'node:timers/promises'
import type {$modalAlert} from '../../packages/common/components/ModalAlert'
import type * as Navigation from '../../packages/core/navigation'
import type * as Settings from '../../packages/core/settings'
import type {createRenderer} from './renderer'
import type {RoomOf} from './rooms'

type Renderer = Pick<ReturnType<typeof createRenderer>, 'press' | 'post'>
type Shows = (text: string, times?: number) => Promise<void>

/** Windows that open or close while another leaves. */
export async function tryWindows(
  roomOf: RoomOf,
  {press, post}: Renderer,
  shows: Shows,
  windowsGo: () => Promise<void>,
  windowsCome: () => Promise<void>,
) {
  const {openRoute, rootNavigation} = await roomOf<typeof Navigation>('@tamo/core/navigation')
  const alerts = await roomOf<{$modalAlert: typeof $modalAlert}>('@tamo/common/components/ModalAlert')
  const {settings} = await roomOf<typeof Settings>('@tamo/core/settings')

  const {Modal} = await roomOf<{Modal: {displayName?: string}}>('react-native')
  assert.equal(Modal.displayName, 'ModalWindow', 'remote applications open windows of their own')

  async function openSheet() {
    press('窗口')
    await shows('修改数量')
  }

  // An alert's answer opens the next.
  openRoute('RemoteAppBase.KitAlerts')
  await shows('接着一个')
  press('接着一个')
  await shows('确定删除吗？')
  press('确认')
  await shows('可以在回收站找回。')
  press('确认')
  await windowsGo()

  // An alert's answer closes the sheet beneath.
  openRoute('RemoteAppBase.KitSheets')
  await shows('面板与菜单')
  await openSheet()
  alerts.$modalAlert('删除', '确定删除这一行吗？', () => press('完成'))
  await shows('确定删除这一行吗？')
  press('确认')
  await windowsGo()

  // An alert's answer leaves the page, with the sheet that is open on it.
  await openSheet()
  alerts.$modalAlert('离开', '确定离开吗？', () => rootNavigation.goBack())
  await shows('确定离开吗？')
  press('确认')
  await windowsGo()

  // Another screen opens over the sheet, which comes back with it.
  openRoute('RemoteAppBase.KitSheets')
  await shows('面板与菜单')
  await openSheet()
  await windowsCome()
  openRoute('RemoteAppBase.KitAlerts')
  await windowsGo()
  rootNavigation.goBack()
  await windowsCome()
  press('完成')
  await windowsGo()

  // A web page asks for the next code as soon as it has one.
  const url = `${settings.apiUrl}/test-page`
  openRoute('baseWebView', {title: '盘点', url})
  await shows('盘点')
  post(url, {method: 'scanCode'})
  await shows('codeResult')
  post(url, {method: 'scanCode'})
  await shows('codeResult', 2)
  await windowsGo()

  // A file is chosen from the folder, and the sheet beneath closes.
  post(url, {method: 'uploadFiles'})
  await shows('从文件夹中选取')
  press('从文件夹中选取')
  await shows('合同 1.pdf', 2)
  await windowsGo()

  // A page asks for a file when another screen lies over it already.
  openRoute('RemoteAppBase.KitAlerts')
  await shows('接着一个')
  post(url, {method: 'uploadFiles'})
  await pause(500)
  await windowsGo()
  rootNavigation.goBack()
  await windowsCome()
  press('取消')
  await windowsGo()
}
