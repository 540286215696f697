/*
 * With the default factor, 16 on a 430 wide window gains a quarter of 2.35, giving 16.59; at 551
 * the guarded size stays 16.
 */
import {Dimensions} from 'react-native'
import {expect, test, vi} from 'vitest'
import {guardedScale, moderateScale} from '.'

test.each([
  ['a phone', 430, 16.59, 16.59],
  ['a tablet or a wide browser window', 551, 16, 17.88],
])('sizes grow with the window: %s', (_, width, guarded, unguarded) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({width, height: 932, scale: 1, fontScale: 1})
  expect(guardedScale(16)).toBeCloseTo(guarded, 2)
  expect(moderateScale(16)).toBeCloseTo(unguarded, 2)
})
