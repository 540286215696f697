/*
 * Checks TamoCard through its rendered text and inline styles.
 */
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoCard} from '.'

test('takes the look that a caller gives in short names and steps, and the properties of a view, but no children', () => {
  // The value 0 must appear as text rather than count as missing.
  const cardItem = {name: '退货', value: 0, chain: '-2%', chainValue: 5}
  render(
    <TamoCard cardItem={cardItem} role="figure" w={160} h="120px" mr={2} mt={12} bg="danger.600">
      <TamoCard cardItem={cardItem} />
    </TamoCard>,
  )
  const card = screen.getByRole('figure')
  expect(card.textContent).toBe('退货0环比-2%环比额5')
  // The margin step 2 becomes 10px, whereas 12 stays 12px.
  expect(card.style).toMatchObject({
    width: '160px',
    height: '120px',
    marginRight: '10px',
    marginTop: '12px',
    backgroundColor: 'rgb(255, 31, 52)',
  })
})
