/*
 * Works through one list page as a person would, and judges it by the rows it shows and by the
 * bodies of the requests it posts. The settings pile up: search word, filter, sorting and category
 * are set one after the other and then read together from a single request. Dates and a template
 * follow on the same page, so later steps start from what earlier ones left.
 */
import assert from 'node:assert/strict'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'list page: search, filter, sorting, the last category, dates and a template all reach its pages',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const chip = (name: string) => page.getByRole('radio', {name, exact: true})
    const text = (words: string) => page.getByText(words, {exact: true}).last()
    const first = (name: string) => page.getByRole('listitem').first().filter({hasText: name}).waitFor()
    // Call this before the action that sends the request, since it sees only requests that start
    // afterwards.
    const asked = (part: string) => page.waitForRequest(request => Boolean(request.postData()?.includes(part)))
    const closed = () => page.getByRole('dialog').waitFor({state: 'detached'})

    await turn(page, 'openRoute', 'RemoteAppBase.KitListPage')
    await first('乌龙茶')

    await page.getByPlaceholder('商品名称').fill('牛奶')
    await button(page, /^筛选/).tap()
    await chip('9%').tap()
    await page.getByPlaceholder('不低于').fill('100')
    await button(page, '确定').dblclick()
    await closed()
    // The 2 stands for the tax rate and the minimum price; the search word is not counted.
    assert.equal(await button(page, /^筛选/).innerText(), '筛选\n2')
    await button(page, '排序').click()
    await chip('单价最低').click()
    await closed()

    // Set before the quick run of taps, so that their requests meet the delay. The category tapped
    // last has to win, which is why the request read below must carry [2] alone.
    host.services.fail({paged: true, delay: 400, times: 2})
    for (const name of ['休闲零食', '生鲜', '粮油调味', '日用百货', '乳品烘焙']) await text(name).tap()
    await first('牛奶')
    // Pages count from 0, so this is the second one, asked for by the scrolling below.
    const second = asked('"page_number":1')
    await page.getByRole('listitem').first().hover()
    await page.mouse.wheel(0, 2000)
    const {keyword, tax_rates, min_price, category_ids, orders} = (await second).postDataJSON()
    assert.deepEqual([keyword, tax_rates, min_price, category_ids], ['牛奶', [9], '100', [2]])
    assert.deepEqual(orders, [{property: 'price', direction: 'ASC'}])

    await button(page, '创建时间').tap()
    await chip('上月').tap()
    await button(page, '重置').tap()
    assert.equal(await page.getByRole('dialog').getByRole('radio', {checked: true}).count(), 0)
    // The date goes out as soon as it is chosen: the request is awaited before the confirming tap.
    await Promise.all([asked('create_date'), chip('今日').tap()])
    await button(page, '确定').tap()
    await closed()

    await Promise.all([asked('"max_price":"100"'), button(page, '百元以内').tap()])
    // Were the template added to the tax rate and the minimum price, this would say 3.
    assert.equal(await button(page, /^筛选/).innerText(), '筛选\n1')
  },
} satisfies Journey
