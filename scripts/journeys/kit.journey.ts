/*
 * Opens the sample pages of the kits one by one and checks what is easy to break: alerts that
 * compete, theme colours, a save at the end of editing, pulling to refresh, and dialogs on a small
 * screen. Each part opens its own routes and so depends little on the one before. smallPhone comes
 * last because it shrinks the window and does not restore it.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {drag, mouseOf, press} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

async function alerts(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitAlerts')
  await press(page, '同时两个')
  await page.getByText('先到的留下。').waitFor()
  await press(page, '确认')
  await page.getByText('先到的留下。').waitFor({state: 'detached'})
  // Counted after the first alert has gone, the moment at which a queued second one would show up.
  assert.equal(await page.getByText('后到的不会出现。').count(), 0, 'the second alert came after the first')

  await press(page, '接着一个')
  // Closes the first alert of two; the text below belongs to the one that follows it.
  await press(page, '确认')
  await page.getByText('可以在回收站找回。').waitFor()
  await press(page, '确认')

  // Counts from zero: another progress bar comes before the overlay's in the document.
  const overlay = page.getByRole('progressbar').nth(1)
  await press(page, '慢速保存')
  await overlay.waitFor()
  await page.getByText('保存成功').waitFor()
  // A single look without waiting: by the time success is announced, the overlay must already be
  // gone.
  assert.equal(await overlay.count(), 0, 'the overlay outlives the saving')
}

async function themes(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitButtons')
  const main = page.getByRole('button', {name: '提交', exact: true}).first()
  // Reads the colour the browser has computed, so a theme counts once it has reached the button.
  const colour = () => main.evaluate(button => getComputedStyle(button).backgroundColor)
  await main.waitFor()
  assert.equal(await colour(), 'rgb(26, 106, 255)')
  await press(page, '橙色')
  assert.equal(await colour(), 'rgb(248, 116, 40)')
}

async function editing(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitInputs')
  await page.getByPlaceholder('备注').fill('送到后门')
  // Moving the focus to another field ends the editing of the note, and that alone must save it.
  await page.getByPlaceholder('门店名称').focus()
  await page.getByText('备注已保存').waitFor()
}

async function pulling(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitPage')
  await page.getByText('刷新：0 次').waitFor()
  // Starts near the top and goes 400 pixels straight down, far enough to count as a pull.
  await drag(mouseOf(page), {x: 195, y: 200}, 0, 400)
  await page.getByText('刷新：1 次').waitFor()
}

/** A mouse, since the browser moves a finger's tap to the nearest button by itself. */
async function pressBeside(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last()
  // A trial does all the waiting of a click without clicking, so the box is measured on a button
  // at rest.
  await button.click({trial: true})
  const box = await button.boundingBox()
  assert.ok(box)
  // Hits 6 pixels left of the button's edge: for a box that starts at 280, the click lands at 274.
  await page.mouse.click(box.x - 6, box.y + box.height / 2)
}

async function smallPhone(page: Page) {
  await page.setViewportSize({width: 320, height: 640})
  await turn(page, 'openRoute', 'RemoteAppBase.KitSheets')
  await press(page, '选择货架')
  const head = await page.getByText('货架', {exact: true}).boundingBox()
  // 128 is a fifth of the window's 640, the share of the backdrop that must stay free above the
  // sheet's heading.
  assert.ok(head && head.y > 128, 'the sheet covers its backdrop')
  await page.getByRole('menuitem', {name: '30 号货架'}).click()
  await page.getByRole('alert').getByText('30 号货架').waitFor()

  await press(page, '右半屏')
  const title = page.getByText('筛选条件')
  // Text wider than its element has a scrollWidth above its clientWidth, which is how a cut title
  // shows.
  assert.ok(await title.evaluate(text => text.scrollWidth <= text.clientWidth), 'the title is cut')
  await pressBeside(page, '关闭')
  await title.waitFor({state: 'detached'})

  await turn(page, 'openRoute', 'RemoteAppBase.KitText')
  const whole = page.getByRole('button', {name: '全文'})
  await whole.nth(1).click()
  await page.getByRole('button', {name: '收起'}).waitFor()
  // Two texts start out folded. With one opened, one button is left, and any more would belong to
  // texts that fit.
  assert.equal(await whole.count(), 1, 'a text that fits can be unfolded')

  await turn(page, 'openRoute', 'RemoteAppBase.KitAlerts')
  await press(page, 'TamoModal 长')
  await pressBeside(page, '关闭')
  await page.getByText('升级须知').waitFor({state: 'detached'})

  await press(page, 'TamoModal 列表')
  await page.getByText('1 号货架', {exact: true}).click()
  const under = await page.getByText('开始盘点').boundingBox()
  // y is the button's upper edge; below 520 of 640 it is still within the dialog in spite of the
  // long list.
  assert.ok(under && under.y < 520, 'the list pushes the button out of its dialog')
}

export default {
  name: 'the kits in a remote application: alerts, themes, end of editing, pull to refresh, a small phone',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await alerts(page)
    await themes(page)
    await editing(page)
    await pulling(page)
    await smallPhone(page)
  },
} satisfies Journey
