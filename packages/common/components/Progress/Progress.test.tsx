/*
 * Checks the text beside the bar against the width of its fill: 1.25 reads 125% but fills to 100%,
 * NaN counts as zero, and "circle" draws nothing at all.
 */
import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Progress} from '.'

test.each([
  [{progress: 0.07}, '7% ', '7%'],
  [{progress: 0.123, label: '目标'}, '目标12.3% ', '12.3%'],
  [{progress: 1.25}, '125% ', '100%'],
  [{progress: Number.NaN}, '0% ', '0%'],
  [{progress: 0.3, percentText: '3/10'}, '3/10 ', '30%'],
  [{progress: 1, label: '目标', type: 'circle'}, '', undefined],
])('%o reads "%s" and is filled to %s', (props, text, filled) => {
  const {container} = render(<Progress {...props} />)
  expect(container.textContent).toBe(text)
  expect(container.querySelector<HTMLElement>('[role=progressbar] > *')?.style.width).toBe(filled)
})
