import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {drag, fingerOf, mouseOf, press, slide} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

const inMiddle = (within: Page | Locator, name: string) =>
  within.getByRole('option', {name, exact: true, selected: true}).waitFor()

async function middleOf(wheel: Locator) {
  await wheel.hover()
  const box = await wheel.boundingBox()
  assert.ok(box)
  return {x: box.x + box.width / 2, y: box.y + box.height / 2}
}

/** A finger that goes up so far, and stands still before it lifts. */
async function dragUp(page: Page, wheel: Locator, distance: number) {
  const middle = await middleOf(wheel)
  const finger = await fingerOf(page)
  await finger.down(middle)
  await slide(finger, middle, 0, -distance, 10)
  await page.waitForTimeout(200)
  await finger.up()
}

async function throwing(page: Page) {
  const wheel = page.getByTestId('wheel').first()
  const restsOnARow = async (reports: number) => {
    const note = await page.getByText(`停下 ${reports} 次`).innerText()
    const shelf = Number(note.match(/(\d+) 号/)?.[1])
    const offset = await wheel.evaluate(node => node.scrollTop)
    assert.ok(Math.abs(offset - (shelf - 1) * 30) <= 1, `${note}, but it rests at ${offset}`)
  }
  await drag(mouseOf(page), await middleOf(wheel), 0, -60, 3)
  await restsOnARow(1)

  // So far that the row under the finger is no longer drawn.
  await dragUp(page, wheel, 350)
  await restsOnARow(2)

  await press(page, '回到第一个')
  await page.getByText('停下 3 次：1 号货架').waitFor()
}

async function monthSheet(page: Page) {
  await press(page, '选择月份')
  await inMiddle(page, '2022年')
  await inMiddle(page, '3月')
  await page.getByTestId('wheel').last().press('ArrowDown')
  await inMiddle(page, '4月')
  await page.getByRole('option', {name: '5月'}).tap()
  await inMiddle(page, '5月')
  await press(page, '确定')
  await page.getByText('月份：2022-05').waitFor()
}

async function drums(page: Page) {
  await press(page, '选择地区')
  const panel = page.getByRole('dialog')
  await inMiddle(panel, '宁波')
  await dragUp(page, panel.getByTestId('wheel').first(), 44)
  await inMiddle(panel, '乌鲁木齐')
  await press(page, '确定')
  await page.getByText('地区：新疆 乌鲁木齐').waitFor()
}

async function range(page: Page) {
  await turn(page, 'openRoute', 'tamoDatePicker', {dateArr: ['2024-03-31', '2024-03-31']})
  // People see the page first. In a browser, a wheel that is sent off while it is still laid out may go too far.
  await page.waitForTimeout(500)
  await page.getByRole('option', {name: '2月', exact: true}).last().click()
  await page.getByText('2024-02-29').waitFor()
  await press(page, '确定')
  await page.getByText('开始时间不能晚于结束时间').waitFor()
  await page.getByRole('option', {name: '1月', exact: true}).first().click()
  await page.getByText('2024-01-31').waitFor()
  await press(page, '确定')
  await page.getByText('2024-01-31 至 2024-02-29').last().waitFor()
}

export default {
  name: 'wheels: sent to a row as they appear, thrown and dragged, a month, drums, a range of days',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitWheels')
    await inMiddle(page, '数量不符')
    await throwing(page)
    await monthSheet(page)
    await drums(page)
    await range(page)
  },
} satisfies Journey
