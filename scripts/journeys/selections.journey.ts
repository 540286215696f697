/*
 * Ticks stores in a filter panel, then scrolls two long lists to far entries, all on one signed-in
 * page. The seed data supplies the names to look for, so the journey depends on the order and
 * length of those lists. Failures are arranged before the action that has to meet them.
 */
import type {Page} from 'playwright-core'
import {batchesOf, goods} from '../../backend/seed/goods'
import {storehouses} from '../../backend/seed/supplyChain'
import {button, sees} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

async function search(page: Page, word: string) {
  const field = page.getByPlaceholder('请输入门店名称/代码')
  await field.fill(word)
  await field.press('Enter')
}

/**
 * The pointer is first put over the list, because the wheel scrolls what lies beneath it. The loop
 * gives up after 200 turns of 500 pixels, which is 100,000 pixels, and the last line then fails if
 * the words never came.
 */
async function scrollTo(page: Page, words: string) {
  await page.mouse.move(195, 500)
  for (let turns = 0; turns < 200 && !(await page.getByText(words, {exact: true}).count()); turns++) {
    await page.mouse.wheel(0, 500)
  }
  await sees(page, words)
}

async function stores(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitFilterBlocks')
  await button(page, '打开面板').click()
  await turn(page, 'setNetwork', false)
  const open = () => page.getByRole('group', {name: '多家门店'}).getByText('选择', {exact: true}).click()
  await open()
  await sees(page, '网络不可用，恢复后将自动加载')
  await turn(page, 'setNetwork', true)
  await page.getByRole('checkbox', {name: '深圳南山科技园店'}).waitFor()

  for (const code of ['10500', '12345', '10007']) {
    await search(page, code)
    await page.getByRole('checkbox', {name: code}).click()
  }
  await sees(page, '已选门店：3家')
  await button(page, '确定').click()
  await open()
  await sees(page, '已选门店：3家')
  await turn(page, 'pressBack')
}

async function pages(page: Page, services: Services) {
  await turn(page, 'openRoute', 'SelectNewHouse')
  await sees(page, storehouses[0].name)
  // The first rows are already shown, so it is a later page that gets refused, and after 重试 the
  // list must still reach its 300th entry.
  services.fail({path: 'storehouse', code: 9, msg: '仓库正在维护'})
  await scrollTo(page, '仓库正在维护')
  await button(page, '重试').click()
  await scrollTo(page, storehouses[299].name)
  await turn(page, 'pressBack')

  const many = goods[9]
  await turn(page, 'openRoute', 'SelectErpStockDetail', {itemId: many.id})
  await scrollTo(page, batchesOf(many)[59].batch_number)
}

export default {
  name: 'selections: stores across searches and openings, no network, a refused page, the last of many batches',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await stores(page)
    await pages(page, host.services)
  },
} satisfies Journey
