/*
 * Puts together a purchase order and then disturbs it: further picks, a refusal, a lost answer, a
 * reload and a sign-in that runs out. The content has to survive each of these until the order is
 * accepted, and the form is empty afterwards. The requests sent are collected along the way and
 * counted at the end, and the list of orders has to show a single one.
 */
import assert from 'node:assert/strict'
import {button} from './hands'
import {atHome, openAs, signIn, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'an order keeps its content over every pick, a restart and a sign-in that ends, is sent once, and then heads its list',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const line = (name: string) => page.getByRole('group', {name})
    const [tea, crisps, milk] = ['青谷乌龙茶 500ml', '青谷薯片 40g', '新品纯牛奶 200ml']
    await turn(page, 'openRoute', 'RemoteAppErp.PurchaseOrder')

    await button(page, /^门店/).tap()
    await button(page, /深圳南山科技园店/).tap()
    await button(page, /^供应商/).tap()
    await button(page, /^深圳华艺食品/).tap()
    await button(page, '添加商品').tap()
    for (const name of [tea, crisps, milk]) await page.getByRole('checkbox', {name}).tap()
    await button(page, '确定').tap()
    // The place counts from 0, so the three lines get the quantities 2, 3 and 4. Different numbers
    // make it visible if lines are mixed up later.
    for (const [place, name] of [tea, crisps, milk].entries()) {
      await line(name)
        .getByRole('textbox', {name: '数量'})
        .fill(String(place + 2))
    }
    await line(tea)
      .getByRole('button', {name: /^库存批次/})
      .tap()
    // This batch brings its own price, which the line still has to show after the next pick.
    await button(page, /57\.6/).tap()
    await line(crisps).getByRole('button', {name: /^修改/}).tap()
    await page.getByRole('textbox', {name: '备注'}).fill('先打电话')
    await button(page, '确定').tap()
    await line(crisps).getByText('备注：先打电话').waitFor()

    await button(page, '添加商品').tap()
    await page.getByRole('checkbox', {name: '全选'}).tap()
    await button(page, '确定').tap()
    await page.getByText('共 50 种商品').waitFor()
    await line(tea).getByText('57.60 元/箱').waitFor()
    await line(crisps).getByText('备注：先打电话').waitFor()
    const quantities = page.getByRole('textbox', {name: '数量'})
    const first = await Promise.all([0, 1, 2, 3].map(place => quantities.nth(place).inputValue()))
    // Choosing the whole range must leave the three lines as they were and in front; the fourth is
    // newly added and starts with 1.
    assert.equal(first.join(), '2,3,4,1')

    const sent: {request_id: string; lines: {quantity: number}[]}[] = []
    // Notes each attempt when it is sent, so the refused one and the one without an answer are
    // included.
    page.on('request', request => {
      if (request.url().endsWith('storeorder.save')) sent.push(request.postDataJSON())
    })
    host.services.fail({path: 'storeorder.save', code: 9, msg: '已停止订货'})
    await quantities.first().fill('1234567890')
    // As on a phone, where the cursor stays in its field.
    await button(page, '提交').dispatchEvent('click')
    await page.getByText('已停止订货').waitFor()
    // The quantity typed is above the limit and has to be cut down on submitting, although the
    // cursor hasn't left the field.
    assert.equal(sent[0].lines[0].quantity, 999999999.999)
    await quantities.first().fill('2')
    const lost = page.waitForEvent('requestfailed')
    // The service receives and answers the order before the connection is cut, so it is the page
    // alone that doesn't know the outcome.
    await page.route('**/*storeorder.save', route => route.fetch().then(() => route.abort()), {times: 1})
    await button(page, '提交').click()
    await lost
    // As when the phone ends the app in the background.
    await page.reload()
    await atHome(page)
    await turn(page, 'openRoute', 'RemoteAppErp.PurchaseOrder')
    // After the reload, only what was kept on the device can tell the page that an answer is still
    // owed.
    await page.getByText('没有收到答复').waitFor()
    // With the tokens run out and no way to renew them, the next request ends the sign-in. Tapping
    // the supplier sends one.
    host.services.identity.expireTokens()
    host.services.identity.forgetRefreshTokens()
    await button(page, /^供应商/).tap()
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'openRoute', 'RemoteAppErp.PurchaseOrder')
    await button(page, '再次提交').dblclick()
    await page.getByText('订单已提交').waitFor()
    await page.getByText('还没有商品').waitFor()
    // The refused attempt, the one whose answer got lost, and the repeat. The double click on the
    // repeat must not add a fourth.
    assert.equal(sent.length, 3)

    await turn(page, 'pressBack')
    await page.getByText('采购订单').waitFor({state: 'detached'})
    await turn(page, 'openRoute', 'RemoteAppErp.StoreReplenishment')
    await page.getByRole('link').first().getByText('CG000001').waitFor()
    // The service was sent this order twice, once before the reload and once after, and must have
    // kept it as one.
    assert.equal(await page.getByText(/^CG/).count(), 1, 'the order whose answer got lost is there twice')
    await page.getByText('CG000001').tap()
    // The remark was typed before the later pick, the reload and the second sign-in, and has to
    // reach the saved order.
    await page.getByText('备注：先打电话').waitFor()
  },
} satisfies Journey
