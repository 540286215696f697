/*
 * Shows a paged list whose rows, page and loading flag belong to its owner: pulling down asks for
 * page 1, reaching the end asks for the page after `page`, and the answers come back as props.
 * `useEndOnce` stands between the list's end events and `nextPage`. Local state only steers the
 * surroundings, namely the texts in the foot and the button that leads back to the top.
 */
import {SafeBottom} from '@tamo/common/components/SafeBottom'
import {XText} from '@tamo/common/components/XText'
import {afterInteractions} from '@tamo/phone/interactions'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {usePresence} from '@tamo/theme/floating'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {useEndOnce} from '@tamo/theme/recycling-list/useEndOnce'
import {type ReactElement, type ReactNode, useEffect, useRef, useState} from 'react'
import {ActivityIndicator, Animated, Pressable, RefreshControl, StyleSheet, View} from 'react-native'

type XFRefreshListProps<Row> = {
  /** What the rows are, for the text that says that there are none. */
  title?: string
  /** The rows of all pages so far; their owner loads the next one in `query`. */
  list?: GivenList<Row>
  itemRender: (row: Row, index: number) => ReactNode
  /** The page that was loaded last. */
  page?: number
  pageSize?: number
  /** Of all pages. */
  total?: number | null
  isLoading?: boolean
  /**
   * The return value is ignored; the owner tells of progress through `isLoading` and the other
   * props.
   */
  query?: (page: number) => unknown
  numColumns?: number
  emptyElement?: ReactElement
  footer?: ReactNode
  needSafeBottom?: boolean
  /** Asks for the first page when the list opens. */
  isFirstQuery?: boolean
  /** Offers a way back up to who has scrolled far. */
  showBottom?: boolean
}

/** How long a list says that more is to come, where its owner doesn't tell of a running query. */
const ANNOUNCED = 300

export function XFRefreshList<Row>({
  title = '数据',
  list: given,
  itemRender,
  page = Number.NaN,
  pageSize = Number.NaN,
  total,
  isLoading = false,
  query,
  numColumns = 1,
  emptyElement,
  footer,
  needSafeBottom = true,
  isFirstQuery = true,
  showBottom = true,
}: XFRefreshListProps<Row>) {
  // As many as were loaded, holes included.
  const list = given || []
  const scroller = useRef<RecyclingListHandle<Row>>(null)
  const [far, setFar] = useState(false)
  // The check for rows hides the button when the list is emptied while `far` is still true.
  const top = usePresence(showBottom && far && list.length > 0, 200)
  // True from the start, so the first load shows in the refresh control and not in the foot as
  // well.
  const [pulled, setPulled] = useState(true)
  const [announced, setAnnounced] = useState(false)
  // Unknown numbers are NaN, and comparing with NaN gives false, so a list without a `total` never
  // counts as finished. Page 3 of size 2 with a total of 5 does, since 6 >= 5.
  const finished = page * pageSize >= (total ?? Number.NaN)

  // Keeps the `query` of the first render, so page 1 is asked for once on opening, whatever
  // function later renders pass.
  const first = useRef(isFirstQuery ? query : undefined)
  useEffect(() => afterInteractions(() => first.current?.(1)), [])

  // The cleanup stops the timer when the list unmounts.
  useEffect(() => {
    if (!announced) return
    const timer = setTimeout(() => setAnnounced(false), ANNOUNCED)
    return () => clearTimeout(timer)
  }, [announced])

  function refresh() {
    forget()
    setPulled(true)
    query?.(1)
  }

  // Counts from the `page` prop, so the owner must raise it after loading; if it stays at 1, the
  // next request is for page 2 again.
  function nextPage() {
    setPulled(false)
    setAnnounced(true)
    query?.(page + 1)
  }

  // A finished list passes no `onEnd`, so reaching its end starts no query.
  const {tellEnd, forget} = useEndOnce({
    rows: list,
    total,
    loading: isLoading,
    onEnd: finished ? undefined : nextPage,
  })

  // The closing line needs rows, so an empty list shows only its own text. The short announcement
  // gives way as soon as `isLoading` is true.
  const foot = (
    <>
      {finished && entriesIn(list).length ? <XText {...note}>- 我也是有底线的 -</XText> : null}
      {isLoading && !pulled ? (
        <View style={styles.loading}>
          <ActivityIndicator accessibilityLabel="Loading list" color={colors.primary} />
          <XText {...note}>正在加载...</XText>
        </View>
      ) : null}
      {announced && !isLoading ? <XText {...note}>加载更多</XText> : null}
      {footer}
      {needSafeBottom ? <SafeBottom /> : null}
    </>
  )
  const empty = emptyElement ?? <XText {...note}>{` 暂无${title} `}</XText>

  // `far` turns true once the offset exceeds the visible height, so on a list 800 high the button
  // appears beyond 800.
  return (
    <View style={styles.fill}>
      <RecyclingList
        ref={scroller}
        data={list}
        numColumns={numColumns}
        renderItem={({item, index}) => itemRender(item, index)}
        refreshControl={
          <RefreshControl refreshing={Boolean(isLoading)} progressBackgroundColor={colors.white} onRefresh={refresh} />
        }
        onEndReachedThreshold={0.2}
        onEndReached={tellEnd}
        onScrollBeginDrag={forget}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) =>
          setFar(contentOffset.y > layoutMeasurement.height)
        }
        ListEmptyComponent={isLoading ? null : empty}
        ListFooterComponent={foot}
      />
      {top ? (
        <Animated.View style={[styles.top, {opacity: top}]}>
          <Pressable
            role="button"
            style={({pressed}) => [styles.topButton, pressed && styles.pressed]}
            onPress={() => scroller.current?.scrollToOffset({offset: 0, animated: true})}
          >
            <XText size12 primary>
              Top
            </XText>
          </Pressable>
        </Animated.View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flexGrow: 1, flexShrink: 1, width: '100%'},
  note: {paddingVertical: 10, textAlign: 'center'},
  loading: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  top: {position: 'absolute', right: 12, bottom: 60},
  topButton: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(29, 33, 41, 0.16)',
  },
  pressed: {opacity: 0.5},
})

/**
 * Needs `styles` and so stands below it. The component above reads it only while rendering, when
 * the module has been evaluated.
 */
const note = {size12: true, font999: true, style: styles.note}
