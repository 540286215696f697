/*
 * Tries what surrounds the home page's widgets: the store switch, tasks, customer chat, the
 * network hint, a downloaded package and the payment notice. The parts hand state on to each
 * other. switching leaves the store that has one task, withoutNetwork looks for that task, and
 * downloadedPackage then changes the store once more. The payment notice belongs to another
 * person, hence the sign-out before it.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {button, sees} from './hands'
import {atHome, signIn, signOut, turn, unfold} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

const worksIn = (page: Page, store: string) => button(page, `切换门店 ${store}`).waitFor()

async function back(page: Page) {
  await button(page, '返回').click()
  await atHome(page)
}

async function switching(page: Page, services: Services) {
  // Ordered before the click, so that the failure meets this very switch. The reload afterwards
  // shows whether the old store with its three tasks is still the current one.
  services.fail({path: 'store.switch', code: 500, msg: '门店正在盘点'})
  await button(page, /^切换门店/).click()
  await button(page, '深圳福田中心店').click()
  await sees(page, '门店正在盘点')
  await page.reload()
  await worksIn(page, '深圳南山科技园店')
  await sees(page, '3条重要待办')

  await button(page, /^切换门店/).tap()
  await button(page, '深圳福田中心店').tap()
  await worksIn(page, '深圳福田中心店')
  // Reloads to prove that the new store is remembered and not merely displayed.
  await page.reload()
  await worksIn(page, '深圳福田中心店')
  await button(page, /^1条重要待办/).tap()
  await unfold(page)
  await sees(page, 'REFORM')
  await back(page)
  // Opening the single task was enough to take its notice off the home page.
  assert.equal(await page.getByText('条重要待办').count(), 0)
}

async function customerService(page: Page, services: Services) {
  // Half of it rests in the screen's edge.
  const position = {x: 40, y: 30}
  services.fail({path: 'custormer-service', code: 401})
  await button(page, '联系客服').click({position})
  await sees(page, '服务异常，请重试')
  // The same tap again, without a new failure ordered, must now reach the chat.
  await button(page, '联系客服').tap({position})
  await sees(page, '您好！请问有什么可以帮您？')
  await back(page)
}

async function withoutNetwork(page: Page) {
  await turn(page, 'setNetwork', false)
  await page.reload()
  await page.getByRole('link', {name: '请检查你的网络设置'}).tap()
  await page.getByText('打开网络').click()
  await page.getByText('请检查你的网络设置').waitFor({state: 'detached'})
  await sees(page, '1条重要待办')
}

async function downloadedPackage(page: Page) {
  const bar = page.getByRole('link', {name: '新版本99.0.0已就绪, 点击可安装'})
  // Passes the request on and changes two fields of the real answer, so the rest of the android
  // entry stays true to the service. The version has to match the one in the name of the bar
  // above.
  await page.route(/native-update\.json/, async route => {
    const response = await route.fetch()
    const {android} = await response.json()
    await route.fulfill({response, json: {android: {...android, latestVersion: '99.0.0', publish: 'silent'}}})
  })
  await page.reload()
  await bar.waitFor()
  // The offer to install has to survive a change of store.
  await button(page, /^切换门店/).click()
  await button(page, '深圳南山科技园店').click()
  await worksIn(page, '深圳南山科技园店')
  await bar.click()
  await sees(page, '系统安装程序')
  // Waits for handlers that are still at work, and lets the next reload see the service's own
  // answer again.
  await page.unrouteAll({behavior: 'wait'})
  await page.reload()
}

async function paymentNotice(page: Page) {
  await button(page, '去认证').tap()
  await unfold(page)
  await sees(page, 'acquiringAuthentication')
  await page.reload()
  await button(page, '已认证').click()
  await button(page, '未完成').click()
  // After "未完成" the notice must come back with a reload; after "已完成" the service must answer
  // false.
  await page.reload()
  await button(page, '已认证').tap()
  await Promise.all([page.waitForResponse(/window\.update/), button(page, '已完成').tap()])
  // Listens while reloading, because the answer may arrive before the reload completes.
  const [check] = await Promise.all([page.waitForResponse(/notice\.window/), page.reload()])
  assert.equal((await check.json()).data, false)
}

export default {
  name: "the home's frame switches the store, and offers tasks, a chat, a package and the payment notice",
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    await signIn(page, 'lina')
    await switching(page, host.services)
    await customerService(page, host.services)
    await withoutNetwork(page)
    await downloadedPackage(page)
    await signOut(page)
    await signIn(page, 'wangjg')
    await paymentNotice(page)
  },
} satisfies Journey
