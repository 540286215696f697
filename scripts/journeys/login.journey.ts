/*
 * Signs in by each way the login page offers: a code, WeChat, and an account with its password.
 * Much of it is done with keys alone, reading after each key where the focus is. Each successful
 * sign-in but the last attempt is followed by a sign-out, so the next way starts from the login
 * page again. The end repeats a failed sign-in on a small screen with the keyboard open.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {button} from './hands'
import {agree, atHome, atLogin, signIn, signInByCode, signOut, turn} from './person'
import type {Journey} from './types'

/** What has the focus after each of the keys. */
async function stops(page: Page, ...keys: string[]) {
  const names = []
  for (const key of keys) {
    await page.keyboard.press(key)
    const focused = page.locator(':focus')
    // A label wins over the text, so a control that shows only an icon still has a name here.
    names.push((await focused.getAttribute('aria-label')) ?? (await focused.innerText()))
  }
  return names
}

export default {
  name: 'the login page: agreement, keyboard alone, dialogs that keep Tab, WeChat, a small phone',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const {keyboard} = page
    await atLogin(page)
    const round = ['《隐私协议》', '《用户协议》', '不同意', '同意并继续']
    // Five Tabs over four stops have to end on the first one again, so the focus never leaves the
    // dialog. The Enter that follows therefore opens the privacy text.
    assert.deepEqual(await stops(page, ...Array(5).fill('Tab')), [...round, round[0]])
    await keyboard.press('Enter')
    await page.frameLocator('iframe').getByText('我们收集的信息').waitFor()
    await page.getByRole('dialog').waitFor({state: 'detached'})
    await turn(page, 'pressBack')

    await page.getByPlaceholder('手机号码').fill('138-1221-0006')
    const back = (letters: number) => Array<string>(letters).fill('ArrowLeft')
    const twice = ['Backspace', 'Backspace']
    // Six steps back from the end of 138 1221 0006 put the cursor before the last digit of 1221.
    // Two digits go and two come, which makes 1111; three more steps lead to its start. Of the
    // next two Backspaces one is spent on the space and one on the 8, and the 9 takes its place.
    for (const key of [...back(6), ...twice, '1', '1', ...back(3), ...twice, '9']) await keyboard.press(key)
    assert.equal(await page.getByPlaceholder('手机号码').inputValue(), '139 1111 0006')
    await keyboard.press('Enter')
    assert.deepEqual(await stops(page, 'Tab'), ['获取验证码'])
    await keyboard.press('Enter')
    await page.getByRole('dialog').waitFor()
    // Backwards from the start of the dialog is its last button, not the form behind it.
    assert.deepEqual(await stops(page, 'Shift+Tab'), ['同意并继续'])
    await keyboard.press('Enter')
    await page.getByText('验证码已发送到尾号为0006的手机上').waitFor()
    await page.getByRole('dialog').waitFor({state: 'detached'})
    await page.getByPlaceholder('验证码').fill('110006')
    await keyboard.press('Enter')
    // Cancelling has to lead back to the choice of account, because the second round waits for it
    // again. Only then does the sign-in go on.
    for (const answer of ['取消', '继续登录']) {
      await page.getByText('选择账号').waitFor()
      host.services.identity.knobs.deviceLimit = true
      await button(page, /4754 \| 塔莫仓储（东莞）/).click()
      await button(page, answer).click()
    }
    await atHome(page)
    await signOut(page)

    // This dialog is no window of the system: the form beneath gives the focus up, and has it back afterwards.
    await signIn(page, 'lina', 'wrong')
    await button(page, '找回密码').waitFor()
    let asked = 0
    // Added after the failed sign-in, so its request isn't counted. The count matters until it is
    // compared with 0, before the next sign-in by code.
    page.on('request', request => request.url().endsWith('/oauth2/token') && asked++)
    await button(page, '立即登录').press('Space')
    await keyboard.press('Enter')
    // Three Tabs over two buttons: the third is back where the first was.
    assert.deepEqual(await stops(page, 'Tab', 'Tab', 'Tab'), ['确定', '找回密码', '确定'])
    await keyboard.press('Enter')
    await page.locator(':focus', {hasText: '立即登录'}).waitFor()

    await turn(page, 'setWeChat', {account: 'newcomer'})
    await button(page, '微信登录').click()
    await page.getByText('请绑定您的手机号').waitFor()
    assert.equal(asked, 0, 'a key reached the form beneath the dialog')
    await signInByCode(page, '13911110001')
    await atHome(page)
    await signOut(page)
    // The account is bound to a number by now, so this time the agreement is the only question
    // before the home page.
    await button(page, '微信登录').click()
    await button(page, '同意并继续').click()
    await atHome(page)
    await signOut(page)

    await page.setViewportSize({width: 320, height: 568})
    await turn(page, 'setKeyboardHeight', 260)
    await agree(page)
    await page.getByRole('tab', {name: '账号密码'}).tap()
    await page.getByPlaceholder('授权机构号').tap()
    // Of 568 pixels the keyboard takes 260, so the form must lie between 0 and 308. The text runs
    // in the page until its last expression is true, which also waits for any movement to end.
    await page.waitForFunction(`{
      const {top, bottom} = document.querySelector('form').getBoundingClientRect()
      top >= 0 && bottom <= 568 - 260
    }`)
    await button(page, '立即登录').tap()
    await page.getByText('请输入机构号').waitFor()

    await page.getByPlaceholder('授权机构号').fill('1001')
    await page.getByPlaceholder('账号', {exact: true}).fill('lina')
    await page.getByPlaceholder('密码', {exact: true}).fill('wrong')
    await keyboard.press('Enter')
    await button(page, '找回密码').waitFor()
    // The keyboard goes with the focus, and leaves the dialog's buttons free.
    await page.locator('input:focus').waitFor({state: 'detached'})
  },
} satisfies Journey
