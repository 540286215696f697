/*
 * Takes a black picture through the app's own picker, watermark and upload functions, then reads
 * the stored result back pixel by pixel. The functions come from the modules that the host shares
 * with a remote application, caught by `listenIn` when that application is initialised. Handles
 * keep those modules in the browser, where their functions can be called.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {openApp} from './browser'
import {atHome, signIn, turn} from './person'
import type {Journey} from './types'

type Shared = {shared: Record<string, Record<string, {get(): Promise<() => unknown>}>>}

/** No screen of the host sends chat files, so the journey listens to what a remote application is handed. */
const listenIn = `{
  let container
  Object.defineProperty(window, 'RemoteAppBase', {
    get: () => container,
    set: real => (container = {get: real.get, init: shared => real.init((window.shared = shared))}),
  })
}`

/**
 * The shared scope maps a module name to its versions. `get` resolves to a factory, hence the
 * second call, which yields the module itself.
 */
const room = <Room>(page: Page, name: string) =>
  page.evaluateHandle(
    async wanted => (await Object.values((window as unknown as Shared).shared[wanted])[0].get())() as Room,
    name,
  )

export default {
  name: 'A photo gets its watermark, and the storage takes it for the chat',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    // Must run before the route below loads the remote application, or its `init` would go by
    // unheard.
    await page.evaluate(listenIn)
    await signIn(page, 'lina')
    await atHome(page)
    await turn(page, 'openRoute', 'RemoteAppBase.KitText')
    await page.waitForFunction('window.shared')
    const im = await room<typeof import('@tamo/core/im')>(page, '@tamo/core/im')
    const media = await room<typeof import('@tamo/core/media')>(page, '@tamo/core/media')

    const black = await page.evaluate(() => {
      const canvas = Object.assign(document.createElement('canvas'), {width: 480, height: 640})
      canvas.getContext('2d')?.fillRect(0, 0, 480, 640)
      return canvas.toDataURL().split(',')[1]
    })
    const name = '货架 #1.png'
    page.once('filechooser', chooser =>
      chooser.setFiles({name, mimeType: 'image/png', buffer: Buffer.from(black, 'base64')}),
    )

    const {size, lit} = await page.evaluate(
      async ([{handleImagePicker, uploadFile}, {addWatermark}]) => {
        const [photo] = await handleImagePicker()
        const path = await addWatermark(photo.path, {store_name: '广州天河北路店'})
        const {ossFileUrl} = await uploadFile({...photo, path, type: 'image/jpeg'})
        const stored = await createImageBitmap(await (await fetch(ossFileUrl)).blob())
        const {width, height} = stored
        const pen = new OffscreenCanvas(width, height).getContext('2d') as OffscreenCanvasRenderingContext2D
        pen.drawImage(stored, 0, 0)
        const strips = {
          above: [0, 0, 480, 500],
          store: [0, 512, 480, 20],
          time: [400, 545, 60, 30],
          edge: [476, 0, 4, 640],
        }
        // Every fourth byte is the red one of a pixel. The picture began black, so a value above
        // 200 can only come from the watermark: `store` and `time` must have some, while `above`
        // and the right-hand `edge`, x 476 to 479, must stay dark.
        const lit = Object.entries(strips).filter(([, [x, y, wide, high]]) =>
          pen.getImageData(x, y, wide, high).data.some((value, at) => at % 4 === 0 && value > 200),
        )
        return {size: [width, height], lit: lit.map(([strip]) => strip)}
      },
      [im, media] as const,
    )
    assert.deepEqual({size, lit}, {size: [480, 640], lit: ['store', 'time']})
  },
} satisfies Journey
