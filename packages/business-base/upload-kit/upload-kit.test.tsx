/*
 * Runs the flows, the kit, the sheet and the rules with pickers, uploaders and watermark mocked,
 * while the overlay and the floating host are really rendered. A case sets what a picker gives and
 * how an uploader answers, starts a flow, then looks at the result, the texts told and whether the
 * overlay is up. Mocks, phone kind and told texts are reset before each case.
 */
import {Loading} from '@tamo/common/components/Loading'
import {asTold} from '@tamo/core/requests/failures'
import {endSignIn} from '@tamo/core/session'
import type {PickedFile} from '@tamo/core/uploads'
import {emit} from '@tamo/phone/events'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {createRef} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {TamoUpload, TamoUploadKit} from '.'
import {refusalOf} from './rules'
import {TamoUploadFiles, type TamoUploadFilesHandle} from './TamoUploadFiles'

/**
 * Hoisted because the `vi.mock` factories are lifted above the imports and read these objects;
 * plain constants would not exist yet.
 */
const phone = vi.hoisted(() => ({
  kind: 'android',
  told: [] as string[],
  openCamera: vi.fn(),
  openPicker: vi.fn(),
  pickDocuments: vi.fn(),
}))
const {uploadFiles, simpleUpload} = vi.hoisted(() => ({uploadFiles: vi.fn(), simpleUpload: vi.fn()}))
// `phone.kind` is read at each call, so a case can turn the phone into an iPhone halfway.
vi.mock('@tamo/phone/device', async actual => ({...(await actual<object>()), whichPhone: () => phone.kind}))
vi.mock('@tamo/phone/system-toast', () => ({showSystemToast: (text: string) => phone.told.push(text)}))
// The spread copies the picker functions once. Cases must configure these same mocks, as a new
// function put on `phone` would not be seen.
vi.mock('@tamo/phone/pickers', async actual => ({
  ...(await actual<object>()),
  pickers: {...phone, documentTypes: {images: 'image/*', video: 'video/*', pdf: 'application/pdf'}},
}))
vi.mock('@tamo/core/uploads', () => ({uploadFiles}))
vi.mock('@tamo/core/object-storage', () => ({simpleUpload}))
vi.mock('@tamo/core/media', () => ({addWatermark: async (path: string) => `${path}.marked`}))

const file = (name: string, type: string, size = 10) => ({uri: `file:///${name}`, name, type, size})
const shot = {path: '/IMG_1.HEIC', filename: 'IMG_1.HEIC', mime: 'image/jpeg', size: 10}
const insets = {top: 0, bottom: 0, left: 0, right: 0}
const isLocked = () => screen.queryByRole('progressbar') !== null

beforeEach(() => {
  vi.resetAllMocks()
  Object.assign(phone, {kind: 'android', told: []})
  render(
    <SafeAreaInsetsContext value={insets}>
      <Loading />
      <FloatingHost />
    </SafeAreaInsetsContext>,
  )
  // Has to follow the reset, which takes the implementations away. The answer echoes the encoded
  // name, so that `decodeName` can be checked.
  uploadFiles.mockImplementation(async ({filename}: PickedFile) => ({url: 'stored', name: filename}))
})
afterEach(() => vi.useRealTimers())

// For application types the name decides, and `a.zip` fails as pdf; only a name without an ending,
// like `报表`, takes that of its type. For known pictures the type decides, and `a.png` of the type
// image/gif fails as png.
test.each([
  ['a.jpeg', 'image/jpeg', 'jpg', true],
  ['IMG.MOV', 'video/quicktime', '.mov', true],
  ['A.PDF', 'application/pdf', 'pdf', true],
  ['报表', 'application/pdf', 'pdf', true],
  ['a.cdr', 'image/x-coreldraw', 'cdr', true],
  ['a.txt', 'text/plain', 'txt', true],
  ['a.avi', 'video/x-msvideo', 'avi', true],
  ['a.png', 'image/gif', 'png', false],
  ['a.zip', 'application/pdf', 'pdf', false],
])('%s of the type %s passes for "%s": %s', (name, type, suffix, passes) => {
  expect(!refusalOf(file(name, type), {suffix: [suffix], maxSize: 1, unit: 'M'})).toBe(passes)
})

test('files that are refused or fail are told of and left out; the others keep their order', async () => {
  phone.pickDocuments.mockResolvedValue([
    file('发票.jpeg', 'image/jpeg'),
    file('a.gif', 'image/gif'),
    file('big.png', 'image/png', 150 * 1048576),
    file('cut.png', 'image/png'),
    file('货架', 'image/png'),
  ])
  // The first file answers 5 ms late and must still come first in the result.
  uploadFiles.mockImplementationOnce(({filename: name}) => new Promise(done => setTimeout(done, 5, {name})))
  // This second call is the one for `cut.png`, since the gif and the 150 MiB file are refused
  // before anything is sent.
  uploadFiles.mockRejectedValueOnce(new Error('cut'))
  expect(await TamoUpload.uploadImages({params: {refType: 'SHELF'}})).toMatchObject([
    {name: '5Y-R56Wo.jpeg', decodeName: '发票.jpeg'},
    {decodeName: '货架.png'},
  ])
  // Refusals are found before any upload has ended, so their texts precede that of the failure.
  expect(phone.told).toEqual(['请上传 .jpg、.jpeg、.png、.bmp 格式的文件', '最大上传支持100MB文件', '上传失败'])
  expect(uploadFiles.mock.calls[0].slice(1)).toMatchObject([{refType: 'SHELF'}, '/erp-mdm/qel.erp.file.upload'])
  expect(isLocked()).toBe(false)
})

test('a shot is named by its type, marked, and sent where its request says', async () => {
  phone.openCamera.mockResolvedValue([shot])
  const [stored] = await TamoUpload.uploadImagesByCamera({url: '/kms/up', params: {refId: 7, ref_type: 'A'}})
  expect(stored.decodeName).toBe('IMG_1.jpeg')
  expect(uploadFiles.mock.calls[0]).toMatchObject([{path: '/IMG_1.HEIC'}, {ref_type: 'A'}, '/kms/up'])
  expect(uploadFiles.mock.calls[0][1].refId).not.toBe(7)

  const request = {uploadUrl: '/sms/up', watermark: true, store_name: '南山店'}
  const toast = vi.fn()
  // The bare mock gives nothing back, which counts as a failure: an empty list and one toast,
  // though the marked copy was handed over.
  expect(await new TamoUploadKit({toast}).uploadImagesByCamera(request)).toEqual([])
  expect(simpleUpload.mock.calls).toMatchObject([[{path: '/IMG_1.HEIC.marked'}, request]])
  expect(toast.mock.calls).toEqual([['上传失败']])
  // This error is marked as told already, so the count of toasts stays at one.
  simpleUpload.mockRejectedValue(asTold(new Error()))
  await new TamoUploadKit({toast}).uploadImagesByCamera(request)
  expect(toast).toHaveBeenCalledOnce()
})

test('backing out, a failing flow and a sign-out send nothing and leave no overlay', async () => {
  const kit = new TamoUploadKit()
  // Backing out rejects the pick. The camera flow makes an empty list of it, the other two give
  // `undefined`.
  for (const pick of [phone.openCamera, phone.pickDocuments]) pick.mockRejectedValue({code: 'E_PICKER_CANCELLED'})
  expect([await kit.uploadImagesByCamera(), await kit.uploadImages(), await kit.uploadFiles()]).toEqual([
    [],
    undefined,
    undefined,
  ])
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // A null entry makes the check itself throw, outside the catch for a single file. The whole flow
  // rejects, and the kit turns that into an empty list.
  phone.pickDocuments.mockResolvedValue([null])
  expect(await kit.uploadFiles()).toEqual([])

  // The sign-out falls while the camera is open, so the shot comes back under another sign-in
  // number and is not sent.
  phone.openCamera.mockImplementation(async () => {
    endSignIn()
    return [shot]
  })
  expect(await kit.uploadImagesByCamera()).toEqual([])
  expect(uploadFiles).not.toHaveBeenCalled()
  expect(isLocked()).toBe(false)
  expect(phone.told).toEqual([])
})

test('an upload without an answer locks the app for two minutes after its last file, and still arrives', async () => {
  vi.useFakeTimers()
  const pass = (minutes: number) => act(() => vi.advanceTimersByTimeAsync(minutes * 60_000))
  const answers: (() => void)[] = []
  // Each upload hangs until the case calls its entry in `answers`.
  uploadFiles.mockImplementation(() => new Promise(done => answers.push(() => done({name: 'a.png'}))))
  phone.pickDocuments.mockResolvedValue([file('a.png', 'image/png'), file('b.png', 'image/png')])
  const stored = new TamoUploadKit().uploadImages()

  await pass(1.5)
  answers[0]()
  // Now 3.4 minutes have passed. The first file ended at 1.5 and started the two minutes anew, so
  // the lock lasts until 3.5.
  await pass(1.9)
  expect(isLocked()).toBe(true)
  await pass(0.1)
  expect(isLocked()).toBe(false)

  // Another request raises the overlay after the flow has let go of it. The end of the second file
  // unlocks once more and must not take this one down.
  act(() => emit('loadingOverlay', true))
  answers[1]()
  expect(await stored).toHaveLength(2)
  await pass(3)
  expect(isLocked()).toBe(true)
})

test('an upload leaves the overlay to a request that is on its way', async () => {
  vi.useFakeTimers()
  uploadFiles.mockReturnValue(new Promise(() => {}))
  phone.pickDocuments.mockResolvedValue([file('a.png', 'image/png')])
  act(() => emit('loadingOverlay', true))
  // Both uploads reach their two minutes together, and the overlay still has to wait for the
  // request's own `false`.
  for (const _ of [1, 2]) void new TamoUploadKit().uploadImages()
  await act(() => vi.advanceTimersByTimeAsync(120_000))
  expect(isLocked()).toBe(true)
  act(() => emit('loadingOverlay', false))
  expect(isLocked()).toBe(false)
})

// In the first row `forceJpg` is derived from the named jpg; in the second the page's own false
// beats the derived value.
test.each([
  [{multiple: true, suffix: ['png', 'jpg']}, true],
  [{multiple: true, forceJpg: false}, false],
])("an iPhone's own photos are no HEIC where a JPEG is taken: %j", async (uploadConfig, forceJpg) => {
  phone.kind = 'ios'
  phone.openPicker.mockResolvedValue([])
  await TamoUpload.uploadImages({uploadConfig})
  expect(phone.openPicker.mock.calls).toMatchObject([[{multiple: true, forceJpg}]])
})

test('the mixed sheet is skipped for documents, and on an iPhone leaves before the picker comes', async () => {
  const sheet = createRef<TamoUploadFilesHandle>()
  const onUpload = vi.fn()
  render(
    <SafeAreaInsetsContext value={insets}>
      <TamoUploadFiles ref={sheet} onUpload={onUpload} />
    </SafeAreaInsetsContext>,
  )
  phone.pickDocuments.mockResolvedValue([file('a.xyz', '')])
  // An empty suffix list skips the sheet and lets any file pass, even `a.xyz` without a type.
  act(() => sheet.current?.configUpload({suffix: [], bill: 3}))
  await waitFor(() => expect(onUpload).toHaveBeenCalledOnce())
  expect(phone.pickDocuments.mock.calls).toEqual([[{multiple: true}]])
  expect(uploadFiles.mock.calls[0][1]).toMatchObject({bill: 3})
  expect(screen.queryByText('拍照')).toBeNull()

  phone.kind = 'ios'
  phone.openPicker.mockResolvedValue([])
  act(() => sheet.current?.configUpload({suffix: ['pdf', 'png'], mediaType: 'any', config: {maxFiles: 2}}))
  // Faked from here on to step through the wait of 1000 ms: no picker at 999, the picker one
  // millisecond later.
  vi.useFakeTimers()
  fireEvent.click(screen.getByText('从相册选取'))
  await act(() => vi.advanceTimersByTimeAsync(999))
  expect(phone.openPicker).not.toHaveBeenCalled()
  await act(() => vi.advanceTimersByTimeAsync(1))
  // Neither pdf nor png allows a JPEG, hence `forceJpg: false`.
  expect(phone.openPicker.mock.calls).toEqual([[{maxFiles: 2, mediaType: 'any', forceJpg: false}]])
  // Still the one call from the documents above, as an empty pick doesn't reach `onUpload`.
  expect(onUpload).toHaveBeenCalledOnce()
})
