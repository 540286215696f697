/*
 * Renders one button within another and checks that both are found by their role although their
 * elements are plain `DIV`s.
 */
import {render, screen} from '@testing-library/react'
import {Pressable, TouchableOpacity} from 'react-native'
import {expect, test} from 'vitest'

test("buttons have the role without being the browser's own, which can hold no buttons or fields", () => {
  render(
    <TouchableOpacity accessibilityRole="button">
      <Pressable role="button" />
    </TouchableOpacity>,
  )
  expect(screen.getAllByRole('button').map(button => button.tagName)).toEqual(['DIV', 'DIV'])
})
