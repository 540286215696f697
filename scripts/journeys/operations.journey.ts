/*
 * Lets a web page call on the app: to pick a point, open a native map, forbid screenshots, turn
 * the screen and go back. Results are read where they arrive, as messages to the page or as values
 * the simulated phone keeps in localStorage. What the page changed on the phone has to be undone
 * once it is left.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {atHome, signIn, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

export default {
  name: 'a web page opens screens, has a point picked, and leaves the phone as it found it',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    // Storage holds text, so the value is compared as text, and asked for again until it matches.
    const recorded = (name: string, value: unknown) =>
      page.waitForFunction(([key, text]) => localStorage.getItem(key) === text, [`phone.${name}`, String(value)])
    await signIn(page, 'zhouhm')
    await atHome(page)
    const {press, heard} = await openTestPage(page)

    await press('selectMap')
    await page.getByRole('radio', {name: '荔香广场'}).tap()
    await page.getByRole('button', {name: '确定'}).click()
    const {name, field} = await heard('getSeletPointResult')
    assert.deepEqual([name, field], ['荔香广场', 'deliveryAddress'])

    await press('jumpToPage 点位')
    await page.getByRole('alertdialog', {name: '点位详情'}).getByText('关闭').click()
    const {record} = (await turn(page, 'siteMap')) as {record: Record<string, unknown>}
    assert.deepEqual([record.pointId, record.appproveParams], [42, {business_key: 42, task_id: 9001}])
    // The map is handed a token in its record, but the stored trace of the call must not contain
    // it.
    assert.ok(!(await page.evaluate(() => localStorage.getItem('phone.native-call')))?.includes(String(record.token)))

    await press('checkPageScreenShotEnable 工资条')
    assert.deepEqual(await heard('checkPageScreenShotEnableResult'), {enable: false})
    await press('screenShotDisEnable')
    await press('rotatePage 横屏')
    // Both changes are seen to arrive before the page is left; without that, the values after the
    // return would prove nothing.
    await recorded('screenshots', false)
    await recorded('landscape', true)
    await press('backRN')
    await atHome(page)
    // The page never took its changes back itself, so leaving it has to do so.
    await recorded('screenshots', true)
    await recorded('landscape', false)

    const {frame} = await openTestPage(page)
    await press('jumpToPage 首页')
    // Jumping to the home page must take the web page away, not lie over it.
    await frame.owner().waitFor({state: 'detached'})
  },
} satisfies Journey
