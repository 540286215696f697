/*
 * Times opening, ticking all and typing a letter for several trees, each against a plain list of
 * names. One page serves the whole run: it tells which trees it has, and in each round every one
 * of them is shown, used and taken away again. The plain list goes through the same trial, and its
 * medians are the base of each ratio.
 */
import type {Browser} from 'playwright-core'
import {hostConfig, run} from '../build/browser.mjs'
import {median, ratio, row} from './measure'

const rounds = 7

const steps = {first: 'opening', all: 'select all', letter: 'typed letter'}
/**
 * Milliseconds for each step. Partial, because a tree without "全选" has no `all`.
 */
type Figures = Partial<Record<keyof typeof steps, number>>

/** Opens a tree, ticks all, types a letter and leaves; a text, like the other scripts for the page. */
const trial = (name: string) => `(async () => {
  const {letter, all} = trees['${name}']
  const drawn = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)))
  const rest = () => new Promise(done => setTimeout(done, 400))
  const found = selector => [...document.querySelectorAll(selector)]
  const boxes = (state = '') => found('[role=checkbox]' + state).filter(box => box.checkVisibility({opacityProperty: true}))
  async function time(step, ready) {
    const began = performance.now()
    step()
    do {
      await drawn()
      if (performance.now() - began > 10000) throw new Error('${name}: not drawn after ' + step)
    } while (!ready())
    const took = performance.now() - began
    await rest()
    return took
  }
  const figures = {first: await time(() => show('${name}'), () => boxes().length > 3)}
  if (all) {
    const line = found('#root *').findLast(({textContent}) => textContent.startsWith('全选'))
    figures.all = await time(() => line.click(), () => boxes('[aria-checked=true]').length > 3)
  }
  const [input] = found('input')
  const before = document.body.textContent
  input.focus()
  await rest()
  figures.letter = await time(
    () => document.execCommand('insertText', false, letter),
    () => document.body.textContent !== before && boxes().length > 1,
  )
  show('')
  await rest()
  return figures
})()`

/** The trees of `treesPage.tsx`, beside a plain recycling list of as many names. */
export async function benchTrees(browser: Browser, url: string) {
  await run([hostConfig({entry: './scripts/bench/treesPage.tsx', output: 'out/web/trees', provides: null})])
  const page = await browser.newPage({viewport: {width: 390, height: 844}})
  await page.goto(`${url}/app/trees/`)
  // Once this text shows, the page has rendered and `trees` and `show` can be reached from a
  // script.
  await page.getByText('等待').waitFor()
  // Taken from the page, so a tree added there is measured without a change here. One must be
  // called "plain", as the others are compared with it.
  const names = await page.evaluate<string[]>('Object.keys(trees)')
  const trials = Object.fromEntries(names.map(name => [name, [] as Figures[]]))
  for (let round = 0; round < rounds; round++) {
    // A step not drawn within 10 seconds throws in the page, which ends the run here before a
    // table is printed.
    for (const name of names) trials[name].push(await page.evaluate<Figures>(trial(name)))
  }
  await page.close()

  console.log()
  row(`5,000 nodes, to drawn frame (${rounds} rounds)`, 'tree', 'plain list', 'ratio')
  for (const name of names.filter(name => name !== 'plain')) {
    // The first round tells which steps a tree has: the column tree gets two lines, the others
    // three.
    for (const step of Object.keys(trials[name][0]) as (keyof Figures)[]) {
      const [own, base] = [trials[name], trials.plain].map(all => median(all.map(one => one[step] ?? 0)))
      row(`${name}: ${steps[step]}`, `${own.toFixed(1)} ms`, `${base.toFixed(1)} ms`, ratio(own, base))
    }
  }
}
