/*
 * Plays a person at the workbench on one browser page: signs in, then goes through the tab bar,
 * the network notice, an application's page, search and the management page. The steps share that
 * page and its state, so what a block opens is closed again, with pressBack or 取消, before the next
 * begins. A wait that runs out or a failed assertion ends the journey with an error.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {button, drag, fingerOf, mouseOf} from './hands'
import {signIn, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'workbench: the tab bar and its sections, the banner, search, management',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const bar = page.getByRole('tablist', {name: '业务系统'})
    const tabs = bar.getByRole('tab')
    const chosen = (name: string) => bar.getByRole('tab', {name, selected: true})
    // The text is one block, whose value is that of its last statement, so a condition must be an
    // expression; it may use bar, area, last and gap. The gap runs from the bar's lower edge to
    // the top of the last section.
    const rests = (condition: string) =>
      page.waitForFunction(`{
        const bar = document.querySelector('[aria-label=业务系统]')
        const area = bar.parentNode.parentNode.parentNode.parentNode
        const last = [...area.querySelectorAll('[data-testid^=section-]')].at(-1)
        const gap = last.getBoundingClientRect().top - bar.getBoundingClientRect().bottom
        ${condition}
      }`)

    await signIn(page, 'zhouhm')
    await page.getByRole('tab', {name: '工作台'}).click()
    await button(page, '活动备货').waitFor()
    assert(await turn(page, 'scannerReceiving'))
    // The notice takes room from the page and gives it back.
    await tabs.last().click()
    for (const online of [false, true]) {
      await turn(page, 'setNetwork', online)
      await page.getByRole('link', {name: '请检查你的网络设置'}).waitFor({state: online ? 'detached' : 'visible'})
      await page.waitForTimeout(500)
      await rests("last.dataset.testid === 'section-IM' && Math.abs(gap - 8) < 2")
    }
    await tabs.first().click()
    await rests('area.scrollTop === 0')
    const names = await tabs.allTextContents()
    for (const hand of [mouseOf(page), await fingerOf(page)]) {
      await tabs.last().click()
      await rests('Math.abs(gap - 8) < 2')
      // The choice could still change a moment after the click; the pause gives it time to, so
      // that the assertion can catch it.
      await page.waitForTimeout(300)
      assert(await chosen(names[names.length - 1]).isVisible(), 'the bar has jumped back')
      await drag(hand, {x: 195, y: 300}, 0, 200)
      // The locator matches a selected tab only, so detached means that the drag has made another
      // tab the chosen one.
      await chosen(names[names.length - 1]).waitFor({state: 'detached'})
      await page.waitForTimeout(800)
      await tabs.first().click()
      await rests('area.scrollTop === 0')
    }

    await page.getByTestId('section-ERP').getByRole('button', {name: '门店补货', exact: true}).dblclick()
    const orders = page.getByText('待审核')
    await orders.waitFor()
    const {pages} = (await turn(page, 'analytics')) as {pages: string[]}
    // The double click must open the page once: a second opening would leave two matching names
    // here.
    assert.equal(pages.filter(name => /^ERP-RemoteAppErp.StoreReplenishment-.+-门店补货$/.test(name)).length, 1)
    await turn(page, 'pressBack')
    await orders.waitFor({state: 'detached'})
    await button(page, '活动备货').click()
    await button(page, /^门店 /).click()
    await button(page, /\| 深圳福田中心店/).click()
    await button(page, /^门店.*深圳福田中心店/).waitFor()
    await turn(page, 'pressBack')
    await button(page, '提交').waitFor({state: 'detached'})

    await button(page, '搜索应用').click()
    await page.getByPlaceholder('搜索应用名').fill('没有这个')
    await page.getByText('搜索无结果，换个关键词吧').waitFor()
    await page.getByPlaceholder('搜索应用名').fill('补货')
    await button(page, '门店补货 ERP连锁管理').click()
    await orders.waitFor()
    await turn(page, 'pressBack')
    await button(page, '取消').click()

    await turn(page, 'openRoute', 'ApplicationManage')
    await page.getByPlaceholder('搜索', {exact: true}).fill('价签申请')
    await button(page, '添加价签申请').click()
    await button(page, '移除价签申请').waitFor()
    await turn(page, 'pressBack')
    // Counting starts at zero, so this waits for a second button of that name.
    await page.getByRole('button', {name: '价签申请', exact: true}).nth(1).waitFor()
  },
} satisfies Journey
