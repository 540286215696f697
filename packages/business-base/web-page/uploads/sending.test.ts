/*
 * Checks which messages a page gets and what the person is told when uploads succeed, are refused
 * or fail. The storage clients all lead to one `store` mock, which receives the name of the way
 * taken and by default returns it as the `url`, so a result shows which client was used. The phone
 * is fixed as an iPhone.
 */
import {asTold} from '@tamo/core/requests/failures'
import {beforeEach, expect, test, vi} from 'vitest'
import {uploadsFor} from './sending'

const {store, showToast, remove} = vi.hoisted(() => ({store: vi.fn(), showToast: vi.fn(), remove: vi.fn()}))
vi.mock('@tamo/theme/floating', async actual => ({...(await actual<object>()), showToast}))
vi.mock('@tamo/phone/device', async actual => ({...(await actual<object>()), whichPhone: () => 'ios'}))
vi.mock('@tamo/phone/file-system', () => ({fileSystem: {remove}}))
vi.mock('@tamo/core/uploads', () => ({
  NewTamoUpload: {uploadImage: () => store('image'), uploadFile: () => store('file')},
}))
vi.mock('@tamo/core/object-storage', () => ({simpleUpload: () => store('whole')}))
vi.mock('@tamo/core/object-storage/multipartUpload', () => ({
  storeVideo: ({path}: {path: string}) => store(`parts of ${path}`),
}))
// Changes the file in place and reports a conversion, so a video is stored from /b.mp4.
vi.mock('@tamo/core/media', () => ({
  convertMovToMp4: async (file: object) => Boolean(Object.assign(file, {path: '/b.mp4', filename: 'b.mp4', size: 1})),
}))

const send = vi.fn()
const photo = {path: '/a.png', mime: 'image/png', size: 6_000_000}
const paper = {uri: '/A.PDF', name: 'A.PDF', filename: 'A.PDF', suffix: 'PDF', type: 'application/pdf', size: 5}

beforeEach(() => {
  // The reset also removes implementations, so the defaults have to be set after it.
  vi.resetAllMocks()
  store.mockImplementation(async way => ({url: way, id: 1, name: 'stored'}))
  remove.mockResolvedValue(undefined)
})

// `pdf` allows the suffix `PDF`; a suffix that is no list and a size that is no number set no
// limit.
test.each([[{suffix: ['pdf']}], [{}], [{suffix: 'docx', maxSize: 'big', uploadUrl: null}]])(
  'a document goes up for %j, and the request comes back as it was, over the fields of the file',
  async asked => {
    const fields = {...asked, id: 'page'}
    await uploadsFor(fields, send).document(paper)
    expect(send.mock.calls).toEqual([
      ['uploadFileStart', {...fields, name: 'A.PDF', size: 5, type: 'application/pdf', suffix: 'PDF'}],
      ['uploadFileResult', {...fields, url: 'file', name: 'A.PDF', size: 5}],
    ])
  },
)

test('what is too large or of a wrong type is told to the person only', async () => {
  // 5242880 is 5 × 1048576. The picture's 6000000 bytes are about 5.7 of these, shown rounded up
  // as 6. The paper's 5 bytes fit, so it fails by its suffix.
  const uploads = uploadsFor({maxSize: 5242880, suffix: ['doc', 'docx']}, send)
  await uploads.media(photo, 'uploadResult')
  await uploads.document(paper)
  expect(showToast.mock.calls.map(([text]) => text)).toEqual([
    '当前文件大小6M超过限制(5M)，请重新选择',
    '请选择doc、docx文件',
  ])
  expect(send).not.toHaveBeenCalled()
})

test('a picture without a name is called by the time', async () => {
  await uploadsFor({uploadUrl: '/sms/up'}, send).media(photo, 'uploadResult')
  expect(send.mock.lastCall).toMatchObject(['uploadResult', {url: 'whole', name: expect.stringMatching(/^\d+\.png$/)}])
})

// A plain text is shown as it is, other failures get the general words, and one that was already
// told is not repeated.
test.each([
  ['gives nothing', async () => {}, ['上传失败']],
  ['loses its connection', () => Promise.reject(new TypeError('Network request failed')), ['上传失败']],
  ['is refused on an iPhone', () => Promise.reject('空间已满'), ['空间已满']],
  ['has told its reason', () => Promise.reject(asTold(new Error())), []],
])('the person learns of an upload that %s', async (_, fail, toasts) => {
  store.mockImplementation(fail)
  await uploadsFor({}, send).document(paper)
  expect(showToast.mock.calls.map(([text]) => text)).toEqual(toasts)
})

test('a converted film that fails is answered without an address, and its copy is deleted', async () => {
  store.mockRejectedValue(new Error('获取STS凭证失败'))
  const film = {path: '/a.MOV', filename: 'a.MOV', mime: 'video/quicktime', size: 9}
  await uploadsFor({uploadUrl: '/sms/up'}, send).media(film, 'uploadFileResult')
  expect(store.mock.calls).toEqual([['parts of /b.mp4']])
  // Name and size are those of the film as picked, not of the converted copy.
  expect(send.mock.lastCall).toEqual(['uploadFileResult', {uploadUrl: '/sms/up', name: 'a.MOV', size: 9}])
  expect(remove.mock.calls).toEqual([['/b.mp4']])
})
