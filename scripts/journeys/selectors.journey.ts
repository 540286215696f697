/*
 * Works through three selectors on one screen: colleagues, stores and a person in charge. The
 * steps run in order on the same page, each leaving its popup closed so that the next field can be
 * pressed. Refused, delayed and offline requests are set up beforehand, and the text of the field
 * tells what was really kept.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {colleagues, stores} from '../../backend/seed/directories'
import {button, sees} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

const box = (page: Page, name: string) => page.getByRole('checkbox', {name})
const ticked = (page: Page) => page.getByRole('checkbox', {checked: true}).allTextContents()

async function earlierPicks(page: Page, services: Services) {
  const [first, second] = colleagues.map(({name}) => name)
  await button(page, /^同事/).tap()
  // The second colleague is ticked before the first, so the closing text also proves that picks
  // keep the order of ticking and not that of the list.
  await box(page, second).tap()
  await box(page, first).tap()
  await button(page, '确定(2)').tap()

  services.fail({path: 'erp.user.page', code: 9, msg: '同事名单正在维护'})
  await button(page, /^同事/).tap()
  await sees(page, '同事名单正在维护')
  await button(page, '确定(2)').tap()
  await sees(page, `2 个：${second}、${first}`)
}

async function longList(page: Page, services: Services) {
  await turn(page, 'setNetwork', false)
  await button(page, /^门店/).click()
  await sees(page, '网络不可用')
  await turn(page, 'setNetwork', true)
  const fifth = stores[4].store_name
  await box(page, fifth).click()
  await page.mouse.wheel(0, 10_000)
  await box(page, stores[99].store_name).waitFor()
  // The ticked row is far out of sight here, so a tick among the drawn rows could only be left
  // over from it.
  assert.deepEqual(await ticked(page), [], 'a reused row has kept its tick')
  await page.mouse.wheel(0, -10_000)
  await box(page, fifth).waitFor()
  assert.deepEqual(await ticked(page), [fifth])

  // The answer for 10500 is held back by 500 milliseconds, so that the one for 机场 can overtake it.
  // Waiting for the late answer before looking at the rows shows that it doesn't replace the newer
  // ones.
  services.fail({path: 'store.short.page', delay: 500})
  const late = page.waitForResponse(reply => Boolean(reply.request().postData()?.includes('"10500"')))
  const search = page.getByPlaceholder('搜索', {exact: true})
  await search.fill('10500')
  await search.click()
  await search.fill('机场')
  await late
  await box(page, stores[65].store_name).waitFor()
  await box(page, '全选').click()
  await button(page, '确定').click()
  await sees(page, `46 个：${fifth}、${stores[65].store_name}`)
}

async function doubleTap(page: Page) {
  await button(page, /^负责人/).click()
  // The row lies over the field "同事".
  await button(page, colleagues[2].name).dblclick()
  // A trial click does all the checks of a click without clicking, so it fails if the second tap
  // has opened something over the field.
  await button(page, `负责人 ${colleagues[2].name}`).click({trial: true})
}

export default {
  name: 'selectors: picks outlast a failed load, reused rows, no network, a late search, a double tap',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitPageSelectors')
    await earlierPicks(page, host.services)
    await longList(page, host.services)
    await doubleTap(page)
  },
} satisfies Journey
