/*
 * Signs on a pad with mouse and finger, opens web pages that fail or arrive late, and hands an
 * address to a map app. The signature is judged by its pixels: the image is taken from the page,
 * and the quarters with ink are compared with where the strokes were drawn. The three steps share
 * one screen and one page, and each returns to that screen for the next.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import sharp from 'sharp'
import {drag, fingerOf, mouseOf, press} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

/** The surface takes strokes once the pad has faded in and given its canvas a size. */
async function surfaceReady(page: Page) {
  await page.locator('iframe[srcdoc]').hover()
  await page.frameLocator('iframe[srcdoc]').locator('canvas[width]').waitFor()
}

/** Finishes, and tells which quarters of the image in the box have ink. */
async function finish(page: Page) {
  await press(page, '完成签名')
  await page.getByText('完成签名').waitFor({state: 'detached'})
  const image = await page.getByRole('button', {name: '修改签名'}).locator('img[src^="data:"]').getAttribute('src')
  // The alpha channel alone leaves one byte for each pixel, and anything above zero counts as ink.
  const picture = sharp(Buffer.from(String(image).split(',')[1], 'base64')).extractChannel('alpha')
  const {data, info} = await picture.raw().toBuffer({resolveWithObject: true})
  const quarters = new Set<string>()
  // The place in the data gives row and column. In an image 4 wide and 2 high, place 5 is in row 5
  // / 4 = 1.25, not above 1, and in column 5 % 4 = 1, left of 2, so it lies bottom left.
  data.forEach((ink, place) => {
    const top = place / info.width < info.height / 2
    const left = place % info.width < info.width / 2
    if (ink) quarters.add(`${top ? 'top' : 'bottom'} ${left ? 'left' : 'right'}`)
  })
  return [...quarters].sort()
}

// Held sideways, the top of the phone is on the left, and its right edge is up.
async function signing(page: Page) {
  const finger = await fingerOf(page)
  await press(page, '签名')
  await surfaceReady(page)
  // In a window of 390 by 844, x 300 is beyond the middle of 195 and so at the top, while y runs
  // from 80 to 380, short of 422, and so stays on the left.
  await drag(mouseOf(page), {x: 300, y: 80}, 0, 300, 10)
  assert.deepEqual(await finish(page), ['top left'])

  await press(page, '修改签名')
  await surfaceReady(page)
  await drag(finger, {x: 120, y: 460}, 0, 300, 10)
  assert.deepEqual(await finish(page), ['bottom right', 'top left'])

  // 修改签名 kept the earlier stroke, but this starts from an empty pad, so only the new quarter may
  // have ink.
  await press(page, '重新签名')
  await surfaceReady(page)
  await drag(finger, {x: 120, y: 80}, 0, 300, 10)
  assert.deepEqual(await finish(page), ['bottom left'])

  // Turned into a smaller window, what is there stays whole, and what follows is upright.
  await press(page, '重新签名')
  await surfaceReady(page)
  await drag(finger, {x: 120, y: 460}, 0, 300, 10)
  await page.setViewportSize({width: 640, height: 360})
  await page.frameLocator('iframe[srcdoc]').locator('canvas[width="640"]').waitFor()
  // The window is now wider than high, so the page's own directions hold: x from 40 to 240 is left
  // of 320, and y 80 is above 180.
  await drag(finger, {x: 40, y: 80}, 200, 0, 10)
  assert.deepEqual(await finish(page), ['bottom right', 'top left'])
  await page.setViewportSize({width: 390, height: 844})
  await page.getByText('已签 4 次').waitFor()
}

async function webPages(page: Page) {
  await turn(page, 'setNetwork', false)
  await press(page, '功能说明')
  await page.getByText('网络不可用').waitFor()
  await turn(page, 'setNetwork', true)
  await page.frameLocator('iframe[src*="help"]').getByText('门店订货单').waitFor()
  await page.getByText('加载中...').waitFor({state: 'detached'})
  await turn(page, 'pressBack')

  for (const [name, text] of Object.entries({不存在的网页: '页面加载失败', 不是网页: '无法打开这个地址'})) {
    await press(page, name)
    await page.getByText(text).waitFor()
    await turn(page, 'pressBack')
  }
}

async function maps(page: Page) {
  // The & and the # would cut the address short if it went into a link unescaped, so the map page
  // must show it whole.
  const address = '杭州市西湖区文三路 90 号 A&B 座 #102'
  await page.getByRole('button', {name: '去这里'}).first().click()
  // The wait for the new page starts together with the press, since a page that opened before
  // anybody waited would be missed.
  const [download] = await Promise.all([page.context().waitForEvent('page'), press(page, '百度地图')])
  await download.getByRole('heading', {name: '下载百度地图'}).waitFor()
  await download.close()
  assert.equal(await turn(page, 'clipboard'), address)
  await page.getByText('已选：BaiDu').waitFor()

  await turn(page, 'installMapApp', 'baidu', true)
  await page.getByRole('button', {name: '去这里'}).first().click()
  await press(page, '百度地图')
  await page.getByText(`content: ${address}`).waitFor()
}

export default {
  name: 'signing sideways by mouse and finger; a web page that fails and comes; a place handed to a map app',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitSign')
    await signing(page)
    await webPages(page)
    await maps(page)
  },
} satisfies Journey
