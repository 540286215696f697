import type {Page} from 'playwright-core'
import {turn} from './person'

/** Opens the test page for the person who is signed in. */
export async function openTestPage(page: Page) {
  const services = await page.evaluate(
    () => (window as unknown as {__SETTINGS__: {apiUrl: string}}).__SETTINGS__.apiUrl,
  )
  await turn(page, 'openRoute', 'baseWebView', {title: '测试页', url: `${services}/test-page`})
  const frame = page.frameLocator('iframe[src*="/test-page"]')
  return {
    frame,
    /** By the operation's name, followed by the sample's note if it has one. */
    press: (name: string) => frame.getByRole('button', {name, exact: true}).click(),
    /** The data of the newest message of this name, once there is one. */
    async heard(method: string) {
      const line = frame.locator('#messages li', {hasText: `"method":"${method}"`}).last()
      return JSON.parse(await line.innerText()).data
    },
  }
}
