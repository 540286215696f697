/*
 * Checks types only: `expectTypeOf` does nothing at run time, so it takes a type check to make
 * this fail.
 */
import type {ImageStyle} from 'react-native'
import {expectTypeOf, test} from 'vitest'
import {cs} from '.'

test('spaces fit pictures too, sizes of text only texts', () => {
  expectTypeOf(cs.mr5).toExtend<ImageStyle>()
  expectTypeOf(cs.fz12).not.toExtend<ImageStyle>()
})
