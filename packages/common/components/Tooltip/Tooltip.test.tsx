/*
 * Checks that presses inside an open tooltip stay there, and that `Tooltip` and `Overlay` show
 * nothing without `visible`.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Pressable, Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {Overlay} from '../Overlay'
import {Tooltip} from '.'

test('a press on the explanation leaves the card around its trigger alone', () => {
  const onPress = vi.fn()
  render(
    <Pressable onPress={onPress}>
      <Tooltip visible popover={<Text>explanation</Text>}>
        <Text>trigger</Text>
      </Tooltip>
    </Pressable>,
  )
  // React lets events bubble along the component tree, even out of a portal, so the card would
  // hear this click if nothing stopped it.
  fireEvent.click(screen.getByText('explanation'))
  expect(onPress).not.toHaveBeenCalled()
})

test('neither a tooltip nor an overlay opens before its owner says so', () => {
  render(
    <>
      <Tooltip popover={<Text>explanation</Text>}>
        <Text>trigger</Text>
      </Tooltip>
      <Overlay>
        <Text>box</Text>
      </Overlay>
    </>,
  )
  expect(screen.queryByText(/explanation|box/)).toBeNull()
})
