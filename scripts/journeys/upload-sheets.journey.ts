import assert from 'node:assert/strict'
import {randomBytes} from 'node:crypto'
import type {Page} from 'playwright-core'
import sharp from 'sharp'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

async function pick(page: Page, icon: string, files: {name: string; mimeType: string; buffer: Buffer}[]) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, icon).tap()])
  await chooser.setFiles(files)
}

export default {
  name: 'a video arrives whole at its address; "发布" waits for three pictures',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitUploadSheets')
    await button(page, '写巡店记录').click()

    const film = randomBytes(300_000)
    const [reply] = await Promise.all([
      page.waitForResponse(response => response.url().endsWith('.file.upload') && response.status() === 200),
      pick(page, '添加视频', [{name: '巡店.mp4', mimeType: 'video/mp4', buffer: film}]),
    ])
    const stored = await fetch((await reply.json()).data.url)
    assert.equal(stored.headers.get('content-type'), 'video/mp4')
    assert.ok(film.equals(Buffer.from(await stored.arrayBuffer())))

    let release = () => {}
    const held = new Promise<void>(resolve => {
      release = resolve
    })
    await page.route('**/*.file.upload', route => held.then(() => route.continue()))
    const buffer = await sharp({create: {width: 40, height: 30, channels: 3, background: 'teal'}})
      .jpeg()
      .toBuffer()
    await pick(page, '添加图片', Array(3).fill({name: '货架.jpg', mimeType: 'image/jpeg', buffer}))
    await button(page, '发布').click()
    await page.getByRole('progressbar').waitFor()
    release()
    await button(page, '发布').waitFor({state: 'detached'})
    assert.equal(await page.getByText(/\d\.(jpeg|mp4)$/).count(), 4)
  },
} satisfies Journey
