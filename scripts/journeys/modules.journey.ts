/*
 * Goes through what the home page shows: an announcement that must be read, a notice with awkward
 * content, the academy's banner and a follow-up question. Scrolling and swiping are done with
 * mouse and finger alike, so places are put back between the two. The text of announcements and
 * notices sits in an iframe, whose height and origin are checked as well. Two people sign in, one
 * for the announcement and one for the rest.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {button, drag, fingerOf, mouseOf, slide} from './hands'
import {signIn, signOut, turn, unfold} from './person'
import type {Journey} from './types'

export default {
  name: 'home modules: an announcement that must be read, banners, the academy',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const hands = [mouseOf(page), await fingerOf(page)]

    await signIn(page, 'zhaog')
    await button(page, '稍后再读').waitFor()
    // A renewed sign-in builds the home anew; the announcement stays.
    await turn(page, 'ageSignIn')
    await turn(page, 'setAppState', 'background')
    await Promise.all([page.waitForResponse(/\/page\.diy\.read/), turn(page, 'setAppState', 'active')])
    // This is looked up anew at each use and picks the visible frame, so the same constant serves
    // for the texts opened later.
    const text = page.locator('iframe').filter({visible: true}).contentFrame().locator('body')
    await text.getByText('一路平安').waitFor()
    // A frame cut off from the app's origin reports the text null.
    assert.equal(await text.evaluate(() => origin), 'null', "the announcement has the app's origin")
    await page.waitForFunction(() => (document.querySelector('iframe')?.offsetHeight ?? 0) > 300)
    for (const hand of hands) {
      await button(page, '公告详情').hover()
      const {y} = (await button(page, '公告详情').boundingBox()) ?? {y: 0}
      const attachment = button(page, /出车前检查表.csv/)
      const foot = () => attachment.evaluate(row => row.getBoundingClientRect().bottom)
      // The attachment is the last thing to read, and has been reached when its lower edge is
      // above the button. Each swipe moves up by 110 pixels from a point 130 above that button;
      // ten without success mean that the text is stuck.
      for (let swipes = 0; (await foot()) > y; swipes++) {
        assert(swipes < 10, "the announcement can't be read to its end")
        await drag(hand, {x: 195, y: y - 130}, 0, -110)
      }
      // Back to the start, or the second hand would find nothing left to scroll.
      await page.locator('iframe').evaluate(frame => frame.scrollIntoView())
    }
    await button(page, '公告详情').click()
    await button(page, '稍后再读').waitFor({state: 'detached'})
    await text.getByText('一路平安').waitFor()
    await turn(page, 'pressBack')
    await signOut(page)

    await signIn(page, 'lina')
    // Without a picture, the text is loaded before its frame has a size.
    await button(page, /元旦期间营业与配送安排/).click()
    await text.getByText('提交补货单').waitFor()
    // An observer reports once at the start and again with each change of size, so the first
    // height other than 0 is taken. The frame must then grow to just that height.
    const height = await text.evaluate(
      body =>
        new Promise(resolve => new ResizeObserver(() => body.scrollHeight && resolve(body.scrollHeight)).observe(body)),
    )
    await page.waitForFunction(height => document.querySelector('iframe')?.offsetHeight === height, height)
    await turn(page, 'pressBack')

    const row = Array.from({length: 9}, (_, day) => `<td>1月${day + 1}日</td>`).join('')
    // Nine cells that may not wrap make the table wider than the screen. The last paragraph is 9
    // pixels high but holds two lines, so its text runs out of its box and could be cut off.
    const content = `<a href="#end">说明</a><a href="${host.url}/app/">网页</a><table style="white-space:nowrap"><tr>${row}</table><p style="height:9px">请于<br>周五前完成</p>`
    host.services.fail({path: 'usernotice.read', text: JSON.stringify({code: 0, data: {content}})})
    await button(page, /元旦期间营业与配送安排/).click()
    // A trial click presses nothing; it waits until the frame has come to rest and can be reached.
    await page.locator('iframe').filter({visible: true}).click({trial: true})
    await text.getByText('说明').click()
    // The first link stays within the text, and the second has to open a window of its own. The
    // wait for it starts before the click, or the event could be missed.
    const [outside] = await Promise.all([page.waitForEvent('popup'), text.getByText('网页').click()])
    await outside.close()
    const last = text.getByText('1月9日')
    // Equal heights mean that nothing is left to scroll vertically in the box around the table.
    const [shown, whole] = await last.evaluate(cell => {
      const {clientHeight, scrollHeight} = cell.closest('div') as HTMLElement
      return [clientHeight, scrollHeight]
    })
    assert.equal(shown, whole, 'a part of the text is cut off')
    const isHidden = () => last.evaluate(cell => cell.getBoundingClientRect().right > innerWidth)
    for (const hand of hands) {
      const {y} = (await last.boundingBox()) ?? {y: 0}
      for (let swipes = 0; await isHidden(); swipes++) {
        assert(swipes < 10, "the table can't be read to its edge")
        await drag(hand, {x: 300, y: y + 5}, -200, 0)
      }
      await last.evaluate(cell => cell.closest('div')?.scrollTo(0, 0))
      // Proves that the table is back at its left edge; otherwise the second hand would pass
      // without a single swipe.
      assert(await isHidden())
    }
    await turn(page, 'pressBack')

    // The page that has just gone takes a second tap along.
    await page.getByRole('tab', {name: 'HRS'}).click({trial: true})
    const academy = button(page, /Lumivo学院/)
    // The mouse goes from 315 to 75 and leaves the academy's banner centred; the finger goes from
    // 75 to 315 and leaves it one width further right. For a banner 300 wide, x would be 45 and
    // then 345.
    for (const [hand, way, rest] of [
      [hands[0], -240, 0],
      [hands[1], 240, 1],
    ] as const) {
      await academy.waitFor()
      const {y, width} = (await academy.boundingBox()) ?? {y: 0, width: 0}
      await hand.down({x: 195 - way / 2, y: y + 20})
      await slide(hand, {x: 195 - way / 2, y: y + 20}, way, 0)
      // Held still, so that it is not thrown.
      await page.waitForTimeout(150)
      await hand.up()
      await page.waitForFunction(
        ([banner, x]) => Math.abs((banner as Element).getBoundingClientRect().x - (x as number)) < 2,
        [await academy.elementHandle(), (390 - width) / 2 + rest * width],
      )
    }

    await page.getByRole('tab', {name: 'HRS'}).click()
    await button(page, /去学习/).dblclick({delay: 40})
    await page.frameLocator('iframe[src$="/academy?learner=7101"]').getByText('必修').waitFor()
    // One step back has to be enough, even though the button was clicked twice.
    await turn(page, 'pressBack')
    await page.locator('iframe[src*="/academy"]').waitFor({state: 'detached'})

    await turn(page, 'askFollowUp', '{"business_name":"科技园商圈"}')
    await unfold(page)
    await page.getByText('科技园商圈').waitFor()
  },
} satisfies Journey
