/*
 * Builds a page with the cart's store, runs its global trial function 15 times and prints the
 * medians beside the time for summing alone.
 */
import type {Browser} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {median, ratio, row} from './measure'

const rounds = 15

type Times = {fresh: number; again: number; sum: number}

/** All parts of a large combination confirmed at once, beside summing them. */
export async function benchCart(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/cartPage.ts', output: 'out/web/cart', provides: null})])
  const page = await browser.newPage()
  await page.goto(`${url}/app/cart/`)
  const trials: Times[] = []
  for (let round = 0; round < rounds; round++) trials.push(await page.evaluate<Times>('trial()'))
  await page.close()

  // The median is taken for each figure by itself, so the three may stem from different rounds.
  const of = (name: keyof Times) => median(trials.map(times => times[name]))
  console.log()
  row(`1,000 lines into a cart (${rounds} rounds)`, 'cart', 'summing alone', 'ratio')
  for (const [name, figure] of [
    ['new ones', of('fresh')],
    ['ones that it has', of('again')],
  ] as const) {
    // Both rows share one base, which makes their ratios comparable.
    row(name, `${figure.toFixed(1)} ms`, `${of('sum').toFixed(1)} ms`, ratio(figure, of('sum')))
  }
}
