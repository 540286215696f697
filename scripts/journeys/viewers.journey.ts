import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {drag, fingerOf, mouseOf, press} from './hands'
import {openAs, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

const middle = {x: 195, y: 420}

/** Waits until the picture is drawn so many times as wide as the phone. */
const zoomedTo = (page: Page, number: number, scale: number) =>
  page.waitForFunction(
    ([name, width]) => document.querySelector(`[aria-label="${name}"] img`)?.getBoundingClientRect().width === width,
    [`第 ${number} 张图片`, 390 * scale],
  )

async function spreadFingers(page: Page) {
  const session = await page.context().newCDPSession(page)
  const fingers = (apart: number) => [-apart, apart].map((dx, id) => ({...middle, x: middle.x + dx, id}))
  await session.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: fingers(10)})
  for (const apart of [15, 20, 60, 180])
    await session.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: fingers(apart)})
  await session.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

async function gallery(page: Page) {
  const [mouse, finger] = [mouseOf(page), await fingerOf(page)]
  const {press: ask} = await openTestPage(page)
  await ask('preview')
  await page.getByRole('button', {name: '第 2 张图片'}).hover()
  await page.mouse.dblclick(middle.x, middle.y)
  await zoomedTo(page, 2, 2.5)
  // The first drag only moves the zoomed picture; the second gets past its edge.
  await drag(mouse, middle, -180, 0)
  await page.getByText('2 / 4').waitFor()
  await drag(finger, middle, -190, 0)
  await page.getByText('3 / 4').waitFor()
  await page.getByRole('button', {name: '第 3 张图片'}).hover()
  await spreadFingers(page)
  await zoomedTo(page, 3, 5)

  await finger.down(middle)
  await page.getByText('保存到相册').waitFor()
  await finger.up()
  await page.getByText('保存到相册').click()
  await page.getByText('图片已经成功保存到相册').waitFor()
  await page.getByRole('button', {name: '第 3 张图片'}).hover()
  await page.touchscreen.tap(middle.x, middle.y)
  await page.getByText('3 / 4').waitFor({state: 'detached'})

  await ask('preview')
  await page.getByRole('button', {name: '第 2 张图片'}).hover()
  await drag(finger, middle, 0, 200)
  await page.getByText('2 / 4').waitFor({state: 'detached'})
  await turn(page, 'pressBack')
}

async function attachments(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitFiles')
  await press(page, '1 号货架.png')
  // Twice the key is a double tap at no place.
  await page.getByRole('button', {name: '第 1 张图片', exact: true}).evaluate(picture => {
    for (const type of ['keydown', 'keyup', 'keydown', 'keyup'])
      picture.dispatchEvent(new KeyboardEvent(type, {key: 'Enter', bubbles: true}))
  })
  await zoomedTo(page, 1, 2.5)
  await press(page, '关闭')

  await press(page, '巡店录像.mp4')
  const video = page.frameLocator('iframe[src$=".mp4"]').locator('video')
  await video.evaluate((player: HTMLVideoElement) => player.play())
  await press(page, '关闭')

  await turn(page, 'setNetwork', false)
  await press(page, '食品安全管理规范.pdf')
  await page.getByRole('dialog').getByText('恢复后将自动加载').waitFor()
  await turn(page, 'setNetwork', true)
  await page.getByRole('img', {name: '第 1 页'}).waitFor()
  await press(page, '关闭')

  // The fourth picture is missing.
  for (let turns = 0; turns < 3; turns++) await press(page, '换一张')
  await page.getByText('未上传').nth(1).waitFor()
  await press(page, '换一张')
  assert.equal(await page.getByText('未上传').count(), 1)
}

export default {
  name: 'Pictures are paged, zoomed and saved by mouse and finger, and attachments open',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await gallery(page)
    await attachments(page)
  },
} satisfies Journey
