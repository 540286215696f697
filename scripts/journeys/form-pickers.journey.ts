/*
 * Fills a form from a sheet and from a page of colleagues, then sets a filter panel and checks the
 * lines it hands over. Both halves use the same page and the same tick helper, which counts
 * checkboxes by their place in the document, so a list has to be on show before it is used.
 */
import assert from 'node:assert/strict'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'a form takes a name from a sheet and colleagues from their page; a filter panel hands over what was chosen',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const tick = (place: number) => page.getByRole('checkbox').nth(place).tap()

    await turn(page, 'openRoute', 'RemoteAppBase.KitFormPickers')
    await button(page, '退货原因：请选择').tap()
    // The second tap of a double one would open the field beneath.
    await page.getByText('临期').hover()
    // Measured after the hover, which waits until the row has stopped moving. The double click
    // goes to a fixed point, so its second half hits whatever is there once the sheet reacts to
    // the first.
    const row = await page.getByText('临期').boundingBox()
    await page.mouse.dblclick(200, (row?.y ?? 0) + 10)
    await button(page, '退货原因：临期').waitFor()
    // No cancel button means that the second click has not opened the sheet again.
    assert.equal(await page.getByText('取消').count(), 0)

    await button(page, '抄送同事：请选择').click()
    await page.getByText('· 店长').first().waitFor()
    await tick(0)
    await tick(1)
    await button(page, /^确定/).click()
    await button(page, /^抄送同事：.+,.+/).waitFor()
    await button(page, '清除').tap()
    await button(page, '抄送同事：请选择').tap()
    await page.getByText('· 店长').first().waitFor()
    // Clearing the field must also clear the ticks that the page of colleagues starts with.
    assert.equal(await page.getByRole('checkbox', {checked: true}).count(), 0)

    await turn(page, 'openRoute', 'RemoteAppBase.KitFilterPanels')
    await button(page, '单据条件').tap()
    for (const name of ['本月', '已审核', '统配', '自提', '选择']) await button(page, name).tap()
    await page.getByRole('checkbox', {name: /店/}).first().waitFor()
    await tick(0)
    await tick(1)
    await button(page, /^确定/).tap()
    // The group's third button appears once the ticked stores have arrived in the panel;
    // confirming earlier could leave them out.
    await page.getByRole('group', {name: '门店', exact: true}).getByRole('button').nth(2).waitFor()
    await button(page, '确定').tap()
    for (const line of [
      /时间范围：.+-01 00:00:00 至 .+ 23:59:59/,
      '单据状态：已审核',
      '配送方式：统配、自提',
      /^门店：.+、.+/,
    ])
      await page.getByText(line).waitFor()
  },
} satisfies Journey
