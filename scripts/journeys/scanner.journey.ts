/*
 * Shows codes to a simulated camera and checks what the web page receives. Before the scans that
 * succeed, the decoder fails to load once and the camera is blocked once. `decoders` records where
 * the decoder file is asked for, and `running` counts live camera tracks, which must be back at
 * zero after the failure and at the end.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {traceCodeOf} from '../../backend/traceCodes'
import {buildSettings} from '../build/settings.mjs'
import {openApp} from './browser'
import {showToCamera} from './film'
import {button} from './hands'
import {atHome, signIn, turn} from './person'
import {openTestPage} from './testPage'
import type {Journey} from './types'

/**
 * The QR code carries more than the bar code, but the page is to receive just 6920001234562.
 */
const trace = traceCodeOf(buildSettings().traceCode, {barCode: '6920001234562', id: 1207, storeId: 101})

/** Keeps every camera that the app starts from now on, to tell whether one still runs. */
async function watchCameras(page: Page) {
  const tracks = await page.evaluateHandle(() => {
    const started: MediaStreamTrack[] = []
    // `getUserMedia` throws when called without its object, hence the `bind`.
    const start = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    navigator.mediaDevices.getUserMedia = async wanted => {
      const stream = await start(wanted)
      started.push(...stream.getTracks())
      return stream
    }
    return started
  })
  return () => tracks.evaluate(all => all.filter(track => track.readyState === 'live').length)
}

export default {
  name: 'a page scans labels and a trace code with the camera',
  async run({browser, host}) {
    const page = await openApp(browser, host.url)
    const decoders: string[] = []
    page.on('request', request => request.url().endsWith('.wasm') && decoders.push(new URL(request.url()).origin))
    await signIn(page, 'lina')
    await atHome(page)
    const {frame, press} = await openTestPage(page)
    const results = frame.locator('#messages li', {hasText: 'codeResult'})
    const running = await watchCameras(page)

    assert.equal(decoders.length, 0)

    await page.route('**/*.wasm', route => route.abort(), {times: 1})
    await press('scanCode')
    await page.getByText('无法扫码').waitFor()
    assert.equal(await running(), 0)
    await turn(page, 'setPermission', 'camera', 'blocked')
    await button(page, '重试').tap()
    await page.getByText('需要相机权限').waitFor()
    await button(page, '关闭').tap()
    await turn(page, 'setPermission', 'camera', 'granted')

    const labels = [
      ['6901234567892', 'EAN13', '6901234567892'],
      ['036000291452', 'UPCA', '036000291452'],
      [trace, 'QRCode', '6920001234562'],
    ] as const
    for (const [text, format, code] of labels) {
      // The scanner of the previous round must be gone before the next code is shown.
      await button(page, '关闭').waitFor({state: 'detached'})
      await showToCamera(text, format)
      await press('scanCode')
      await results.getByText(code).waitFor()
    }
    await button(page, '关闭').waitFor({state: 'detached'})
    // `getByText` also matches part of a line, so an extra leading zero on the UPC-A code would be
    // noticed only here.
    assert.deepEqual(
      (await results.allInnerTexts()).map(line => JSON.parse(line).data),
      labels.map(([, , codeValue]) => ({codeType: 'code', codeValue})),
    )
    assert.equal(await running(), 0)
    // The aborted request and the retry make two; the later scans load nothing again.
    assert.deepEqual(decoders, [host.url, host.url])
  },
} satisfies Journey
