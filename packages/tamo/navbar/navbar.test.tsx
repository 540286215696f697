/*
 * Pins the figures of `barSize` for both kinds of phone and checks that the theme's title colour
 * reaches the title and the right side.
 */
import {normalize} from '@tamo/theme/foundation'
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoAppProvider, themeObject} from '../theme'
import {TamoNavbar} from '.'
import {barSize} from './barSize'

// In the last row there is no status bar, so the padding is 47 + 8 = 55, unscaled, while the
// height scales the 47 alone.
test.each([
  ['android', 24, 30, {paddingTop: normalize(24), height: normalize(44) + normalize(24)}],
  ['android', 0, 30, {paddingTop: normalize(30), height: normalize(44) + normalize(30)}],
  ['ios', 20, 47, {paddingTop: 20, minHeight: normalize(44) + normalize(20)}],
  ['ios', 0, 47, {paddingTop: 55, minHeight: normalize(44) + normalize(47)}],
] as const)('%s with a status bar of %i and an inset of %i', (phone, statusBar, inset, size) => {
  expect(barSize(phone, statusBar, inset)).toEqual(size)
})

test('the title and the right side take the colour of the theme', () => {
  // A title of `0` is falsy but must show. The right side prints the colour it is told, so its
  // text and its style are both checked.
  render(
    <TamoAppProvider value={{theme: themeObject.blue}}>
      <TamoNavbar title={0} showBackArrow={false} rightExtra={({color}) => color} />
    </TamoAppProvider>,
  )
  expect(screen.getByText('0').style.color).toBe('rgb(255, 255, 255)')
  expect(screen.getByText('#fff').style.color).toBe('rgb(255, 255, 255)')
  expect(screen.queryByLabelText('返回')).toBeNull()
})
