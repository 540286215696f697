/*
 * Checks when the phones' `fetchInto` gives up on a download, with a mocked library and faked
 * time.
 */
import {afterEach, expect, test, vi} from 'vitest'
import type {DownloadNotice, FileSystem} from './types'

/**
 * `vi.mock` is moved above the other statements, so what its factory shares with the test has to
 * be hoisted, too.
 */
const phone = vi.hoisted(() => ({progress: () => {}}))

// Like its native side on Android, it waits for a file without end.
vi.mock('react-native-blob-util', () => {
  function fetch() {
    let cancel = () => {}
    // Nothing resolves this: only `cancel` ends it.
    const reply = new Promise((_, reject) => {
      cancel = () => reject(new Error('canceled'))
    })
    const progress = (told: () => void) => Object.assign(phone, {progress: told})
    return Object.assign(reply, {cancel, progress})
  }
  return {default: {fs: {dirs: {}}, config: () => ({fetch})}}
})

// With its suffix: the tests would get the browser's otherwise.
const {fileSystem} = await vi.importActual<{fileSystem: FileSystem}>('./index.ts')

afterEach(() => vi.useRealTimers())

test.each<[string, DownloadNotice | undefined, string]>([
  ['the app gives up', undefined, 'canceled'],
  ["Android's download manager goes on with", {description: 'PDF', mime: 'application/pdf'}, 'running'],
])('%s a download after a minute of silence', async (_, notice, state) => {
  vi.useFakeTimers()
  let told = 'running'
  fileSystem.fetchInto('https://h/a.pdf', '/cache/a.pdf', notice).catch(error => {
    told = error.message
  })
  // Three pauses of 59 seconds make 177, yet each sign of progress starts the minute anew.
  for (let pause = 0; pause < 3; pause++) {
    await vi.advanceTimersByTimeAsync(59_000)
    phone.progress()
  }
  expect(told).toBe('running')
  // One second past the limit. The download manager's variant has no such timer and stays as it
  // is.
  await vi.advanceTimersByTimeAsync(61_000)
  expect(told).toBe(state)
})
