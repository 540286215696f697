import type {Browser, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openApp} from '../journeys/browser'
import {atHome, signIn, turn} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 15
const path = '/erp-mdm/qel.erp.store.short.page'
const params = {mode: 'large', multiple: true, url: path, formater: {labelKey: 'name'}}

/** From an action to the first drawn frame in which something holds; texts, like all for the page. */
const timed = (action: string, holds: string) => `(async () => {
  const box = () => document.querySelector('[role=checkbox]')
  const before = box()?.ariaChecked
  await new Promise(requestAnimationFrame)
  const began = performance.now()
  ${action}
  do await new Promise(done => requestAnimationFrame(() => setTimeout(done)))
  while (!(${holds}))
  return performance.now() - began
})()`

async function measure(page: Page, open: string, close: () => Promise<unknown>) {
  const [openings, ticks]: number[][] = [[], []]
  for (let round = 0; round < rounds; round++) {
    openings.push(await page.evaluate<number>(timed(open, `document.querySelectorAll('[role=checkbox]').length > 10`)))
    await page.waitForTimeout(200)
    ticks.push(await page.evaluate<number>(timed('box().click()', 'box().ariaChecked !== before')))
    await close()
    await page.getByRole('checkbox').first().waitFor({state: 'detached'})
  }
  await page.close()
  return [median(openings), median(ticks)]
}

/** The paged selector over all stores, beside a plain list of names that asks the same service. */
export async function benchSelector(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/selectorPage.tsx', output: 'out/web/selector', provides: null})])
  const app = await openApp(browser, url)
  await signIn(app, 'lina')
  await atHome(app)
  const asked = app.waitForRequest(request => request.url().endsWith(path) && request.method() === 'POST')
  const open = `phone.openRoute('pageSelector', ${JSON.stringify(params)})`
  const own = await measure(app, open, () => turn(app, 'pressBack'))

  const request = await asked
  const sameRequest = [request.url(), {method: 'POST', headers: request.headers(), body: request.postData()}]
  const page = await browser.newPage({viewport: {width: 390, height: 844}})
  await page.goto(`${url}/app/selector/`)
  await page.waitForFunction('globalThis.openList')
  const plain = await measure(page, `openList(...${JSON.stringify(sameRequest)})`, () => page.evaluate('closeList()'))

  console.log()
  row(`paged selector, 3,000 stores (${rounds} rounds)`, 'app', 'plain list', 'ratio')
  for (const [at, name] of ['opening to the first rows', 'a tick to the drawn frame'].entries()) {
    const times = [own[at], plain[at]].map(time => `${time.toFixed(1)} ms`)
    row(name, ...times, ratio(own[at], plain[at]))
  }
}
