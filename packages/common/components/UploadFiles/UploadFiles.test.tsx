/*
 * Drives both upload sheets through their buttons, with the device, the session, the picker, the
 * toasts and the upload mocked. The mocks share `world`: an upload stays pending there until a
 * test settles it by its place, so each test chooses the order in which uploads end. Both toast
 * functions write to `told`. Cases that concern both sheets run over `sheets`, where `Plain` is
 * the caller that holds the draft for `UploadFiles`.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type ReactNode, useState} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {beforeEach, expect, test, vi} from 'vitest'
import {type AttachmentDraft, KmsUploadFiles, UploadFiles} from '.'

/**
 * Hoisted because `vi.mock` calls move above the imports, and their factories need this object by
 * then.
 */
const world = vi.hoisted(() => ({
  phone: 'android',
  signIn: 1,
  told: [] as string[],
  uploads: [] as {resolve(url: string): void; reject(reason: unknown): void}[],
  openPicker: vi.fn(),
}))
// The function reads `world` at each call, so a test can switch the phone after the mock is set
// up.
vi.mock('@tamo/phone/device', async original => ({...(await original<object>()), whichPhone: () => world.phone}))
vi.mock('@tamo/core/session', async original => ({...(await original<object>()), signInNumber: () => world.signIn}))
vi.mock('@tamo/phone/pickers', () => ({pickers: world}))
vi.mock('@tamo/phone/system-toast', () => ({showSystemToast: (text: string) => world.told.push(text)}))
vi.mock('@tamo/theme/floating', async original => ({
  ...(await original<object>()),
  showToast: (text: string) => world.told.push(text),
}))
// The promise runs its executor at once, so a place in `uploads` tells the order of starting, not
// of ending.
vi.mock('@tamo/core/uploads', () => ({
  TAMOUpload: {uploadImage: () => new Promise((resolve, reject) => world.uploads.push({resolve, reject}))},
}))

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
)

const confirmed = vi.fn()
type Caller = {data?: AttachmentDraft; show?: boolean}

const Kms = ({data = {}, show = true}: Caller) => (
  <KmsUploadFiles show={show} data={data} onEdit={() => {}} onConfirm={confirmed} />
)

/**
 * `data` counts only as the initial state; later draws with another record don't change the draft.
 */
function Plain({data = {}, show = true}: Caller) {
  const [draft, setDraft] = useState(data)
  return <UploadFiles show={show} data={draft} onEdit={setDraft} onConfirm={() => confirmed(draft)} />
}

const sheets = [
  ['KmsUploadFiles', Kms],
  ['UploadFiles', Plain],
] as const

const picture = {path: '/a.jpg', mime: 'image/jpeg', size: 1}
/**
 * One byte more than 100 MB: 100 * 1024 * 1024 = 104857600.
 */
const huge = 104857601
const leftOut = '关闭前未传完的附件没有添加'
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
const write = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}})
const covered = () => Boolean(screen.queryByRole('progressbar'))
/**
 * The async `act` lets the promise callbacks and the draws they cause finish before the test goes
 * on.
 */
const end = (place: number, url: string) => act(async () => world.uploads[place].resolve(url))

async function pick(icon: string, ...files: object[]) {
  world.openPicker.mockResolvedValue(files)
  await act(async () => press(icon))
}

// New lists let the places in `uploads` start from 0 in each test.
beforeEach(() => {
  Object.assign(world, {phone: 'android', told: [], uploads: []})
  vi.clearAllMocks()
})

test('who has refused the album is told where to allow it', async () => {
  render(<Plain />, {wrapper})
  world.openPicker.mockRejectedValue({code: 'E_NO_LIBRARY_PERMISSION'})
  await act(async () => press('添加图片'))
  expect(world.told).toEqual(['未获得相册权限，请在系统设置中允许'])
})

test.each(sheets)('%s confirms once, when every picture is in the record', async (_, Sheet) => {
  render(<Sheet data={{id: 7} as AttachmentDraft} />, {wrapper})
  await pick('添加图片', picture, picture, picture)
  expect(covered()).toBe(false)
  write('货架')
  press('发布')
  press('发布')
  await end(2, 'c')
  expect([covered(), confirmed.mock.calls]).toEqual([true, []])
  await act(async () => {
    world.uploads[0].resolve('a')
    world.uploads[1].resolve('b')
  })
  // The links stand in the order in which the uploads ended, so 'c' comes first. Two presses led
  // to one call.
  expect([covered(), confirmed.mock.calls]).toEqual([false, [[{id: 7, memo: '货架', urls: ['c', 'a', 'b']}]]])
})

test('a failure ends the wait and is told, on an iPhone too; the next press goes through', async () => {
  world.phone = 'ios'
  render(<Plain />, {wrapper})
  await pick('添加图片', picture, picture)
  press('发布')
  await act(async () => world.uploads[0].reject('空间已满'))
  expect([covered(), world.told]).toEqual([false, ['空间已满']])
  await end(1, 'b')
  // The failure has called off the waiting confirmation, so the end of the other upload only adds
  // 'b' to the draft.
  expect(confirmed).not.toHaveBeenCalled()
  press('发布')
  expect(confirmed.mock.calls).toEqual([[{urls: ['b']}]])
})

test("closing calls the wait off, and an earlier video doesn't lift a later one's overlay", async () => {
  const {rerender} = render(<Plain />, {wrapper})
  await pick('添加视频', picture)
  press('发布')
  rerender(<Plain show={false} />)
  rerender(<Plain />)
  expect(covered()).toBe(false)
  await pick('添加视频', picture)
  // Place 0 belongs to the showing that was closed; its end must not uncover the sheet while the
  // video at place 1 is still running.
  await end(0, 'a')
  expect(covered()).toBe(true)
  await end(1, 'b')
  expect([covered(), confirmed.mock.calls]).toEqual([false, []])
})

test.each(sheets)("%s keeps an earlier showing's uploads out of the next one", async (_, Sheet) => {
  const {rerender} = render(<Sheet />, {wrapper})
  await pick('添加图片', picture, picture)
  rerender(<Sheet show={false} />)
  rerender(<Sheet />)
  await pick('添加图片', picture)
  press('发布')
  // The first showing holds the places 0 and 1, and place 1 never ends. The confirmation waits
  // only for place 2, the upload of its own showing.
  await end(0, 'earlier')
  await end(2, 'own')
  expect([confirmed.mock.calls, world.told]).toEqual([[[{urls: ['own']}]], [leftOut]])
})

test.each([
  ['the same record', {memo: '一'}, [[{memo: '一', urls: ['a']}]], []],
  ['another record', {memo: '二'}, [], [leftOut]],
  ['no sheet any more', undefined, [], [leftOut]],
])('an upload that ends after the closing finds %s', async (_, data, edits, told) => {
  const calls = {onEdit: vi.fn(), onConfirm: confirmed}
  const {rerender} = render(<UploadFiles show data={{memo: '一'}} {...calls} />, {wrapper})
  await pick('添加图片', picture)
  // The record is a new object even in the first case, so "the same" means equal contents. Without
  // `data` the sheet is unmounted.
  rerender(data && <UploadFiles data={data} {...calls} />)
  await end(0, 'a')
  expect([calls.onEdit.mock.calls, world.told]).toEqual([edits, told])
})

test.each(sheets)('%s adds to a record whose list came as an empty text', async (_, Sheet) => {
  // The cast to `never` gets a text past the type of the list.
  render(<Sheet data={{urls: '' as never}} />, {wrapper})
  await pick('添加图片', picture)
  await end(0, 'a')
  press('发布')
  expect(confirmed.mock.calls).toEqual([[{urls: ['a']}]])
})

test('nothing is handed back once the person has signed out', async () => {
  const onEdit = vi.fn()
  render(<UploadFiles show data={{}} onEdit={onEdit} onConfirm={confirmed} />, {wrapper})
  await pick('添加图片', picture)
  // Stands for a sign-out while the upload is running.
  world.signIn++
  await end(0, 'a')
  expect(onEdit).not.toHaveBeenCalled()
})

test('wrong and large files are told of, the others go on; the limit holds when a pick starts', async () => {
  render(<Kms data={{urls: Array(11).fill('old')}} />, {wrapper})
  await pick('添加视频', {...picture, size: huge})
  expect([covered(), world.uploads]).toEqual([false, []])
  await pick('添加图片', picture, {...picture, mime: 'image/gif'}, {...picture, size: huge}, picture)
  // The gif is refused before any upload, so the other three take the places 0 to 2. The large
  // picture is uploaded too, yet its link stays out.
  for (const [place, url] of ['a', 'large', 'b'].entries()) await end(place, url)
  await pick('添加图片', picture)
  press('发布')
  // 11 old links and two new ones make 13: the limit of twelve stopped only the pick that started
  // after them.
  expect(confirmed.mock.calls[0][0].urls.slice(10)).toEqual(['old', 'a', 'b'])
  expect(world.told).toEqual([
    '最大上传支持100MB文件',
    '请选择 .jpg、.jpeg、.png 或 .bmp 格式的图片',
    '最大上传支持100MB文件',
    '最多上传十二个附件',
  ])
})

test.each(sheets)("%s removes the pressed attachment, and leaves the caller's list alone", (_, Sheet) => {
  const urls = ['a', '', 'b', 'c']
  // The empty link has no button, so the button at place 1 belongs to 'b', which is at place 2 of
  // the list.
  render(<Sheet data={{urls}} />, {wrapper})
  fireEvent.click(screen.getAllByRole('button', {name: /^删除/})[1])
  press('发布')
  expect([confirmed.mock.calls[0][0].urls, urls]).toEqual([
    ['a', '', 'c'],
    ['a', '', 'b', 'c'],
  ])
})

test.each(sheets)('%s removes what was pressed, once, also when several presses come at once', (_, Sheet) => {
  render(<Sheet data={{urls: ['a', 'a', 'b', 'c', 'd']}} />, {wrapper})
  const removers = screen.getAllByRole('button', {name: /^删除/})
  allAtOnce(() => {
    // The places are those of the first draw. The second press on 0 must not take the other 'a',
    // and removing 'a', 'c' and 'b' leaves 'a' and 'd'.
    for (const place of [0, 0, 3, 2]) fireEvent.click(removers[place])
  })
  press('发布')
  expect(confirmed.mock.calls[0][0].urls).toEqual(['a', 'd'])
})

test('what the caller refuses is not carried into the next change', async () => {
  function Strict() {
    const [draft, setDraft] = useState<AttachmentDraft>({urls: ['a', 'b']})
    // Three characters are refused, so both attempts at '太长了' must leave no trace in the upload
    // and the removal that follow them.
    const edit = (next: AttachmentDraft) => (next.memo ?? '').length < 3 && setDraft(next)
    return <UploadFiles show data={draft} onEdit={edit} onConfirm={() => confirmed(draft)} />
  }
  render(<Strict />, {wrapper})
  await pick('添加图片', picture)
  write('太长了')
  await end(0, 'c')
  write('太长了')
  fireEvent.click(screen.getAllByRole('button', {name: /^删除/})[0])
  write('好')
  press('发布')
  expect(confirmed.mock.calls).toEqual([[{memo: '好', urls: ['b', 'c']}]])
})

test('the copy outlives an equal record, but neither a new one nor a new showing', () => {
  const {rerender} = render(<Kms data={{memo: '一'}} />, {wrapper})
  // Types a text, redraws with each caller in turn and returns what the field shows then.
  const memoAfter = (...callers: Caller[]) => {
    write('改了')
    for (const caller of callers) rerender(<Kms {...caller} />)
    return screen.getByRole<HTMLTextAreaElement>('textbox').value
  }
  expect(memoAfter({data: {memo: '一'}})).toBe('改了')
  expect(memoAfter({data: {memo: '二'}})).toBe('二')
  // The record is equal to the one before, so the reset comes from the closing in between.
  expect(memoAfter({data: {memo: '二'}, show: false}, {data: {memo: '二'}})).toBe('二')
})

test.each([
  [<Kms key="empty" />, ['请输入']],
  [<Kms key="blank" data={{memo: ' '}} />, []],
  [<Plain key="plain" data={{memo: ' '}} />, ['请输入日志']],
  [<UploadFiles key="free" show data={{}} isEmpty={false} onEdit={() => {}} onConfirm={confirmed} />, []],
])('what counts as nothing entered (%#)', (sheet, told) => {
  render(sheet, {wrapper})
  press('发布')
  // A case with a notice must not confirm, and one without must confirm exactly once.
  expect([world.told, confirmed.mock.calls.length]).toEqual([told, told.length ? 0 : 1])
})
