/*
 * Times the opening of the app's organisation list and one tick in it, against a plain list of the
 * same kind of rows. Each trial gets its page's own script for opening and leaving, while the way
 * of measuring is shared. Every trial leaves the list again, so the next one on that page starts
 * from outside it. The medians of all rounds are printed with their ratio.
 */
import type {Browser, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openAs} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 9

/**
 * Milliseconds up to a drawn frame: `first` until rows lie at the heights 200 and 700, `tick`
 * until the row at 200 says it is checked.
 */
type Figures = {first: number; tick: number}

/** Opens the list, ticks a row and leaves; a text, like the other scripts for the page. */
const trial = (page: Page, open: string, leave: string) =>
  page.evaluate<Figures>(`(async () => {
    const drawn = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
    const rest = () => new Promise(done => setTimeout(done, 400))
    // What takes a second tap lies over the rows for a moment.
    const rowAt = y => document.elementsFromPoint(250, y).map(found => found.closest('[role=checkbox]')).find(Boolean)
    async function time(step, ready) {
      const began = performance.now()
      step()
      do await drawn()
      while (!ready())
      const took = performance.now() - began
      await rest()
      return took
    }
    const first = await time(() => ${open}, () => rowAt(200) && rowAt(700))
    const tick = await time(() => rowAt(200).click(), () => rowAt(200).ariaChecked === 'true')
    ${leave}
    await rest()
    return {first, tick}
  })()`)

/** The selection of 1,000 organisations, with its request, beside a plain recycling list that has them at hand. */
export async function benchOrganizations(browser: Browser, url: string) {
  await run([
    hostConfig({entry: './scripts/bench/organizationsPage.tsx', output: 'out/web/organizations', provides: null}),
  ])
  const app = await openAs('lina', browser, url)
  // The trial looks for rows at fixed points, x 250 and y up to 700, which must lie inside this
  // viewport.
  const plain = await browser.newPage({viewport: {width: 390, height: 844}})
  await plain.goto(`${url}/app/organizations/`)
  // The waiting text proves that the page has rendered, and so that `show` is there to be called.
  await plain.getByText('等待').waitFor()
  const trials = {app: [] as Figures[], plain: [] as Figures[]}
  for (let round = 0; round < rounds; round++) {
    trials.app.push(await trial(app, "phone.openRoute('organizationSelect')", 'phone.pressBack()'))
    trials.plain.push(await trial(plain, 'show(true)', 'show(false)'))
  }
  await Promise.all([app.close(), plain.close()])

  function figures(name: keyof Figures) {
    // `own` is the app and `base` the plain list, by the order of the keys in `trials`.
    const [own, base] = Object.values(trials).map(all => median(all.map(one => one[name])))
    return [`${own.toFixed(1)} ms`, `${base.toFixed(1)} ms`, ratio(own, base)]
  }
  console.log()
  row(`1,000 organisations (${rounds} rounds)`, 'tree', 'plain list', 'ratio')
  row('opening, with the request, to first rows', ...figures('first'))
  row('tick to drawn frame', ...figures('tick'))
}
