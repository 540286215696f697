import type {Browser} from 'playwright-core'
import sharp from 'sharp'
import {positions} from '../../backend/seed/positions'
import {remoteWidgets} from '../../packages/business-base/screens/home/host/remoteWidgets'
import {buildBrowser} from '../build/all'
import {ownStore} from '../build/publish'
import {startHost} from '../host'
import {atHome, signIn} from '../journeys/person'

const entries = Object.values(positions).flatMap(({shown, others}) => [...shown, ...others])
/** As the first position has them, which is hers. */
const drawnByHost = new Map(entries.reverse().map(entry => [entry.key, entry]))
for (const key of Object.keys(remoteWidgets)) drawnByHost.delete(key)

/** The modules that the host draws itself, as the store manager sees them: each alone on her page. */
export async function modulePictures(browser: Browser, scale: number) {
  await buildBrowser()
  const store = await ownStore()
  const host = await startHost({store})
  try {
    const page = await browser.newPage({viewport: {width: 390, height: 844}, deviceScaleFactor: scale, locale: 'zh-CN'})
    await page.goto(`${host.url}/app/`)
    await signIn(page, 'lina')
    await atHome(page)

    const pictures = []
    for (const entry of drawnByHost.values()) {
      const json = {code: 0, data: {value: {default: {data: [entry]}}}}
      await page.route('**/mdm/page.diy.read', async route => route.fulfill({response: await route.fetch(), json}))
      await page.reload({waitUntil: 'networkidle'})
      const watermark = page.getByText('李娜 0001')
      await watermark.evaluateAll(marks => marks.map(mark => mark.style.setProperty('display', 'none')))
      // Square, like the widgets: the component centre rounds the corners.
      const card = page.getByRole('button', {name: '布局调整'}).locator('xpath=preceding-sibling::*[1]/*/*[1]')
      await card.evaluate(element => element.style.setProperty('border-radius', '0'))
      const box = await card.boundingBox()
      if (!box) throw new Error(`"${entry.key}" drew nothing`)
      // Its edges lie between pixels, where the page's ground shows.
      const clip = {...box, y: Math.ceil(box.y), height: Math.floor(box.height) - 1}
      pictures.push([entry.key, sharp(await page.screenshot({clip}))] as const)
    }
    return pictures
  } finally {
    await host.close()
    await store.discard()
  }
}
