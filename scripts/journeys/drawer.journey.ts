import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {publish} from '../build/publish'
import {openApp} from './browser'
import {button, press, sees} from './hands'
import {atHome, openDrawer, signIn, signOut, turn} from './person'
import {scan} from './scan'
import type {Journey} from './types'

/**
 * Gives the text of the focused element. If the body itself had the focus, this would be the text
 * of the whole page.
 */
const focused = (page: Page) => page.evaluate(() => document.activeElement?.textContent ?? '')

export default {
  name: 'the drawer: its pages, another account, certification, an employee; the contract gate',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const control = (call: string) => fetch(`${host.services.url}/stand-in/${call}`, {method: 'POST'})

    await signIn(page, 'sunli')
    await openDrawer(page)
    await press(page, /^切换主题/)
    await page.getByRole('radio', {name: '绿色'}).click()
    await page.getByRole('radio', {name: '绿色', checked: true}).waitFor()
    // The chosen theme must survive a fresh start of the page.
    await page.reload()
    await atHome(page)
    await openDrawer(page)
    await press(page, /^切换主题/)
    await page.getByRole('radio', {name: '绿色', checked: true}).waitFor()
    await turn(page, 'pressBack')

    await press(page, /^客服与帮助/)
    await sees(page, '产品反馈')
    await turn(page, 'pressBack')

    await press(page, /^版本管理/)
    await sees(page, 'ERP连锁管理')
    // The new version is published while the app runs, so that the check for updates has something
    // to find. Declining the restart must still leave 8.0.0 on the list.
    await publish(host.store, {apps: ['RemoteAppErp'], version: '8.0.0'})
    await press(page, /^检查更新/)
    await sees(page, '新版本已就绪，是否直接重启?')
    await press(page, '取消')
    await sees(page, '8.0.0')
    await turn(page, 'pressBack')

    await press(page, '编辑个人信息')
    await press(page, /^门店/)
    await sees(page, '选择门店')
    await turn(page, 'pressBack')
    await turn(page, 'pressBack')

    await button(page, /^切换账号/).click()
    // The limit is set before the change of account. The first attempt is cancelled at the
    // question that follows, and the second goes through.
    await control('device-limit')
    await button(page, /塔莫仓储（东莞）/).click()
    await button(page, '取消').click()
    await button(page, /深圳罗湖东门店-sunli/).click()
    await button(page, /塔莫仓储（东莞）/).click()
    await page.getByRole('tab', {name: '首页', selected: true}).waitFor()
    await openDrawer(page)
    await page.getByText('4754｜塔莫仓储（东莞）').waitFor()
    await turn(page, 'pressBack')
    await signOut(page)

    await signIn(page, 'wujing')
    await openDrawer(page)
    await button(page, /认证电子签/).click()
    // The wait for the new page starts together with the click, as the page may open before the
    // click has completed.
    const [own] = await Promise.all([page.context().waitForEvent('page'), button(page, '确认').click()])
    await own.getByRole('button', {name: '完成认证'}).click()
    await own.getByText('认证成功').waitFor()
    await page.bringToFront()
    await turn(page, 'pressBack')
    await openDrawer(page)
    await button(page, /已实名认证/).waitFor()

    await button(page, /授权员工/).click()
    await page.getByLabel('手机号').fill('13911110077')
    await page.keyboard.press('Enter')
    // A name with markup in it must come out as typed: the certification page is later searched
    // for the tag's own characters.
    await page.keyboard.type('<b>小林')
    await page.keyboard.press('Enter')
    // The link is read from the picture of the code, so a code that can't be scanned fails here.
    const link = await scan(await page.getByRole('img', {name: '认证二维码'}).screenshot())
    await own.goto(link)
    await own.getByText('姓名：<b>小林').waitFor()
    await own.close()
    await button(page, '确定').click()
    await turn(page, 'pressBack')
    await signOut(page)

    await signIn(page, 'zhengh')
    await page.getByText('2份经营授权函、1份无关联关系声明。').waitFor()
    await atHome(page)
    // A dialog that comes after the gate lies beneath it all the same.
    await page.getByText('认证电子签').dispatchEvent('click')
    await page.getByText('是否跳转认证链接?').waitFor()
    // Back and a key are tried in turns. Tab in both directions and Escape must leave the focus on
    // the gate's button or on an element without text, never in the dialog beneath.
    for (const key of ['Tab', 'Tab', 'Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab', 'Escape']) {
      await turn(page, 'pressBack')
      await page.keyboard.press(key)
      assert.match(await focused(page), /^(知道了)?$/)
    }
    assert(await page.getByText('是否跳转认证链接?').isVisible(), 'the back button has reached the dialog')
    await button(page, '知道了').click()
    await page.waitForURL(/^blob:/)

    await control('sign-contracts')
    await page.goto(`${host.url}/app/`)
    await signOut(page)
    // Waits for the contract state to arrive after signing in. The count of gate buttons at the
    // end reads the page at once and would prove nothing before that reply.
    await Promise.all([page.waitForResponse(/clientcontractstate/), signIn(page, 'zhengh')])
    await openDrawer(page)
    await button(page, /^设置/).click()
    await button(page, '退出登录').waitFor()
    assert.equal(await button(page, '知道了').count(), 0)
  },
} satisfies Journey
