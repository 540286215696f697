/*
 * Drives three business widgets in one session: blocks that filter by picked records, a store
 * switcher and a long list. The helpers find a block by its title, pick a record for it and
 * compare its whole text, so that a chip too many fails as well. The parts run in a fixed order:
 * the list is looked for on the page to which the switcher has returned.
 */
import type {Page} from 'playwright-core'
import {press} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

/**
 * The last match is taken, because a block of the same title may stand earlier in the document.
 */
const block = (page: Page, title: string) => page.getByRole('group', {name: title, exact: true}).last()

/** Completes when the block shows these chips and no others. */
const shows = (page: Page, title: string, ...chips: string[]) =>
  block(page, title)
    .filter({hasText: new RegExp(`^${title}${chips.join('')}选择$`)})
    .waitFor()

async function pick(page: Page, title: string, name: string) {
  await block(page, title).getByText('选择', {exact: true}).click()
  await page.getByRole('button', {name}).last().click()
}

async function filters(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitFilterBlocks')
  await pick(page, '调入门店', '深圳福田中心店')
  await shows(page, '调入门店', '深圳福田中心店')
  // The first pick must not leak into the block beside it, which still shows its default.
  await shows(page, '调出门店', '全部')
  await pick(page, '调出门店', '深圳福田中心店')
  await shows(page, '调出门店', '深圳福田中心店')

  await block(page, '采购经理').getByText('选择').click()
  await page.getByRole('checkbox', {name: '赵俊明'}).click()
  await press(page, '确定')
  await shows(page, '采购经理', '赵俊明')
  await shows(page, '采购员', '全部')

  await press(page, '打开面板')
  for (const name of ['青谷薯片', '青谷瓜子']) await pick(page, '商品档案', name)
  // A press on a chip takes it away: of the two products picked, only the crisps are left when the
  // panel is opened again.
  await block(page, '商品档案').getByText('青谷瓜子').click()
  await press(page, '确定')
  await press(page, '打开面板')
  await shows(page, '商品档案', '青谷薯片 40g')
  await press(page, '重置')
  // Without chips the pattern is just the title followed by 选择, so a chip that outlived the reset
  // would fail here.
  await shows(page, '商品档案')
  await press(page, '返回')
}

async function switcher(page: Page) {
  const covers = (names: string) => page.getByText(`门店：${names}`, {exact: true}).last().waitFor()
  await turn(page, 'openRoute', 'RemoteAppBase.KitRanking')
  await press(page, '深圳南山科技园店')
  await page.getByRole('checkbox', {name: '深圳福田中心店'}).click()
  await press(page, '确定')
  await covers('深圳南山科技园店、深圳福田中心店')

  await press(page, '打开下一页')
  // Both pages show this text. Once a second one is attached the next page is there, and the press
  // isn't meant for the first page's switcher.
  await page.getByText('多家门店').nth(1).waitFor({state: 'attached'})
  await press(page, '多家门店')
  await page.getByRole('checkbox', {name: '深圳南山科技园店'}).click()
  await press(page, '确定')
  await covers('深圳福田中心店')
  await press(page, '返回')
  // The second page went down to one store, yet the first still covers its two: each page keeps
  // its own choice.
  await covers('深圳南山科技园店、深圳福田中心店')
}

async function wayUp(page: Page) {
  const first = page.getByText('惠州建设路机场店')
  await first.hover()
  await page.mouse.wheel(0, 3000)
  // The first row must leave the document, not just the screen; the press on Top has to bring it
  // back.
  await first.waitFor({state: 'detached'})
  await press(page, 'Top')
  await first.waitFor()
}

export default {
  name: 'business widgets: filters that are picked elsewhere, a store switcher on two pages, a long list',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await filters(page)
    await switcher(page)
    await wayUp(page)
  },
} satisfies Journey
