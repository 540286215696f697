import {fork} from 'node:child_process'
import {once} from 'node:events'
import {readdir} from 'node:fs/promises'
import {availableParallelism, totalmem} from 'node:os'
import {fileURLToPath} from 'node:url'

const worker = fileURLToPath(new URL('worker.ts', import.meta.url))

/** A browser and its services keep about two cores busy and fill 1.5 GB. */
const sideBySide = Math.max(1, Math.floor(Math.min(availableParallelism() / 2, totalmem() / 1.5e9)))

/** Runs the journeys, all or those whose file name contains the text, several at a time, and counts them. */
export async function runJourneys(wanted = '') {
  const names = (await readdir(new URL('.', import.meta.url))).filter(
    name => name.endsWith('.journey.ts') && name.includes(wanted),
  )
  if (!names.length) throw new Error(`No journey is called "${wanted}".`)
  const waiting = [...names]
  let passed = 0

  /** Hands a worker one journey after the other. What it still had in hand when it broke down has failed. */
  async function work() {
    const hands = fork(worker)
    hands.on('message', (answer: 'ready' | boolean) => {
      if (answer === true) passed++
      const next = waiting.shift()
      if (next) hands.send(next)
      else hands.disconnect()
    })
    await once(hands, 'exit')
  }
  await Promise.all(Array.from({length: Math.min(sideBySide, names.length)}, work))
  console.log(`\nJourneys: ${passed} passed, ${names.length - passed} failed`)
  return passed === names.length
}
