/*
 * Follows to-dos, notices and chats from their lists into their screens and back, and checks that
 * the lists have changed on return. Two people sign in one after the other on the same page, since
 * what is read belongs to the person. The chats come last and also watch the unread number on the
 * tab.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {button, sees} from './hands'
import {atHome, signIn, signOut, turn, unfold} from './person'
import type {Journey} from './types'

async function chats(page: Page) {
  // The tab is looked up even while another screen covers it, because its number is read from
  // there.
  const tab = page.getByRole('tab', {name: '消息', includeHidden: true})
  const back = () => button(page, '返回').click()

  await turn(page, 'receiveMessage')
  await tab.tap()
  await button(page, /^陈经理/).tap()
  await page.getByPlaceholder('请输入消息').fill('马上确认')
  await button(page, '发送').tap()
  await sees(page, '好的，辛苦了！')

  // What comes while another page lies over the chat is unread until the person is back.
  await turn(page, 'openNotice', 'service', '{"type":"IM","id":"service-1"}')
  await sees(page, '您好！请问有什么可以帮您？')
  await turn(page, 'receiveMessage')
  // It only has to be attached: the tab is under the open chat and can't be seen.
  await tab.getByText('1').waitFor({state: 'attached'})
  await back()
  await sees(page, '马上确认')
  await tab.getByText('1').waitFor({state: 'detached'})
  await back()
  await button(page, /^陈经理/).waitFor()
  // The newer message puts its chat first and replaces the person's own reply as the row's text.
  // An unread number in either row would break the comparison.
  assert.deepEqual(await page.getByRole('button', {name: /^(陈经理|在线客服)/}).allInnerTexts(), [
    '陈经理\n请确认今天的补货单',
    '在线客服\n您好！请问有什么可以帮您？',
  ])
}

export default {
  name: 'to-dos, notices and chats open their screens, and their lists are fresh on the way back',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const card = (name: string | RegExp) => page.getByRole('link', {name})
    // Screens lie over each other and each may have this button; the last one belongs to the
    // uppermost.
    const back = () => page.getByRole('button', {name: '返回'}).last().click()
    const search = (text: string) => page.getByPlaceholder('搜索标题/内容').fill(text)

    await signIn(page, 'zhouhm')
    await page.getByRole('button', {name: /^待办 \d/}).tap()
    await card('您有2车货物正在配送中').tap()
    await unfold(page)
    await sees(page, '粤B·3K905')
    await back()
    await search('执照')
    await card('门店营业执照').tap()
    // An entry that can't be opened leaves the person in the list, so no step back follows.
    await sees(page, '暂未开发')
    await search('施工项目')
    await card('广州天河北路').tap()
    await sees(page, '暂无权限，请联系信息部')
    await card('施工项目待验收').dblclick()
    await unfold(page)
    await sees(page, '/constructionManagement/detail')
    await back()
    await card('广州天河北路').waitFor()
    // The search text stays as it was. The entry that was opened is gone from the results, while
    // the refused one is still there.
    await card('施工项目待验收').waitFor({state: 'detached'})
    await back()

    await card('最新消息').tap()
    // The asterisk at the end of the name marks a notice as unread.
    await card(/点位已转交其他区域\s\*/).tap()
    await sees(page, '暂无权限，请联系信息部')
    await card(/请确认费用\s\*/).tap()
    await unfold(page)
    await sees(page, '/workOrderClient/detail')
    await back()
    await card(/请确认费用 刘工/).waitFor()
    // Refused means not read: this one keeps its mark, while the notice that did open has lost it.
    assert.equal(await card(/点位已转交其他区域\s\*/).count(), 1)
    // The wait starts together with the step back, because leaving the list is what sends this
    // request.
    await Promise.all([page.waitForRequest(/noticerecord\.notread/), back()])

    // What one person has read is still new to the next.
    await signOut(page)
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'openRoute', 'noticeMessage')
    await card(/请确认费用\s\*/).waitFor()
    await back()
    await chats(page)
  },
} satisfies Journey
