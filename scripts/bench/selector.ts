/*
 * Times the app's store selectors against a plain list that sends the same request. For each
 * selector the app goes first, and the request it makes is caught and handed to the plain page to
 * send again. `measure` runs the same rounds on both: open, tick, untick, tick all, close. Only
 * the steps named for a selector are printed.
 */
import type {Browser, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openAs, turn} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 15

/**
 * The keys are also those of the times that `measure` returns, the texts are for the table.
 */
const steps = {opening: 'opening to the first rows', tick: 'a tick to the drawn frame', all: 'ticking all'}

/**
 * `path` is the end of the address by which the selector's request is recognised. `steps` only
 * chooses what is printed, as all three are measured anyway.
 */
type Selector = {name: string; route: string; path: string; params: object; steps: (keyof typeof steps)[]}

const path = '/erp-mdm/qel.erp.store.short.page'

const selectors: Selector[] = [
  {
    name: 'paged selector, 3,000 stores',
    route: 'pageSelector',
    path,
    params: {mode: 'large', multiple: true, url: path, formater: {labelKey: 'name'}},
    steps: ['opening', 'tick'],
  },
  {
    name: '3,000 stores in one reply',
    route: 'SelectStore',
    path: '/store/all',
    params: {isMultiple: true},
    steps: ['opening', 'tick', 'all'],
  },
]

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
  const actions = {
    opening: timed(open, `document.querySelectorAll('[role=checkbox]').length > 10`),
    tick: timed('box().click()', 'box().ariaChecked !== before'),
    all: timed(
      `Array.from(document.querySelectorAll('[role=checkbox]')).at(-1).click()`,
      'box().ariaChecked !== before',
    ),
  }
  // In milliseconds, one entry a round.
  const times = {opening: [] as number[], tick: [] as number[], all: [] as number[]}
  for (let round = 0; round < rounds; round++) {
    times.opening.push(await page.evaluate<number>(actions.opening))
    // Lets the list settle, so that work left from the opening doesn't count towards the tick.
    await page.waitForTimeout(200)
    times.tick.push(await page.evaluate<number>(actions.tick))
    // Ticked once more, the first row shows by its own change that all have been.
    await page.evaluate(actions.tick)
    // The two ticks before have left the first row as it was after opening. Were it still ticked,
    // ticking all wouldn't change it and the wait for that would go on.
    times.all.push(await page.evaluate<number>(actions.all))
    await close()
    // Boxes left from this round would pass for the first rows of the next, since the opening ends
    // as soon as more than 10 are found.
    await page.getByRole('checkbox').first().waitFor({state: 'detached'})
  }
  return times
}

/** The selectors over all stores, beside a plain list of names that asks the same service. */
export async function benchSelector(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/selectorPage.tsx', output: 'out/web/selector', provides: null})])
  const app = await openAs('lina', browser, url)
  const page = await browser.newPage({viewport: {width: 390, height: 844}})
  await page.goto(`${url}/app/selector/`)
  // The page draws nothing before its first list, so there is no text to wait for, only the
  // function.
  await page.waitForFunction('globalThis.openList')

  for (const {name, route, path, params, steps: shown} of selectors) {
    // Set up before the first opening, since a request that has already gone out isn't caught any
    // more. It is awaited only after the rounds.
    const asked = app.waitForRequest(request => request.url().endsWith(path) && request.method() === 'POST')
    const open = `phone.openRoute('${route}', ${JSON.stringify(params)})`
    const own = await measure(app, open, () => turn(app, 'pressBack'))
    const request = await asked
    // The two arguments of `openList`, an address and what `fetch` takes besides. They travel as
    // JSON in the text of the script.
    const sameRequest = [request.url(), {method: 'POST', headers: request.headers(), body: request.postData()}]
    const plain = await measure(page, `openList(...${JSON.stringify(sameRequest)})`, () => page.evaluate('closeList()'))

    console.log()
    row(`${name} (${rounds} rounds)`, 'app', 'plain list', 'ratio')
    for (const step of shown) {
      // First the app, then the plain list, as the columns and the ratio expect.
      const times = [own[step], plain[step]].map(median)
      row(steps[step], ...times.map(time => `${time.toFixed(1)} ms`), ratio(times[0], times[1]))
    }
  }
  await Promise.all([app.close(), page.close()])
}
