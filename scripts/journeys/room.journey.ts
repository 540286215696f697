/*
 * Uses the test web page to open a PDF and then to create a discussion group, on the same phone.
 * `pdf` checks the drawn text, the end of its worker and a retry after a failed load. `group`
 * picks members and sends a message whose answer gets lost.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import sharp from 'sharp'
import {button} from './hands'
import {openAs, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

type Press = (name: string) => Promise<void>

const box = (page: Page, name: string) => page.getByRole('checkbox', {name})

async function pdf(page: Page, press: Press) {
  await press('filePreview')
  const sheet = page.getByRole('img', {name: '第 1 页'}).locator('canvas')
  const picture = await sheet.evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL())
  const pixels = await sharp(Buffer.from(picture.split(',')[1], 'base64'))
    .extractChannel('blue')
    .raw()
    .toBuffer()
  // Nothing but the text is dark in this channel.
  assert.ok(pixels.filter(blue => blue < 160).length > 1000, 'the Chinese text is not drawn')
  const [worker] = page.workers()
  // Closing the preview must also end its worker; the wait starts with the tap so that the event
  // is not missed.
  await Promise.all([worker.waitForEvent('close'), button(page, '关闭').tap()])

  await page.route(/\.pdf/, route => route.abort(), {times: 1})
  await press('filePreview')
  await page.getByText('PDF加载失败').waitFor()
  await button(page, '重试').click()
  await sheet.waitFor()
  await turn(page, 'pressBack')
  await sheet.waitFor({state: 'detached'})
}

async function group(page: Page, press: Press) {
  await press('createRoom')
  await box(page, '周慧敏').waitFor()
  await box(page, '全选').tap()
  await button(page, '确定').tap()
  await page.getByText('请邀请人员~！').waitFor()

  await box(page, '周慧敏').click()
  await page.getByPlaceholder('搜索姓名').fill('刚')
  // The search hides this person but keeps the tick, which is how the count below reaches 3.
  await box(page, '周慧敏').waitFor({state: 'detached'})
  await box(page, '赵刚').tap()
  await page.getByText('已选3项').waitFor()
  await button(page, '确定').click()
  await page.getByText('群成员：李娜、周慧敏、赵刚').waitFor()
  await page.getByText('WX20260518003').waitFor()

  const told = page.getByText(/^无法连接服务/).waitFor()
  // The message reaches the server and the app sees a failure. Reading is held back until the
  // error shows, so the message then arrives from the server as well. `waitFor` is strict and
  // fails if it finds the text twice.
  await page.route('**/chat/send', route => route.fetch().then(() => route.abort()), {times: 1})
  await page.route('**/chat/read', route => told.then(() => route.continue()), {times: 1})
  await page.getByPlaceholder('请输入消息').fill('收到')
  await button(page, '发送').click()
  await page.getByText('收到', {exact: true}).waitFor()
}

export default {
  name: 'a page shows a Chinese PDF, and opens a discussion group with its document',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const {press} = await openTestPage(page)
    await pdf(page, press)
    await group(page, press)
  },
} satisfies Journey
