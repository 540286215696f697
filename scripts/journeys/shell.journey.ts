/*
 * Follows the frame of the app through two people, restarts and a network that comes and goes. The
 * tabs depend on who is signed in, and the later parts age that sign-in to see when it is renewed,
 * kept or given up. The page and the second person's sign-in are carried on from part to part, so
 * the order matters.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {agree, atLogin, signIn, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'tabs by rights, an old sign-in, the network comes and goes',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const tab = (name: string) => page.getByRole('tab', {name})
    const tabs = () => page.getByRole('tab').allInnerTexts()

    await signIn(page, 'zhouhm')
    await tab('集团').click()
    await page.frameLocator('iframe').getByText('看板权限：8 项').waitFor()
    assert.deepEqual(await tabs(), ['首页', 'HRS', '数据', '工作台', '集团'])
    // With the last of the tabs selected.
    await turn(page, 'openRoute', 'RemoteAppBase.MinSetting')
    await page.getByRole('button', {name: '退出登录'}).click()

    await signIn(page, 'gaoy')
    // The person before left with a tab selected that this one doesn't have, so the selection must
    // have gone back to the first.
    await page.getByRole('tab', {name: '首页', selected: true}).waitFor()
    assert.deepEqual(await tabs(), ['首页', '工作台'])
    await tab('工作台').click()
    await page.getByText('您还没有可以使用的应用').waitFor()

    // The chat comes up also when the app was started without a network.
    await turn(page, 'setNetwork', false)
    await page.reload()
    await tab('首页').waitFor()
    await turn(page, 'setNetwork', true)
    // The phone gets this function only once the chat is connected, so its presence is what the
    // message has to wait for.
    await page.waitForFunction(() => 'receiveMessage' in (window as unknown as {phone: object}).phone)
    await turn(page, 'receiveMessage')
    await tab('消息').getByText('1').waitFor()

    const control = (call: string) => fetch(`${host.services.url}/stand-in/${call}`, {method: 'POST'})
    const token = () => page.evaluate(() => JSON.parse(localStorage.getItem('app.loginInfo') ?? '{}').refresh_token)
    await turn(page, 'openRoute', 'SelectStore')
    await turn(page, 'ageSignIn')
    await turn(page, 'setNetwork', false)
    // Coming back to the front with an aged sign-in and no network must only show the notice; the
    // open screen has to be there again afterwards.
    await turn(page, 'setAppState', 'background')
    await turn(page, 'setAppState', 'active')
    await page.getByText('网络中断').waitFor()
    await turn(page, 'setNetwork', true)
    await page.getByText('网络中断').waitFor({state: 'detached'})
    await page.getByPlaceholder('请输入门店名称/代码').waitFor()

    const old = await token()
    await page.reload()
    await tab('首页').waitFor()
    assert.notEqual(await token(), old)

    await turn(page, 'ageSignIn')
    // Now the renewal is refused by the service and not merely out of reach, so the restart ends
    // at the login.
    await control('refuse-refresh')
    await page.reload()
    await agree(page)

    await turn(page, 'setNetwork', false)
    await page.getByPlaceholder('手机号').fill('13911110004')
    await page.getByText('获取验证码').click()
    await page.getByText('网络中断').waitFor()
    await turn(page, 'setNetwork', true)
    await atLogin(page)
  },
} satisfies Journey
