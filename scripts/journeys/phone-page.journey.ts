/*
 * Drives the page around the phone, with the app inside the frame `#app` and the knobs outside it.
 * Clicks on roles switch accounts from the login page, from a restart and from a forced password
 * change, and a pressed button tells who is signed in.
 */
import assert from 'node:assert/strict'
import type {Journey} from './types'

export default {
  name: 'beside the phone: a click signs a person in, whoever was there, and the knobs tell when they work',
  async run({browser, host}) {
    const page = await browser.newPage({viewport: {width: 1280, height: 720}})
    page.setDefaultTimeout(60_000)
    await page.goto(host.url)
    const app = page.frameLocator('#app')
    const knob = (name: string | RegExp) => page.getByRole('button', {name})
    const signedIn = (role: string) => page.getByRole('button', {name: new RegExp(`^${role}`), pressed: true}).waitFor()

    await app.getByText('用户协议及隐私保护').waitFor()
    // Nobody is signed in yet, so this knob must not work.
    assert.equal(await knob('组件示例').isDisabled(), true)
    await knob(/^店长/).click()
    await signedIn('店长')
    // The tab bar is in sight, and a click reaches the tab under it.
    const tab = await app.getByRole('tab', {name: '工作台'}).boundingBox()
    assert.ok(tab && tab.y + tab.height < 720)
    // Raw coordinates hit whatever lies on top, so a covered tab would not become selected.
    await page.mouse.click(tab.x + tab.width / 2, tab.y + tab.height / 2)
    await app.getByRole('tab', {name: '工作台', selected: true}).waitFor()

    await knob('组件示例').click()
    await app.getByText('按钮与选择').waitFor()
    await knob('重启应用').click()
    await knob(/^司机/).click()
    await signedIn('司机')
    await page.getByText(/^更多账号/).click()
    await knob(/^须改密码/).click()
    await app.getByText('信息编辑').waitFor()
    await knob(/^总部/).click()
    await signedIn('总部')
    await page.getByText('状态栏：浅色文字').waitFor()
    await app.getByRole('button', {name: '我的', exact: true}).click()
    await page.getByText('状态栏：深色文字').waitFor()
  },
} satisfies Journey
