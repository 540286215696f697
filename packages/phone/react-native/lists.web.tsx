/*
 * Makes the lists of react-native-web draw their scrolling part with our scroll view, by handing
 * each a function that renders it. Running this script also enters two of them in the shared
 * `readLists`, from which `laterList` draws.
 */
import type {ComponentType, ReactElement} from 'react'
import {
  FlatList as WebFlatList,
  SectionList as WebSectionList,
  VirtualizedList as WebVirtualizedList,
} from 'react-native-web'
import {RefreshControl} from './RefreshControl.web'
import {readLists} from './readLists'
import {ListScroll} from './ScrollView.web'

type ScrollProps = {
  refreshing?: boolean
  onRefresh?: () => void
  progressViewOffset?: number
  refreshControl?: ReactElement
}

function renderScrollComponent({
  refreshing = false,
  onRefresh,
  progressViewOffset,
  refreshControl,
  ...rest
}: ScrollProps) {
  // A control that is given wins; otherwise `onRefresh` alone is enough to get one.
  const control =
    refreshControl ??
    (onRefresh && (
      <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={progressViewOffset} />
    ))
  return <ListScroll {...rest} refreshControl={control as never} />
}

/** The lists of react-native-web scroll in its own scroll view; these scroll in ours. */
function inOurScroll(List: ComponentType<{renderScrollComponent: typeof renderScrollComponent}>, name: string) {
  // The props come last, so a caller's own `renderScrollComponent` replaces ours.
  const Scrolling = (props: object) => <List renderScrollComponent={renderScrollComponent} {...props} />
  Scrolling.displayName = name
  // A reference holds the list within.
  Object.defineProperty(Scrolling, Symbol.hasInstance, {value: (list: unknown) => list instanceof List})
  return Scrolling
}

export const FlatList = inOurScroll(WebFlatList, 'FlatList')
export const SectionList = inOurScroll(WebSectionList, 'SectionList')
export const VirtualizedList = inOurScroll(WebVirtualizedList, 'VirtualizedList')

// Fills the object in place, since `laterList` holds that same object and looks the name up again
// at each draw.
Object.assign(readLists, {FlatList, SectionList})
