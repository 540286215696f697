/*
 * Runs the phones' `transfer` against a blob library faked with an in-memory map of files, so that
 * a test can compare what was sent, what is left on the disk and which failures surface. The fake
 * and the tests share the object `phone`, which is refilled before each test. Forms go through a
 * stubbed `fetch` instead.
 */
import {beforeEach, expect, test, vi} from 'vitest'
import type {Transfer, TransferRequest} from './types'

/**
 * Hoisted, because the mock factories run before the ordinary constants of this module exist.
 * `room` is the number of characters that a slice can still write.
 */
const phone = vi.hoisted(() => ({files: new Map<string, string>(), info: {}, sent: [] as unknown[], room: 99}))

vi.mock('../device', () => ({whichPhone: () => 'ios'}))
// Like its native side, it reads the body's path as an address, and says nothing of a missing file or a full disk.
vi.mock('react-native-blob-util', () => ({
  default: {
    fs: {
      dirs: {CacheDir: '/cache'},
      exists: async (path: string) => phone.files.has(path),
      stat: async (path: string) => ({size: phone.files.get(path)?.length}),
      unlink: async (path: string) => phone.files.delete(path),
      slice: async (from: string, to: string, start: number, end: number) =>
        phone.files.set(to, phone.files.get(from)?.slice(start, end).slice(0, phone.room) ?? ''),
    },
    wrap: (path: string) => path,
    async fetch(_method: string, _url: string, _headers: object, body: string) {
      // An unescaped "#" would end the pathname early, so the lookup finds the file only if the
      // path was escaped as a URL. That is why the test path holds a space, "#" and "%".
      phone.sent.push(phone.files.get(decodeURIComponent(new URL(body, 'file:///').pathname)))
      return {info: () => phone.info, text: () => ''}
    },
  },
}))

// With its suffix: the tests would get the browser's otherwise.
const {transfer} = await vi.importActual<{transfer: Transfer}>('./index.ts')

const path = '/picked/巡店 #1%.mp4'
const put = (body: TransferRequest['body']) => transfer({method: 'PUT', url: 'https://h/a', headers: {}, body})

beforeEach(() => {
  Object.assign(phone, {files: new Map([[path, 'abcdef']]), sent: [], room: 99})
  phone.info = {status: 200, headers: {ETag: '"1"'}}
})

test('a phone sends the file or its part, and keeps no copy', async () => {
  expect(await put({path: `file://${path}`})).toMatchObject({status: 200, headers: {etag: '"1"'}})
  // Both parts are cut at the same time, 0 to 3 and 3 to 6: temporary copies under one shared name
  // would overwrite each other.
  await Promise.all([0, 3].map(start => put({path, range: {start, end: start + 3}})))
  expect([phone.sent, [...phone.files.keys()]]).toEqual([['abcdef', 'abc', 'def'], [path]])
})

// The first name decodes as UTF-8. In the second, "%ab" is no valid UTF-8, so decoding throws and
// the name has to stay as it is.
test.each([
  ['%E6%8A%A5%E8%A1%A8.pdf', '报表.pdf'],
  ['100%ab.pdf', '100%ab.pdf'],
])('the form, which escapes names itself, gets %s as %s', async (name, plain) => {
  const append = vi.spyOn(FormData.prototype, 'append')
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{}'))
  await put({form: {file: {path, name, type: 'application/pdf'}}})
  expect(append).toHaveBeenLastCalledWith('file', expect.objectContaining({name: plain}))
})

// With `room` 2, the part from 0 to 3 is stored as "ab", one short of the three that were asked
// for.
test.each([
  ['No such file', {files: new Map()}],
  ['not copied whole', {room: 2}],
  ['no status', {info: {}}],
])('what the library passes over is a failure: %s', async (text, state) => {
  Object.assign(phone, state)
  await expect(put({path, range: {start: 0, end: 3}})).rejects.toThrow(text)
})
