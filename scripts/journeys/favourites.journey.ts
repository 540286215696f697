/*
 * Rearranges the favourites on the workbench with mouse and finger, and follows what happens to
 * the order when saving fails, the list is full or the network is gone. Tiles are found by their
 * place, and their badges tell which one stands there. Each part starts from the order that the
 * previous one left. At the end a second, empty phone signs in to see what the service has really
 * kept.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {button, drag, fingerOf, type Hand, mouseOf, slide} from './hands'
import {signIn, turn} from './person'
import type {Journey} from './types'

/** Those of the workbench's card; the home's is out of sight. */
const badgesOf = (page: Page) => page.getByRole('button', {name: /^移除/}).and(page.locator('[tabindex="-1"] *'))

const edit = (page: Page) => button(page, '编辑我的常用').click()

/**
 * At each place the badge must also be the one with the expected name, and the wait allows for the
 * tiles to settle.
 */
async function beginsWith(page: Page, ...names: string[]) {
  for (const [place, name] of names.entries())
    await badgesOf(page)
      .nth(place)
      .and(button(page, `移除${name}`))
      .waitFor()
}

export default {
  name: 'the favourites: added, dragged by mouse and finger, kept, and safe from a failing service',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const [mouse, finger] = [mouseOf(page), await fingerOf(page)]
    const tile = (place: number) => badgesOf(page).nth(place).locator('../../..')
    const pointOf = async (place: number) => {
      const box = await tile(place).boundingBox()
      assert(box)
      return {x: box.x + 30, y: box.y + 45}
    }
    const move = async (hand: Hand, from: number, to: number) => {
      // Brings the tiles into view before anything is measured, since scrolling afterwards would
      // make both points wrong.
      await tile(0).hover()
      const [start, end] = [await pointOf(from), await pointOf(to)]
      await hand.down(start)
      // Holds on to the element itself, because a place may belong to another tile once the order
      // changes. The slide begins only when the style shows that this tile has been lifted.
      const held = await tile(from).elementHandle()
      await page.waitForFunction(tile => getComputedStyle(tile as Element).zIndex === '1', held)
      await slide(hand, start, end.x - start.x, end.y - start.y)
      await Promise.all([page.waitForResponse(/batchsave/), hand.up()])
      // Compares the target's height on the screen before and after, which would differ if the
      // drag had scrolled the page.
      assert.equal((await pointOf(to)).y, end.y, 'the page has stood still')
    }

    await signIn(page, 'lina')
    await edit(page)
    await button(page, '添加采购订单').waitFor()
    await move(mouse, 2, 0)
    await beginsWith(page, '库存查询', '门店补货', '采购收货单')
    await move(finger, 5, 1)
    await beginsWith(page, '库存查询', '任务待办', '门店补货')

    host.services.fail({path: 'batchsave', status: 503})
    await move(finger, 1, 0)
    await page.getByText('系统正在进行维护').waitFor()
    // The save was refused, so the tile must go back to where it was.
    await beginsWith(page, '库存查询', '任务待办', '门店补货')

    // Five at once, to the eight that are there.
    await page
      .getByRole('button', {name: /^添加/})
      .evaluateAll(all => all.slice(0, 5).map(badge => (badge as HTMLElement).click()))
    await page.getByText('我的常用最多只能添加12个！').waitFor()
    await button(page, '移除任务待办').click()
    await beginsWith(page, '库存查询', '门店补货')
    // Eight and five would make 13. The list stops at 12, and one removal leaves 11.
    assert.equal(await badgesOf(page).count(), 11)

    // Without holding first, the same movement must scroll the page and not lift a tile. Of the
    // 120 pixels moved, more than 80 have to arrive.
    for (const hand of [mouse, finger]) {
      await tile(0).evaluate(first => first.scrollIntoView({block: 'end'}))
      const before = await pointOf(9)
      await drag(hand, before, 0, -120, 3)
      const moved = await tile(9).elementHandle()
      await page.waitForFunction(([tile, y]) => (tile as Element).getBoundingClientRect().y < Number(y) - 80, [
        moved,
        before.y,
      ] as const)
    }

    await turn(page, 'setNetwork', false)
    // Offline, the order has to come from what the phone has stored.
    await page.reload()
    await page.getByText('工作台', {exact: true}).click()
    await edit(page)
    await beginsWith(page, '库存查询', '门店补货')
    await button(page, '移除库存查询').click()
    await page.getByText('无法连接服务').last().waitFor()

    // This phone has stored nothing, so its order comes from the service. The tile removed offline
    // is still there.
    const second = await openApp(browser, host.url)
    await signIn(second, 'lina')
    await edit(second)
    await beginsWith(second, '库存查询', '门店补货')
  },
} satisfies Journey
