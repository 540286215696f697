/*
 * Walks one person through a first session on a single page: a refused and an accepted sign-in, a
 * reload, three remote applications and a loss of network. The order matters, since the reload
 * must find the session of the sign-in before it, and the offline part starts from the home page
 * that reopening the app has led to.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {atHome, signIn, turn, unfold} from './person'
import type {Journey} from './types'

export default {
  name: 'sign in, stay signed in, open applications',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    await signIn(page, 'lina', 'wrong')
    await page.getByText('账号或密码错误').waitFor()
    await page.getByRole('button', {name: '确定'}).click()
    await signIn(page, 'lina')
    await atHome(page)

    await page.reload()
    await atHome(page)
    // Gathers what a script in the page can read: both storages and the cookies. HttpOnly cookies
    // do not appear in document.cookie.
    const stored = await page.evaluate(() => JSON.stringify([{...localStorage}, {...sessionStorage}, document.cookie]))
    assert(!stored.includes('tamo1234'), 'the password is stored')
    assert(!stored.includes('stand-in-client-secret'), 'the client secret is stored')

    await turn(page, 'openRoute', 'RemoteAppErp.DepartDocument', {number: 'PS-20261226'})
    await page.getByText('此页面由应用团队开发').waitFor()
    await unfold(page)
    await page.getByText('PS-20261226').waitFor()

    await turn(page, 'openRoute', 'RemoteAppErp.StoreOrder')
    await page.getByText('待审核').click()
    await page.getByText('订单详情').waitFor()
    await page.getByText('备注：早上送到，放后门').waitFor()

    await turn(page, 'openRoute', 'RemoteAppErp.BrokenPage')
    await page.getByText('应用加载失败').waitFor()
    await page.getByRole('button', {name: '重新加载'}).click()
    // The wait is set up together with the click, since a load event that came before it would be
    // missed.
    await Promise.all([page.waitForEvent('load'), page.getByRole('button', {name: '重新打开'}).click()])
    await atHome(page)

    await turn(page, 'setNetwork', false)
    await turn(page, 'openRoute', 'RemoteAppErp.DepartDocument')
    // The widgets of the home page below it say the same.
    await page.getByText('RemoteAppErp.DepartDocument').locator('..').getByText('无网络连接').waitFor()
    // The page's title has to be there even though its application could not be loaded.
    await page.getByText('发车单', {exact: true}).waitFor()
    await page.getByRole('button', {name: '返回'}).click()
    await page.getByRole('tab', {name: '首页'}).waitFor()
    await turn(page, 'setNetwork', true)
    // The same route again, now with a network: the earlier failure must not stick to it.
    await turn(page, 'openRoute', 'RemoteAppErp.DepartDocument')
    await page.getByText('此页面由应用团队开发').waitFor()
  },
} satisfies Journey
