// Takes the place of the recycling list's own measuring. A browser gives all on a covered screen the size 0, so the
// list would mount every row it has to fill its window; on a phone things keep their sizes there.
import * as own from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web'

export {
  areDimensionsEqual,
  areDimensionsNotEqual,
  roundOffPixel,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web'

const isCovered = (view: Element) => !view.getClientRects().length

function asLastSeen<Rest extends unknown[], Size>(measure: (view: Element, ...rest: Rest) => Size) {
  const seen = new WeakMap<Element, Size>()
  return (view: Element, ...rest: Rest) => {
    const size = (isCovered(view) && seen.get(view)) || measure(view, ...rest)
    seen.set(view, size)
    return size
  }
}

export const measureParentSize = asLastSeen(own.measureParentSize)

/** Below the gap of a refresh control, as on a phone: it still slides while the rows are measured. */
export const measureFirstChildLayout = asLastSeen((first: Element, list: Element) => {
  const place = own.measureFirstChildLayout(first, list)
  const gap = first.parentElement?.previousElementSibling?.getBoundingClientRect().height ?? 0
  return {...place, y: place.y - gap}
})

export const measureItemLayout: typeof own.measureItemLayout = (row, before) =>
  before && isCovered(row) ? {...before, x: 0, y: 0} : own.measureItemLayout(row, before)
