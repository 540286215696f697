import {mkdir} from 'node:fs/promises'
import {root} from '../build/browser.mjs'
import {ownStore} from '../build/publish'
import {startHost} from '../host'
import {appLog, launch} from './browser'
import type {Journey} from './types'

// One of several processes, each with a browser and a camera of its own, that run the journeys they are handed.
const browser = await launch()

async function run(file: string) {
  const {default: journey}: {default: Journey} = await import(`./${file}`)
  const store = await ownStore()
  const host = await startHost({store})
  const began = Date.now()
  appLog.length = 0
  try {
    await journey.run({browser, host})
    console.log(`✓ ${journey.name} (${Date.now() - began} ms)`)
    return true
  } catch (error) {
    await mkdir(`${root}/out/journeys`, {recursive: true})
    const picture = `${root}/out/journeys/${file.replace('.journey.ts', '')}.png`
    const pages = browser.contexts().flatMap(context => context.pages())
    await pages.at(-1)?.screenshot({path: picture})
    const log = appLog.slice(-20).join('\n')
    console.error(
      `✗ ${journey.name}\n`,
      error,
      `\nThe app's last words:\n${log}\nThe screen at that moment: ${picture}`,
    )
    return false
  } finally {
    await Promise.all(browser.contexts().map(context => context.close()))
    await host.close()
    await store.discard()
  }
}

process.on('message', async (file: string) => process.send?.(await run(file)))
process.on('disconnect', () => browser.close())
process.send?.('ready')
