/*
 * Builds the app and two smaller pages, serves them and prints how the app compares with them in
 * start time, script size and memory. The empty page and the navigation page are yardsticks: a
 * ratio to them shows what the app adds to its framework. After the starts, one signed-in page is
 * kept for memory, route openings and reloads, in that order, since each step changes the state of
 * the page. The separate benchmarks follow, on the same browser and host.
 */
import {benchCart} from './bench/cart'
import {benchHome} from './bench/home'
import {drawnAfter, freshStart, heap, median, openedAfter, ratio, row, scriptBytes} from './bench/measure'
import {benchOrderLine} from './bench/orderLine'
import {benchOrganizations} from './bench/organizations'
import {measurePermissions} from './bench/permissions'
import {benchRows} from './bench/rows'
import {benchSelector} from './bench/selector'
import {benchStores} from './bench/stores'
import {benchTable} from './bench/table'
import {benchTrees} from './bench/trees'
import {benchUpload} from './bench/upload'
import {benchWebPage} from './bench/webPage'
import {benchWorkbench} from './bench/workbench'
import {buildBrowser} from './build/all'
import {hostConfig, run} from './build/browser.mjs'
import {startHost} from './host'
import {launch, openApp} from './journeys/browser'
import {atHome, signIn, turn} from './journeys/person'

/**
 * Odd, so the median is a measured value: the eighth of 15 in order.
 */
const rounds = 15

console.log('Building …')
await buildBrowser()
const yardstick = (name: string) =>
  hostConfig({entry: `./scripts/bench/${name}.tsx`, output: `out/web/${name}`, provides: null})
// These outputs lie beside the app's under out/web and have to exist before their addresses are
// measured.
await run([yardstick('empty'), yardstick('navigation')])
const host = await startHost()
const browser = await launch()
const app = `${host.url}/app/`
const empty = `${host.url}/app/empty/`
const navigation = `${host.url}/app/navigation/`

const ms = (value: number) => `${value.toFixed(1)} ms`
const kB = (value: number) => `${(value / 1024).toFixed(0)} kB`

// Alternating, so that whatever else the machine does hits them all.
const starts = {app: [] as number[], empty: [] as number[], navigation: [] as number[]}
for (let round = 0; round < rounds; round++) {
  starts.empty.push(await freshStart(browser, empty, '空页面'))
  starts.navigation.push(await freshStart(browser, navigation, '只有导航'))
  starts.app.push(await freshStart(browser, app, '登录'))
}

/**
 * Opens a page and signs in; routes, if given, are added to the sample routes in the settings.
 */
async function signedIn(routes?: string[]) {
  const page = await openApp(browser, host.url)
  if (routes) {
    // The added statement runs after the served script, which must therefore have set __SETTINGS__
    // with its sampleRoutes. The handler catches requests made from here on, so the reloads
    // measured further down pass through it.
    await page.route('**/settings.js', async route => {
      const settings = await (await route.fetch()).text()
      const body = `${settings};__SETTINGS__.sampleRoutes.push(...${JSON.stringify(routes)})`
      await route.fulfill({body, contentType: 'text/javascript'})
    })
  }
  await signIn(page, 'lina')
  await atHome(page)
  return page
}

const page = await signedIn()
/**
 * Taken before this script opens any remote route, whose code would count as well.
 */
const memory = await heap(page)
const emptyPage = await browser.newPage()
await emptyPage.goto(empty)
const emptyMemory = await heap(emptyPage)

/**
 * The time is fixed before going back, so neither the way back nor the pause is part of it. Going
 * back each time lets the next opening start from the same screen.
 */
async function opening(route: string, text: string) {
  const time = await openedAfter(page, route, text)
  await turn(page, 'pressBack')
  await page.waitForTimeout(400)
  return time
}

/**
 * Stands before the loop because a page can open a remote route for the first time only once; this
 * figure is a single measurement and no median.
 */
const firstOpening = await opening('RemoteAppErp.DepartDocument', '技术信息')
const laterOpenings = {remote: [] as number[], own: [] as number[]}
// The network is switched on again at the end of each round, so the next remote opening runs under
// the same conditions as the one before.
for (let round = 0; round < rounds; round++) {
  laterOpenings.remote.push(await opening('RemoteAppErp.DepartDocument', '技术信息'))
  // This page closes itself while there is a network.
  await turn(page, 'setNetwork', false)
  laterOpenings.own.push(await opening('NoNetWork', '网络中断'))
  await turn(page, 'setNetwork', true)
}

/**
 * A second page with 600 invented routes, RemoteAppErp.Bench0 to RemoteAppErp.Bench599; the first
 * page stays as it was for the comparison.
 */
const many = await signedIn(Array.from({length: 600}, (_, index) => `RemoteAppErp.Bench${index}`))
const routes = {few: [] as number[], many: [] as number[]}
// Both pages are signed in already, so a reload leads straight to the home page, whose text ends
// the measurement.
for (let round = 0; round < rounds; round++) {
  routes.few.push(await drawnAfter(page, () => page.reload(), '首页'))
  routes.many.push(await drawnAfter(many, () => many.reload(), '首页'))
}

row('', 'app', 'empty page', 'ratio')
const [appStart, emptyStart] = [median(starts.app), median(starts.empty)]
row('first drawn screen', ms(appStart), ms(emptyStart), ratio(appStart, emptyStart))
/**
 * Measured once and not in rounds, since a size doesn't vary with the load of the machine as a
 * time does.
 */
const [appBytes, emptyBytes] = [await scriptBytes(browser, app, '登录'), await scriptBytes(browser, empty, '空页面')]
row('its script, compressed', kB(appBytes), kB(emptyBytes), ratio(appBytes, emptyBytes))
row('memory after sign-in', kB(memory), kB(emptyMemory), ratio(memory, emptyMemory))
row('tap to drawn remote screen, first time', ms(firstOpening))
// The difference of two medians: 410 ms with the routes and 400 ms without print as + 10.0 ms.
row('600 more routes, signed-in start', `+ ${ms(median(routes.many) - median(routes.few))}`)
row('600 entries against 2,000 rights', ms((await measurePermissions()).ms))

const [navigationStart, navigationBytes] = [
  median(starts.navigation),
  await scriptBytes(browser, navigation, '只有导航'),
]
console.log()
row('', 'app', 'navigation', 'ratio')
/**
 * With a navigation page at 200 ms, the app reaches the aim up to 240 ms. The result is only
 * printed; missing it doesn't fail the run.
 */
const aim = appStart <= 1.2 * navigationStart ? 'reached' : 'not reached'
row(`first drawn screen (aim × 1.2: ${aim})`, ms(appStart), ms(navigationStart), ratio(appStart, navigationStart))
row('its script, compressed', kB(appBytes), kB(navigationBytes), ratio(appBytes, navigationBytes))

const [remote, own] = [median(laterOpenings.remote), median(laterOpenings.own)]
console.log()
row('', 'remote', "the host's own", 'ratio')
row('tap to drawn screen, once loaded', ms(remote), ms(own), ratio(remote, own))

// One after another, so that no benchmark slows down the next.
await benchHome(browser, host.url)
await benchCart(browser, host.url)
await benchTable(browser, host.url)
await benchOrderLine(browser, host.url)
await benchOrganizations(browser, host.url)
await benchRows(browser, host.url)
await benchSelector(browser, host.url)
await benchStores(browser, host.url)
await benchTrees(browser, host.url)
await benchUpload(browser, host)
await benchWebPage(browser, host)
await benchWorkbench(browser, host.url)

await browser.close()
await host.close()
console.log(`\nMedians of ${rounds} rounds.`)
