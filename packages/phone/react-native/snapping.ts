/*
 * Works out on one axis where a scroll should come to rest: it picks the nearest snap point, keeps
 * it within reach, and drops it if the scroll is as good as there. Given offsets go before an
 * interval.
 */
import type {NativeScrollEvent, ScrollViewProps} from 'react-native'

type Snapping = Pick<ScrollViewProps, 'horizontal' | 'snapToInterval' | 'snapToOffsets' | 'snapToAlignment'>

/** Where a scroll has still to go to lie on a snap point; undefined where it may rest. */
export function restingPlace(
  {contentOffset, contentSize, layoutMeasurement}: NativeScrollEvent,
  {horizontal, snapToInterval, snapToOffsets, snapToAlignment = 'start'}: Snapping,
) {
  const offset = horizontal ? contentOffset.x : contentOffset.y
  const view = horizontal ? layoutMeasurement.width : layoutMeasurement.height
  const end = (horizontal ? contentSize.width : contentSize.height) - view

  let target: number | undefined
  if (snapToOffsets?.length) {
    target = snapToOffsets.reduce((best, next) => (Math.abs(next - offset) < Math.abs(best - offset) ? next : best))
  } else if (snapToInterval) {
    // For a view of 200 and an interval of 40 the shift is 0, 80 or 160.
    const shift = {start: 0, center: (view - snapToInterval) / 2, end: view - snapToInterval}[snapToAlignment]
    target = Math.round((offset + shift) / snapToInterval) * snapToInterval - shift
  }
  if (target === undefined) return undefined
  // Content shorter than its view makes `end` negative; the outer `max` then gives 0.
  const reachable = Math.max(0, Math.min(target, end))
  return Math.abs(reachable - offset) > 1 ? reachable : undefined
}
