/*
 * Presses long on pictures and PDFs inside a web page, with finger and mouse, and chooses the
 * entry that the app then offers. Each try is checked by the message the page receives, and the
 * files the phone holds are compared after each group. The refused and failed tries come after the
 * successful ones, so a file too many would be noticed.
 */
import assert from 'node:assert/strict'
import type {Locator, Page} from 'playwright-core'
import {fingerOf, type Hand, mouseOf, sees} from './hands'
import {openAs, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

/** Rests on the element until the sheet offers the entry, and chooses it. */
async function pressLong(page: Page, hand: Hand, element: Locator, entry: string) {
  // Hovering brings the element into view first; a box measured before that could be out of date.
  await element.hover()
  const box = await element.boundingBox()
  assert(box)
  await hand.down({x: box.x + box.width / 2, y: box.y + box.height / 2})
  await page.getByText(entry, {exact: true}).waitFor()
  // The hand stays down until the entry shows. Letting go must neither choose it nor close the
  // sheet, or the click that follows would find nothing.
  await hand.up()
  await page.getByText(entry, {exact: true}).click()
}

const filesIn = async (page: Page, directory: string) =>
  ((await turn(page, 'storedFiles')) as string[]).filter(path => path.startsWith(directory))

export default {
  name: 'A long press in a web page saves a picture and downloads a PDF',
  async run({browser, host}) {
    const page = await openAs('lina', browser, host.url)
    const {frame, heard} = await openTestPage(page)
    const [mouse, finger] = [mouseOf(page), await fingerOf(page)]
    const answer = (text: string) => frame.locator('#messages li', {hasText: text}).first().waitFor({state: 'attached'})
    const viewer = frame.locator('iframe[data-pdf-detected]')
    await viewer.waitFor()

    await pressLong(page, finger, frame.getByAltText('冬季行车'), '保存图片')
    assert.deepEqual(await heard('saveImageFromUrl'), {success: true, message: '图片保存成功'})
    // Many pages give the address up as soon as the picture shows.
    await frame.getByAltText('冬季行车').evaluate(async (image: HTMLImageElement) => {
      image.src = URL.createObjectURL(await (await fetch(image.src)).blob())
      // Only a decoded picture can do without its address, so this has to come before the address
      // is given up.
      await image.decode()
      URL.revokeObjectURL(image.src)
    })
    await pressLong(page, finger, frame.getByAltText('冬季行车'), '保存图片')
    // The first success is still in the list of messages, so the second save is the one at index
    // 1.
    await frame.locator('#messages li', {hasText: '图片保存成功'}).nth(1).waitFor({state: 'attached'})
    await turn(page, 'setPermission', 'album', 'blocked')
    await pressLong(page, mouse, frame.getByAltText('冬季行车'), '保存图片')
    await Promise.all([sees(page, '暂无权限,请开启系统权限!'), answer('图片保存失败')])
    // Two saves succeeded; the blocked one must leave nothing behind.
    assert.equal((await filesIn(page, '/album')).length, 2)

    await pressLong(page, finger, viewer, '下载PDF')
    await answer('"filename":"订货单.pdf"')
    await pressLong(page, mouse, viewer, '下载PDF')
    await answer('"filename":"订货单 (1).pdf"')
    await pressLong(page, mouse, frame.getByText('已删除的文件.pdf'), '下载PDF')
    await answer('PDF文件下载失败')
    // The second download of the same document gets a number instead of replacing the first, and
    // the failed one adds no file.
    assert.deepEqual(await filesIn(page, '/downloads'), ['/downloads/订货单.pdf', '/downloads/订货单 (1).pdf'])
  },
} satisfies Journey
