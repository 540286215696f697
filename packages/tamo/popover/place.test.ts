/*
 * Checks `place` for a card below its trigger, pushed in from the edge, and above.
 */
import {expect, test} from 'vitest'
import {place} from './place'

const window = {width: 390, height: 844}
const card = {width: 120, height: 200}

// Below is 100 + 40 + 6 = 146. At the right edge, 305 is cut to 390 - 12 - 120 = 258. From y 780
// the card would not fit below, so it goes to 780 - 6 - 200 = 574.
test.each([
  ['below and centred', {x: 150, y: 100, width: 90, height: 40}, {top: 146, left: 135}],
  ['inside the window at its right edge', {x: 350, y: 100, width: 30, height: 40}, {top: 146, left: 258}],
  ['above at the bottom of the window', {x: 150, y: 780, width: 90, height: 40}, {top: 574, left: 135}],
])('the card stands %s', (_, trigger, position) => {
  expect(place(trigger, card, window)).toEqual(position)
})
