/*
 * Signs people in and out by code, one tap, Feishu and account, and follows what happens to their
 * tokens and notifications. It is one long chain on a single page: each part starts from the state
 * the part before has left, so the order matters. Requests to the token address are counted, and
 * the simulated phone tells which account its notifications are bound to.
 */
import assert from 'node:assert/strict'
import {openApp} from './browser'
import {agree, atLogin, openDrawer, signIn, signInByCode, signOut, turn, unfold} from './person'
import type {Journey} from './types'

export default {
  name: 'every way to sign in, tokens that run out, a new person at once',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const isSignedIn = (name: string) => page.getByText(name, {exact: true}).first().waitFor()

    // The function runs in the browser and can't see the variables out here, so the account is
    // handed over as an argument. It is asked again until the binding fits, which lets a change
    // take its time.
    const boundTo = (account: string) =>
      page.waitForFunction(
        account => (window as unknown as {phone: {push(): {account: string}}}).phone.push().account === account,
        account,
      )

    await agree(page)
    await signInByCode(page, '13911110001')
    await isSignedIn('李娜')
    await signOut(page)

    await agree(page)
    await signInByCode(page, '13911110006')
    await page.getByRole('button', {name: '塔莫仓储（东莞）'}).click()
    await isSignedIn('孙丽')
    await signOut(page)

    await atLogin(page)
    await page.getByRole('button', {name: '返回'}).click()
    // The call is repeated until it returns true, since the one-tap question may not be up yet
    // when the first call is made.
    await page.waitForFunction(() => (window as unknown as {phone: {answerOneTap(): boolean}}).phone.answerOneTap())
    await isSignedIn('李娜')
    await signOut(page)

    await agree(page)
    await page.getByRole('button', {name: '飞书登录'}).click()
    await isSignedIn('周慧敏')

    let renewals = 0
    page.on('request', request => {
      if (request.url().endsWith('/oauth2/token')) renewals++
    })
    // Three parts of the screen load at once with an expired token. The count must be 1 after the
    // first round and 2 after the second, so requests that fail together have to share a renewal.
    for (const time of [1, 2]) {
      host.services.identity.expireTokens()
      await turn(page, 'openRoute', 'RemoteAppSms.ShopTodoList')
      for (const task of ['证件管理', '日管控待处理', '质量提报']) await page.getByText(task).waitFor()
      assert.equal(renewals, time, 'one renewal serves all three requests')
      await page.getByRole('button', {name: '返回'}).last().click()
    }

    host.services.identity.expireTokens()
    // With the refresh tokens forgotten as well nothing is left to renew with, and the app has to
    // go back to the login.
    host.services.identity.forgetRefreshTokens()
    await turn(page, 'openRoute', 'RemoteAppSms.ShopTodoList')
    await atLogin(page)

    await signIn(page, 'lina')
    await isSignedIn('李娜')
    await signOut(page)
    await signIn(page, 'zhouhm')
    await isSignedIn('周慧敏')
    await page.reload()
    await isSignedIn('周慧敏')

    // Notifications of somebody who left without a network stay away from the next one, also after a restart.
    await boundTo('105')
    await openDrawer(page)
    await page.getByRole('button', {name: '设置'}).click()
    await page.getByRole('button', {name: '退出登录'}).waitFor()
    await turn(page, 'setNetwork', false)
    await page.getByRole('button', {name: '退出登录'}).click()
    await atLogin(page)
    await page.reload()
    await atLogin(page)
    // The binding can't be undone without a network, so it is still there after the restart and
    // must be cleared once the network returns.
    await boundTo('105')
    await turn(page, 'setNetwork', true)
    await boundTo('')
    await signIn(page, 'zhouhm')
    await isSignedIn('周慧敏')

    // An approval is for the person whom Feishu knows, also when its link opens the app.
    await turn(page, 'setFeishu', {answer: 'cancel'})
    await turn(page, 'startByLink', 'tamo://approval?id=7')
    await page.reload()
    await atLogin(page)
    await turn(page, 'setFeishu', {answer: 'success'})
    await agree(page)
    await page.getByRole('button', {name: '飞书登录'}).click()
    await unfold(page)
    await page.getByText('RemoteAppBpm.OA_H5_PAGE').waitFor()
  },
} satisfies Journey
