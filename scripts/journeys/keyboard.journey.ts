/*
 * Opens sheets, pickers and panels one after the other and measures whether their fields and
 * buttons stay clear of the status bar above and of the navigation keys or keyboard below. Insets
 * and keyboard height are set once for the first page and hold for all of its later steps. The
 * foot given to standClear depends on focus: the keyboard's height after a field was clicked, the
 * navigation keys' height otherwise. A second person's page gets a keyboard height of its own.
 */
import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {openApp} from './browser'
import {button} from './hands'
import {atHome, openAs, openDrawer, signIn, turn} from './person'
import type {Journey} from './types'

/**
 * All three are heights in CSS pixels, the unit in which the browser measures boxes.
 */
const statusBar = 36
const navigationKeys = 48
const keyboard = 300

/** Completes when all of them stand between the status bar and what lies over the foot of the window. */
async function standClear(page: Page, foot: number, ...parts: Locator[]) {
  for (const part of parts) {
    await page.waitForFunction(
      ([element, top, bottom]) => {
        // Asks again until it holds, so a sheet may still be sliding in. In a window 844 high with
        // the keyboard's 300 at its foot, a part has to lie between 36 and 544.
        const box = element?.getBoundingClientRect()
        return box && box.top >= top && box.bottom <= innerHeight - bottom
      },
      [await part.elementHandle(), statusBar, foot] as const,
    )
  }
}

export default {
  name: 'sheets keep clear of the navigation keys, their fields and buttons of the keyboard; a word is spelt in one',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const phone = await page.context().newCDPSession(page)
    // Set before the sign-in, so that the app has the insets from its first screens on.
    await phone.send('Emulation.setSafeAreaInsetsOverride', {insets: {top: statusBar, bottom: navigationKeys}})
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'setKeyboardHeight', keyboard)

    await turn(page, 'openRoute', 'RemoteAppBase.KitSheets')
    await page.getByText('上传照片').click()
    const last = page.getByText('取消', {exact: true})
    await standClear(page, navigationKeys, last)
    await last.click()

    for (const sheet of ['窗口', '浮层']) {
      await button(page, sheet).click()
      await page.getByPlaceholder('请输入数量').click()
      await standClear(page, keyboard, page.getByText('修改数量'), button(page, '完成'))
      await button(page, '完成').click()
    }

    await button(page, '下方').click()
    const store = page.getByPlaceholder('门店名称')
    await store.fill('东店')
    // Puts the cursor between the two characters; typing then gives "东12店" with the cursor before
    // "店".
    await page.keyboard.press('ArrowLeft')
    await page.keyboard.type('12')
    for (const text of ['m', 'me', 'men']) {
      // Each call replaces the unfinished word, as an input method does while somebody spells. The
      // inserted "门" takes the place of "men", so no Latin letter may remain in the field.
      await phone.send('Input.imeSetComposition', {text, selectionStart: text.length, selectionEnd: text.length})
    }
    await phone.send('Input.insertText', {text: '门'})
    assert.equal(await store.inputValue(), '东12门店')
    // Twenty lines make the note long enough to push the buttons away if its field grew without a
    // limit.
    await page.getByPlaceholder('备注').fill('外箱破损\n'.repeat(20))
    await standClear(page, keyboard, button(page, '关闭'), page.getByPlaceholder('备注'), button(page, '确定'))
    await button(page, '确定').click()

    // Half of a divided screen.
    await page.setViewportSize({width: 390, height: 360})
    await turn(page, 'openRoute', 'RemoteAppBase.KitDateRanges')
    await button(page, '按日选择起止').click()
    // No field has the focus here, so the keys' 48 count: in a window 360 high the button must end
    // at 312 or above.
    await standClear(page, navigationKeys, button(page, '确定'))
    await button(page, '确定').click()
    // Back to the full height, which the remaining steps count on.
    await page.setViewportSize({width: 390, height: 844})

    await turn(page, 'openRoute', 'RemoteAppBase.KitRadioSelect')
    await button(page, '选择抄送同事').click()
    await page.getByPlaceholder('请输入搜索内容').click()
    await standClear(page, keyboard, button(page, '关闭'), button(page, '确定（0）'))
    await button(page, '关闭').click()

    await turn(page, 'openRoute', 'RemoteAppBase.KitFilter')
    await button(page, '筛选').click()
    await page.getByPlaceholder('最低').click()
    await standClear(page, keyboard, button(page, '关闭'), page.getByPlaceholder('最低'), button(page, '确定'))

    const manager = await openAs('wujing', browser, host.url)
    await turn(manager, 'setKeyboardHeight', keyboard)
    await openDrawer(manager)
    await button(manager, '授权员工').click()
    await manager.getByLabel('手机号').fill('13911110077')
    await manager.getByLabel('姓名').fill('小林')
    await standClear(manager, keyboard, manager.getByText('授权员工'), button(manager, '确定'))
  },
} satisfies Journey
