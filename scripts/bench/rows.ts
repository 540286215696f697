/*
 * Compares three ways to draw the same 10,000 rows: how soon they show, how many are mounted and
 * how a fast throw goes. Each trial loads the built page anew, shows one list, lets it rest for a
 * second and then scrolls it frame by frame. The medians over the rounds make up the table.
 */
import type {Browser} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {median, row} from './measure'

const rounds = 5
/**
 * The rows are 48 high, 480,000 in all, which takes some 53 seconds at 9 points a millisecond. 120
 * frames, about two seconds at 60 Hz, end far from the bottom.
 */
const frames = 120

/**
 * `first` is in milliseconds and `mounted` the highest count in a frame. `slow` counts the frames
 * that came over 25 ms after the last, `blank` those without a row at one of three heights.
 */
type Figures = {first: number; mounted: number; slow: number; blank: number}

/** Shows a list and throws it at 9 points a millisecond; a text, like the other scripts for the page. */
const trial = (list: string) => `(async () => {
  const drawn = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
  const rowAt = y => document.elementFromPoint(100, y)?.closest('[data-testid=row]')
  const full = () => [10, 420, 830].every(rowAt)

  const began = performance.now()
  show('${list}')
  do await drawn()
  while (!full())
  const figures = {first: performance.now() - began, mounted: 0, slow: 0, blank: 0}
  await new Promise(done => setTimeout(done, 1000))

  const scroller = document.querySelector('[data-testid=list]')
  let last = await new Promise(requestAnimationFrame)
  for (let frame = 0; frame < ${frames}; frame++) {
    const now = await new Promise(requestAnimationFrame)
    scroller.scrollTop += 9 * (now - last)
    if (now - last > 25) figures.slow++
    if (!full()) figures.blank++
    figures.mounted = Math.max(figures.mounted, document.querySelectorAll('[data-testid=row]').length)
    last = now
  }
  return figures
})()`

/** 10,000 rows in the recycling list, drawn anew for each record ("keyed") or reused, beside a FlatList. */
export async function benchRows(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/rowsPage.tsx', output: 'out/web/rows', provides: null})])
  // The keys are passed to the page's `show`, so they must be names in its `lists`. Their order is
  // also that of the table's columns.
  const trials: Record<string, Figures[]> = {stateless: [], keyed: [], flat: []}
  for (let round = 0; round < rounds; round++) {
    for (const list of Object.keys(trials)) {
      // A fresh page for each trial keeps the rows and the scroll position of one list from
      // touching the next.
      const page = await browser.newPage({viewport: {width: 390, height: 844}})
      await page.goto(`${url}/app/rows/`)
      await page.getByText('等待').waitFor()
      trials[list].push(await page.evaluate<Figures>(trial(list)))
      await page.close()
    }
  }
  const figures = (name: keyof Figures, unit = '') =>
    Object.values(trials).map(all => `${median(all.map(one => one[name])).toFixed(0)}${unit}`)
  console.log()
  row(`10,000 rows (${rounds} rounds)`, 'recycled', 'keyed', 'FlatList')
  row('first screenful of rows', ...figures('first', ' ms'))
  row('mounted rows, at most', ...figures('mounted'))
  row(`slow frames of ${frames} in a fast throw`, ...figures('slow'))
  row(`blank frames of ${frames} in a fast throw`, ...figures('blank'))
}
