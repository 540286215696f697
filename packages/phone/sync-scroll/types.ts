import type {ReactNode, RefObject} from 'react'
import type {ScrollView, ScrollViewProps} from 'react-native'

export type OnScroll = ScrollViewProps['onScroll']

type ListProps = {ref: RefObject<ScrollView | null>; onScroll: OnScroll; scrollToOverflowEnabled?: boolean}

/**
 * Keeps two scroll views at one vertical offset, whichever is dragged, and tells that offset. `main` and `slide` are
 * their properties, `view` stands before them; all three stay mounted for as long as the caller does.
 */
export type UseSyncScroll = (onOffset: (offset: number) => void) => {view: ReactNode; main: ListProps; slide: ListProps}
