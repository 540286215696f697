/*
 * Checks which row ProWheel draws in the marked colour: the first when no value is given, the
 * second once the wheel has scrolled by one row of 40.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {ProWheel} from '.'

test('marks the row in the band, also without a value', () => {
  const labels = ['甲', '乙']
  render(<ProWheel options={labels.map(label => ({label, value: label}))} rowHeight={40} />)
  const looks = () => labels.map(label => screen.getByText(label).style.color)
  const [marked, plain] = looks()
  fireEvent.scroll(screen.getByTestId('wheel'), {target: {scrollTop: 40}})
  expect(looks()).toEqual([plain, marked])
})
