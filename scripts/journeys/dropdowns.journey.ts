/*
 * Opens dropdowns, measures their distance from the trigger and closes them in different ways. The
 * page numbers its reports, which shows both that a double press reports once and that shade and
 * back button report nothing. Ticks and report numbers carry over from step to step, so the order
 * matters.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openAs, turn} from './person'
import type {Journey} from './types'

/** Gives how far the panel stands from its trigger, on that side. */
async function open(page: Page, name: string, side: 'above' | 'below') {
  // The name is the trigger's present label: after a choice the sorting dropdown is found as 金额最高.
  const trigger = page.getByRole('button', {name})
  const panel = page.getByRole('dialog')
  await trigger.tap()
  // Hovering waits until the panel has stopped moving; measured earlier, its box could be that of
  // a moment in the animation.
  await panel.hover()
  const [from, box] = [await trigger.boundingBox(), await panel.boundingBox()]
  assert.ok(from && box)
  // Above, the gap lies between the panel's bottom and the trigger's top: with a trigger at y 700
  // and a panel at y 300 that is 400 high, 700 - 300 - 400 = 0.
  return Math.round(Math.abs(side === 'above' ? from.y - box.y - box.height : box.y - from.y - from.height))
}

const closed = (page: Page) => page.getByRole('dialog').waitFor({state: 'detached'})

export default {
  name: 'dropdowns: open against their trigger, upwards when it stands low; the shade reports nothing',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitDropdowns')

    assert.equal(await open(page, '订单状态', 'above'), 0)
    await page.getByRole('checkbox', {name: '待收货'}).tap()
    await page.touchscreen.tap(200, 835)
    await closed(page)
    // The shade closes the panel without a report, yet the tick is kept: the report after the next
    // opening names both states.
    await page.getByText('还没有选择').waitFor()

    await open(page, '订单状态', 'above')
    await page.getByRole('checkbox', {name: '待审核'}).click()
    await page.getByRole('button', {name: '确定'}).dblclick()
    await page.getByText('第 1 次：["待收货","待审核"]').waitFor()
    await closed(page)

    assert.equal(await open(page, '最新下单', 'below'), 0)
    await page.getByRole('radio', {name: '金额最高'}).dblclick()
    await page.getByText('第 2 次："金额最高"').waitFor()
    await closed(page)

    await open(page, '金额最高', 'below')
    await turn(page, 'pressBack')
    await closed(page)
    // Still the second report, so the back button has closed the panel and reported nothing.
    await page.getByText('第 2 次').waitFor()

    // Android shrinks the window for its keyboard.
    await open(page, '门店', 'below')
    await page.setViewportSize({width: 390, height: 520})
    await page.getByRole('checkbox', {name: '深圳福田中心店'}).tap()

    // The panel is still open here; going to another page must take it along.
    await turn(page, 'openRoute', 'RemoteAppBase.KitChecks')
    await closed(page)
  },
} satisfies Journey
