import {fonts} from '@tamo/theme/constants'
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {XText, type XTextProps} from './index'

test.each<[XTextProps, object]>([
  [{}, {fontSize: `${fonts.size14}px`, color: 'rgb(29, 33, 41)'}],
  [{size16: true, size12: true, size15: false}, {fontSize: `${fonts.size16}px`}],
  [{red: true, danger: true}, {color: 'red'}],
  [
    {medium: true, bold: true, primary: true, style: {color: '#000'}},
    {fontWeight: '700', color: 'rgb(0, 0, 0)'},
  ],
])('%o', (properties, look) => {
  render(<XText {...properties}>合计</XText>)
  const style = getComputedStyle(screen.getByText('合计'))
  expect(style).toMatchObject(look)
})
