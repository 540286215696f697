/*
 * Checks when the list asks for its next page and what its foot says. The mocked list keeps its
 * latest props and renders only the footer, so the test can call `onEndReached` directly, without
 * layout or scrolling.
 */
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {act, render} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {XFRefreshList} from '.'

let list: RecyclingListProps<number>
vi.mock('@shopify/flash-list', () => ({
  FlashList(props: typeof list) {
    list = props
    return <>{props.ListFooterComponent}</>
  },
}))

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const reachEnd = () => act(() => list.onEndReached?.())

test('the end asks for one page at a time, and only while there are more', () => {
  const query = vi.fn()
  const {rerender, container} = render(null)
  const show = (rows: number, page: number, total: number | null, isLoading = false) =>
    rerender(
      <SafeAreaProvider initialMetrics={metrics}>
        <XFRefreshList
          isFirstQuery={false}
          list={Array(rows).fill(0)}
          {...{page, total, isLoading, query, pageSize: 2}}
          itemRender={() => null}
        />
      </SafeAreaProvider>,
    )

  // A `total` of null leaves open whether more rows exist, so page 2 is asked for, but only once
  // for the same rows.
  show(2, 1, null)
  reachEnd()
  reachEnd()
  expect(query.mock.calls).toEqual([[2]])

  // The rows of a page may come before its query ends.
  show(4, 2, 5, true)
  reachEnd()
  expect(query).toHaveBeenCalledTimes(1)
  expect(container.textContent).toBe('正在加载...')
  // No further `reachEnd` is needed: the end reached during the query counts once loading is over.
  show(4, 2, 5)
  expect(query).toHaveBeenLastCalledWith(3)

  // Three pages of 2 cover the total of 5, so the end asks for nothing more.
  show(5, 3, 5)
  reachEnd()
  expect(query).toHaveBeenCalledTimes(2)
  expect(container.textContent).toContain('- 我也是有底线的 -')
})
