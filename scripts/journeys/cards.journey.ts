/*
 * Checks cards, figures and the navigation bar in one session, mostly by where things lie and
 * which element takes a press. Positions come from bounding boxes, so overlaps are found by
 * arithmetic and not by comparing pictures. Each part opens its own route and needs nothing from
 * the one before.
 */
import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

const told = (page: Page, text: string) => page.getByRole('alert').getByText(text)

/**
 * Adds the right edge and the vertical middle to the box. An element that isn't visible has no box
 * and fails here.
 */
async function boxOf(element: Locator) {
  const box = await element.boundingBox()
  assert.ok(box)
  return {...box, right: box.x + box.width, middle: box.y + box.height / 2}
}

async function cards(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitCards')
  await page.getByRole('checkbox', {name: 'DH20260002'}).tap()
  await page.getByRole('checkbox', {name: 'DH20260002', checked: true}).waitFor()

  const grey = await boxOf(page.getByRole('checkbox', {name: 'DH20260003'}))
  // A click through the locator would wait for the box to become enabled. The bare mouse presses
  // at once, as a person can.
  await page.mouse.click(grey.x + grey.width / 2, grey.middle)
  assert.equal(await told(page, '打开单据').count(), 0, 'the card took the press on its disabled box')
  // The same card does open when its title is pressed, so the zero above isn't owed to a card that
  // never reacts.
  await page.getByText('DH20260003').click()
  await told(page, '打开单据').waitFor()

  await button(page, '最长').click()
  for (const kind of ['Card', 'CardNew', 'TamoCard']) {
    await button(page, kind).click()
    const texts = page.getByText(/^一家名字/)
    // Sorted by their left edges, as the order in the document needn't be the order on the screen.
    const [left, right] = [await boxOf(texts.nth(0)), await boxOf(texts.nth(1))].sort((a, b) => a.x - b.x)
    // Texts may share a column if the right one ends before the left one begins: with a state from
    // y 10 to 30 and a title from y 34, 30 <= 34 holds.
    const above = right.y + right.height <= left.y
    assert.ok(left.right <= right.x || above, `the title of ${kind} runs under its state`)
  }
}

async function figures(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitFigures')
  // There, back and there again, before the digits have come to rest.
  await button(page, '换一天').click({clickCount: 3, delay: 40})
  // An odd number of presses ends on the other day, whose figures must be the ones that stay.
  await page.getByRole('link').filter({hasText: '毛利率-0.5%'}).waitFor()
  await page.getByRole('link').filter({hasText: '123.46'}).waitFor()

  await button(page, '销售额说明').tap()
  await button(page, '我知道了').tap()
  await page.getByText('不含退款').waitFor({state: 'detached'})
}

async function bar(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitNavigation')
  // The press lands two pixels from the button's left edge, so the area that reacts must reach
  // that far.
  await button(page, '关闭').click({position: {x: 2, y: 10}})
  await told(page, '已关闭').waitFor()
  const title = await boxOf(page.getByText(/^特别长的标题/).first())
  assert.ok((await boxOf(button(page, '关闭'))).right <= title.x, 'the title runs under the left side')
}

export default {
  name: 'cards, figures and the navigation bar: presses within presses, long titles, rolling digits',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await cards(page)
    await figures(page)
    await bar(page)
  },
} satisfies Journey
