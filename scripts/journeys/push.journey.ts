/*
 * Sends notifications through the phone's different sources and checks that every one opens a
 * single screen or alert. It starts with a closed app, goes on to a sign-in renewed on waking,
 * then to homes rebuilt by signing in and switching stores, and ends on iOS. State carries over
 * from step to step, so the order matters.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {atHome, signIn, turn, unfold} from './person'
import type {Journey} from './types'

export default {
  name: 'a notification opens one screen, with the app open, closed and rebuilt, on both phones',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const notice = (fid: string) => JSON.stringify({type: '调入单', fid})

    /** One step back has to reach the home. */
    async function opensOnce(fid: string) {
      await unfold(page)
      await page.getByText(fid, {exact: true}).waitFor()
      await page.getByRole('button', {name: '返回'}).last().click()
      await atHome(page)
    }
    async function startBy(source: string) {
      // The notice is stored before the reload, so the app finds it when it starts. A text of its
      // own for each source keeps a screen from an earlier round from passing for this one.
      await turn(page, 'keepNotice', source, notice(`closed-${source}`))
      await page.reload()
      await opensOnce(`closed-${source}`)
    }

    await signIn(page, 'zhouhm')
    await atHome(page)
    for (const source of ['vendorCallback', 'vendorEvent', 'service', 'initial']) await startBy(source)

    // Waking the app renews an old sign-in. The new home waits until the page has been left.
    await turn(page, 'ageSignIn')
    await turn(page, 'setAppState', 'background')
    await turn(page, 'openNotice', 'service', notice('woken'))
    await unfold(page)
    await page.getByText('woken', {exact: true}).waitFor()
    // Listening starts together with the waking, or a quick answer could be missed.
    await Promise.all([page.waitForResponse(/token\.refresh/), turn(page, 'setAppState', 'active')])
    await page.getByText('woken', {exact: true}).waitFor()
    await Promise.all([
      page.waitForRequest(/account\.page\.diy\.read/),
      page.getByRole('button', {name: '返回'}).last().click(),
    ])
    await atHome(page)

    // Each sign-in and each store switch builds a new home; a second handler would show the alert twice.
    await turn(page, 'openRoute', 'RemoteAppBase.MinSetting')
    await page.getByRole('button', {name: '退出登录'}).click()
    await signIn(page, 'lina')
    await atHome(page)
    for (const [store, tasks] of [
      ['深圳福田中心店', 1],
      ['深圳南山科技园店', 3],
    ] as const) {
      await page.getByRole('button', {name: /^切换门店/}).click()
      await page.getByRole('button', {name: store, exact: true}).click()
      await page.getByRole('button', {name: `切换门店 ${store}`}).waitFor()
      // The number of tasks belongs to the chosen store, so seeing it means that the new home has
      // its data.
      await page.getByText(`${tasks}条重要待办`).waitFor()
    }
    const order = {type: 'UNCONFIRM_POSORDER', terminalCode: 'POS-03', transactionTime: '18:42', transactionAmount: 0}
    for (const source of ['vendorCallback', 'vendorEvent', 'service']) {
      await turn(page, 'openNotice', source, JSON.stringify({type: '盘点单', fid: source}))
      await unfold(page)
      await page.getByText(source, {exact: true}).waitFor()
      await turn(page, 'openNotice', source, JSON.stringify(order))
      await page.getByText(source, {exact: true}).waitFor({state: 'detached'})
      // `count` does not wait, so it runs once the earlier screen has gone and the alert can be
      // expected.
      assert.equal(await page.getByText('终端号：POS-03').count(), 1)
      await page.getByRole('alertdialog').getByText('确定').click()
    }

    await turn(page, 'setKind', 'ios')
    await turn(page, 'keepNotice', 'last', JSON.stringify(order))
    await page.reload()
    await page.getByText('终端号：POS-03').first().waitFor()
    // Once the store of waiting notices is empty, nothing is left that could raise a second alert
    // after the count.
    await page.waitForFunction(() => localStorage.getItem('phone.push-waiting') === '{}')
    assert.equal(await page.getByText('终端号：POS-03').count(), 1)
    await page.getByRole('alertdialog').getByText('确定').click()
    await turn(page, 'openNotice', 'service', JSON.stringify({type: '盘点单', fid: 'on-ios'}))
    await opensOnce('on-ios')
  },
} satisfies Journey
