/*
 * Takes three screens with lists in turn, on one page and with one set of services whose failures
 * are arranged just before they are needed. The first part pages, fails, retries and pulls; the
 * second searches and loses the network; the third looks at what stays mounted under another
 * screen. The parts run in a fixed order, since each opens its screen over what the one before has
 * left.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {stores} from '../../backend/seed/directories'
import {press} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

/**
 * Expected rows come from the seed itself, in its order. The paging part reads index 44, so the
 * seed needs at least 45 such names.
 */
const airports = stores.map(({store_name}) => store_name ?? '').filter(name => name.includes('机场'))

const text = (page: Page, words: string) => page.getByText(words, {exact: true}).last()

/**
 * Looks for the words before each turn of the wheel, so it stops as soon as they are mounted.
 * After 100 turns of 300 pixels it gives up, and the wait at the end reports the failure.
 */
async function scrollTo(page: Page, words: string) {
  await page.mouse.move(195, 500)
  for (let turns = 0; turns < 100 && !(await text(page, words).count()); turns++) await page.mouse.wheel(0, 300)
  await text(page, words).waitFor()
}

async function paging(page: Page, services: Services) {
  const asked: number[] = []
  // The failure is arranged when page 2 is first asked for, before that request goes on, so pages
  // 0 and 1 are untouched. On the retry page 2 is already in the list, and the request passes.
  await page.route('**/qel.erp.store.short.page', route => {
    const {page_number} = route.request().postDataJSON()
    if (page_number === 2 && !asked.includes(2)) services.fail({paged: true, code: 9, msg: '门店资料正在维护'})
    asked.push(page_number)
    return route.continue()
  })
  await turn(page, 'openRoute', 'RemoteAppBase.KitLists')
  await text(page, airports[0]).waitFor()
  await scrollTo(page, '门店资料正在维护')
  assert.equal(await page.getByText('门店资料正在维护').count(), 1, 'the failure is told twice')
  await press(page, '重试')
  await text(page, '已加载全部').waitFor()
  await scrollTo(page, airports[44])
  // Index 44 is the 45th row, and the number beside its name counts from 1.
  assert.equal(await text(page, airports[44]).locator('..').getByText('45', {exact: true}).count(), 1)
  assert.equal(await text(page, airports[0]).count(), 0, 'rows far out of sight stay mounted')

  await page.mouse.wheel(0, -5000)
  // The hover waits until the first row is back in sight; the drag downwards that follows is the
  // pull.
  await text(page, airports[0]).hover()
  await page.mouse.down()
  await page.mouse.move(195, 600, {steps: 8})
  await page.mouse.up()
  await text(page, '加载中...').waitFor()
  // Pages 0, 1 and 2, then 2 again for the retry and 0 for the pull. A page asked for twice or too
  // early would show up in this list.
  assert.deepEqual(asked, [0, 1, 2, 2, 0])

  // Under the skeleton the list keeps its place, or it would never get to its end.
  await press(page, '骨架')
  await text(page, airports[0]).waitFor()
  await scrollTo(page, '已加载全部')

  await press(page, 'TamoFlatList')
  await text(page, airports[0]).waitFor()
  await scrollTo(page, '已加载全部')
}

async function searching(page: Page, services: Services) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitSearchLists')
  await text(page, '深圳华艺装饰有限公司').waitFor()
  await turn(page, 'setNetwork', false)
  await press(page, '客户')
  await page.getByText('网络不可用').waitFor()
  // Nothing is pressed after this: the rows have to come by themselves once the network is back.
  await turn(page, 'setNetwork', true)
  // This client has no name.
  await text(page, '13700000007').waitFor()
  await scrollTo(page, '13700000050')

  services.fail({paged: true, delay: 500})
  // The delay is meant for the first word, so its reply comes when the second word is already
  // typed. The test waits for that late reply before it looks for rows that should not be there.
  const late = page.waitForResponse(reply => Boolean(reply.request().postData()?.includes('王')))
  await page.getByPlaceholder('姓名或手机号').fill('王')
  await page.getByPlaceholder('姓名或手机号').fill('李')
  await late
  await text(page, '李建华').waitFor()
  assert.equal(await text(page, '王建华').count(), 0, 'the rows belong to an earlier word')
  assert.ok(((await text(page, '李建华').boundingBox())?.y ?? 0) > 200, 'the new rows begin out of sight')

  await press(page, '本地货架')
  await page.getByPlaceholder('货架名称').fill('9999')
  await text(page, '9999 号货架').waitFor()
  await press(page, '清除')
  await text(page, '1 号货架').waitFor()
}

async function collapsing(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitLayout')
  await text(page, '全麦吐司 695g').waitFor()
  // The shelf list was left open with its search cleared when the search part ended, and now lies
  // beneath this screen.
  const covered = await page.getByText('号货架').count()
  assert.ok(covered < 100, `a list under another screen has mounted ${covered} rows`)
  await text(page, '展开').click()
  await text(page, '收起').waitFor()
}

export default {
  name: 'lists: pages by scrolling, a page that fails, a pull, no network, a late search, a covered list',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await paging(page, host.services)
    await searching(page, host.services)
    await collapsing(page)
  },
} satisfies Journey
