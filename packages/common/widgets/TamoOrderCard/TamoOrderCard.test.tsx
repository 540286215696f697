/*
 * Clicks one chip per case and checks its text and the order that it proposes.
 */
import type {SortOrder} from '@tamo/core/requests'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoOrderCard} from '.'

// An order on another field counts as unsorted and leads to DESC. A missing direction shows no
// arrow either, but leads to ASC.
test.each<[SortOrder, string, string]>([
  [{direction: 'DESC', property: '客流'}, '毛利', 'DESC'],
  [{direction: '', property: '毛利'}, '毛利', 'DESC'],
  [{direction: 'DESC', property: '毛利'}, '毛利↓', 'ASC'],
  [{direction: 'ASC', property: '毛利'}, '毛利↑', 'DESC'],
  [{property: '毛利'}, '毛利', 'ASC'],
])('under %o the chip reads "%s" and proposes %s', (order, text, direction) => {
  const setOrder = vi.fn()
  render(<TamoOrderCard item={{name: '毛利'}} order={order} setOrder={setOrder} />)
  const chip = screen.getByRole('button')
  fireEvent.click(chip)
  expect(chip.textContent).toBe(text)
  expect(setOrder.mock.calls).toEqual([[{direction, property: '毛利'}]])
})
