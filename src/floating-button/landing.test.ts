/*
 * Checks both sides of the middle, (390 - 100) / 2 = 145, and both limits of the height, 0 and 844
 * - 24 - 220 = 600.
 */
import {expect, test} from 'vitest'
import {landing} from './landing'

const screen = {width: 390, height: 844, statusBar: 24}

test.each([
  [
    {x: 145, y: 300},
    {x: 0, y: 300},
  ],
  [
    {x: 146, y: -5},
    {x: 266, y: 0},
  ],
  [
    {x: -20, y: 700},
    {x: 0, y: 600},
  ],
])('let go at %j, the button comes to rest at %j', (offset, rest) => {
  expect(landing(offset, screen)).toEqual(rest)
})
