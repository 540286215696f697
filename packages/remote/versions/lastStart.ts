import {START_KEY} from '@tamo/core/storage'
import {appState} from '@tamo/phone/app-state'
import {on} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'

/** An application that ends the app as it starts, or never ends a loop, has done so by then. */
const TRIAL = 15_000

let failed: Promise<boolean> | undefined

/** Whether the last start ended soon after its first application had run, though nobody had left the app. */
export function lastStartFailed() {
  failed ??= keyValueStore.getItem(START_KEY).then(Boolean, () => false)
  return failed
}

async function begin() {
  await lastStartFailed()
  const survived = () => {
    clearTimeout(timer)
    for (const stop of stops) stop()
    keyValueStore.removeItem(START_KEY).catch(error => console.warn('the start still counts as failed', error))
  }
  const timer = setTimeout(survived, TRIAL)
  const stops = [on('appEnds', survived), appState.listen(state => state !== 'active' && survived())]
  await keyValueStore.setItem(START_KEY, 'running')
}

let begun: Promise<void> | undefined

/** To be awaited before an application runs: afterwards it may be too late to note anything. */
export function noteStart() {
  begun ??= begin().catch(error => console.warn('the start was not noted', error))
  return begun
}
