/*
 * Rearranges a person's home layout with mouse and finger, saves it, and follows it through a
 * second browser page, a failing service, a replaced layout, a lost network and a change of
 * person. The steps build on each other: the order and the removals saved at the start are what
 * firstRows expects after the failure. Leaving the editor with pressBack comes before each step
 * that scrolls or pulls the home page.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {button, drag, fingerOf, type Hand, mouseOf} from './hands'
import {signIn, signOut, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'the home layout: arranged, saved, replaced, and safe from a failing service',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const [mouse, finger] = [mouseOf(page), await fingerOf(page)]
    const rows = page.getByRole('button', {name: /^移除/})
    // Demands that the row at a place and the row with a label are the same element, so it checks
    // the order and not just the presence.
    const firstRows = async (...labels: string[]) => {
      for (const [place, label] of labels.entries())
        await rows
          .nth(place)
          .and(button(page, `移除${label}`))
          .waitFor()
    }
    const move = async (hand: Hand, label: string, places: number) => {
      // Hovering brings the handle into view and waits until it rests, so that the box is right.
      await button(page, `拖动${label}`).hover()
      const box = await button(page, `拖动${label}`).boundingBox()
      assert(box)
      // A row is 48 high, so -2 places are 96 pixels up. The grip at 24 is the middle of the row.
      await drag(hand, {x: box.x + 20, y: box.y + 24}, 0, places * 48)
    }
    // Skeletons above or below the window are allowed, since cards out of sight need not have
    // loaded.
    const noSkeletonInSight = () =>
      page.waitForFunction(() =>
        [...document.querySelectorAll('[role=progressbar][aria-label=加载中]')]
          .map(card => card.getBoundingClientRect())
          .every(({top, bottom}) => bottom <= 0 || top >= innerHeight),
      )
    const scrollTo = (share: number) =>
      button(page, '布局调整').evaluate((inner, share) => {
        // Climbs from the button to the nearest ancestor that scrolls. For a share of 1 the
        // browser cuts the value down to the furthest position.
        let list = inner as HTMLElement
        while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as HTMLElement
        list.scrollTop = list.scrollHeight * share
      }, share)

    // Signed in before the change is made, so this page starts with the old layout and has to pick
    // up the saved one.
    const second = await openApp(browser, host.url)
    await signIn(second, 'zhouhm')
    const arrangeThere = second.getByRole('button', {name: '布局调整'})
    await arrangeThere.waitFor()

    await signIn(page, 'zhouhm')
    await button(page, '布局调整').click()
    await move(mouse, '公告', -2)
    await firstRows('公告', '快捷入口', '轮播图')
    // From "公告, 快捷入口, 轮播图, 消息" two places down put "快捷入口" fourth.
    await move(finger, '快捷入口', 2)
    await firstRows('公告', '轮播图', '消息', '快捷入口')
    await button(page, '移除轮播图').click()
    await button(page, '添加组件').click()
    assert.equal(await page.getByRole('tab', {name: /组件$/}).count(), 11)
    const offers = page.getByRole('button', {name: /^添加(?!组件)/})
    assert.equal((await offers.count()) + (await page.getByText('已添加').count()), 59)
    // Adds twenty widgets in one go, those at places 1 to 20, and leaves out the first offer. The
    // list is taken before the clicks, so offers that vanish do not shift it.
    await offers.evaluateAll(all => all.slice(1, 21).map(offer => (offer as HTMLElement).click()))
    await turn(page, 'pressBack')
    // Waits for the answer to the save, as the second page reads the layout next.
    await Promise.all([page.waitForResponse(/diy\.update/), button(page, '保存').click()])

    await arrangeThere.click()
    const firstThere = second.getByRole('button', {name: /^移除/}).first()
    await firstThere.and(second.getByRole('button', {name: '移除公告'})).waitFor()

    // A start that fails must not lead to a save.
    host.services.fail({path: 'page.diy.', status: 503, times: 2})
    await page.reload()
    await page.getByText('首页布局加载失败').waitFor()
    await button(page, '布局调整').click()
    await page.getByText('系统正在进行维护,请稍后再试', {exact: true}).waitFor()
    await button(page, '保存').click()
    await page.getByText('暂时无法保存').waitFor()
    // Both ordered failures are used up by now, so the retry gets the saved layout, without the
    // removed "轮播图".
    await button(page, '重试').click()
    await firstRows('公告', '消息', '快捷入口')
    await turn(page, 'pressBack')

    await scrollTo(1)
    await noSkeletonInSight()
    // After a jump to the end, cards in between must still be skeletons; scrolling back then has
    // to fill them.
    assert(await page.getByRole('progressbar', {name: '加载中'}).count(), 'what was jumped over waits')
    for (const share of [0.5, 0]) {
      await scrollTo(share)
      await noSkeletonInSight()
    }

    await fetch(`${host.services.url}/stand-in/new-layout`, {method: 'POST'})
    // The pull must ask the service again; the editor afterwards shows the replaced layout.
    await Promise.all([page.waitForResponse(/\/page\.diy\.read/), drag(finger, {x: 384, y: 200}, 0, 300)])
    await button(page, '布局调整').click()
    await firstRows('意向客户分析', '快捷入口')
    await turn(page, 'pressBack')

    // The last layout stays; a first load is repeated when the network is back.
    await turn(page, 'setNetwork', false)
    await scrollTo(0)
    await drag(mouse, {x: 384, y: 300}, 0, 300)
    await page.getByText('首页布局加载失败').waitFor()
    await page.getByRole('progressbar', {name: '加载中'}).last().waitFor()

    // With no network a reload has no layout to keep, unlike the pull above. The error must then
    // vanish by itself once the network returns.
    await page.reload()
    await page.getByText('首页布局加载失败').waitFor()
    await turn(page, 'setNetwork', true)
    await page.getByText('首页布局加载失败').waitFor({state: 'detached'})
    await button(page, '布局调整').click()
    await firstRows('意向客户分析')
    await turn(page, 'pressBack')

    // The next person has a layout of their own, and a task bar that leaves its button free.
    await signOut(page)
    await signIn(page, 'lina')
    await button(page, '稍后提醒').waitFor()
    await button(page, '布局调整').click()
    await firstRows('销售分析', '快捷入口', '公告', '应用列表')
    // A quick second click must not remove the row that moves up into the same place.
    await button(page, '移除销售分析').dblclick()
    await firstRows('快捷入口')
  },
} satisfies Journey
