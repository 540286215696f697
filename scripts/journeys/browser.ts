import {execFileSync} from 'node:child_process'
import {type Browser, chromium} from 'playwright-core'
import {film, showToCamera} from './film'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome']

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  for (const name of names) {
    try {
      return execFileSync('which', [name], {encoding: 'utf8'}).trim()
    } catch {}
  }
  throw new Error(
    'No Chromium found: install it ("apt-get install chromium") or name it in CHROMIUM=/path/to/chromium.',
  )
}

const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run']
const camera = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]

export async function launch() {
  await showToCamera('6901234567892', 'EAN13')
  return chromium.launch({executablePath: findChromium(), args: [...quiet, ...camera]})
}

/** A phone of its own for each journey: nothing is stored yet. */
export async function openApp(browser: Browser, url: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true, locale: 'zh-CN'})
  await context.grantPermissions(['camera', 'microphone'])
  const page = await context.newPage()
  page.setDefaultTimeout(10_000)
  await page.goto(`${url}/app/`)
  return page
}
