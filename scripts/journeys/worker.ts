import {mkdir} from 'node:fs/promises'
import {root} from '../build/browser.mjs'
import {ownStore} from '../build/publish'
import {startHost} from '../host'
import {appLog, launch} from './browser'
import type {Journey} from './types'

// One of several processes, each with a browser and a camera of its own, that run the journeys they are handed.
let browser = await launch()

/** Takes a picture of the screen, unless the page or its browser has broken down. */
async function pictured(file: string) {
  await mkdir(`${root}/out/journeys`, {recursive: true})
  const path = `${root}/out/journeys/${file.replace('.journey.ts', '')}.png`
  const pages = browser.contexts().flatMap(context => context.pages())
  const picture = await pages
    .at(-1)
    ?.screenshot({path, timeout: 10_000})
    .catch(() => undefined)
  return picture ? `The screen at that moment: ${path}` : 'There is no picture of the screen.'
}

async function run(file: string) {
  // The journey before may have ended it.
  if (!browser.isConnected()) browser = await launch()
  const {default: journey}: {default: Journey} = await import(`./${file}`)
  const store = await ownStore()
  const host = await startHost({store})
  const began = Date.now()
  appLog.length = 0
  try {
    await journey.run({browser, host})
    await Promise.all(browser.contexts().map(context => context.close()))
    console.log(`✓ ${journey.name} (${Date.now() - began} ms)`)
    return true
  } catch (error) {
    const log = appLog.slice(-20).join('\n')
    console.error(`✗ ${journey.name}\n`, error, `\nThe app's last words:\n${log}\n${await pictured(file)}`)
    // A page that hangs would outlive its context.
    await browser.close()
    return false
  } finally {
    await host.close()
    await store.discard()
  }
}

process.on('message', async (file: string) => process.send?.(await run(file)))
process.on('disconnect', () => browser.close().finally(() => process.exit()))
process.send?.('ready')
