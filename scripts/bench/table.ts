import type {Browser} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {median, row} from './measure'

const ROUNDS = 5
/** Longer than one and a half frames of a 60 Hz screen. */
const SLOW = 25

// Texts, since what the compiler adds to a function isn't known in the page.
const firstRows = `new Promise(done => {
  const began = performance.now()
  show()
  requestAnimationFrame(function look() {
    if (document.body.textContent.includes('test0')) setTimeout(() => done(performance.now() - began))
    else requestAnimationFrame(look)
  })
})`

/** A frame is blank when the top or the bottom of either half has no cell. */
const watchFrames = `
  globalThis.seen = {all: 0, slow: 0, blank: 0}
  let before
  const isBare = (x, y) => (document.elementFromPoint(x, y)?.offsetHeight ?? Infinity) > 44
  requestAnimationFrame(function look(now) {
    seen.all++
    if (now - before > ${SLOW}) seen.slow++
    if ([30, 250].some(x => isBare(x, 60) || isBare(x, 835))) seen.blank++
    before = now
    requestAnimationFrame(look)
  })`

async function measure(browser: Browser, address: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, hasTouch: true})
  const page = await context.newPage()
  await page.goto(address)
  await page.getByText('准备').waitFor()
  const first = await page.evaluate<number>(firstRows)
  // A FlatList goes on drawing for a while.
  await page.waitForTimeout(1500)
  await page.evaluate(watchFrames)
  const session = await context.newCDPSession(page)
  const thrown = {x: 250, y: 400, yDistance: -20_000, speed: 8000, gestureSourceType: 'mouse'} as const
  await session.send('Input.synthesizeScrollGesture', thrown)
  const {all, slow, blank} = await page.evaluate<{all: number; slow: number; blank: number}>('seen')
  await page.waitForTimeout(1500)
  const mounted = await page.getByText(/^火星人/).count()
  await context.close()
  return {first, mounted, all, slow, blank}
}

/** Prints the smart table beside a FlatList of the same cells. */
export async function benchTable(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/tablePage.tsx', output: 'out/web/table', provides: null})])
  const [table, plain]: Awaited<ReturnType<typeof measure>>[][] = [[], []]
  for (let round = 0; round < ROUNDS; round++) {
    table.push(await measure(browser, `${url}/app/table/`))
    plain.push(await measure(browser, `${url}/app/table/?plain`))
  }
  const both = (figure: keyof (typeof table)[number], unit = '') =>
    [table, plain].map(rounds => median(rounds.map(round => round[figure])).toFixed(0) + unit)

  console.log()
  row(`1,500 rows by 8 columns (${ROUNDS} rounds)`, 'smart table', 'FlatList')
  row('time to first rows', ...both('first', ' ms'))
  row('mounted rows', ...both('mounted'))
  row('frames in a throw of 8,000 px a second', ...both('all'))
  row('  slow ones', ...both('slow'))
  row('  blank ones', ...both('blank'))
}
