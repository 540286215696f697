import assert from 'node:assert/strict'
import {openApp} from './browser'
import {atHome, signIn, turn} from './person'
import type {Journey} from './types'

const data = ['smsStoreTask', 'bmsMyBalance', 'erpSameDayDeliveryCard'].map(key => ({key}))

export default {
  name: 'widgets of the home page fail alone, and come with the network',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    await page.route('**/mdm/page.diy.read', async route => {
      const json = {code: 0, data: {row_version: 1, value: {default: {data}}}}
      await route.fulfill({response: await route.fetch(), json})
    })
    const card = (name: string) => page.getByRole('group', {name})

    host.services.fail({path: 'home.storetask.', text: '{"code":0,"data":7}', times: 1})
    await signIn(page, 'lina')
    await atHome(page)
    await page.getByText('RemoteAppSms.SmsStoreTask').waitFor()
    await card('我的余额').getByText('86,420.50').waitFor()
    await card('当天要货').waitFor()
    assert.equal(await page.getByText('应用加载失败').count(), 1)

    // The network goes just when the layout has come.
    await page.addInitScript(`{
      const {open} = XMLHttpRequest.prototype
      let awaited = 2
      XMLHttpRequest.prototype.open = function (method, url) {
        if (url.endsWith('page.diy.read')) this.addEventListener('loadend', () => --awaited || phone.setNetwork(false))
        open.apply(this, arguments)
      }
    }`)
    await page.reload()
    await page.getByText('RemoteAppBms.MyBalance').locator('..').getByText('无网络连接').waitFor()
    await turn(page, 'setNetwork', true)
    await card('我的余额').getByText('86,420.50').waitFor()
    await card('店内任务').getByText('临期商品排查').waitFor()

    await page.getByRole('link', {name: '我的余额详情'}).click()
    await page.getByText('此页面由应用团队开发').waitFor()
  },
} satisfies Journey
