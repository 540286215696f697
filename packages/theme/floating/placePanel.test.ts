/*
 * Checks where a panel lands in a phone-sized window, with a distance of 2 from its trigger.
 */
import {expect, test} from 'vitest'
import {placePanel} from './placePanel'

const window = {width: 390, height: 844}
const panel = {width: 100, height: 200}

// Last row: below would be 802, above -102, so the top stops at 844 - 8 - 200 = 636.
test.each([
  ['under the middle of its trigger', {x: 100, y: 100, width: 40, height: 40}, {left: 70, top: 142}],
  ['within the right edge', {x: 350, y: 50, width: 40, height: 40}, {left: 282, top: 92}],
  ['above a trigger at the bottom', {x: 0, y: 800, width: 40, height: 40}, {left: 8, top: 598}],
  ['over a trigger that leaves no room', {x: 100, y: 100, width: 40, height: 700}, {left: 70, top: 636}],
])('%s', (_, trigger, place) => {
  expect(placePanel(trigger, panel, window, 2)).toEqual(place)
})
