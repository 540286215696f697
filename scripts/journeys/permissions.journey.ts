/*
 * Signs in with location denied and the camera blocked, and answers the dialogs that explain each
 * request. A web page then asks for the position, and a screen of a remote application asks for
 * the camera. Both permissions are set at the login page, before signing in brings up the first
 * dialog.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {atHome, atLogin, signIn, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

export default {
  name: 'a reviewer reads why before the phone asks, and a remote application finds the manager',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const answer = (dialog: string, name: string) =>
      page.getByRole('alertdialog', {name: dialog, exact: true}).getByRole('button', {name}).tap()
    await atLogin(page)
    await turn(page, 'setPermission', 'location', 'denied')
    await turn(page, 'setPermission', 'camera', 'blocked')
    await signIn(page, 'review')
    await answer('位置权限', '允许')
    await answer('权限', '允许')
    await atHome(page)

    const {press, heard} = await openTestPage(page)
    await press('getCurrentPosition')
    assert.equal((await heard('currentPositionResult')).formattedAddress, '广东省深圳市南山区科苑路15号')

    await turn(page, 'openRoute', 'RemoteAppBase.KitPermissions')
    const camera = page.getByRole('group', {name: '相机'})
    await camera.getByRole('button', {name: '申请'}).click()
    await answer('相机权限', '允许')
    // Agreeing to the explanation is not enough for a blocked camera: the way leads through the
    // settings, where everything gets allowed.
    await answer('需要权限', '去设置')
    await answer('设置 · Orvane', '全部允许')
    await camera.getByRole('button', {name: '检查'}).click()
    await camera.getByText('已允许').waitFor()
  },
} satisfies Journey
