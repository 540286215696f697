/*
 * Takes one person through switching stores and through the store picker in its several uses. One
 * array gathers the bodies of the requests for the store list, and the steps read it to tell what
 * was asked or that nothing was. The steps build on each other: the picks and filters of one are
 * what the next must keep or must not find. Expected names and counts are worked out from the seed
 * data.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {areas, groupedStores} from '../../backend/seed/storeGroups'
import {openApp} from './browser'
import {button, sees} from './hands'
import {atHome, signIn, turn} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

const path = 'qel.erp.store.short.page'

const box = (page: Page, name: string) => page.getByRole('checkbox', {name, exact: true})
/**
 * An unknown code gives an empty name, so the codes used here have to exist in the seed.
 */
const nameOf = (code: string) => groupedStores.find(({store_code}) => store_code === code)?.store_name ?? ''

async function search(page: Page, word: string) {
  const field = page.getByPlaceholder('请输入门店名称/代码查询')
  await field.tap()
  await field.fill(word)
  await field.press('Enter')
}

async function switching(page: Page, asked: object[]) {
  await page.getByRole('button', {name: '多家门店'}).first().tap()
  await box(page, '深圳福田中心店').waitFor()
  assert.deepEqual(asked, [], 'the own stores need no request')
  // This leaves nothing ticked, so 确定 is answered with a request to choose. The two stores found
  // by code are then the whole result, without the one ticked at the start.
  await box(page, '全选').tap()
  await button(page, '确定').tap()
  await sees(page, '请选择门店')
  for (const code of ['10500', '12345']) {
    await search(page, code)
    await box(page, nameOf(code)).tap()
  }
  await button(page, '确定').tap()
  await sees(page, `2 家：${nameOf('10500')}、${nameOf('12345')}`)
}

async function filtering(page: Page, asked: object[]) {
  await button(page, '单选').click()
  await button(page, '深圳福田中心店').click()
  await button(page, '全部门店').click()
  await button(page, '筛选').click()
  await page.getByRole('group', {name: '门店区域'}).getByRole('button').click()
  await box(page, areas[3].name).click()
  await button(page, '确定').click()
  // 已闭店 is pressed twice and so is off again. Only 营业中 and 直营 remain, which is what the filter on
  // the seed data below repeats.
  await button(page, '已闭店').click()
  await button(page, '营业中').click()
  await button(page, '已闭店').click()
  await button(page, '直营').click()
  await button(page, '确定').click()
  await search(page, '人民路')
  const fitting = groupedStores.filter(
    store =>
      store.store_area_id === areas[3].id &&
      store.state === 'OPENED' &&
      store.management_type === 0 &&
      store.store_name.includes('人民路'),
  )
  // 全选 is a checkbox too, hence the one more: three stores make four checkboxes. The number is put
  // into the text here, because the browser can't see this variable.
  const listed = (stores: number) =>
    page.waitForFunction(`document.querySelectorAll('[role=checkbox]').length === ${stores + 1}`)
  await listed(fitting.length)
  await box(page, '全选').click()
  // The store chosen earlier under 单选 is still counted, though the filters hide it.
  await sees(page, `已选门店：${fitting.length + 1}家`)

  await button(page, '筛选').click()
  // Nobody confirms it, so the next search leaves it out.
  await button(page, '加盟').click()
  await turn(page, 'pressBack')
  await search(page, fitting[fitting.length - 1].store_code)
  await listed(1)
  await button(page, '确定').click()
  await page.getByText(`${fitting.length + 1} 家：深圳福田中心店、${fitting[0].store_name}`).waitFor()

  // Their names are known to the service alone; the filters have gone with the screen.
  asked.length = 0
  await button(page, '按编号').click()
  await box(page, '深圳福田中心店').click()
  // The box could only be found once the names had come from the service, so the request is
  // already recorded. The click took one tick away, which leaves as many as the filter had found.
  assert.ok(!('states' in asked[0]))
  await button(page, '确定').click()
  await page.getByText(`${fitting.length} 家：${fitting[0].store_name}`).waitFor()
}

/** A switch whose answer gets lost keeps nobody out afterwards, also without a network. */
async function lostSwitch(page: Page, services: Services) {
  services.fail({path: 'store.switch', status: 504})
  await button(page, /^切换门店/).tap()
  await button(page, '深圳福田中心店').tap()
  await sees(page, '请求超时，请稍后再试')
  // The profile can't be loaded after the restart either, so the app has to get by with what it
  // has and still show a store.
  services.fail({path: 'user.profile', status: 503, times: 9})
  await page.reload()
  await atHome(page)
  await sees(page, '深圳南山科技园店')
  assert.equal(await page.getByText('门店待确认').count(), 0)
}

async function trouble(page: Page, services: Services) {
  services.fail({path, code: 9, msg: '门店资料正在维护'})
  await turn(page, 'openRoute', 'selectStoreH5', {postParams: {}})
  await sees(page, '门店资料正在维护')
  await sees(page, '已选门店：0家')
  // The one checkbox left is 全选, so the failed load shows no rows from the earlier opening.
  assert.equal(await page.getByRole('checkbox').count(), 1, 'rows of the caller before are listed')
  await button(page, '重试').tap()
  await box(page, '深圳福田中心店').waitFor()

  // The search for 10500 is answered 700 milliseconds late and is overtaken by the one for 12345.
  // Its rows must not appear when it arrives at last, which is why the answer is awaited first.
  services.fail({path, delay: 700})
  const late = page.waitForResponse(reply => Boolean(reply.request().postData()?.includes('"10500"')))
  await search(page, '10500')
  await search(page, '12345')
  await late
  await box(page, nameOf('12345')).tap()
  await sees(page, '已选门店：1家')
  assert.equal(await box(page, nameOf('10500')).count(), 0, 'the rows belong to an earlier word')
}

export default {
  name: 'stores: a lost switch, the switcher, ticks across searches, filters, a failed first load, a late search',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const asked: object[] = []
    // Listening starts before the sign-in, so a request for the list made at any point before the
    // switcher would show up there.
    page.on('request', request => request.url().endsWith(path) && asked.push(request.postDataJSON()))
    await signIn(page, 'lina')
    await atHome(page)
    await lostSwitch(page, host.services)
    await turn(page, 'openRoute', 'RemoteAppBase.KitStores')
    await switching(page, asked)
    await filtering(page, asked)
    await trouble(page, host.services)
  },
} satisfies Journey
