/*
 * Walks through a forgotten password on a 320 by 568 screen with the keyboard open, then through
 * two accounts that must change theirs at sign-in. The first part ends back at the login page,
 * where the old password is tried before the new one. The second part gives both accounts a phone
 * of their own and uses the keyboard for the whole form.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {button} from './hands'
import {atHome, signIn, turn} from './person'
import type {Journey} from './types'

const newPassword = 'Orvane2026'
const small = {width: 320, height: 568}
const keyboardHeight = 260

// The login page lies hidden beneath, with fields of the same names.
const field = (page: Page, name: string) => page.getByPlaceholder(name, {exact: true}).filter({visible: true})

async function signInAgain(page: Page, password: string) {
  await field(page, '密码').fill(password)
  await button(page, '立即登录').click()
}

/** Waits until the field being written in and the button both stand wholly above the keyboard. */
const clearOfKeyboard = async (page: Page, name: string) =>
  page.waitForFunction(
    ([pressed, edge]) =>
      [document.activeElement, pressed].every(element => {
        // The defaults make a missing element fail the test: -1 is not at or below the screen's
        // top edge. The lower limit is 568 - 260 = 308 pixels.
        const {top = -1, bottom = 0} = element?.getBoundingClientRect() ?? {}
        return top >= 0 && bottom <= edge
      }),
    [await button(page, name).elementHandle(), small.height - keyboardHeight] as const,
  )

export default {
  name: 'a forgotten password on a small phone, and the two forced changes',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    await page.setViewportSize(small)
    await signIn(page, 'lina', 'forgotten')
    await button(page, '找回密码').click()

    await turn(page, 'setKeyboardHeight', keyboardHeight)
    // Twelve digits are typed; the field keeps eleven, drops the final 9 and groups them 3-4-4.
    await field(page, '手机号码').pressSequentially('139111100019')
    assert.equal(await field(page, '手机号码').inputValue(), '139 1111 0001')
    await clearOfKeyboard(page, '下一步')
    await button(page, '获取验证码').tap()
    await page.getByText('验证码已发送到尾号为0001的手机上').waitFor()
    // Typed at the page, not into a field, so it works only if focus has moved to the code. The
    // code is the last six digits of the phone number.
    await page.keyboard.type('110001')
    await button(page, '下一步').click()

    // The line break is an Enter that carries the typing into the second field.
    await field(page, '请输入8-20位密码').pressSequentially(`${newPassword}\n${newPassword}`)
    await clearOfKeyboard(page, '提交')
    await turn(page, 'setNetwork', false)
    await page.keyboard.press('Enter')
    await page.getByText('网络中断').waitFor()
    await turn(page, 'setNetwork', true)
    await button(page, '提交').tap()
    await page.getByText('修改成功，即将返回登录页面').waitFor()
    await turn(page, 'setKeyboardHeight', 0)
    assert.equal(await field(page, '账号').inputValue(), 'lina')
    // The old password leads to a dialog, not to the home page.
    await signInAgain(page, 'tamo1234')
    await button(page, '确定').click()
    await signInAgain(page, newPassword)
    await atHome(page)

    for (const [account, phone] of [
      ['hewei', '13911110009'],
      ['guomin', '13911110010'],
    ]) {
      const page = await openApp(browser, host.url)
      await signIn(page, account, '123456')
      // By keyboard alone: Enter leads from field to field, Tab on to the code button.
      await field(page, '请输入新密码').first().pressSequentially(`${newPassword}\n${newPassword}\n${phone}\n`)
      for (const key of ['Tab', 'Enter', 'Shift+Tab']) await page.keyboard.press(key)
      await page.getByText('验证码已发送到尾号为').waitFor()
      await page.keyboard.type(`${phone.slice(-6)}\n`)
      await signInAgain(page, newPassword)
      await atHome(page)
    }
  },
} satisfies Journey
