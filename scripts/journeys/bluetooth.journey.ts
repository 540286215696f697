/*
 * Connects a scanner on its own page, leaves that page, and expects the next scan to arrive in a
 * web page within a frame. The connection must therefore outlive the page on which it was made.
 */
import assert from 'node:assert/strict'
import {openAs, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

export default {
  name: "a Bluetooth scanner is set up, and its code reaches a web page after the scanner's page has closed",
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    // The clock is replaced before the scan page opens, so that runFor can later fire the ten
    // seconds' worth of timers without waiting for them.
    await page.clock.install()
    await turn(page, 'openRoute', 'ScanPage')
    await page.getByRole('switch', {name: '打开蓝牙连接'}).tap()
    await page.getByRole('button', {name: '搜索'}).tap()
    await page.getByText('点击“搜索”查找').waitFor({state: 'detached'})
    await page.clock.runFor(10_000)
    // No device is chosen yet, so the scan must be turned down.
    assert.equal(await turn(page, 'scanByBluetooth', '1'), false)
    await page.getByRole('checkbox', {name: 'BarScan-8017'}).tap()
    await page.getByText('扫描设备已连接').waitFor()
    await turn(page, 'pressBack')

    const {frame, heard} = await openTestPage(page)
    await frame.getByRole('button', {name: 'scanCode', exact: true}).waitFor()
    await turn(page, 'scanByBluetooth', '6901234567892')
    assert.deepEqual(await heard('pdaScanCode'), {code: '6901234567892'})
  },
} satisfies Journey
