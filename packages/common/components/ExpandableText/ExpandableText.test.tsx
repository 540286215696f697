import {render, screen} from '@testing-library/react'
import {type ReactNode, useEffect} from 'react'
import type {TextProps} from 'react-native'
import {expect, test, vi} from 'vitest'
import {ExpandableText} from '.'

const world = vi.hoisted(() => ({width: 300}))

/** As on a phone, the last line that is shown tells nothing of the paragraphs after its own. */
function PhoneText({children, numberOfLines, onLayout, onTextLayout}: TextProps) {
  useEffect(() => {
    const lines = String(children).match(world.width ? /.+\n?/g : /./g) ?? []
    onLayout?.({nativeEvent: {layout: {width: world.width}}} as never)
    onTextLayout?.({nativeEvent: {lines: lines.slice(0, numberOfLines).map(text => ({text}))}} as never)
  })
  return children as ReactNode
}
vi.mock('react-native', async original => ({...(await original<object>()), Text: PhoneText}))

test.each([
  [3, '苹果\n香蕉\n梨\n葡萄', 300, true],
  [3, '苹果\n香蕉\n梨', 300, false],
  [1, '苹果\n香蕉', 300, true],
  // A covered page has no room.
  [1, '苹果', 0, false],
])('%i lines of %j, %i wide: it unfolds, %s', (numberOfLines, note, width, unfolds) => {
  world.width = width
  render(<ExpandableText numberOfLines={numberOfLines}>{note}</ExpandableText>)
  expect(Boolean(screen.queryByRole('button'))).toBe(unfolds)
})
