/*
 * Drives two popups in a browser, ticks two entries in each and then reads the button of the field
 * that opened it. Both steps share one signed-in page and open their own route first. The second
 * step also makes the service refuse a request, so it needs the host's services besides the page.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey, Surroundings} from './types'

const box = (page: Page, name: string) => page.getByRole('checkbox', {name, exact: true})

async function departments(page: Page) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitDepartmentPicker')
  await button(page, '选择协办部门').click()
  await page.getByPlaceholder('搜索内容').fill('组')
  await box(page, '营运中心/门店运营部/华南门店运营处/华南门店运营一组').tap()
  assert.ok((await page.getByRole('checkbox').count()) < 80, 'rows far out of sight are drawn')

  // Without the search word the tree is walked down level by level to the same group, whose tick
  // must have outlived the search.
  await button(page, '清除').click()
  for (const name of ['营运中心', '门店运营部', '华南门店运营处']) await button(page, `${name}的下级`).tap()
  assert.ok(await box(page, '华南门店运营一组').isChecked())
  await page.getByRole('link', {name: '营运中心'}).click()
  await box(page, '督导部').click()
  await page.getByRole('link', {name: 'Castrel集团'}).tap()
  await box(page, '采购中心').waitFor()
  await button(page, '确定（2）').click()
  await button(page, '华南门店运营一组、督导部').waitFor()
}

async function colleagues(page: Page, services: Surroundings['host']['services']) {
  await turn(page, 'openRoute', 'RemoteAppBase.KitRadioSelect')
  await button(page, '选择抄送同事').tap()
  await page.getByRole('checkbox').first().hover()
  // Set only once the first rows are there, so the refusal meets a load that scrolling asks for.
  // 重试 must then begin again with page 1.
  services.fail({path: 'erp.user.page', code: 9, msg: '同事名单正在维护'})
  await page.mouse.wheel(0, 2000)
  await page.getByText('同事名单正在维护').waitFor()
  const repeated = page.waitForRequest(
    request => request.method() === 'POST' && request.url().includes('erp.user.page'),
  )
  await button(page, '重试').click()
  assert.equal((await repeated).postDataJSON().page_number, 1)

  for (const name of ['王建华', '王秀涛']) {
    await page.getByPlaceholder('请输入搜索内容').fill(name)
    await box(page, name).click()
  }
  await button(page, '确定（2）').tap()
  await button(page, '王建华、王秀涛').waitFor()
  await page.getByText('工号：30001、30501').waitFor()
}

export default {
  name: 'departments and colleagues are found and picked in their popups',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await departments(page)
    await colleagues(page, host.services)
  },
} satisfies Journey
