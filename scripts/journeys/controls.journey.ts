/*
 * Types into number fields and steps them, then switches tab views by press, mouse and finger. The
 * tab page lists its changes in one line, which is compared in full, so an unwanted change shows
 * up at the next comparison. The steps therefore build on each other and can't be reordered.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {drag, fingerOf, mouseOf} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

async function numbers(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitNumbers')
  const amount = page.getByLabel('金额', {exact: true})
  const stepper = page.getByRole('group', {name: '散称'})
  await amount.fill('')
  // Filling also leaves the focus in this field, and the typing that follows goes there.
  await stepper.getByRole('textbox').fill('')
  await page.keyboard.type('07.5kg')
  // The press takes the focus: the field is formatted first, and stepped then.
  await stepper.getByRole('button', {name: '增加'}).dblclick()
  // The typed text counts as 7.5, without its leading zero and its letters. Two steps make 9.5,
  // shown with three decimals, and one step down makes 8.5.
  await stepper.locator('input[value="9.500"]').waitFor()
  await stepper.getByRole('button', {name: '减少'}).tap()
  await stepper.locator('input[value="8.500"]').waitFor()
  // A field that was emptied stays empty and doesn't turn into a zero.
  assert.equal(await amount.inputValue(), '')
}

async function tabViews(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitTabViews')
  const changes = (titles: string) => page.getByText(`最近切换：${titles}`, {exact: true}).waitFor()
  const finger = await fingerOf(page)
  // The upper view doesn't follow a swipe.
  await drag(finger, {x: 340, y: 300}, -300, 0)
  // Nor does the browser, by going back.
  await drag(finger, {x: 60, y: 300}, 300, 0, 15)
  await page.getByRole('tab', {name: '已完成'}).first().tap()
  // Only the press is listed, so neither of the two swipes before it has changed a tab.
  await changes('已完成')

  await drag(mouseOf(page), {x: 340, y: 780}, -300, 0)
  await changes('已完成、待收货')
  // The lower view follows both hands: the mouse went one tab on, the finger now goes two tabs'
  // worth of history further, back to the one before.
  await drag(finger, {x: 40, y: 780}, 300, 0)
  await changes('已完成、待收货、待审核')

  // Fewer tabs than the chosen one's place.
  await page.getByRole('button', {name: '两个'}).click()
  await page.getByRole('tab', {name: '加盟合作门店', selected: true}).waitFor()
  await changes('已完成、待收货、待审核、加盟合作门店')
}

export default {
  name: 'controls: numbers typed and stepped, tab views pressed and swiped',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await numbers(page)
    await tabViews(page)
  },
} satisfies Journey
