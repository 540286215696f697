import assert from 'node:assert/strict'
import {randomBytes} from 'node:crypto'
import {mkdtemp, rm, writeFile} from 'node:fs/promises'
import {tmpdir} from 'node:os'
import type {Page} from 'playwright-core'
import sharp from 'sharp'
import {openAs, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

type File = {name: string; buffer: Buffer}
type Told = {url?: string; name?: string; files?: Told[]}

const stored = async ({url = ''}: Told) => Buffer.from(await (await fetch(url)).arrayBuffer())
const isStored = async (told: Told, {buffer}: File) => (await stored(told)).equals(buffer)
const film = () => ({name: '巡店.mp4', buffer: randomBytes(5242880 + 1000)})
const paper = {name: '报表 #1.PDF', buffer: randomBytes(3000)}

async function handsOn(page: Page, folder: string) {
  const {frame, press} = await openTestPage(page)
  const messages = frame.locator('#messages li')
  const services = await frame.locator('body').evaluate(() => location.origin)
  let read = 0
  /** Each in a folder of its own, as two may have one name. */
  async function written({name, buffer}: File) {
    const path = `${await mkdtemp(`${folder}/`)}/${name}`
    await writeFile(path, buffer)
    return path
  }
  return {
    press,
    row: (name: string) => page.getByRole('menuitem', {name, exact: true}).tap(),
    fail: (control: string, how: object) =>
      page.request.post(`${services}/stand-in/${control}`, {data: how, failOnStatusCode: true}),
    async pick(open: () => Promise<void>, ...files: File[]) {
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), open()])
      await chooser.setFiles(await Promise.all(files.map(written)))
    },
    /** The data of the next message, which must have this name. */
    async next(expected: string): Promise<Told> {
      const {method, data} = JSON.parse(await messages.nth(read++).innerText())
      assert.equal(method, expected)
      return data
    },
  }
}
type Hands = Awaited<ReturnType<typeof handsOn>>

async function photos(page: Page, {press, row, pick, next}: Hands) {
  await press('uploadImage')
  await row('拍照')
  await page.getByRole('button', {name: '拍照', exact: true}).click()
  await page.getByRole('button', {name: '使用照片'}).click()
  await next('uploadFileStart')
  assert.equal((await sharp(await stored(await next('uploadResult'))).metadata()).format, 'jpeg')

  const buffer = await sharp({create: {width: 1000, height: 750, channels: 3, background: '#000'}})
    .png()
    .toBuffer()
  await press('uploadImage 水印')
  await pick(() => row('从相册选取'), {name: '货架.png', buffer})
  await next('uploadFileStart')
  const {channels} = await sharp(await stored(await next('uploadResult'))).stats()
  assert.ok(channels[0].max > 200, 'the black photo has no watermark')
}

async function films(page: Page, {press, row, pick, next, fail}: Hands) {
  async function send(...files: File[]) {
    await press('uploadImage 视频')
    await pick(() => row('从相册选取'), ...files)
    for (const _ of files) await next('uploadFileStart')
    return Promise.all(files.map(() => next('uploadResult')))
  }
  const [one, other] = [film(), film()]
  await fail('storage-fail', {step: 'part', part: 2, times: 3})
  const [failed] = await send(one)
  assert.deepEqual([failed.name, failed.url], [one.name, undefined])
  await page.getByText('上传失败').waitFor()

  await fail('storage-fail', {step: 'part', part: 2, times: 2})
  const arrived = await Promise.all((await send(one, other)).map(stored))
  for (const {buffer} of [one, other]) assert.ok(arrived.some(bytes => bytes.equals(buffer)))
}

async function papers(page: Page, {press, row, pick, next, fail}: Hands) {
  await press('uploadFiles')
  await pick(() => row('从文件夹中选取'), paper)
  await next('uploadFileStart')
  assert.ok(await isStored(await next('uploadFileResult'), paper))

  const mixed = () => press('uploadMixFiles 只要文档')
  await fail('fail', {path: 'file.upload', silent: true})
  await Promise.all([page.waitForRequest(/file\.upload/), pick(mixed, paper)])
  await turn(page, 'setNetwork', false)
  await page.getByRole('status').getByText('上传失败').waitFor()
  await turn(page, 'setNetwork', true)

  // An overlay that had stayed would take this press.
  await pick(mixed, {...paper, name: 'a.zip'}, paper)
  await page.getByText('请上传 pdf、docx 格式的文件').waitFor()
  const {files = []} = await next('uploadResultList')
  assert.equal(files.length, 1)
  assert.ok(await isStored(files[0], paper))
}

export default {
  name: "a page's photos, films and papers arrive whole, or the page is told that they didn't",
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const folder = await mkdtemp(`${tmpdir()}/picked-`)
    try {
      const hands = await handsOn(page, folder)
      await photos(page, hands)
      await films(page, hands)
      await papers(page, hands)
    } finally {
      await rm(folder, {recursive: true})
    }
  },
} satisfies Journey
