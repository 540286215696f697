/*
 * Drives one filter panel through its number field, slider, date range and selection screens, and
 * reads each outcome from lines such as "margin：[30,70]" that the page shows after confirming. The
 * four parts share one page and run in a fixed order; each opens the panel with "筛选" and ends in
 * confirm. Values outlast a part, so the slider's first move counts on a margin that nobody has
 * touched yet.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {button, fingerOf, type Hand, mouseOf, press, slide} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

const group = (page: Page, name: string) => page.getByRole('group', {name, exact: true})
/**
 * The reset button stands for the whole panel: once it is hidden, the panel is closed or covered
 * by another screen.
 */
const gone = (page: Page) => button(page, '重置').waitFor({state: 'hidden'})

/** "确定", and what the page then shows. */
async function confirm(page: Page, ...lines: (string | RegExp)[]) {
  await press(page, '确定')
  await gone(page)
  for (const line of lines) await page.getByText(line).waitFor()
}

async function numbers(page: Page) {
  const low = page.getByPlaceholder('最低')
  await press(page, '筛选')
  await low.pressSequentially('12.5')
  await confirm(page, 'amount：[12.5,null]', 'date：不限')

  await press(page, '筛选')
  await low.fill('99')
  await press(page, '关闭')
  await gone(page)
  await press(page, '筛选')
  // The 99 was typed but left with "关闭", so the reopened field must be back at the confirmed 12.5.
  assert.equal(await low.inputValue(), '12.5')

  await low.fill('7')
  // Two values have to go here: the confirmed 12.5 and the 7 that was typed but not confirmed.
  await press(page, '重置')
  await confirm(page, 'amount：不限')
}

async function slider(page: Page) {
  // Taken by its outer half, which stands out of the track, and moved with a hand that is not steady.
  const move = async (hand: Hand, thumb: '下限' | '上限', dx: number) => {
    const knob = page.getByRole('slider', {name: thumb})
    await button(page, '0-20%').hover()
    const box = await knob.boundingBox()
    assert.ok(box)
    // Starts 6 pixels off the centre, on the side away from the movement: left of it for dx 106,
    // right of it for -106.
    const from = {x: box.x + box.width / 2 - 6 * Math.sign(dx), y: box.y + box.height / 2}
    await hand.down(from)
    await slide(hand, from, dx, -20)
    // After a finger that leaves in motion, Chromium takes the next tap for stopping a fling.
    await page.waitForTimeout(200)
    await hand.up()
  }
  await press(page, '筛选')
  // 106 pixels are worth 30 points: the lower thumb goes from 0 to 30, the upper one from 100 to
  // 70.
  await move(await fingerOf(page), '下限', 106)
  await move(mouseOf(page), '上限', -106)
  await confirm(page, 'margin：[30,70]')

  await press(page, '筛选')
  await press(page, '80-100%')
  await page.getByText('毛利率 80-100').waitFor()
  await confirm(page, 'margin：[80,100]')

  // Thumbs that have met can be parted in both directions.
  await press(page, '筛选')
  // From 80 this is more than the 20 points that are left, so the thumb stops where the upper one
  // stands, at 100.
  await move(mouseOf(page), '下限', 80)
  await page.getByText('毛利率 100-100').waitFor()
  await move(mouseOf(page), '下限', -106)
  await confirm(page, 'margin：[70,100]')
}

async function customRange(page: Page) {
  await press(page, '筛选')
  await press(page, '自定义')
  const year = new Date().getFullYear() - 1
  await page.getByRole('option', {name: `${year}年`}).tap()
  await page.getByRole('tab', {name: `${year}-`, selected: true}).waitFor()
  await press(page, '确定')
  // The picker and the panel both have a "确定" and press takes the last one, so the picker must be
  // gone before confirm runs.
  await button(page, '取消').waitFor({state: 'hidden'})
  await confirm(page, new RegExp(`date：\\["${year}-\\S+ 00:00:00","\\S+ 23:59:59"]`))
}

async function selectionScreens(page: Page) {
  const open = async (name: string, title: string) => {
    await group(page, name).getByRole('button').tap()
    await page.getByText(title, {exact: true}).waitFor()
    // Until the panel is out of sight, a "确定" or "返回" meant for the new screen could reach the
    // wrong one.
    await gone(page)
  }
  await press(page, '筛选')
  await press(page, '自提')
  await open('门店', '选择门店')
  await press(page, '返回')

  await open('门店', '选择门店')
  await page.getByRole('checkbox', {name: '深圳福田中心店'}).tap()
  await press(page, '确定')
  await button(group(page, '门店'), '深圳福田中心店').waitFor()

  await open('供应商', '选择供应商')
  await press(page, '华南果业')
  await press(page, '嘉禾粮油')
  await press(page, '选好了')
  await button(page, '多个选项 2').waitFor()

  await open('采购员', '选择采购员')
  await page.getByRole('checkbox').nth(1).tap()
  await press(page, '确定')
  await button(page, '已选 1').waitFor()
  // One line per screen: a single buyer and store, two suppliers, and the delivery chip pressed
  // before the first screen opened.
  await confirm(page, 'buyer：[30002]', 'stores：[2002]', 'suppliers：[0,2]', 'delivery：["自提"]')
}

export default {
  name: 'filter: numbers, slider, a custom range, selection screens',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitFilter')
    await numbers(page)
    await slider(page)
    await customRange(page)
    await selectionScreens(page)
  },
} satisfies Journey
