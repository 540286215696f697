/*
 * Checks movement on three screens: an underline that follows its tab, tabs that follow the
 * scrolled sections, and rows dragged to another place. Positions are measured in the browser and
 * compared with each other, so sizes needn't be known. One finger is made at the start and shared
 * by the steps that need it, while the rows are also moved by the mouse.
 */
import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {drag, fingerOf, type Hand, mouseOf, slide} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

async function centre(thing: Locator) {
  // A trial hover brings the thing into view and waits until it holds still, so the box isn't
  // measured in the middle of a movement.
  await thing.hover({trial: true})
  const box = await thing.boundingBox()
  assert.ok(box)
  return {x: box.x + box.width / 2, y: box.y + box.height / 2}
}

async function underlined(page: Page, name: string) {
  const tab = await page.getByRole('tab', {name, selected: true}).first().elementHandle()
  await page.waitForFunction(tab => {
    // The line is the last child beside the tabs. Centres are compared because the widths may
    // differ: a tab at 100 that is 60 wide and a line at 120 that is 20 wide both have theirs at
    // 130.
    const [own, line] = [tab, tab?.parentElement?.lastElementChild].map(part => part?.getBoundingClientRect())
    return own && line && Math.abs(own.x + own.width / 2 - line.x - line.width / 2) < 1.5
  }, tab)
}

async function movedTabs(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitTabs')
  await page.getByRole('tab', {name: '待审核'}).first().click()
  await page.getByRole('button', {name: '倒序'}).click()
  await underlined(page, '待审核')
}

async function anchors(page: Page, finger: Hand) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitAnchors')
  // The sections below only move, which a browser doesn't tell.
  await page.getByRole('button', {name: '收起'}).first().click()
  await page.getByText('门店订货').waitFor({state: 'detached'})
  await page.getByRole('tab', {name: '其他'}).click()
  await page.waitForTimeout(1200)
  await underlined(page, '其他')

  await drag(finger, {x: 150, y: 200}, 0, 600)
  await underlined(page, '订货')
  await page.mouse.move(150, 400)
  await page.mouse.wheel(0, 150)
  await underlined(page, '库存')
}

async function rows(page: Page, hands: Hand[]) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitDragging')
  await page.getByRole('tab', {name: '一百个'}).click()
  const all = page.getByText(/^\d+ 号货架$/)
  const red = (count: number) =>
    page.waitForFunction(
      count =>
        [...document.querySelectorAll('[role=button]')].filter(
          row => getComputedStyle(row).backgroundColor === 'rgb(255, 0, 0)',
        ).length === count,
      count,
    )
  // Measured once for both hands, which works only as long as the list doesn't scroll and the rows
  // keep their places.
  const [top, fifth] = [await centre(all.nth(1)), await centre(all.nth(4))]
  for (const hand of hands) {
    await hand.down(fifth)
    await red(1)
    await hand.up()
    await red(0)

    // Read anew for each hand, since the one before has changed the order. If the first makes a,
    // b, c, d, e into a, e, b, c, d, the second must make that a, d, e, b, c.
    const [a, b, c, d, e] = await all.allTextContents()
    await hand.down(fifth)
    // The row has to be red, and so picked up, before it is slid.
    await red(1)
    await slide(hand, fifth, 0, top.y - fifth.y)
    await hand.up()
    await red(0)
    assert.deepEqual((await all.allTextContents()).slice(0, 5), [a, e, b, c, d])
    assert.deepEqual(await centre(all.nth(1)), top, 'the list has scrolled along, or the row lies beside its place')
  }
}

export default {
  name: 'tabs and dragging: the underline, anchored sections, rows moved by mouse and by finger',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const finger = await fingerOf(page)
    await movedTabs(page)
    await anchors(page, finger)
    await rows(page, [mouseOf(page), finger])
  },
} satisfies Journey
