import {execFileSync} from 'node:child_process'
import {type Browser, chromium} from 'playwright-core'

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

export const launch = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  })

/** A phone of its own for each journey: nothing is stored yet. */
export async function openApp(browser: Browser, url: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true, locale: 'zh-CN'})
  const page = await context.newPage()
  page.setDefaultTimeout(10_000)
  await page.goto(`${url}/app/`)
  return page
}
