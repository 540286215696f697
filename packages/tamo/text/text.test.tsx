import {TOKEN} from '@tamo/theme/foundation'
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoText, type TamoTextProps} from '.'

test.each<[string, TamoTextProps, 'color' | 'fontSize', string]>([
  ['the later colour flag wins', {red_10: true, primary_10: true}, 'color', 'rgb(250, 50, 50)'],
  ['the larger size flag wins', {font_size_6: true, font_size_2: true}, 'fontSize', `${TOKEN.font_size_6}px`],
  ['a style wins over the flags', {red_10: true, style: {color: 'rgb(1, 2, 3)'}}, 'color', 'rgb(1, 2, 3)'],
])('%s', (_, props, property, value) => {
  render(<TamoText {...props}>字</TamoText>)
  expect(screen.getByText('字').style[property]).toBe(value)
})
