import {brotliCompressSync} from 'node:zlib'
import type {Browser, Page} from 'playwright-core'

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

/** Looks at every frame; a text, since what the compiler adds to a function isn't known in the page. */
const watchFor = (text: string) => `
  requestAnimationFrame(function look() {
    if (document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) drawnAt = performance.now()
    else requestAnimationFrame(look)
  })`

/** Milliseconds from the start of a page until it shows the text. */
export async function drawnAfter(page: Page, load: () => Promise<unknown>, text: string) {
  await page.addInitScript({content: watchFor(text)})
  await load()
  return Number(await page.waitForFunction('globalThis.drawnAt').then(handle => handle.jsonValue()))
}

/** Milliseconds from the opening of a route until the page shows the text. */
export async function openedAfter(page: Page, route: string, text: string) {
  await page.evaluate(`
    delete globalThis.drawnAt
    globalThis.tappedAt = performance.now()
    phone.openRoute(${JSON.stringify(route)})
    ${watchFor(text)}`)
  return Number(await page.waitForFunction('globalThis.drawnAt - tappedAt').then(handle => handle.jsonValue()))
}

/** A page of its own: nothing is cached or stored. */
export async function freshStart(browser: Browser, address: string, text: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  const time = await drawnAfter(page, () => page.goto(address), text)
  await context.close()
  return time
}

/** Compressed size of the script that a page needs to show the text: the further ones, which have a hash, are refused. */
export async function scriptBytes(browser: Browser, address: string, text: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  await page.route(/\.[\da-f]{8}\.js$/, route => route.abort())
  const scripts: Promise<Buffer>[] = []
  page.on('response', response => {
    if (new URL(response.url()).pathname.endsWith('.js')) scripts.push(response.body())
  })
  await drawnAfter(page, () => page.goto(address), text)
  const bodies = await Promise.all(scripts)
  await context.close()
  return bodies.reduce((bytes, body) => bytes + brotliCompressSync(body).length, 0)
}

/** Script memory in use after a collection, in bytes. */
export async function heap(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('HeapProfiler.collectGarbage')
  const {usedSize} = await session.send('Runtime.getHeapUsage')
  return usedSize
}

export const ratio = (value: number, base: number) => `× ${(value / base).toFixed(2)}`

export const row = (name: string, ...figures: string[]) =>
  console.log(name.padEnd(44), ...figures.map(text => text.padStart(14)))
