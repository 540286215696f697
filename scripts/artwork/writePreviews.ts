/*
 * Photographs cards in a browser, cuts them out and saves them as preview images, with an HTML
 * sheet that shows them side by side. The module pictures and the widget pictures are made at the
 * same time in one browser, and the files are written after it has closed.
 */
import {mkdirSync, writeFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import {pathToFileURL} from 'node:url'
import type {Browser} from 'playwright-core'
import sharp from 'sharp'
import {previewFile} from '../../packages/common/assets/previewFiles'
import {hostConfig, run} from '../build/browser.mjs'
import {buildSettings} from '../build/settings.mjs'
import {launch} from '../journeys/browser'
import {modulePictures} from './modulePreviews'

/**
 * Image pixels per CSS pixel, shared by the screenshot and the cutting.
 */
const scale = 2

/** Photographs the widgets themselves, so that no preview differs from its card. */
async function widgetPictures(browser: Browser, output: string) {
  await run([hostConfig({entry: './scripts/artwork/previewsPage.tsx', output, provides: null})])
  const page = await browser.newPage({viewport: {width: 390, height: 12_000}, deviceScaleFactor: scale})
  // Has to be registered before the page is opened, since the settings must stand before its own
  // scripts run.
  await page.addInitScript({content: `globalThis.__SETTINGS__ = ${JSON.stringify(buildSettings())}`})
  const cards = page.locator('[data-testid]')
  const drawn = page.goto(pathToFileURL(join(output, 'index.html')).href).then(() => cards.first().waitFor())
  // One card that can't be drawn leaves the page empty.
  await Promise.race([drawn, new Promise<never>((_, reject) => page.once('pageerror', reject))])
  await page.addStyleTag({content: '[data-testid] {background: #fff}'})
  // Covers the viewport and not the whole page, so the cards have to fit into its height of
  // 12,000.
  const whole = await page.screenshot()
  const places = await cards.evaluateAll(all =>
    all.map(card => ({key: String(card.dataset.testid), box: card.getBoundingClientRect().toJSON()})),
  )
  // From CSS pixels to image pixels: a card at 12 with a width of 366 is cut at 24 with a width of
  // 732. Sharp accepts whole numbers only, so cards may lie on half CSS pixels but not on thirds.
  return places.map(({key, box: {left, top, width, height}}) => {
    const area = {left: left * scale, top: top * scale, width: width * scale, height: height * scale}
    return [key, sharp(whole).extract(area)] as const
  })
}

/** The pictures by which the component centre shows the modules of the home page, and a sheet of them all. */
export async function writePreviews(folder: string, sheets: string) {
  const browser = await launch()
  // The browser is closed even if one of the two fails.
  const pictures = await Promise.all([
    modulePictures(browser, scale),
    widgetPictures(browser, join(sheets, 'widgets')),
  ]).finally(() => browser.close())
  let sheet = '<!doctype html><body style="columns: 366px; background: #F4F5F7">'
  for (const [key, picture] of pictures.flat()) {
    const file = join(folder, 'packages/common/src/assets', previewFile(key))
    mkdirSync(dirname(file), {recursive: true})
    // The extension that previewFile chose decides the format.
    await (file.endsWith('.jpg') ? picture.jpeg({quality: 90}) : picture.png({palette: true, colours: 128})).toFile(
      file,
    )
    sheet += `<img src="${pathToFileURL(file)}" width="366" vspace="4">`
  }
  writeFileSync(join(sheets, 'previews.html'), sheet)
}
