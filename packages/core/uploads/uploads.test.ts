/*
 * Drives the upload clients through their real request building, with only the transfer and both
 * kinds of toast replaced. Each test sets a reply, calls a client, then reads the request from the
 * first transfer call or the messages gathered in one shared list. The default reply is a success,
 * so only tests of failure need to arrange another.
 */
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {transfer} from '@tamo/phone/transfer'
import {beforeEach, expect, test, vi} from 'vitest'
import {getImageSize, NewTamoUpload, TAMOUpload, uploadFiles} from '.'

/**
 * Vitest moves vi.mock above the imports, so the list its factories write to has to be hoisted
 * too.
 */
const told = vi.hoisted((): string[] => [])
vi.mock('@tamo/phone/transfer', () => ({transfer: vi.fn()}))
vi.mock('@tamo/phone/system-toast', () => ({showSystemToast: (text: string) => told.push(`system: ${text}`)}))
vi.mock('@tamo/theme/floating', () => ({showToast: (text: string) => told.push(text)}))

const service = vi.mocked(transfer)
const sent = () => service.mock.calls[0][0]
/**
 * The reply holds for every later call until the next reset, which lets one arrangement serve
 * several clients in a row. A string is passed on raw, to stand for text that is not JSON.
 */
const answer = (reply: object | string, status = 200) =>
  service.mockResolvedValue({status, headers: {}, text: typeof reply === 'string' ? reply : JSON.stringify(reply)})

const photo = {path: 'file:///picked/a.jpg'}
const record = {url: 'https://files.example.com/a', name: '%E5%9B%BE.jpg'}

beforeEach(() => {
  // Emptied in place, because the mocked toasts keep pushing to this very array.
  told.length = 0
  service.mockReset()
  authModel.setUserInfos({access_token: 'token', company_id: 5})
  answer({code: 0, data: record})
})

// The null refSubType is dropped, not sent as "null". The file name is escaped in the query but
// stays raw in the form, and the number 3 becomes text.
test("the kit's references travel in the query, escaped, after the name", async () => {
  const query = {refType: 'ITEM_Image', refId: '7&x=#', refSubType: null}
  expect(await uploadFiles({...photo, filename: '5oql+w==.pdf'}, query, undefined, {fid: 3})).toEqual(record)
  expect(sent()).toMatchObject({
    url: `${settings.apiUrl}/kms/qel.kms.storeapply.file.upload?name=5oql%2Bw%3D%3D.pdf&refType=ITEM_Image&refId=7%26x%3D%23`,
    headers: {'Access-Token': 'token', 'Company-Id': '5'},
    body: {form: {file: {name: '5oql+w==.pdf'}, fields: {fid: '3'}}},
  })
})

// The path is checked before the address is put together, so the access token never leaves with a
// path that could change the host.
test.each(['@other.host/x', '.other.host/x', 'https://other.host/x'])('nothing is sent to "%s"', async path => {
  const config = {uploadUrl: path, uploadBase64Url: path}
  await expect(uploadFiles(photo, {}, path)).rejects.toThrow()
  await expect(NewTamoUpload.uploadImage(photo, 1, config)).rejects.toThrow()
  await expect(NewTamoUpload.uploadFile(photo, 'file', config)).rejects.toThrow()
  await expect(NewTamoUpload.uploadByBase64(photo, 1, config)).rejects.toThrow()
  expect(service).not.toHaveBeenCalled()
})

// The page's "own" beats the argument 1, while refType, absent from the config, falls back to
// ITEM_PICTURE. With neither file name nor MIME type, the picture is taken for a JPEG.
test("a page's path and references come before the client's own", async () => {
  await NewTamoUpload.uploadImage(photo, 1, {uploadUrl: '/hrs/upload', refId: 'own'})
  expect(sent()).toMatchObject({
    url: `${settings.apiUrl}/hrs/upload`,
    body: {form: {file: {name: 'tamo_default.jpg'}, fields: {refType: 'ITEM_PICTURE', refId: 'own'}}},
  })
})

// The second film keeps "mov", since the MIME type decides only for the kind "file", and "100%"
// stays because it can not be decoded. The form carries the escaped name, the result the plain
// one.
test.each([
  [{uri: '/x/IMG%20A.tar.gz', type: 'application/gzip'}, 'file', 'IMG A.gzip'],
  [{path: '/x/100%.mov', mime: 'video/quicktime'}, 'video', '100%.mov'],
  [{uri: 'content://7', name: '报表 1.pdf'}, 'file', '报表 1.pdf'],
])('%o as a %s is named "%s"', async (file, kind, name) => {
  expect(await NewTamoUpload.uploadFile(file, kind)).toEqual({...record, name})
  expect(sent().body).toMatchObject({
    form: {file: {name: encodeURIComponent(name)}, fields: {refType: 'ITEM_FILE', refId: 'file'}},
  })
})

test('a film without a name keeps its kind', async () => {
  await uploadFiles({path: 'file:///picked/a.mp4', mime: 'video/mp4'})
  expect(sent().body).toMatchObject({form: {file: {name: 'tamo_default.mp4'}}})
})

test('the sheets get a bare address, the file centre a readable name', async () => {
  expect(await TAMOUpload.uploadImage(photo, 1)).toBe(record.url)
  expect(await TAMOUpload.uploadCenterFile(photo)).toEqual({url: record.url, name: '图.jpg'})
})

/**
 * The order matters: the expected toasts below are matched to these clients by position.
 */
const clients = [
  () => uploadFiles(photo),
  () => NewTamoUpload.uploadImage(photo),
  () => NewTamoUpload.uploadFile(photo),
  () => TAMOUpload.uploadImage(photo),
]

// An empty text means that the client stays silent and leaves the telling to its caller.
// uploadFiles does so through the quiet option, uploadFile because a rejected postForm passes
// straight through it. A refusal still reaches uploadFiles as a system toast, as quiet covers only
// failed requests and unreadable replies.
test.each([
  ['a refusal', () => answer({code: 1, msg: '满了'}), ['system: 满了', 'system: 满了', '满了', 'system: 满了']],
  [
    'a cut connection',
    () => service.mockRejectedValue(new TypeError('Failed')),
    ['', '网络请求失败', '', '网络请求失败'],
  ],
  ["a gateway's page", () => answer('<html>', 502), ['', '网络请求失败', '上传失败', '网络请求失败']],
  ['a record without an address', () => answer({code: 0, data: {}}), Array(4).fill('上传失败')],
  ['a success without a record', () => answer({code: 0, data: null}), Array(4).fill('上传失败')],
])('%s fails every client, each with its own toast', async (_, arrange, toasts) => {
  arrange()
  for (const [place, send] of clients.entries()) {
    await expect(send()).rejects.toBeDefined()
    // splice empties the list as it reads it, so one client's toasts are not counted for the next.
    expect(told.splice(0).join()).toBe(toasts[place])
  }
})

test('a measurement can be called off', async () => {
  const size = getImageSize('https://files.example.com/a.jpg')
  // A promise runs its executor at once, so the reject function is already kept when cancel is
  // called on the next line.
  const measuring = size.start()
  size.cancel('left')
  await expect(measuring).rejects.toBe('left')
})
