/*
 * Offers a folder of made-up files and records which of them the app tries to delete. On Android
 * those have to be the old ones with the picker's kind of name; on other platforms none.
 */
import assert from 'node:assert/strict'
import type {Pickers} from '../../packages/phone/pickers/types'
import type {RoomOf} from './rooms'

type Done = (error: string | null, result?: object) => void

const folder = '/storage/Pictures'
const day = 24 * 60 * 60 * 1000
const id = '0b9d8f3e-5a7c-4f21-9e6d-3c1a2b4d5e6f'

/** Names in the folder of the picker's library, by the days since the file was written. */
const files = {
  [`image-${id}4711.jpg`]: 8,
  [`video-${id}4712.mp4`]: 8,
  [`${id}.jpg`]: 8,
  [`image-${id}4713.jpg`]: 6,
  'image-of-the-store.jpg': 8,
}
const removed: string[] = []

export const shotFiles = {
  getConstants: () => ({PictureDir: folder}),
  // Dates are counted back from the moment of the call, so the ages stay 8 and 6 days whenever
  // this runs.
  lstat: (path: string, done: Done) =>
    done(
      null,
      Object.entries(files).map(([filename, days]) => ({
        type: 'file',
        filename,
        path: `${path}/${filename}`,
        lastModified: String(Date.now() - days * day),
      })),
    ),
  // Notes the path before answering, so failed attempts count too. The first file fails, and the
  // other two must still follow.
  unlink(path: string, done: Done) {
    removed.push(path)
    done(path.includes('image-') ? 'Failed to delete' : null)
  },
}

/** One that can't be removed doesn't keep the others. */
export async function tryOldShots(roomOf: RoomOf, platform: string) {
  const {pickers} = await roomOf<{pickers: Pickers}>('@tamo/phone/pickers')
  await pickers.removeOldShots()
  // String keys keep their order, so the first three are those due; the fourth is too young, the
  // fifth has no id.
  const old = Object.keys(files).slice(0, 3)
  assert.deepEqual(removed, platform === 'android' ? old.map(name => `${folder}/${name}`) : [])
}
