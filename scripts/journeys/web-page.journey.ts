import assert from 'node:assert/strict'
import {atHome, openAs, signIn, signOut, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

export default {
  name: 'a web page knows who is looking, a foreign one does not, and none holds the person',
  async run({browser, host}) {
    const page = await openAs('oneil', browser, host.url)
    const {frame, press, heard} = await openTestPage(page)
    const found = (name: string) => frame.locator(`dt:text-is("${name}") + dd`).innerText()
    const shown = async (heading: string) => {
      await frame.getByRole('heading', {name: heading}).waitFor()
      await page.getByRole('progressbar', {name: '加载中'}).waitFor({state: 'detached'})
    }
    const follow = async (link: string, heading: string) => {
      await frame.getByRole('link', {name: link}).click()
      await shown(heading)
    }
    const closed = () => page.getByText('测试页').waitFor({state: 'detached'})

    await shown('链接与返回')
    assert.equal(await found('姓名'), "O'Neil \\ <b>")
    // Before its first page lies the app.
    await frame.locator('body').evaluate(() => history.back())
    await turn(page, 'pressBack')
    await heard('goBack')
    await turn(page, 'scan', '690')
    assert.deepEqual(await heard('pdaScanCode'), {code: '690'})
    await follow('第二页', '链接后的第二页')
    assert.equal(await found('姓名'), "O'Neil \\ <b>")
    await follow('返回上一页', '链接与返回')

    await follow('外部网页', '别人的网页')
    for (const name of ['令牌', '存储的令牌', '向 127.0.0.1 索取', '向 localhost 索取'])
      assert.equal(await found(name), '无')
    await turn(page, 'raiseNativeEvent', {id: 1})
    await press('logout')
    // It would run in the chain's page, behind the link back.
    const planted = `fetch('${host.services.url}/web-view/' + name, {method: 'POST', body: '{"script": "1"}'}).then(reply => reply.status)`
    const foreign = page.frames().find(frame => frame.url().includes('127.0.0.1'))
    assert.equal(await foreign?.evaluate(planted), 403)
    assert.equal(await frame.locator('#messages li').count(), 0)
    await foreign?.evaluate(
      `document.body.append(Object.assign(document.createElement('iframe'), {name, src: '${host.services.url}/test-page/second'}))`,
    )
    assert.equal(await frame.frameLocator('iframe').locator('dt:text-is("令牌") + dd').innerText(), '无')
    await follow('返回上一页', '链接与返回')
    await turn(page, 'raiseNativeEvent', {id: 2})
    assert.deepEqual(await heard('NativeToH5Message'), {id: 2})

    await follow('外部网页', '别人的网页')
    const kept = `${host.services.url}/web-view/${await page.locator('iframe').getAttribute('name')}`
    const isKept = async () =>
      Boolean((await (await fetch(kept, {headers: {'sec-fetch-site': 'same-origin'}})).json()).data)
    assert.ok(await isKept())
    await Promise.all([page.waitForResponse(kept), turn(page, 'pressBack')])
    await closed()
    assert.equal(await isKept(), false)

    // A page that has written itself anew leaves without a word.
    await openTestPage(page)
    await shown('链接与返回')
    await frame.getByRole('link', {name: '外部网页'}).evaluate((link: HTMLAnchorElement) => {
      document.open()
      location.href = link.href
    })
    await shown('别人的网页')
    await page.waitForTimeout(1000)
    await turn(page, 'pressBack')
    await closed()

    await turn(page, 'openRoute', 'baseWebView', {title: '测试页', url: `${host.services.url}/no-such-page`})
    await page.getByText('页面加载失败').waitFor()
    await turn(page, 'pressBack')
    await closed()

    await signOut(page)
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'setNetwork', false)
    await openTestPage(page)
    await page.getByText('网络不可用，恢复后将自动加载').last().waitFor()
    await turn(page, 'setNetwork', true)
    assert.equal(await found('姓名'), '李娜')
  },
} satisfies Journey
