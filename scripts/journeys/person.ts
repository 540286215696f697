import type {Page} from 'playwright-core'

/** Signs one of the demo people in, the way they would. */
export async function signIn(page: Page, account: string, password = 'tamo1234') {
  await page.getByRole('tab', {name: '密码登录'}).click()
  await page.getByPlaceholder('机构号').fill('1001')
  await page.getByPlaceholder('账号').fill(account)
  await page.getByPlaceholder('密码').fill(password)
  await page.getByRole('button', {name: '登录', exact: true}).click()
}

/** From the home, where the drawer is. */
export async function signOut(page: Page) {
  await page.getByRole('button', {name: '我的'}).click()
  await page.getByRole('button', {name: '设置'}).click()
  await page.getByRole('button', {name: '退出登录'}).click()
}

type Knobs = Record<string, (...values: unknown[]) => unknown>

/** Turns one of the phone's knobs. */
export const turn = (page: Page, knob: string, ...values: unknown[]) =>
  page.evaluate(([name, given]) => (window as unknown as {phone: Knobs}).phone[name](...given), [knob, values] as const)

/** Completes when the home page stands, not only the watermark that tells who is there. */
export const atHome = (page: Page) => page.getByText('首页', {exact: true}).waitFor()
