/*
 * Publishes an app with Libraries.tsx as its root into the host's store, opens its page, and drags
 * a picture on it with the mouse. Publishing comes first, because the route opened afterwards
 * belongs to that app.
 */
import assert from 'node:assert/strict'
import {publish} from '../build/publish'
import {mouseOf} from './hands'
import {openAs, turn} from './person'
import type {Journey} from './types'

export default {
  name: 'an application brings libraries and pictures of its own',
  async run({browser, host}) {
    await publish(host.store, {
      apps: ['RemoteAppBpm'],
      version: '1.0.0',
      rootComponent: './scripts/journeys/Libraries.tsx',
    })
    const page = await openAs('zhouhm', browser, host.url)
    await turn(page, 'openRoute', 'RemoteAppBpm.OA_H5_PAGE')
    await page.getByText('列表 true，设置 undefined').waitFor()

    const dragged = page.getByTestId('dragged')
    const before = await dragged.boundingBox()
    assert(before)
    assert.deepEqual([before.width, before.height], [40, 40], 'a picture that is there for sharp screens only')
    const hand = mouseOf(page)
    // The press lands in the middle of the 40 by 40 picture and the last move ends 80 pixels
    // further right. The check below asks for some shift to the right, not for the full 80.
    await hand.down({x: before.x + 20, y: before.y + 20})
    for (const x of [40, 60, 100]) await hand.move({x: before.x + x, y: before.y + 20})
    await hand.up()
    const after = await dragged.boundingBox()
    assert(after && after.x > before.x, 'it follows the hand')
  },
} satisfies Journey
