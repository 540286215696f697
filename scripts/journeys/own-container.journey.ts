/*
 * Publishes a remote application with its own root component, then opens it on a phone and works
 * through attachments, screens laid on top, back presses and a crash. Publishing comes first, so
 * that the store holds the version by the time the route is opened. The quantity typed at the
 * start is the marker that later steps look for.
 */
import assert from 'node:assert/strict'
import sharp from 'sharp'
import {publish} from '../build/publish'
import {appLog} from './browser'
import {press} from './hands'
import {atHome, openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'an application that was an app keeps its screens under others, shows picked files, and ends as a page',
  async run({browser, host}) {
    await publish(host.store, {
      apps: ['RemoteAppBpm'],
      version: '1.0.0',
      rootComponent: './scripts/journeys/OwnContainer.tsx',
    })
    const page = await openAs('zhouhm', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBpm.OA_H5_PAGE')
    await press(page, '清点')
    await page.getByPlaceholder('数量').fill('12')

    const photo = sharp({create: {width: 48, height: 36, channels: 3, background: '#000'}})
    const paper = await fetch(`${host.services.url}/papers/${encodeURIComponent('订货单.pdf')}`)
    const files = [
      {name: '货架 100%.png', mimeType: 'image/png', buffer: await photo.png().toBuffer()},
      {name: '订货单.pdf', mimeType: 'application/pdf', buffer: Buffer.from(await paper.arrayBuffer())},
    ]
    page.once('filechooser', chooser => chooser.setFiles(files))
    await press(page, '添加附件')
    // The `%` followed by `.p` is no valid URL escape, so `decodeURIComponent` would throw on this
    // name if it were left unescaped.
    await press(page, /货架 100%\.png$/)
    const drawn = page.getByRole('button', {name: '第 1 张图片'}).locator('img')
    // `decode` rejects for a broken picture, where mere visibility would pass.
    await drawn.evaluate((image: HTMLImageElement) => image.decode())
    await press(page, '关闭')
    await press(page, /订货单\.pdf$/)
    await page.getByRole('img', {name: '第 1 页'}).waitFor()
    await press(page, '关闭')

    await turn(page, 'openRoute', 'Search')
    await page.getByPlaceholder('数量').waitFor({state: 'hidden'})
    await turn(page, 'pressBack')
    // A screen built anew would have an empty field; 12 shows that it stayed mounted under the
    // search.
    assert.equal(await page.getByPlaceholder('数量').inputValue(), '12')

    await turn(page, 'pressBack')
    assert.ok(await page.getByPlaceholder('数量').isVisible())
    await turn(page, 'pressBack')
    await press(page, '扫描货架')
    assert.match(String(await turn(page, 'wayToCrash')), /货架不存在/)
    assert(appLog.some(line => line.includes('清点应用出错：货架不存在')))
    await press(page, '退出')
    await atHome(page)
  },
} satisfies Journey
