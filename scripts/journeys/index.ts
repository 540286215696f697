import {mkdir, readdir} from 'node:fs/promises'
import {root} from '../build/browser.mjs'
import {ownStore} from '../build/publish'
import {startHost} from '../host'
import {launch} from './browser'
import type {Journey} from './types'

/** Runs the journeys, all or those whose file name contains the text, and counts them. */
export async function runJourneys(wanted = '') {
  const names = (await readdir(new URL('.', import.meta.url))).filter(
    name => name.endsWith('.journey.ts') && name.includes(wanted),
  )
  if (!names.length) throw new Error(`No journey is called "${wanted}".`)
  const browser = await launch()
  let failed = 0
  for (const file of names) {
    const {default: journey}: {default: Journey} = await import(`./${file}`)
    const store = await ownStore()
    const host = await startHost({store})
    const began = Date.now()
    try {
      await journey.run({browser, host})
      console.log(`✓ ${journey.name} (${Date.now() - began} ms)`)
    } catch (error) {
      failed++
      console.error(`✗ ${journey.name}\n`, error)
      await mkdir(`${root}/out/journeys`, {recursive: true})
      const pages = browser.contexts().flatMap(context => context.pages())
      const picture = `${root}/out/journeys/${file.replace('.journey.ts', '')}.png`
      await pages.at(-1)?.screenshot({path: picture})
      console.error(`The screen at that moment: ${picture}`)
    } finally {
      await Promise.all(browser.contexts().map(context => context.close()))
      await host.close()
      await store.discard()
    }
  }
  await browser.close()
  console.log(`\nJourneys: ${names.length - failed} passed, ${failed} failed`)
  return failed === 0
}
