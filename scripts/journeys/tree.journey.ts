import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {button, drag, fingerOf, type Hand, mouseOf} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

type Services = Surroundings['host']['services']

const box = (page: Page, name: string) => page.getByRole('checkbox', {name, exact: true})

/** Waits until it stands still. */
async function middleOf(thing: Locator) {
  await thing.hover()
  const {x, y, width, height} = (await thing.boundingBox()) ?? assert.fail('not drawn')
  return {x: x + width / 2, y: y + height / 2}
}

async function organizations(page: Page, services: Services) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitOrganizations')
  services.fail({path: 'org.tree', code: 9, msg: '组织资料正在维护'})
  await button(page, '同级多选').click()
  await page.getByText('组织资料正在维护').waitFor()
  await button(page, '重试').click()
  await box(page, '深圳大区').click()
  assert.ok((await page.getByRole('checkbox').count()) < 80, 'rows far out of sight are drawn')

  await page.mouse.wheel(0, 5000)
  await page.getByPlaceholder('搜索名称').fill('昆明')
  await box(page, '昆明大区').tap()
  assert.ok(await box(page, '云南分公司').isDisabled())
  await button(page, '确定').click()
  await page.getByText('已选 2 个：深圳大区、昆明大区').waitFor()
}

async function templates(page: Page, services: Services, mouse: Hand, finger: Hand) {
  const row = (name: string) => page.getByRole('radio', {name})
  async function remove(hand: Hand, name: string) {
    await drag(hand, await middleOf(row(name)), -90, 4)
    await button(page, `删除${name}`).click()
    await button(page, '确认').click()
  }
  await button(page, '我的模板').click()
  await drag(mouse, await middleOf(row('今日新增')), 90, 0)

  services.fail({path: 'querytemplate.delete', code: 9, msg: '模板正在使用'})
  await remove(finger, '今日新增')
  await page.getByText('模板正在使用').waitFor()
  await remove(mouse, '上月已完成')
  await page.getByText('删除成功').waitFor()
  assert.equal(await row('上月已完成').count(), 0)
  await row('今日新增').click()
  await page.getByText('已选模板：今日新增').waitFor()
}

async function floatingButtons(page: Page, mouse: Hand, finger: Hand) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitFloating')
  const add = button(page, '新增')
  const standsAt = (left: number) =>
    page.waitForFunction(`document.querySelector('[aria-label=新增]')?.getBoundingClientRect().x === ${left}`)
  await standsAt(339)
  await drag(mouse, await middleOf(add), -250, -200, 3)
  await standsAt(3)
  await drag(finger, await middleOf(add), 250, -100)
  await standsAt(339)
  assert.equal(await page.getByText('按了新增').count(), 0, 'a drag has pressed')
  assert.ok(((await page.getByText('1 号货架', {exact: true}).boundingBox())?.y ?? 0) > 100, 'a drag has scrolled')
  await add.tap()
  await page.getByText('按了新增').waitFor()
  await button(page, '单个元素').click()
  await button(page, '客服').click()
  await page.getByText('按了客服').waitFor()
}

export default {
  name: 'organisations are ticked, templates swiped away and floating buttons dragged',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const hands = [mouseOf(page), await fingerOf(page)] as const
    await organizations(page, host.services)
    await templates(page, host.services, ...hands)
    await floatingButtons(page, ...hands)
  },
} satisfies Journey
