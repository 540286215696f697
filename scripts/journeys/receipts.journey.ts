/*
 * Opens receipts from a long list, saves them and checks the list behind: its texts, its scroll
 * position and the pages it asks the server for. The page numbers gather in `asked` from before
 * the list opens. Later steps rely on the receipts saved earlier, and failures or delays are
 * planted just before the request they should meet.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {drag, mouseOf, press, sees} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

const card = (page: Page, fid: string) => page.getByRole('link').filter({hasText: fid})

async function placeOf(page: Page, fid: string) {
  const box = await card(page, fid).boundingBox()
  assert.ok(box, `${fid} is out of sight`)
  return box
}

async function open(page: Page, fid: string) {
  const {x, y} = await placeOf(page, fid)
  // Not `click`, which may scroll first.
  await drag(mouseOf(page), {x: x + 100, y: y + 60}, 0, 0)
}

async function receive(page: Page, quantity: string) {
  const quantities = page.getByRole('textbox', {name: /实收数量/})
  await quantities.first().waitFor()
  for (const line of await quantities.all()) await line.fill(quantity)
  await press(page, '保存')
}

export default {
  name: 'receipts: the list behind shows what was saved and keeps its place, whatever comes in between',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const asked: number[] = []
    page.on('request', request => {
      if (request.url().endsWith('purchasereceive.page')) asked.push(request.postDataJSON().page_number)
    })
    await turn(page, 'openRoute', 'RemoteAppErp.PurchaseReceive')
    await card(page, 'SH2612065').waitFor()
    const far = card(page, 'SH2612011')
    await page.mouse.move(195, 500)
    // Scrolling loads further pages until the card exists; the limit of 100 keeps a missing card
    // from looping forever.
    for (let turns = 0; turns < 100 && !(await far.count()); turns++) await page.mouse.wheel(0, 300)
    await far.scrollIntoViewIfNeeded()
    const place = await placeOf(page, 'SH2612011')

    await open(page, 'SH2612011')
    await page.getByRole('textbox').first().fill('2')
    await turn(page, 'pressBack')
    await sees(page, '放弃修改')
    await press(page, '确认')
    await far.getByText('待收货').waitFor()
    // Leaving without saving asks for nothing new: these are the three pages that scrolling
    // loaded.
    assert.deepEqual(asked, [0, 1, 2])

    await open(page, 'SH2612011')
    await receive(page, '999')
    await sees(page, '实收数量不能超过应收数量')
    // The save goes through and the list's reload fails, so the card keeps its old state until the
    // retry.
    host.services.fail({path: 'purchasereceive.page', code: 9, msg: '收货单正在维护'})
    await receive(page, '1')
    await sees(page, '收货单正在维护')
    await far.getByText('待收货').waitFor()
    await press(page, '重试')
    await far.getByText('已收货').waitFor()
    assert.deepEqual(await placeOf(page, 'SH2612011'), place)
    // After the first 0, 1, 2 comes the failed 0, then the retry loads 0, 1 and 2 again, so the
    // list is long enough to keep its place.
    assert.deepEqual(asked, [0, 1, 2, 0, 0, 1, 2])

    await page.getByRole('tab', {name: '待收货'}).click()
    await far.waitFor({state: 'detached'})
    await card(page, 'SH2612065').waitFor()
    await open(page, 'SH2612065')
    await receive(page, '1')
    await card(page, 'SH2612065').waitFor({state: 'detached'})
    await card(page, 'SH2612064').waitFor()

    await open(page, 'SH2612064')
    await receive(page, '')
    await sees(page, '请填写所有商品的实收数量')
    // The delay of a second leaves time to open another screen while the save is still under way.
    host.services.fail({path: 'purchasereceive.save', delay: 1000})
    await receive(page, '1')
    await turn(page, 'openRoute', 'RemoteAppBase.Notice')
    await sees(page, '已收货')
    await turn(page, 'pressBack')
    await card(page, 'SH2612064').waitFor({state: 'detached'})
    await card(page, 'SH2612062').waitFor()
  },
} satisfies Journey
