/*
 * Gives four controls the same look and reads the computed style back, so short names and a plain
 * `style` must both arrive on the element that carries the `testID`.
 */
import {render} from '@testing-library/react'
import type {ComponentType} from 'react'
import {Text} from 'react-native'
import {expect, test} from 'vitest'
import {XFFilterPickingStatus} from '../widgets/OptionFilters'
import {XButton} from './XButton'
import {XDot} from './XDot'
import {XShadowBox} from './XShadowBox'

test.each<[string, ComponentType<object>]>([
  ['box', XShadowBox],
  ['dot', XDot],
  ['button', XButton],
  ['filter block', XFFilterPickingStatus],
])('a %s takes its look by short names and by a style', (_, Control) => {
  // `mt` counts in steps of 5: 2 becomes the 10px expected below.
  const look = {mt: 2, bg: 'rgb(1, 2, 3)', style: {opacity: 0.5}, testID: 'own', children: <Text>内容</Text>}
  const {getByTestId} = render(<Control {...look} />)
  const {marginTop, backgroundColor, opacity} = getComputedStyle(getByTestId('own'))
  expect([marginTop, backgroundColor, opacity]).toEqual(['10px', 'rgb(1, 2, 3)', '0.5'])
})
