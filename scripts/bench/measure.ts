import {brotliCompressSync} from 'node:zlib'
import type {Browser, Page} from 'playwright-core'

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

/** Milliseconds from the start of a loaded page until it shows the text. */
export async function drawnAfter(page: Page, load: () => Promise<unknown>, text: string) {
  await page.addInitScript(wanted => {
    const look = () => {
      if (document.getElementById('root')?.textContent?.includes(wanted)) {
        Object.assign(globalThis, {drawnAt: performance.now()})
      } else requestAnimationFrame(look)
    }
    look()
  }, text)
  await load()
  return page.waitForFunction(() => (globalThis as {drawnAt?: number}).drawnAt).then(handle => handle.jsonValue())
}

/** A page of its own: nothing is cached or stored. */
export async function freshStart(browser: Browser, address: string, text: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  const time = await drawnAfter(page, () => page.goto(address), text)
  await context.close()
  return Number(time)
}

/** Compressed size of every script that a page fetches until it is quiet. */
export async function scriptBytes(browser: Browser, address: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  let bytes = 0
  const reads: Promise<void>[] = []
  page.on('response', response => {
    if (!/\.(js|bundle)$/.test(new URL(response.url()).pathname)) return
    reads.push(
      response.body().then(body => {
        bytes += brotliCompressSync(body).length
      }),
    )
  })
  await page.goto(address, {waitUntil: 'networkidle'})
  await Promise.all(reads)
  await context.close()
  return bytes
}

/** Script memory in use after a collection, in bytes. */
export async function heap(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('HeapProfiler.collectGarbage')
  const {usedSize} = await session.send('Runtime.getHeapUsage')
  return usedSize
}
