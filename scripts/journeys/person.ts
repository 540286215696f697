import type {Browser, Page} from 'playwright-core'
import {openApp} from './browser'

/** Completes when the login page stands whole: its foot comes last, with the agreement window of a fresh start. */
export const atLogin = (page: Page) => page.getByText('最新下载地址').waitFor()

/** Accepts the agreements: in the window of a fresh start, or else by the box. */
export async function agree(page: Page) {
  await atLogin(page)
  const box = page.getByRole('checkbox', {name: '已阅读并同意'})
  if (await box.isChecked()) return
  const button = page.getByRole('button', {name: '同意并继续'})
  await ((await button.isVisible()) ? button : box).click()
  await button.waitFor({state: 'detached'})
}

/** Signs one of the demo people in, the way they would. */
export async function signIn(page: Page, account: string, password = 'tamo1234') {
  await agree(page)
  await page.getByRole('tab', {name: '账号密码'}).click()
  await page.getByPlaceholder('授权机构号').fill('1001')
  await page.getByPlaceholder('账号', {exact: true}).fill(account)
  await page.getByPlaceholder('密码', {exact: true}).fill(password)
  await page.getByRole('button', {name: '立即登录'}).click()
}

/** Asks for a message code and types it, also where the page wants a phone proven or bound. */
export async function signInByCode(page: Page, phone: string) {
  await page.getByPlaceholder('手机号码').fill(phone)
  await page.getByText('获取验证码').click()
  await page.getByText('秒后重试').waitFor()
  await page.getByPlaceholder('验证码').fill(phone.slice(-6))
  await page.getByRole('button', {name: /^(立即|绑定并)登录$/}).click()
}

export const openDrawer = (page: Page) => page.getByRole('button', {name: '我的', exact: true}).click()

/** From the home, where the drawer is. */
export async function signOut(page: Page) {
  await openDrawer(page)
  await page.getByRole('button', {name: '设置'}).click()
  await page.getByRole('button', {name: '退出登录'}).click()
}

type Knobs = Record<string, (...values: unknown[]) => unknown>

/** Turns one of the phone's knobs. */
export const turn = (page: Page, knob: string, ...values: unknown[]) =>
  page.evaluate(([name, given]) => (window as unknown as {phone: Knobs}).phone[name](...given), [knob, values] as const)

/** Shows what a page that nobody has built yet was opened with. */
export const unfold = (page: Page) => page.getByRole('button', {name: '技术信息', expanded: false}).last().click()

/** Completes when the home page stands, not only the watermark that tells who is there. */
export const atHome = (page: Page) => page.getByText('首页', {exact: true}).waitFor()

/** A new phone at the home page of one of the demo people. */
export async function openAs(account: string, browser: Browser, url: string) {
  const page = await openApp(browser, url)
  await signIn(page, account)
  await atHome(page)
  return page
}
