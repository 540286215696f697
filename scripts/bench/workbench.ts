/*
 * Times the drawing of the workbench against a plain list of the same tiles, and counts how many
 * tiles a new favourite redraws. The tiles are read from the running app and handed to the list
 * page, so both show the same pictures and names. Every timing goes through `pressUntil`, which
 * presses and watches from within the page, leaving the way between this process and the browser
 * out of the figure.
 */
import type {Browser, Locator, Page} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {openAs} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 9

const sections = '[data-testid^=section-]'
const lastSection = '[data-testid=section-IM]'
// Not by their role: in edit mode tiles are no buttons.
const tileFaces = `${sections} [aria-label]:has(img):not([aria-label^=添加])`
const addBadges = `${sections} [aria-label^=添加]`

/** From a press until a frame with what the selector finds is drawn; a text, like all for the page. */
async function pressUntil(target: Locator, selector: string) {
  const page = target.page()
  await target.waitFor()
  await page.waitForTimeout(1500)
  // The timed script is text and can't take a locator, so the node waits for it in a global.
  await target.evaluate(node => void Object.assign(globalThis, {pressed: node}))
  // The clock starts within a frame. After each look for the selector a timeout lets that frame be
  // drawn, so drawing counts too. The loop ends only when something is found, and the selector
  // stands between single quotes, so it must hold none.
  return page.evaluate<number>(`(async () => {
    await new Promise(requestAnimationFrame)
    const began = performance.now()
    pressed.click()
    for (let found; !found; ) {
      await new Promise(requestAnimationFrame)
      found = document.querySelector('${selector}')
      await new Promise(done => setTimeout(done))
    }
    return performance.now() - began
  })()`)
}

async function firstDrawing(page: Page, selector = sections) {
  await page.reload()
  return pressUntil(page.getByRole('tab', {name: '工作台'}), selector)
}

/** React gives an element new properties whenever it draws it again. */
async function redrawnByAdding(page: Page) {
  // React keeps the properties of an element under a key that starts with `__reactProps` and ends
  // differently, hence the search.
  const properties = `[...document.querySelectorAll('${tileFaces}')]
    .map(({parentNode}) => parentNode[Object.keys(parentNode).find(key => key.startsWith('__reactProps'))])`
  const offered = await page.locator(addBadges).count()
  await page.evaluate(`void (globalThis.before = ${properties})`)
  await page.locator(addBadges).first().click()
  // Adding takes one badge away: of 12 offered, 11 remain.
  await page.waitForFunction(`document.querySelectorAll('${addBadges}').length < ${offered}`)
  await page.waitForTimeout(500)
  // Compared by identity and position. With 40 tiles before and 41 after, the last is set against
  // undefined and counts as redrawn.
  return page.evaluate<number>(`${properties}.filter((now, at) => now !== before[at]).length`)
}

/** The workbench of a person with every right, beside a plain list of the same pictures and names. */
export async function benchWorkbench(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/workbenchPage.tsx', output: 'out/web/workbench', provides: null})])
  const app = await openAs('zhouhm', browser, url)
  await firstDrawing(app, lastSection)
  await app.waitForTimeout(2000)
  const tiles = await app
    .locator(tileFaces)
    .evaluateAll(nodes => nodes.map((node, id) => ({id, name: node.ariaLabel, uri: node.querySelector('img')?.src})))
  const list = await browser.newPage({viewport: {width: 390, height: 844}})
  // An init script runs before the page's own at every load, so the tiles survive the reload in
  // `firstDrawing`.
  await list.addInitScript(`globalThis.tiles = ${JSON.stringify(tiles)}`)
  await list.goto(`${url}/app/workbench/`)
  await firstDrawing(list)

  const times: number[][] = [[], [], [], []]
  for (let round = 0; round < rounds; round++) {
    times[0].push(await firstDrawing(list))
    times[1].push(await firstDrawing(app))
    times[2].push(await firstDrawing(app, lastSection))
    // Needs the app as the line above left it, freshly loaded and drawn.
    times[3].push(await pressUntil(app.getByRole('button', {name: /^编辑/}), addBadges))
  }
  // The last round left edit mode on, and with it the badges that this presses.
  const redrawn = await redrawnByAdding(app)
  await Promise.all([app.context().close(), list.close()])

  const [plain, first, whole, edit] = times.map(median)
  const beside = (own: number, base: number) => [...[own, base].map(time => `${time.toFixed(1)} ms`), ratio(own, base)]
  console.log()
  row(`workbench, ${tiles.length} tiles (${rounds} rounds)`, 'app', 'plain list', 'ratio')
  row('first drawing (aim: within × 2)', ...beside(first, plain))
  row('with the sections out of sight', ...beside(whole, plain))
  row('', 'edit mode', 'first drawing', 'ratio')
  row('switching edit mode on (aim: within × 1)', ...beside(edit, first))
  row('tiles redrawn by a new favourite (aim: 1)', String(redrawn))
}
