/*
 * Renders single icons to the DOM and compares the text and inline style they leave, covering the
 * lookup of names, the treatment of children and the order of styles.
 */
import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoIconfont, TamoIconfontNew} from './index'

const text = (element: React.ReactElement) => render(element).container.textContent

test('a name draws the glyph of its font, an unknown one a question mark', () => {
  expect(text(<TamoIconfontNew name="guanbi" />)).toBe('\ue622')
  expect(text(<TamoIconfont name="danxuan" />)).toBe('\ue711')
  expect(text(<TamoIconfontNew name="danxuan" />)).toBe('?')
  // Plain objects inherit `constructor`, so this fails as soon as the lookup accepts more than the
  // map's own keys.
  expect(text(<TamoIconfont name="constructor" />)).toBe('?')
})

test('texts follow the glyph, other children are dropped', () => {
  expect(text(<TamoIconfont name="sousuo">abc</TamoIconfont>)).toBe('\ue6bbabc')
  expect(text(<TamoIconfont>abc</TamoIconfont>)).toBe('abc')
  expect(text(<TamoIconfont>{<b>abc</b>}</TamoIconfont>)).toBe('')
})

test('the own style of a caller wins', () => {
  const {container} = render(<TamoIconfontNew name="dui" size={20} color="red" style={{color: 'blue'}} />)
  const {fontSize, color} = (container.firstElementChild as HTMLElement).style
  expect([fontSize, color]).toEqual(['20px', 'rgb(0, 0, 255)'])
})
