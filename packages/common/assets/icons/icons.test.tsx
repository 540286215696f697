/*
 * Renders icons to a DOM and reads the result back, to hold the rules for slot colours, size,
 * names, presses and styles. `markup` compares whole drawings, while `fills` reads the path
 * colours from back to front.
 */
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {fireEvent, render} from '@testing-library/react'
import {Pressable, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {
  getIconColor,
  IconClosed,
  IconFont,
  type IconFontName,
  IconLocation,
  IconTagPro,
  TamoIcon,
  type TamoIconName,
} from './index'

const markup = (element: React.ReactElement) => render(element).container.innerHTML
const fills = (element: React.ReactElement) =>
  [...render(element).container.querySelectorAll('path')].map(path => path.getAttribute('fill'))

// One text serves every slot, so 'red' at 3 is still 'red'. In a list, an empty entry or an index
// past the end falls back.
test.each([
  [undefined, 0, 'black'],
  [null, 0, 'black'],
  ['', 0, 'black'],
  ['red', 3, 'red'],
  [['red', 'blue'], 1, 'blue'],
  [['red', ''], 1, 'black'],
  [[], 0, 'black'],
])('slot colour of %j at %i is %s', (color, index, expected) => {
  expect(getIconColor(color, index, 'black')).toBe(expected)
})

test('callers colour the slots and leave the other parts alone', () => {
  expect(fills(<TamoIcon name="iconClassIcon" />)).toEqual(['#F53F3F', '#FFFFFF'])
  // A part without a slot keeps its own colour, so '#000' lands nowhere.
  expect(fills(<TamoIcon name="iconClassIcon" color={['#1A6AFF', '#000']} />)).toEqual(['#1A6AFF', '#FFFFFF'])
  expect(fills(<IconFont name="empty" color={['#cfd2d7', '#fff', '#eee']} />)).toEqual(['#cfd2d7', '#fff', '#eee'])
  expect(fills(<TamoIcon name="iconSmallSnow" color="red" />)).not.toContain('red')
})

test('a colour text cannot add to the drawing', () => {
  const {container} = render(<IconFont name="search" color={'red"/><image href="x"/><path fill="'} />)
  // The text has to stay the value of `fill`; read as markup, it would bring an image and a second
  // path.
  expect(container.querySelector('image')).toBeNull()
  expect(container.querySelectorAll('path')).toHaveLength(1)
})

test('an icon is square whatever width and height say', () => {
  const svg = render(<IconFont name="add" width={40} height={10} />).container.querySelector('svg')
  // 18 is the default `size`.
  expect([svg?.getAttribute('width'), svg?.getAttribute('height')]).toEqual(['18', '18'])
})

test('names lead to their drawings, and unknown ones to nothing', () => {
  expect(markup(<IconFont name="box" />)).toBe(markup(<IconFont name="goodBox" />))
  expect(markup(<IconFont name="IconArea" />)).toBe(markup(<TamoIcon name="iconArea" />))
  expect(markup(<IconFont name="close" />)).toBe(markup(<IconClosed />))
  expect(markup(<IconFont name="item" />)).toBe(markup(<IconTagPro />))
  // Both sets know this name but draw it differently, so a name has to be looked up in its own
  // set.
  expect(markup(<IconFont name="iconBar" />)).not.toBe(markup(<TamoIcon name="iconBar" />))
  expect(markup(<IconLocation />)).not.toBe(markup(<TamoIcon name="iconLocation" />))
  // Case counts: `IconArea` is known to `IconFont`, `iconArea` is not. `constructor` stands for
  // names that objects inherit.
  for (const name of ['iconArea', 'constructor', undefined])
    expect(markup(<IconFont name={name as IconFontName} />)).toBe('')
  expect(markup(<TamoIcon name={'toString' as TamoIconName} />)).toBe('')
})

test('an icon can be pressed, and its row is not', () => {
  const onPress = vi.fn()
  const onRow = vi.fn()
  const {container} = render(
    <Pressable onPress={onRow}>
      <IconFont name="back" onPress={onPress} />
    </Pressable>,
  )
  // The svg lies inside the row, so the click would reach `onRow` as well if the icon did not stop
  // it.
  fireEvent.click(container.querySelector('svg') as Element)
  expect([onPress, onRow].map(({mock}) => mock.calls.length)).toEqual([1, 0])
})

test('a list of styles within a list turns and fades the whole drawing once', () => {
  const turned = {transform: [{rotate: '90deg'}]}
  const {container} = render(<IconFont name="back" style={[[turned], [{opacity: 0.5}]]} />)
  const svg = container.querySelector('svg')
  // The opacity moves from the style to the attribute. Left in both places, 0.5 would show as
  // 0.25.
  expect([svg?.getAttribute('opacity'), svg?.style.opacity, svg?.style.transform]).toEqual(['0.5', '', 'rotate(90deg)'])
})

test.each([
  ['one by its name', <IconFont key="icon" name="shop" />],
  ['one of the second set', <TamoIcon key="icon" name="iconClassIcon" />],
  ['a single drawing', <IconLocation key="icon" />],
])('a name that loads late lies in one line with its icon: %s', (_, icon) => {
  const {container, rerender} = render(<View />)
  // The name is empty at first and then arrives; after both renders, name and icon must share one
  // element.
  for (const name of ['', '福田店']) rerender(<View>{coverStringAndNodeToNode([name, icon])}</View>)
  expect(container.firstElementChild?.children).toHaveLength(1)
})
