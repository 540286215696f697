/*
 * Opens and closes windows of the app while a foreign one, made by `cover`, lies over them, and
 * waits for the app's windows to come and go as they should. It goes from an alert under a cover,
 * through a sheet that closes itself, to a camera during which the page or the session ends. The
 * steps share one running app, so each has to leave no window behind for the next.
 */
import type * as React from 'react'
import type {$modalAlert} from '../../packages/common/components/ModalAlert'
import type {TamoUploadImage} from '../../packages/common/components/TamoUploadImage'
import type * as Navigation from '../../packages/core/navigation'
import type * as Session from '../../packages/core/session'
import type * as Settings from '../../packages/core/settings'
import type * as Stores from '../../packages/core/stores'
import type * as Pickers from '../../packages/phone/pickers'
import type * as Floating from '../../packages/theme/floating'
import type {createRenderer} from './renderer'
import type {RoomOf} from './rooms'
import type {createSystemWindows} from './systemWindows'

type Trial = {
  roomOf: RoomOf
  renderer: Pick<ReturnType<typeof createRenderer>, 'press' | 'post'>
  cover: ReturnType<typeof createSystemWindows>['cover']
  cameraModule: Record<string, unknown>
  emit: (event: string, values: unknown) => void
  signIn: () => Promise<void>
  shows: (text: string, times?: number) => Promise<void>
  windowsCome: () => Promise<void>
  windowsGo: () => Promise<void>
}

/** Windows that aren't the app's lie over its own, or are there when one of them is to open. Ends signed out. */
export async function tryForeignWindows(trial: Trial) {
  const {roomOf, renderer, cover, cameraModule, emit, signIn, shows, windowsCome, windowsGo} = trial
  const {press, post} = renderer
  const {openRoute, rootNavigation} = await roomOf<typeof Navigation>('@tamo/core/navigation')

  // A web page's own alert is open when the app asks something.
  const alerts = await roomOf<{$modalAlert: typeof $modalAlert}>('@tamo/common/components/ModalAlert')
  // The alert is asked for while the cover is up. Its window is awaited only after `close`, and
  // pressing the button then has to take it away.
  const close = await cover()
  alerts.$modalAlert('提示', '店长改了您的权限')
  await shows('店长改了您的权限')
  await close()
  await windowsCome()
  press('确认')
  await windowsGo()

  // The sheet is taken away with the file that was chosen from the folder.
  const {createElement} = await roomOf<typeof React>('react')
  const {floating} = await roomOf<typeof Floating>('@tamo/theme/floating')
  const upload = await roomOf<{TamoUploadImage: typeof TamoUploadImage}>('@tamo/common/components/TamoUploadImage')
  // The sheet's own handler closes it, so the choice of a file and the end of the sheet fall
  // together.
  const handleUploadFile = () => floating.close('upload')
  const sheet = createElement(upload.TamoUploadImage, {visible: true, uploadType: 'file', handleUploadFile})
  floating.show(sheet, {id: 'upload'})
  await windowsCome()
  press('从文件夹中选取')
  await windowsGo()

  // The page, or the person, goes while the camera lies over a sheet of theirs, or over an alert on it.
  const {settings} = await roomOf<typeof Settings>('@tamo/core/settings')
  const {useRefreshStore} = await roomOf<typeof Stores>('@tamo/core/stores')
  const {authModel} = await roomOf<typeof Session>('@tamo/core/session')
  const {pickers} = await roomOf<typeof Pickers>('@tamo/phone/pickers')
  const url = `${settings.apiUrl}/test-page`
  // The web page asks for the upload by a message, which brings the sheet; its camera button then
  // calls the `openCamera` set in the loop below.
  async function openSheet() {
    openRoute('baseWebView', {title: '拍照上传', url})
    await shows('拍照上传')
    post(url, {method: 'uploadFiles'})
    await windowsCome()
    press('拍照')
  }
  // Here an alert lies over a window of the page, and the camera is opened directly, without a
  // button.
  async function openAlert() {
    openRoute('RemoteAppBase.KitSheets')
    await shows('面板与菜单')
    press('窗口')
    await shows('修改数量')
    alerts.$modalAlert('提示', '盘点还没有提交')
    await shows('盘点还没有提交')
    pickers.openCamera({mediaType: 'photo'})
  }
  // Ways to leave that work from either start: a refresh of the home page, a jump to another page,
  // a logout by the app and a `logOut` event from the native side.
  const leavings = [
    () => useRefreshStore.getState().setHomeRefresh(),
    () => rootNavigation.interrupt('RemoteAppBase.KitAlerts'),
    () => authModel.logout(),
    () => emit('logOut', undefined),
  ]
  // Going back is tried with the sheet only, the four others with both starts, which makes 1 + 4 ×
  // 2 = 9 rounds.
  for (const [open, leave] of [
    [openSheet, rootNavigation.goBack] as const,
    ...leavings.flatMap(leave => [[openSheet, leave] as const, [openAlert, leave] as const]),
  ]) {
    // A round may have ended the session, and the next needs a signed-in app to open its page.
    if (!authModel.isLoggedIn) {
      await signIn()
      await shows('工作台')
    }
    // The order matters: the app leaves while the cover is up, the cover closes after that, and
    // the photo arrives last, when what asked for it has been left.
    cameraModule.openCamera = async () => {
      const close = await cover()
      leave()
      await close()
      return {path: '/tmp/1.jpg', mime: 'image/jpeg', filename: 'IMG_1.HEIC'}
    }
    await open()
    await windowsGo()
  }
  // The last round leaves by the `logOut` event, so the app has to show its login page.
  await shows('立即登录')
}
