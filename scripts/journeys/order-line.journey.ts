/*
 * Fills in one order line, first with values it must refuse, then with good ones, and follows the
 * amount as it changes. After that, answers to saving are lost on purpose, and the numbers in
 * later replies show whether lines were doubled or overwritten.
 */
import assert from 'node:assert/strict'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'an order line is recalculated, names the field that stops it, and leaves once with its new amount',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const field = (name: string) => page.getByRole('textbox', {name, exact: true})
    const amountIs = (text: string) => page.getByRole('status', {name: '金额'}).getByText(text, {exact: true}).waitFor()
    async function type(name: string, text: string) {
      // With the old text selected, the typed keys replace it, and the field sees them one by one
      // as from a person.
      await field(name).selectText()
      await page.keyboard.type(text)
    }
    /** As on a phone, where the cursor stays in its field. */
    async function submit(answer: string) {
      // The event goes straight to the button and moves no focus. The second condition waits until
      // the button is no longer disabled.
      await button(page, '提交').and(page.locator(':not([aria-disabled=true])')).dispatchEvent('click')
      await page.getByText(answer).waitFor()
    }
    await turn(page, 'openRoute', 'RemoteAppErp.OrderLine')

    await type('数量', '3斤')
    await submit('数量须为')
    await amountIs('0.00')
    await type('数量', '3')
    await type('换算率', '0')
    await submit('换算率须为')
    await type('换算率', '-12')
    await button(page, '提交').tap()
    await type('换算率', '12')
    await button(page, '单位 箱').tap()
    // Three boxes of 12 at 5 each make 180; in bottles the rate of 12 drops out, and 3 times 5 is
    // 15.
    await amountIs('180.00')
    await page.getByRole('radio', {name: '瓶'}).tap()
    await button(page, '确定').tap()
    await amountIs('15.00')

    async function loseAnswer() {
      // The request does reach the service and is answered there; only the page never hears of it.
      // Once is enough, so the next attempt gets through.
      await page.route('**/*line.save', route => route.fetch().then(() => route.abort()), {times: 1})
      await submit('无法连接服务')
    }
    await loseAnswer()
    host.services.fail({path: 'line.save', code: 9, msg: '已停止订货'})
    await type('单价', '6')
    await submit('已停止订货')
    await type('单价', '7.5')
    // 3 times 7.5. The refused price of 6 must leave no trace in the amount.
    await submit('已提交，金额 22.50 元')
    await submit('没有新的改动')

    await type('单价', '8')
    await loseAnswer()
    await button(page, '返回').click()
    await button(page, '提交').waitFor({state: 'detached'})
    await turn(page, 'openRoute', 'RemoteAppErp.OrderLine')
    await type('数量', '1')
    // The words on the screen are the same whether a line is new or replaces another, so the
    // number in the reply has to tell. The wait starts before the submit that causes it.
    async function isSavedAs(fid: string, fault: string) {
      const next = page.waitForResponse(/line\.save$/)
      await submit('已提交')
      const {data} = await (await next).json()
      assert.equal(data.fid, fid, fault)
    }
    await isSavedAs('DH000002', 'a line whose answer got lost is there twice, or the next took its place')

    await type('数量', '2')
    await loseAnswer()
    await page.evaluate(() => {
      // The original function is kept aside first, or the new one would call itself. The 3,600,000
      // milliseconds are one hour, and only the page's clock moves.
      const {now} = Date
      Date.now = () => now() + 3_600_000
    })
    await isSavedAs('DH000004', 'an hour later, a line took the place of one whose answer got lost')
  },
} satisfies Journey
