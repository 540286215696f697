/*
 * Checks that the quick row's shade follows its scroll position without rendering the slots again,
 * and that the sorter uses the given keys both for the label it shows and for the value it
 * reports.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {TamoListPro} from '.'

const scrollTo = (scrollLeft: number) => fireEvent.scroll(screen.getByTestId('quick-row'), {target: {scrollLeft}})

test('scrolling the quick row brings and takes its shade, and redraws no slot', async () => {
  const Slot = vi.fn(() => null)
  const slots = {MiddleFilterComponent: Slot, FilterComponent: Slot, BodyComponent: Slot}
  // `BatchNode` is what allows a shade here; the three component slots alone wouldn't.
  render(<TamoListPro {...slots} BatchNode={<Text>批量</Text>} />)
  // Forgets the calls from mounting, so that only those caused by scrolling count.
  Slot.mockClear()
  scrollTo(30)
  await screen.findByTestId('edge-shade')
  scrollTo(0)
  await waitFor(() => expect(screen.queryByTestId('edge-shade')).toBeNull())
  expect(Slot).not.toHaveBeenCalled()
})

test('the sorter reads its options under the keys that it is told', async () => {
  const onChange = vi.fn()
  render(
    <>
      <TamoListPro
        sorterDropDownConfig={{options: [{title: '价格最低', id: 'price'}], onChange}}
        sorterDropDropFieldName={{label: 'title', value: 'id'}}
      />
      <FloatingHost />
    </>,
  )
  fireEvent.click(screen.getByText('排序'))
  fireEvent.click(await screen.findByText('价格最低'))
  expect(onChange.mock.calls).toEqual([[['price']]])
})
