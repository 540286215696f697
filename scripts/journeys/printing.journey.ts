/*
 * Sets up a label printer in the phone's settings, prints from a web page and then from a remote
 * application. A second browser page holds the printer's knobs and shows what it draws, while the
 * first runs the app. Drawings and the results heard by the web page are counted together, so a
 * label without an answer, or an answer without a label, fails.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {button} from './hands'
import {atHome, signIn, turn} from './person'
import {scan} from './scan'
import {openTestPage} from './testPage'
import type {Journey} from './types'

export default {
  name: 'a label printer is set up; a web page hears of the labels that it draws, and of no others',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    // The knobs, beside a phone of their own that is not needed: they share its records with this one.
    const knobs = await page.context().newPage()
    await knobs.route('**/app/', route => route.fulfill({contentType: 'text/html', body: ''}))
    await knobs.goto(host.url)
    // A page in the background is drawn once a second.
    await page.bringToFront()
    const printer = knobs.getByLabel('打印机', {exact: true})
    const drawings = knobs.locator('figure canvas')

    await signIn(page, 'zhouhm')
    await atHome(page)
    // With the clock in hand, the five seconds after the search starts pass at once.
    await page.clock.install()
    await turn(page, 'openRoute', 'HardwareSetting')
    await button(page, '标签打印机').tap()
    await page.getByRole('switch', {name: '打开蓝牙连接'}).tap()
    await button(page, '打印机连接').tap()
    await button(page, '搜索').tap()
    await page.getByText('点击“搜索”查找').waitFor({state: 'detached'})
    await page.clock.runFor(5000)
    await page.getByRole('checkbox', {name: 'HM-A300', exact: true}).tap()
    await page.getByText('连接成功').waitFor()

    const {frame, press} = await openTestPage(page)
    const results = frame.locator('#messages li', {hasText: 'printLabelsResult'})
    async function hasPrinted(count: number) {
      // `nth` counts from 0, so for 3 it waits for index 2. The exact comparison afterwards
      // catches a surplus, which waiting alone would let through.
      await Promise.all([drawings.nth(count - 1).waitFor(), results.nth(count - 1).waitFor()])
      assert.deepEqual([await drawings.count(), await results.count()], [count, count])
    }
    await press('showPrintPreview')
    await hasPrinted(3)

    await printer.selectOption('缺纸')
    await press('showPrintPreview')
    await page.getByText('请检查打印机是否缺纸').first().waitFor()
    await printer.selectOption('不在附近')
    await press('showPrintPreview')
    await page.getByRole('alertdialog', {name: '断线重连提示'}).waitFor()
    await printer.selectOption('正常')
    // Three answers to the dialogs bring one more label, from 3 to 4; the attempt without paper
    // adds nothing.
    for (const choice of ['开机状态', '关机状态', '关机状态']) await button(page, choice).click()
    await hasPrinted(4)

    await turn(page, 'openRoute', 'RemoteAppBase.KitPrint')
    await button(page, '打印商品标签').click()
    await knobs.bringToFront()
    const code = await scan(await knobs.getByRole('img', {name: '高钙纯牛奶'}).screenshot())
    assert.equal(JSON.parse(code).fid, 'PS2612260018')
  },
} satisfies Journey
