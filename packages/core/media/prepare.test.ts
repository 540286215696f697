/*
 * Tests what happens to photos and films before they are uploaded: `addWatermark` and
 * `convertMovToMp4`, with drawing, converting and the file system replaced. Addresses choose the
 * outcome: "gone" cannot be copied, "broken" makes drawing or converting throw, and "odd" gives no
 * converted film. In each of these the photo or film must come back usable as it was picked.
 */
import type {Watermark} from '@tamo/phone/watermark'
import type {DrawWatermark} from '@tamo/phone/watermark/types'
import {beforeEach, expect, test, vi} from 'vitest'
import {addWatermark, convertMovToMp4} from '.'

const phone = vi.hoisted(() => ({kind: 'ios', files: new Set<string>(), marks: [] as Watermark[]}))

vi.mock('@tamo/core/session', () => ({authModel: {state: {userInfos: {name: '李娜'}}}}))
vi.mock('@tamo/phone/device', () => ({whichPhone: () => phone.kind}))
vi.mock('@tamo/phone/file-system', () => ({
  fileSystem: {
    directory: () => '/cache',
    copy: async (from: string, to: string) => (from.includes('gone') ? Promise.reject() : phone.files.add(to)),
    remove: async (path: string) => phone.files.delete(path),
    readBase64: async () => 'AA==',
  },
}))
vi.mock('@tamo/phone/watermark', () => ({
  drawWatermark: (async (address, markFor) => {
    // A content address is refused here, so such a photo can be marked only by way of a copied
    // file.
    if (/^content|broken/.test(address)) throw new Error('no picture')
    // Keeps the mark worked out for a picture of 1000 by 750, so that its place and size can be
    // checked.
    phone.marks.push(markFor({width: 1000, height: 750}))
    return '/marked.jpg'
  }) satisfies DrawWatermark,
}))
vi.mock('@tamo/phone/video-converter', () => ({
  async convertToMp4(path: string, name: string) {
    if (path.includes('broken')) throw new Error('no film')
    return path.includes('odd') ? undefined : {path: `/cache/${name}.mp4`, size: 9}
  },
}))

beforeEach(() => void Object.assign(phone, {kind: 'ios', files: new Set(), marks: []}))

test('a watermark names store, person and time, and shrinks where it would be cut off', async () => {
  expect(await addWatermark('/a.png', {store_name: '天河店'})).toBe('file:///marked.jpg')
  const long = {store_name: '店'.repeat(40), userTimeStr: '昨天'}
  expect(await addWatermark('/a.png', long, true)).toBe('data:image/jpg;base64,AA==')
  const [usual, shrunk] = phone.marks
  expect(usual).toMatchObject({left: 91, top: 600, fontSize: 39})
  expect(usual.text).toMatch(/^天河店\n李娜｜\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)
  expect(shrunk.text).toMatch(/\n昨天$/)
  // Takes each of the 40 characters to be as wide as the font size. At the usual values the line
  // would end at 91 + 40 * 39 = 1651, far beyond the width of 1000.
  expect(shrunk.left + 40 * shrunk.fontSize).toBeLessThan(1000)
})

test('a content address is marked by way of a copy, and every failure gives the photo as it was', async () => {
  const photos = ['content://media/1', 'content://media/gone', 'content://media/2.broken', 'file:///broken.jpg']
  const marked = await Promise.all(photos.map(photo => addWatermark(photo, {store_name: '天河店'})))
  expect(marked).toEqual(['file:///marked.jpg', ...photos.slice(1)])
  // The copies are gone again, also where drawing failed.
  expect(phone.files).toEqual(new Set())
})

const film = (name: string, filename = name) => ({path: `file:///${name}`, filename, mime: 'video/quicktime', size: 5})

test('converted films have the size and type of their new files, which are two for one name', async () => {
  // The second film's name was made from its type, so the real one is taken from the path. Both
  // then share the base "IMG_1".
  const films = [film('IMG_1.MOV'), film('IMG_1.MOV', '17.quicktime')]
  expect(await Promise.all(films.map(convertMovToMp4))).toEqual([true, true])
  for (const one of films) {
    expect(one).toMatchObject({filename: expect.stringMatching(/^IMG_1_\d{13}\.mp4$/), mime: 'video/mp4', size: 9})
  }
  // The new file names may agree, but the paths must not, or one conversion would overwrite the
  // other.
  expect(films[0].path).not.toBe(films[1].path)
})

test.each([
  ['android', 'a.mov'],
  ['ios', 'a.mp4'],
  ['ios', 'odd.mov'],
  ['ios', 'broken.mov'],
])('on %s, %s goes as it was picked, under its real name', async (kind, name) => {
  phone.kind = kind
  const picked = film(name, '17.quicktime')
  expect(await convertMovToMp4(picked)).toBe(false)
  // Only the name is put right, even on Android; path, type and size change only after a
  // conversion that worked.
  expect(picked).toEqual(film(name))
})
