import {fork} from 'node:child_process'
import {once} from 'node:events'
import {readdir} from 'node:fs/promises'
import {availableParallelism, totalmem} from 'node:os'
import {fileURLToPath} from 'node:url'

const worker = fileURLToPath(new URL('worker.ts', import.meta.url))

/** A browser and its services keep about two cores busy and fill 1.5 GB. A container may have less than its machine. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Number.POSITIVE_INFINITY)
const sideBySide = Math.max(1, Math.min(8, Math.floor(availableParallelism() / 2), Math.floor(memory / 1.5e9)))

/** Runs the journeys, all or those whose file name contains the text, several at a time, and counts them. */
export async function runJourneys(wanted = '') {
  const names = (await readdir(new URL('.', import.meta.url))).filter(
    name => name.endsWith('.journey.ts') && name.includes(wanted),
  )
  if (!names.length) throw new Error(`No journey is called "${wanted}".`)
  const waiting = [...names]
  let passed = 0

  /** Hands a worker one journey after the other. Completes with whether it was of any use. */
  async function employ() {
    const hands = fork(worker)
    let running: string | undefined
    let began = false
    hands.on('message', (answer: 'ready' | boolean) => {
      began = true
      if (answer === true) passed++
      running = waiting.shift()
      if (running) hands.send(running)
      else hands.disconnect()
    })
    await once(hands, 'exit')
    if (running) console.error(`✗ ${running} has ended the process that ran it`)
    return began
  }
  async function work() {
    while (waiting.length && (await employ()));
  }
  await Promise.all(Array.from({length: Math.min(sideBySide, names.length)}, work))
  console.log(`\nJourneys: ${passed} passed, ${names.length - passed} failed`)
  return passed === names.length
}
