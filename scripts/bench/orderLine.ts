/*
 * Measures a keystroke in the price of the app's order line against one in an input that only
 * keeps its text. Both pages stay open and take the same trial by turns, and the table shows the
 * medians of the rounds. A trial selects the old text before its first key, so what the last round
 * left there doesn't matter.
 */
import type {Browser, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openAs, turn} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 15
/** One alone is too short for the browser's clock. */
const keys = 20

/**
 * Averages in milliseconds for one key. Both count from the same start, so `drawn` contains
 * `work`.
 */
type Figures = {work: number; drawn: number}

/** Types into the price, a key each frame; a text, like the other scripts for the page. */
const trial = (page: Page) =>
  page.evaluate<Figures>(`(async () => {
    const frame = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
    const input = document.querySelector('input[aria-label=单价]')
    input.focus()
    const sums = {work: 0, drawn: 0}
    for (let key = 0; key < ${keys}; key++) {
      if (key % 5 === 0) input.select()
      await frame()
      const began = performance.now()
      document.execCommand('insertText', false, '7')
      // The form goes on in promises, and the layout waits until somebody asks.
      for (let step = 0; step < 20; step++) await null
      input.getBoundingClientRect()
      sums.work += performance.now() - began
      await frame()
      sums.drawn += performance.now() - began
    }
    if (input.value !== '77777') throw new Error('The field shows ' + input.value)
    return {work: sums.work / ${keys}, drawn: sums.drawn / ${keys}}
  })()`)

/** A keystroke in the order line, beside one in a bare input. */
export async function benchOrderLine(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/orderLinePage.tsx', output: 'out/web/order-line', provides: null})])
  const app = await openAs('lina', browser, url)
  await turn(app, 'openRoute', 'RemoteAppErp.OrderLine')
  const bare = await browser.newPage({viewport: {width: 390, height: 844}})
  await bare.goto(`${url}/app/order-line/`)
  // The trial looks its input up at once and would fail on a field that isn't there yet.
  await Promise.all([app, bare].map(page => page.getByRole('textbox', {name: '单价'}).waitFor()))
  const trials = {app: [] as Figures[], bare: [] as Figures[]}
  for (let round = 0; round < rounds; round++) {
    // Keys 0, 5, 10 and 15 replace the whole text, so the last five of the 20 leave the "77777"
    // that the trial checks.
    trials.app.push(await trial(app))
    trials.bare.push(await trial(bare))
  }
  await Promise.all([app.close(), bare.close()])

  function figures(name: keyof Figures) {
    // The order of the keys in `trials` decides which is which: first the app, then the bare
    // input.
    const [own, base] = Object.values(trials).map(all => median(all.map(one => one[name])))
    return [`${own.toFixed(2)} ms`, `${base.toFixed(2)} ms`, ratio(own, base)]
  }
  console.log()
  row('a keystroke', 'order line', 'bare input', 'ratio')
  row('script and layout', ...figures('work'))
  row('to drawn frame', ...figures('drawn'))
}
