/*
 * Checks that the selected tab and the position of the underline agree after each change of
 * choice. The expected positions follow from the window width fixed below.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoCardTabs} from '.'

vi.mock('react-native', async original => ({...(await original()), useWindowDimensions: () => ({width: 375})}))

const data = [...'abc'].map(key => ({key, title: key}))

async function shows(title: string | undefined, x: number) {
  expect(screen.queryByRole('tab', {selected: true})?.textContent).toBe(title)
  const place = () => Number.parseFloat(screen.getByTestId('underline').style.transform.replace('translateX(', ''))
  await waitFor(() => expect(place()).toBeCloseTo(x, 1))
}

test('title and underline go together: to the default, to a press, to a new default', async () => {
  const onPress = vi.fn()
  const {rerender} = render(<TamoCardTabs data={[]} />)
  rerender(<TamoCardTabs data={data} onPress={onPress} />)
  // Each of the three tabs gets (375 - 20) / 3 = 118.33, so the underline starts at 59.17 - 10 =
  // 49.17 for the first and at 49.17 + 2 × 118.33 = 285.83 for the third.
  await shows('a', 49.2)
  fireEvent.click(screen.getByText('c'))
  await shows('c', 285.8)
  expect(onPress.mock.calls).toEqual([[data[2]]])
  rerender(<TamoCardTabs data={data} defaultKey="b" />)
  await shows('b', 167.5)
  // An unknown default selects no tab, and index -1 puts the underline one share left of the first
  // place, at -69.17.
  rerender(<TamoCardTabs data={data} defaultKey="x" />)
  await shows(undefined, -69.2)
})
