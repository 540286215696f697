/*
 * Scrolls through a goods browser whose second page fails once, then cuts the network, then works
 * the panel of chips. A route handler sits between page and service; it notes the page numbers
 * asked for and orders the failure at the right moment, so it has to be in place before the
 * browser opens.
 */
import assert from 'node:assert/strict'
import {goods} from '../../backend/seed/goods'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

const drinks = goods.filter(({group_id}) => group_id === 1)

export default {
  name: 'goods browser: no network, a page that fails, the panel of chips',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const text = (words: string) => page.getByText(words, {exact: true})
    async function scrollTo(words: string) {
      await page.mouse.move(250, 500)
      // The list draws its rows as they come near, so this turns the wheel until the words exist,
      // for at most 100 × 300 = 30000 pixels. The wait below fails if they never came.
      for (let turns = 0; turns < 100 && !(await text(words).count()); turns++) await page.mouse.wheel(0, 300)
      await text(words).waitFor()
    }

    const asked: number[] = []
    await page.route('**/qel.erp.item.short.page', route => {
      const {page_number} = route.request().postDataJSON()
      // Looks at the list before adding to it: the first request for page 2 finds no 2 and fails,
      // the repeated one finds it and goes through.
      if (page_number === 2 && !asked.includes(2)) host.services.fail({path: 'item.short', code: 9, msg: '正在维护'})
      if (page_number) asked.push(page_number)
      return route.continue()
    })
    await turn(page, 'openRoute', 'RemoteAppBase.KitGoods')
    await text('全部(4000)').waitFor()
    await scrollTo('正在维护')
    // The twentieth drink must stay in place beside the error; the twenty-first arrives after the
    // retry.
    await text(drinks[19].name).waitFor()
    await button(page, '重试').click()
    await scrollTo(drinks[20].name)
    // Compares three entries, as scrolling on may already have asked for page 3.
    assert.deepEqual(asked.slice(0, 3), [1, 2, 2])

    await turn(page, 'setNetwork', false)
    await button(page, '按品牌').tap()
    await text('网络不可用，恢复后将自动加载').waitFor()
    await turn(page, 'setNetwork', true)
    // Nothing is pressed between the network's return and this line: the list has to load by
    // itself.
    await text('全部(4000)').waitFor()

    const panel = page.getByRole('dialog')
    // The second click of the pair must not choose a chip in the panel that the first has opened.
    await button(page, '展开分类').dblclick()
    await panel.getByRole('radio', {name: '全部(4000)', checked: true}).waitFor()
    await panel.getByRole('radio', {name: '田源'}).tap()
    await panel.waitFor({state: 'detached'})
    await text('田源乌龙茶 500ml').waitFor()
    // Far along the row, so it is only drawn when the row has moved there.
    await page.getByRole('radio', {name: '田源', checked: true}).waitFor()
    // Choosing the category anew drops the brand and goes back to all of its goods.
    await text('饮料').tap()
    await page.getByRole('radio', {name: '全部(4000)', checked: true}).waitFor()
    // What stands beside the panel stays in use.
    await button(page, '展开分类').tap()
    await panel.waitFor()
    await text('生鲜').tap()
    await page.getByRole('radio', {name: '全部(2000)'}).first().waitFor()
  },
} satisfies Journey
