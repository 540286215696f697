import type {Browser} from 'playwright-core'
import {startBrowser} from './chromium'
import {film, showToCamera} from './film'

const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run']
const camera = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]

export async function launch() {
  await showToCamera('6901234567892', 'EAN13')
  return startBrowser([...quiet, ...camera])
}

/** What the apps of the running journey have logged. */
export const appLog: string[] = []

/** A phone of its own for each journey: nothing is stored yet. */
export async function openApp(browser: Browser, url: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true, locale: 'zh-CN'})
  await context.grantPermissions(['camera', 'microphone'])
  context.on('console', line => void appLog.push(`${line.type()}: ${line.text()}`))
  const page = await context.newPage()
  // A busy machine is no fault of the app.
  page.setDefaultTimeout(60_000)
  await page.goto(`${url}/app/`)
  return page
}
