/*
 * Checks who gets a press on an icon inside a pressable row: the row if the icon has no handler,
 * the icon alone if it has one.
 */
import {fireEvent, render} from '@testing-library/react'
import {Pressable} from 'react-native'
import {expect, test, vi} from 'vitest'
import {XIcon} from './index'

test.each([
  ['without a handler leaves a press to its row', undefined, 1],
  ['with a handler keeps it', vi.fn(), 0],
])('an icon %s', (_, onPress, presses) => {
  const onRow = vi.fn()
  const {container} = render(
    <Pressable onPress={onRow}>
      <XIcon name="iconleft" onPress={onPress} />
    </Pressable>,
  )
  // The click starts at the drawing itself and bubbles up from there.
  fireEvent.click(container.querySelector('svg') as Element)
  expect(onRow).toHaveBeenCalledTimes(presses)
})
