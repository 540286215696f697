/*
 * Runs the chat's pick and upload functions from end to end: the pickers, the toast and the kind
 * of phone are replaced, while sign-in and storage come from the services that are started for
 * each test. A test puts what the person picks into `phone.picked`, calls a handler, and then
 * fetches the stored address or looks at `phone.told`. Kind and toasts are reset before each test
 * but `picked` is not, so every test has to set it before its first pick.
 */
import {Blob as NodeBlob} from 'node:buffer'
import {authModel} from '@tamo/core/session'
import '@tamo/core/sign-in'
import {holdFile} from '@tamo/phone/file-system/held.web'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {handleFilePicker, handleImagePicker, handleUploadFile, handleUploadImage} from '.'

/**
 * Vitest moves `vi.mock` above the imports, so the state that its factories use must be hoisted as
 * well.
 */
const phone = vi.hoisted(() => ({kind: 'android', picked: [] as object[], told: [] as string[]}))

vi.mock('@tamo/theme/floating', async real => ({...(await real()), showToast: (text: string) => phone.told.push(text)}))
vi.mock('@tamo/phone/device', async real => ({...(await real()), whichPhone: () => phone.kind}))
vi.mock('@tamo/phone/pickers', async real => {
  // Being async, this also passes on a promise in `picked`: if that one rejects, the pick rejects
  // with the same reason.
  const pick = async () => phone.picked
  return {...(await real()), pickers: {pickDocuments: pick, openPicker: pick, documentTypes: {}}}
})

// Node's fetch sends only its own kind.
vi.stubGlobal('Blob', NodeBlob)

let services: Awaited<ReturnType<typeof servicesForTest>>

beforeEach(async () => {
  services = await servicesForTest()
  await authModel.onePassIdaasLogin({
    loginType: 'idaas_password',
    username: 'lina',
    password: 'tamo1234',
    company_id: 1001,
  })
  Object.assign(phone, {kind: 'android', told: []})
})
afterEach(() => services.close())

/**
 * `size` counts characters, which equals the bytes only as long as the texts stay ASCII.
 */
const document = (name: string, text = 'x') => ({uri: holdFile(new Blob([text]), name), name, size: text.length})
const read = async ({ossFileUrl}: {ossFileUrl: string}) => (await fetch(ossFileUrl)).text()

test('files of one name, full of signs that mean something in an address, are each found again', async () => {
  // Unescaped, "#" or "?" would end the path early, and "%41" would be read as "A".
  const name = '第#1 批?100%41+.pdf'
  phone.picked = [document(name, 'first'), document(name, 'second')]
  const stored = (await handleUploadFile()) ?? []
  expect(await Promise.all(stored.map(read))).toEqual(['first', 'second'])
  // Exactly three segments: the folder outside production, the part that keeps the two files
  // apart, and the name as it was picked.
  expect(stored[0].ossFileName.split('/')).toEqual(['test', expect.any(String), name])
})

test("an iPhone's picture is stored with its type, also when the album knows no name", async () => {
  phone.kind = 'ios'
  // There is no `name` or `filename` here, so the name has to come from the end of the path and
  // the type from `mime`.
  phone.picked = [{path: holdFile(new Blob(['x']), 'a.jpg'), mime: 'image/jpeg', size: 1}]
  const [stored] = await handleUploadImage()
  expect(stored).toMatchObject({name: 'a.jpg', type: 'image/jpeg', size: 1})
  expect((await fetch(stored.ossFileUrl)).headers.get('content-type')).toBe('image/jpeg')
})

test.each([false, true])('one file that is refused or cut (%s) fails the whole, and the next try works', async cut => {
  phone.picked = [document('a.pdf'), document('b.pdf')]
  services.storage.fail({step: 'put', cut})
  // `uploadFile` rejects without a reason, and `Promise.all` passes that on as soon as one file
  // fails.
  await expect(handleUploadFile()).rejects.toBeUndefined()
  expect(await handleUploadFile()).toHaveLength(2)
})

test("a file is signed once more with the storage's time", async () => {
  phone.picked = [document('a.pdf', 'late')]
  services.storage.setClock(20)
  const [stored] = (await handleUploadFile()) ?? []
  expect(await read(stored)).toBe('late')
})

/**
 * The entries are one and the same object, which does no harm because picking copies each into a
 * new record.
 */
const pictures = (count: number, size = 1, type = 'image/png') => Array(count).fill({uri: '/a', name: 'a', type, size})
/**
 * Equals 200 * 1024 * 1024. The check is "greater than", so this size still passes and one byte
 * more is refused.
 */
const largest = 209_715_200

test.each([
  [handleImagePicker, pictures(9, largest), {length: 9}, []],
  [handleImagePicker, pictures(10), {reason: undefined}, ['最多可选择9张图片']],
  [handleImagePicker, pictures(1, largest + 1), {reason: '不得大于200MB'}, ['不得大于200MB']],
  [handleImagePicker, pictures(1, 1, 'image/tiff'), {reason: expect.stringMatching(/^请选择 .jpg/)}, []],
  [handleFilePicker, pictures(9, largest), {length: 9}, []],
  [handleFilePicker, pictures(10), {reason: undefined}, ['最多可选择9个文件']],
  [handleFilePicker, pictures(1, largest + 1), {reason: undefined}, ['不得大于200MB']],
  [handleFilePicker, [], {length: undefined}, []],
])('the limits of a pick, case %#', async (pick, picked, outcome, told) => {
  phone.picked = picked
  const ended = await pick().then(
    files => ({length: files?.length}),
    reason => ({reason}),
  )
  // Strict equality tells `{length: undefined}`, where nothing was picked, from `{reason:
  // undefined}`, where the pick was refused; `toEqual` would take them for the same.
  expect([ended, phone.told]).toStrictEqual([outcome, told])
})

test.each([
  ['E_PICKER_CANCELLED', undefined],
  ['E_OTHER', {code: 'E_OTHER'}],
])('a document picker that ends with %s', async (code, ended) => {
  const failure = {code}
  phone.picked = Promise.reject(failure) as never
  const outcomes = [handleFilePicker, handleUploadFile, handleImagePicker, handleUploadImage].map(pick =>
    pick().catch(reason => reason),
  )
  // Only the document functions turn a cancelled pick into `undefined`. The image functions pass
  // on the failure itself, cancelled or not.
  expect(await Promise.all(outcomes)).toEqual([ended, ended, failure, failure])
})
