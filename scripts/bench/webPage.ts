/*
 * Times the way from an opened web view to the first script of its page, and sets it beside a bare
 * iframe with the same address. Either way of opening leaves its moment in `openedAt` of the outer
 * page, and the framed page supplies `firstScriptAt`. Unmeasured rounds come first, then the two
 * ways take turns between two readings of the heap.
 */
import type {Browser} from 'playwright-core'
import {openAs, turn} from '../journeys/person'
import type {Surroundings} from '../journeys/types'
import {heap, median, row} from './measure'

const rounds = 20

/**
 * Each document counts `performance.now()` from its own origin. With the origin added, moments of
 * two documents can be subtracted: origin 1000 and 250 since then give 1250.
 */
const now = 'performance.timeOrigin + performance.now()'

/** The skeleton is drawn with the web view, before that hands anything over. */
const watchForSkeleton = `new MutationObserver((_, watcher) => {
  if (!document.querySelector('[role=progressbar][aria-label=加载中]')) return
  globalThis.openedAt = ${now}
  watcher.disconnect()
}).observe(document.body, {childList: true, subtree: true})`

/** From the opening of a web view to the first script of its page, beside a bare frame; and what closed pages leave. */
export async function benchWebPage(browser: Browser, host: Surroundings['host']) {
  const url = `${host.services.url}/test-page/second`
  const page = await openAs('lina', browser, host.url)

  async function firstScriptAfter(open: () => Promise<unknown>, close: () => Promise<unknown>) {
    // The wait is set up before `open()` runs, as a quick frame could otherwise navigate unheard.
    const [frame] = await Promise.all([page.waitForEvent('framenavigated', frame => frame.url() === url), open()])
    await frame.waitForLoadState()
    const time = Number(await frame.evaluate('firstScriptAt')) - Number(await page.evaluate('openedAt'))
    // The next opening starts only when this frame is gone.
    await Promise.all([page.waitForEvent('framedetached'), close()])
    return time
  }
  const inApp = () =>
    firstScriptAfter(
      () =>
        page
          .evaluate(`void ${watchForSkeleton}`)
          .then(() => turn(page, 'openRoute', 'baseWebView', {url, onBack: true})),
      () => turn(page, 'pressBack'),
    )
  const bare = () =>
    firstScriptAfter(
      () =>
        page.evaluate(`globalThis.openedAt = ${now}
          document.body.insertAdjacentHTML('beforeend', '<iframe src="${url}"></iframe>')`),
      () => page.evaluate(`document.querySelector('iframe').remove()`),
    )

  // Until the application is installed and its code compiled.
  for (let round = 0; round < rounds; round++) await inApp()
  // Read after the warm-up, so what the first openings load for good doesn't count as left behind.
  const before = await heap(page)
  const times = {inApp: [] as number[], bare: [] as number[]}
  for (let round = 0; round < rounds; round++) {
    times.inApp.push(await inApp())
    times.bare.push(await bare())
  }
  // By now 40 more pages were opened and closed, 20 in each way.
  const after = await heap(page)
  await page.context().close()

  const [own, plain] = [median(times.inApp), median(times.bare)]
  console.log()
  row(`web page (${rounds} rounds)`, 'web view', 'bare frame', 'difference')
  row('its first script (aim: within 50 ms)', ...[own, plain, own - plain].map(time => `${time.toFixed(1)} ms`))
  row('', 'afterwards', 'before', 'difference')
  row('memory, opened and closed', ...[after, before, after - before].map(bytes => `${(bytes / 1024).toFixed(0)} kB`))
}
