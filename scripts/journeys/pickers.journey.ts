/*
 * Goes through the ways to pick pictures and videos on one screen: a blocked camera that is
 * allowed in the settings, a shot that is saved, a recording, and an album choice. Picked files
 * show up as list items, whose names and sizes the journey checks.
 */
import assert from 'node:assert/strict'
import {button} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'The camera shoots and films, the album makes pictures smaller, and a refused camera is explained',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBase.KitPick')
    const entry = (name: string) => page.getByRole('menuitem', {name, exact: true})
    const picked = (hasText: string | RegExp) => page.getByRole('listitem').filter({hasText})

    await button(page, '照片或视频').click()
    await turn(page, 'setPermission', 'camera', 'blocked')
    await entry('拍照').tap()
    await page.getByText('需要相机权限', {exact: true}).waitFor()
    await button(page, '确认').click()
    await button(page, '全部允许').click()

    await entry('拍照').tap()
    await button(page, '拍照').waitFor()
    // The handle is taken while the camera runs, because the video element may be gone after the
    // back press. `ended` then proves that the camera was released.
    const track = await page.evaluateHandle(
      () => (document.querySelector('video')?.srcObject as MediaStream | undefined)?.getTracks()[0],
    )
    await turn(page, 'pressBack')
    assert.equal(await track.evaluate(track => track?.readyState), 'ended')

    await entry('拍照并保存').tap()
    await button(page, '拍照').tap()
    await button(page, '使用照片').tap()
    await picked(/IMG_\d+\.jpg/).waitFor()
    await page.getByText('图片已经成功保存到相册').waitFor()

    await button(page, '照片或视频').click()
    await entry('拍摄').click()
    await button(page, '开始录像').click()
    await page.getByText('00:01').waitFor()
    await button(page, '停止录像').click()
    // `videoWidth` stays 0 until the recording's metadata has loaded.
    await page.waitForFunction(() => document.querySelector<HTMLVideoElement>('video[controls]')?.videoWidth)
    await button(page, '使用视频').click()
    await picked(/VID_\d+\.(mp4|webm)/).waitFor()

    // A canvas is 150 high by default, so 3000 by 150 scaled to a width of 1000 gives the 50
    // expected below.
    const wide = await page.evaluate(() => Object.assign(document.createElement('canvas'), {width: 3000}).toDataURL())
    const buffer = Buffer.from(wide.split(',')[1], 'base64')
    await button(page, '图片，最多三张').click()
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), entry('从相册选取').click()])
    // Four files for three places: the fourth must be dropped, and the PNG names turn into `.jpg`.
    await chooser.setFiles([1, 2, 3, 4].map(n => ({name: `货架${n}.png`, mimeType: 'image/png', buffer})))
    const last = picked('货架3.jpg').locator('img')
    const size = await last.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight])
    assert.deepEqual(size, [1000, 50])
    assert.equal(await picked('货架').count(), 3)
  },
} satisfies Journey
