/*
 * Checks how controls are found in content, and that the iPhone ground keeps its children mounted
 * when its extra stop appears.
 */
import {render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Pressable, Text, TextInput, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {hasControls} from './controls'
import {PressGround} from './index.ios'

const button = <Pressable onPress={() => {}} />

test.each<[string, ReactNode, boolean]>([
  ['texts', [<Text key="a">1</Text>, '2', null], false],
  ['a button deep within', [<View key="a">{[null, <View key="b">{button}</View>]}</View>], true],
  ['a row that is given a button to draw', <Row key="a" end={button} />, true],
])('%s', (_, content, expected) => {
  expect(hasControls(content)).toBe(expected)
})

test('an iPhone keeps what a card holds when its buttons come or go', () => {
  const press = vi.fn()
  const card = (end?: ReactNode) => (
    <PressGround name="单据" onPress={press}>
      <TextInput />
      {end}
    </PressGround>
  )
  const {rerender} = render(card())
  const field = screen.getByRole('textbox')
  rerender(card(button))
  // This label exists only since the button came, as the stop is left out without controls.
  screen.getByLabelText('单据').click()
  expect(press).toHaveBeenCalledOnce()
  // The same node, not just an equal one: a remounted field would lose its text.
  expect(screen.getByRole('textbox')).toBe(field)
})

function Row({end}: {end: ReactNode}) {
  return end
}
