/*
 * Changes notice settings, talks to the customer service in its frame and reads a scale, all as
 * one person on one page. The settings are checked again after a reload, which shows whether they
 * were stored. The chat's address is also asked directly with a changed token, outside the
 * browser.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {button} from './hands'
import {atHome, openDrawer, signIn, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'a person sets their notices, reaches the customer service and weighs',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    // Without the second argument the switch is found in either state, which is needed where its
    // state is itself the question.
    const toggle = (name: string, checked?: boolean) => page.getByRole('switch', {name, checked})
    async function openSetting(name: string) {
      await atHome(page)
      await openDrawer(page)
      await button(page, /^设置/).tap()
      await button(page, new RegExp(name)).tap()
    }

    await signIn(page, 'lina')
    await openSetting('消息通知')
    await toggle('补货单推送状态', true).tap()
    await toggle('补货单推送状态', false).waitFor()
    await toggle('语音播报', true).tap()
    await toggle('字体大小跟随系统', false).tap()
    await page.reload()
    await openSetting('消息通知')
    await toggle('语音播报', false).waitFor()
    await toggle('字体大小跟随系统', true).waitFor()
    // The switch is off since the first tap, so the refused one would have turned it on; it has to
    // stand at off again.
    host.services.fail({path: 'notice.status.update', code: 500, msg: '暂时不能修改'})
    await toggle('补货单推送状态').tap()
    await page.getByText('暂时不能修改').waitFor()
    assert.equal(await toggle('补货单推送状态').isChecked(), false)

    await turn(page, 'openRoute', 'HelpPage')
    await button(page, /在线客服/).tap()
    await page.getByText('本地生活客服').tap()
    const service = page.frameLocator('iframe')
    await service.getByText('李娜，您好').waitFor()
    // The tags have to come back as plain words. If the chat took them for markup, the text
    // awaited below would not be found.
    await service.getByPlaceholder('请输入您的问题').fill('几点<b>配送</b>？')
    await service.getByRole('button', {name: '发送'}).tap()
    await service.getByText('我：几点<b>配送</b>？').waitFor()
    const chat = (await page.locator('iframe').getAttribute('src')) ?? ''
    assert.match(await (await fetch(chat.replace('web_token=', 'web_token=9'))).text(), /无法确认您的身份/)

    await turn(page, 'openRoute', 'RemoteAppBase.KitScale')
    await button(page, /连接电子秤/).tap()
    await toggle('状态', false).last().tap()
    await button(page, /生鲜区/).tap()
    await button(page, /生鲜区.*已连接/).waitFor()
    await button(page, '返回').tap()
    await page.getByText('1.250 kg').waitFor()
    await button(page, /去皮/).tap()
    await page.getByText('0.000 kg').waitFor()
  },
} satisfies Journey
