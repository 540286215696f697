/*
 * Checks one step down and one step up from the same value and bounds.
 */
import {expect, test} from 'vitest'
import {stepDown, stepUp} from './steps'

// Plain subtraction would turn 1.1 into 0.10000000000000009 and fail `toBe`. A step down ignores
// `max`, so 12 gives 11 even with a limit of 10.
test.each([
  [0.3, {}, -0.7, 1.3],
  [1.1, {}, 0.1, 2.1],
  [0.5, {min: 0}, 0, 1.5],
  [9.5, {max: 10}, 8.5, 10],
  [12, {max: 10}, 11, 10],
  [undefined, {}, 0, 1],
  ['5', {}, 0, 1],
  [undefined, {min: 3}, 3, 3],
  [undefined, {max: 8}, 0, 8],
  [undefined, {max: -2}, -2, -2],
])('%j within %j: minus gives %d, plus %d', (value, bounds, down, up) => {
  expect(stepDown(value, bounds)).toBe(down)
  expect(stepUp(value, bounds)).toBe(up)
})
