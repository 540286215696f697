import type {Browser, Page} from 'playwright-core'
import {openApp} from '../journeys/browser'
import {atLogin, signIn, signOut} from '../journeys/person'
import {median, ratio, row} from './measure'

const rounds = 7

const counters = {
  key: 'globalFastEntrance',
  customerData: {list: ['pending', 'announcement'].map(key => ({key, checked: true}))},
}
const layoutOf = (...keys: string[]) => [counters, ...keys.map(key => ({key}))]

/** Each fills the window; the widgets are of four applications. */
const layouts = {
  remote: layoutOf('smsStoreTask', 'erpSameDayDeliveryCard', 'bmsMyBalance', 'tmsLoadingProgress'),
  builtIn: layoutOf('globalAnnounce', 'globalApplicationList', 'globalSwiper', 'globalNews'),
}

/** From the last tap until the list stands and nothing in the window waits any more; a text, like all for the page. */
const watch = `
  addEventListener('click', () => (globalThis.tappedAt = performance.now()), true)
  requestAnimationFrame(function look() {
    const waits = [...document.querySelectorAll('[aria-label=加载中]')]
      .map(node => node.getBoundingClientRect())
      .some(({top, height}) => height && top < innerHeight)
    if (!waits && document.body.textContent.includes('布局调整')) globalThis.filledAfter = performance.now() - tappedAt
    else requestAnimationFrame(look)
  })`

/** A fresh start each time, so that no container runs yet. */
async function signInOnce(page: Page) {
  await page.reload()
  await atLogin(page)
  await page.evaluate(watch)
  await signIn(page, 'lina')
  const time = Number(await (await page.waitForFunction('globalThis.filledAfter')).jsonValue())
  if (await page.getByText('应用加载失败').count()) throw new Error('a widget failed: its time says nothing')
  await signOut(page)
  await atLogin(page)
  return time
}

async function phoneWith(browser: Browser, url: string, data: object[]) {
  const page = await openApp(browser, url)
  const json = {code: 0, data: {row_version: 1, value: {default: {data}}}}
  await page.route('**/mdm/page.diy.read', async route => route.fulfill({response: await route.fetch(), json}))
  // Installs the applications.
  await signInOnce(page)
  return page
}

/** The first window of the home page with remote widgets, beside one with built-in modules alone. */
export async function benchHome(browser: Browser, url: string) {
  const pages = [await phoneWith(browser, url, layouts.remote), await phoneWith(browser, url, layouts.builtIn)]
  const times: number[][] = [[], []]
  for (let round = 0; round < rounds; round++) {
    for (const [at, page] of pages.entries()) times[at].push(await signInOnce(page))
  }
  await Promise.all(pages.map(page => page.context().close()))

  const [remote, builtIn] = times.map(median)
  console.log()
  row(`home page (${rounds} rounds)`, 'widgets', 'built-in', 'ratio')
  const figures = [remote, builtIn].map(time => `${time.toFixed(1)} ms`)
  row('sign-in to a full window (aim: within × 2)', ...figures, ratio(remote, builtIn))
}
