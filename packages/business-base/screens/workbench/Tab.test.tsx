/*
 * Drives Tab with sections whose layouts the test reports by hand, so that a tab can be pressed
 * before its section has a height.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {Tab} from './Tab'

// Both draw nothing, so favourites and banner add no height to the offsets below.
vi.mock('../../quick-access', () => ({QuickAccess: () => null}))
vi.mock('./ActivityEntry', () => ({ActivityEntry: () => null}))

type Measured = {id: string; onChilrenLayout?: (id: string, event: object) => void}

test('a tab pressed before its section is drawn leaves the list at its top, and then leads to the section', () => {
  let measure: Measured['onChilrenLayout']
  // Tab gives each child its measuring callback; it is kept here for drawn to call.
  function Section({onChilrenLayout}: Measured) {
    measure = onChilrenLayout
    return null
  }
  const data = ['ERP', 'SMS', 'IM'].map(value => ({value, label: value}))
  const drawn = (...ids: string[]) =>
    act(() => {
      for (const id of ids) measure?.(id, {nativeEvent: {layout: {width: 390, height: 500}}})
    })
  render(
    <Tab data={data} goTo={() => {}}>
      <Section id="ERP" />
    </Tab>,
  )
  const area = screen.getByRole('tablist').parentElement?.parentElement?.parentElement?.parentElement as HTMLElement
  drawn('ERP')
  // Away from the top, or the jump back to 0 would go unnoticed.
  area.scrollTop = 90
  fireEvent.click(screen.getByRole('tab', {name: 'IM'}))
  expect(area.scrollTop).toBe(0)
  drawn('SMS', 'IM')
  // The sections begin at 0 + 10 - 8 = 2. Each takes 500 and a gap of 8, so SMS starts at 510 and
  // IM at 1018.
  expect(area.scrollTop).toBe(1018)
})
