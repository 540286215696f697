/*
 * Checks that null for `limitDecimals` still gives two decimals, with sign and commas.
 */
import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoPrice} from '.'

test('null for the decimal places leaves two', () => {
  expect(render(<TamoPrice value={1234.5} limitDecimals={null} />).container.textContent).toBe('¥1,234.50')
})
