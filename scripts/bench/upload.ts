/*
 * Measures how long a 200 MB video takes to be stored in parts and in a single PUT, and how far
 * the memory of the page rises meanwhile. The page is built first and the film written once; then
 * each trial opens a page of its own, so neither way inherits the heap of the other. The medians
 * over the rounds make the printed table.
 */
import assert from 'node:assert/strict'
import {randomBytes} from 'node:crypto'
import {rm, writeFile} from 'node:fs/promises'
import type {Browser} from 'playwright-core'
import {people} from '../../backend/seed/people'
import {hostConfig, root, run} from '../build/browser.mjs'
import type {Surroundings} from '../journeys/types'
import {median, ratio, row} from './measure'

const rounds = 3
const MB = 1024 * 1024
const film = `${root}/out/bench-film.mp4`

/** A 200 MB video in parts, beside one plain PUT of it. */
export async function benchUpload(browser: Browser, host: Surroundings['host']) {
  await run([hostConfig({entry: './scripts/bench/uploadPage.ts', output: 'out/web/upload', provides: null})])
  // One random megabyte, named 200 times: `fill` repeats the same buffer, so this process holds 1
  // MB of content while 200 MB reach the disk.
  await writeFile(film, Array(200).fill(randomBytes(MB)))
  const {access_token} = host.services.identity.profileOf(people[0])

  async function trial(way: 'inParts' | 'plain') {
    const page = await browser.newPage()
    await page.goto(`${host.url}/app/upload/`)
    await page.locator('input').setInputFiles(film)
    await page.evaluate(`signIn(${JSON.stringify(access_token)})`)
    const session = await page.context().newCDPSession(page)
    // The bytes of files lie beside the script heap.
    const inUse = () => session.send('Runtime.getHeapUsage').then(use => use.usedSize + use.backingStorageSize)
    await session.send('HeapProfiler.collectGarbage')
    const before = await inUse()
    const samples: Promise<number>[] = []
    // The readings are collected as promises, so a slow answer doesn't hold up the next; all are
    // awaited after the upload.
    const sampling = setInterval(() => samples.push(inUse()), 20)
    const began = performance.now()
    const stored = await page.evaluate(`${way}()`).finally(() => clearInterval(sampling))
    const time = performance.now() - began
    assert.ok(stored, `${way}: the video was not stored`)
    // The highest reading less the one after garbage collection. A peak between two readings, 20
    // ms apart, goes unseen.
    const memory = Math.max(...(await Promise.all([...samples, inUse()]))) - before
    await page.close()
    return {time, memory}
  }

  const trials: {time: number; memory: number}[][] = []
  for (let round = 0; round < rounds; round++) trials.push([await trial('inParts'), await trial('plain')])
  await rm(film)
  // Index 0 is `inParts` and 1 is `plain`, in the order in which each round ran them.
  const [parts, plain] = [0, 1].map(way => ({
    time: median(trials.map(pair => pair[way].time)),
    memory: median(trials.map(pair => pair[way].memory)) / MB,
  }))
  const times = [parts, plain].map(({time}) => `${time.toFixed(0)} ms`)
  const memories = [parts.memory, plain.memory, parts.memory - plain.memory].map(size => `${size.toFixed(1)} MB`)
  console.log()
  row(`200 MB video (${rounds} rounds)`, 'in parts', 'one PUT', 'compared')
  row('stored (aim: no slower)', ...times, ratio(parts.time, plain.time))
  row('memory, at most (aim: under 50 MB more)', ...memories)
}
