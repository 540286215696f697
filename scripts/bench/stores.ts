import type {Browser, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openAs, turn} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 20

/** Presses the first row or "全选" and waits until that row is drawn the other way; a text, like all for the page. */
const press = (which: 0 | -1) => `(async () => {
  const boxes = () => [...document.querySelectorAll('[role=checkbox]')]
  const before = boxes()[0].ariaChecked
  await new Promise(requestAnimationFrame)
  const began = performance.now()
  boxes().at(${which}).click()
  do await new Promise(done => requestAnimationFrame(() => setTimeout(done)))
  while (boxes()[0].ariaChecked === before)
  return performance.now() - began
})()`

async function measure(page: Page) {
  await page.getByRole('checkbox').nth(10).waitFor()
  await page.waitForTimeout(1000)
  const medians = []
  for (const which of [0, -1] as const) {
    const times = []
    for (let round = 0; round < rounds; round++) times.push(await page.evaluate<number>(press(which)))
    medians.push(median(times))
  }
  await page.close()
  return medians
}

/** Ticking among all stores in the app's own screen, beside a plain recycling list. */
export async function benchStores(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/storesPage.tsx', output: 'out/web/stores', provides: null})])
  const app = await openAs('lina', browser, url)
  await turn(app, 'openRoute', 'selectStoreH5', {postParams: {}})
  const own = await measure(app)
  const plainPage = await browser.newPage({viewport: {width: 390, height: 844}})
  await plainPage.goto(`${url}/app/stores/`)
  const plain = await measure(plainPage)

  console.log()
  row(`3,000 stores (${rounds} rounds)`, 'app', 'plain list', 'ratio')
  for (const [at, name] of ['a tick', 'ticking all'].entries()) {
    const times = [own[at], plain[at]].map(time => `${time.toFixed(1)} ms`)
    row(`${name} to the drawn frame`, ...times, ratio(own[at], plain[at]))
  }
}
