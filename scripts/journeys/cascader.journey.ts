/*
 * Picks a region from levels that are fetched one at a time, then categories from a tree of two
 * thousand. The first part makes the service fail and then dawdle, to see that the picker recovers
 * and isn't confused by a late reply. The second part counts the checkboxes in the document, which
 * must stay few however long the list is.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

const box = (page: Page, name: string) => page.getByRole('checkbox', {name, exact: true})

async function regions(page: Page, services: Surroundings['host']['services']) {
  await button(page, '所在地区').click()
  // The failure is arranged before the press that asks for the level; the same button pressed
  // again must load it.
  services.fail({path: 'region.find', code: 9, msg: '地区资料正在维护'})
  await button(page, '展开广东省').click()
  await page.getByText('地区资料正在维护').waitFor()
  await button(page, '展开广东省').tap()

  services.fail({path: 'region.find', delay: 1500})
  // The wait begins before the tap that sends the request, otherwise a quick reply could be
  // missed. A request without a body counts as no match.
  const late = page.waitForResponse(reply => reply.request().postData()?.includes('"1312"') ?? false)
  await button(page, '深圳市').tap()
  // Goes back to the provinces while the cities' districts are still 1.5 seconds away. Their
  // arrival must not upset the way down that follows.
  await page.getByRole('link', {name: '省份'}).tap()
  await (await late).finished()
  await button(page, '广东省').click()
  await button(page, '深圳市').click()
  await page.getByRole('radio', {name: '南山区'}).tap()
  await button(page, '确定').click()
  await page.getByText('已选 1 个：南山区').waitFor()
}

async function categories(page: Page) {
  await button(page, '商品分类').click()
  await button(page, '品牌专区').dblclick()
  // The double press on a category must leave nothing chosen.
  await button(page, /已选\s*0项/).waitFor()
  await box(page, '全选').tap()
  await button(page, /已选.*2000项/).dblclick()
  await page.getByText('品牌专区/青禾').tap()
  // All 2000 are chosen at this point, but fewer than 100 boxes may exist.
  assert.ok((await page.locator('[role=checkbox]').count()) < 100, 'rows far out of sight are drawn')
  await button(page, '收起已选中项').tap({position: {x: 100, y: 100}})
  await box(page, '全不选').click()

  await page.getByPlaceholder('搜索内容').fill('奶')
  await box(page, '牛奶').tap()
  assert.ok((await page.getByRole('checkbox').count()) < 40, 'hits far out of sight are drawn')
  await button(page, '确定').tap()
  await page.getByText('已选 1 个：牛奶').waitFor()
}

export default {
  name: 'regions load level by level, and categories are picked among thousands',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitCascader')
    await regions(page, host.services)
    await categories(page)
  },
} satisfies Journey
