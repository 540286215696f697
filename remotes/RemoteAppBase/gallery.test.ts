/*
 * Compares the sorted names of the screens in the gallery with those the build script finds, so
 * order doesn't matter but a name listed more often on one side fails.
 */
import {expect, test} from 'vitest'
import {sampleScreensOf} from '../../scripts/build/containers.mjs'
import {gallery} from './gallery'

test('every screen "Kit…" has its row in the gallery, and every row its screen', () => {
  const rows = Object.values(gallery).flatMap(samples => samples.map(({screen}) => screen))
  // The dot asks for at least one more character, so the screen `Kit` itself needs no row.
  const screens = sampleScreensOf('RemoteAppBase').filter(name => /^Kit./.test(name))
  expect(rows.sort()).toEqual(screens.sort())
})
