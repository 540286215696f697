/*
 * Tests `download` and `savePicture` against a phone that lives in memory: a set of files, the
 * album, the toasts shown and the permissions asked for. The tests steer it through `level`,
 * `allFiles` and words in the address, where "gone" answers 404 and "cut" breaks off. They then
 * compare what is left in that state.
 */
import {beforeEach, expect, test, vi} from 'vitest'
import {download, savePicture} from '.'

const phone = vi.hoisted(() => ({
  files: new Set<string>(),
  album: [] as string[],
  told: [] as string[],
  asked: [] as string[],
  /** What Android's download manager was given. */
  managed: [] as string[],
  level: 34,
  allFiles: undefined as boolean | undefined,
}))
const short = (permission: string) => permission.replace('android.permission.', '')

vi.mock('@tamo/theme/floating', () => ({showToast: (text: string) => phone.told.push(text)}))
vi.mock('@tamo/phone/system-toast', () => ({showSystemToast: (text: string) => phone.told.push(text)}))
vi.mock('@tamo/phone/album', () => ({saveToAlbum: async (file: string) => phone.album.push(file)}))
vi.mock('@tamo/phone/permissions', () => ({
  permissions: {
    apiLevel: () => phone.level,
    // Nothing is held beforehand, so a case can pass only by its level or by a request.
    check: async () => 'denied',
    // `push` returns the new length, which is never 0, so each request is noted and then granted.
    request: async (...wanted: string[]) => wanted.map(one => phone.asked.push(short(one)) && 'granted'),
    // A getter, so that each test's `allFiles` is read at the time of the call. `undefined` stands
    // for a phone that lacks this request altogether.
    get requestAllFiles() {
      return phone.allFiles === undefined ? undefined : async () => phone.allFiles
    },
  },
}))
vi.mock('@tamo/phone/file-system', () => ({
  fileSystem: {
    directory: (name: string) => `/${name}`,
    exists: async (path: string) => phone.files.has(path),
    remove: async (path: string) => phone.files.delete(path),
    writeBase64: async (path: string) => phone.files.add(path),
    async fetchInto(address: string, path: string, notice?: object) {
      if (notice) phone.managed.push(path)
      // The file appears only after a timer, so downloads begun together all choose their names
      // while none of the files exists yet.
      await new Promise(done => setTimeout(done))
      phone.files.add(path)
      // Thrown after the file was added, so a broken download leaves something that `download` has
      // to remove.
      if (address.includes('cut')) throw new Error('cut')
      return {status: address.includes('gone') ? 404 : 200, path}
    },
  },
}))

// `managed` is not reset here; the test that counts it clears it itself.
beforeEach(
  () => void Object.assign(phone, {files: new Set(), album: [], told: [], asked: [], level: 34, allFiles: true}),
)

test('downloads of one name all stay, also at once, and a failed one takes only its own file along', async () => {
  const fetched = (address: string) => download(address, '/d', 'a.b.pdf')
  await fetched('https://h/a')
  await Promise.allSettled(['https://h/a', 'https://h/gone', 'https://h/cut', 'https://h/a'].map(fetched))
  // The four later downloads claim the numbers 1 to 4 in turn. Those with 2 and 3 fail and are
  // removed, and the number goes before the last suffix only.
  expect([...phone.files]).toEqual(['/d/a.b.pdf', '/d/a.b (1).pdf', '/d/a.b (4).pdf'])
})

// Where it may not store anything, it would end the app. An iPhone has no level.
test.each([
  [28, 0],
  [29, 1],
  [0, 1],
])('at level %i, %i download is begun while storage is not allowed, and nobody is asked', async (level, begun) => {
  Object.assign(phone, {level, managed: []})
  await download('https://h/a', '/d', 'a.pdf', {description: 'PDF', mime: 'application/pdf'}).catch(() => {})
  expect([phone.managed.length, phone.asked]).toEqual([begun, []])
})

test('pictures that are saved at once get files of their own, with a suffix that the album knows', async () => {
  const data = 'data:image/svg+xml;base64,AA=='
  const images = [
    'file:///shots/1.jpg',
    data,
    data,
    'https://h/a.png?sign=x/y',
    'https://h/a.png',
    'https://h/show?id=1',
  ]
  await Promise.all(images.map(image => savePicture(image)))
  expect(new Set(phone.album).size).toBe(6)
  // The time is cut out because it differs on each run; that all six names differ is checked
  // above. An address without a picture's suffix gets "jpg", and a query does not count as part of
  // the name.
  expect(phone.album.map(file => file.replace(/\d{13}/, 'T'))).toEqual([
    'file:///shots/1.jpg',
    '/cache/T.svg+xml',
    '/cache/T.svg+xml',
    'file:///documents/T.png',
    'file:///documents/T.png',
    'file:///documents/T.jpg',
  ])
})

test.each(['https://h/gone.png', 'https://h/cut.png', 'https://h/..', 'blob:https://h/1'])(
  '%s is told as failed, once',
  async address => {
    await expect(savePicture(address)).rejects.toThrow()
    await expect(savePicture(address, {callerTells: true})).rejects.toThrow()
    // Two calls but one toast: the second leaves the telling to its caller.
    expect(phone).toMatchObject({files: new Set(), album: [], told: ['图片保存失败']})
  },
)

// With level 33 and no request for all files, the media permission is asked for even without
// insisting. At level 29 `allFiles` plays no part, and without insisting the answer is no.
test.each([
  [34, false, false, [], false],
  [34, false, true, ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO'], true],
  [30, false, true, ['READ_EXTERNAL_STORAGE'], true],
  [33, undefined, false, ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO'], true],
  [29, true, false, [], false],
  [29, true, true, ['READ_EXTERNAL_STORAGE'], true],
])('level %i, all files %s, insisting %s: asks for %j', async (level, allFiles, insist, asked, saved) => {
  Object.assign(phone, {level, allFiles})
  await savePicture('/shots/1.jpg', {insist}).catch(() => {})
  expect(phone).toMatchObject({asked, told: [saved ? '图片已经成功保存到相册' : '暂无权限,请开启系统权限!']})
  expect(phone.album).toHaveLength(Number(saved))
})
