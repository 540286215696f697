/*
 * Checks which style wins when several apply. The rows name flags against their order in the table
 * of looks: size16 is written first and still beats size12, and a flag that is false counts for
 * nothing.
 */
import {fonts} from '@tamo/theme/constants'
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {XText, type XTextProps} from './index'

test.each<[XTextProps, 'color' | 'fontSize' | 'fontWeight', string]>([
  [{size16: true, size12: true, size15: false}, 'fontSize', `${fonts.size16}px`],
  [{red: true, danger: true}, 'color', 'rgb(255, 0, 0)'],
  [{bold: true, medium: true}, 'fontWeight', '700'],
  [{primary: true, style: {color: 'rgb(1, 2, 3)'}}, 'color', 'rgb(1, 2, 3)'],
])('%o', (properties, entry, value) => {
  render(<XText {...properties}>合计</XText>)
  expect(screen.getByText('合计').style[entry]).toBe(value)
})
