import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {button, drag, fingerOf, mouseOf} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

/** Completes with the number of the row in the middle, once it is past `row` and its two halves lie level. */
async function levelAfter(page: Page, row: number) {
  // One of the two heights may lie on the line between two rows.
  const found = await page.waitForFunction(`[420, 430].map(y => {
    const [left, right] = [0, 102].map(x => document.elementFromPoint(x, y).parentElement)
    const number = Number(/test(\\d+)/.exec(left.textContent)?.[1])
    const level = left.offsetHeight === 44 && Math.abs(left.getBoundingClientRect().y - right.getBoundingClientRect().y) < 1
    return level && number > ${row} && right.textContent.match(/火星人(\\d+)/)?.[1] == number && number
  }).find(Boolean)`)
  return Number(await found.jsonValue())
}

export default {
  name: 'the halves of a table move together under its header',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitTable')
    await page.getByText('合计', {exact: true}).last().waitFor()
    await button(page, '打开表格演示').click()

    let row = await levelAfter(page, 0)
    const corner = await button(page, '设置').boundingBox()
    for (const hand of [mouseOf(page), await fingerOf(page)]) {
      for (const x of [50, 250]) {
        await drag(hand, {x, y: 700}, 0, -400, 6)
        row = await levelAfter(page, row + 5)
        // The browser drops a swipe or a turn of the wheel that meets a finger's glide.
        for (let before = -1; before !== row; row = await levelAfter(page, 0)) {
          before = row
          await page.waitForTimeout(300)
        }
      }
    }
    await page.mouse.wheel(0, 100_000)
    await levelAfter(page, 1480)
    assert.ok((await page.getByText(/^火星人/).count()) < 60, 'rows far out of sight are drawn')

    await drag(mouseOf(page), {x: 350, y: 400}, -200, 0, 6)
    const last = await button(page, '状态').boundingBox()
    assert.ok(last && last.x < 340 && last.y === corner?.y, 'the header has not moved sideways, or not only')
    assert.deepEqual(await button(page, '设置').boundingBox(), corner)

    await button(page, '设置').click()
    await page.getByRole('switch', {name: '住址'}).tap()
    await button(page, '保存').click()
    await page.getByText('火星人1499').waitFor({state: 'detached'})
  },
} satisfies Journey
