/*
 * Adds pull to refresh, a text for the empty list and a guard on the end-of-list call to the
 * recycling list. The guard from `useEndOnce` sits between the list's end and the caller's
 * `onEndReached`, and it watches the rows and `loading`. A pull and the start of a drag both call
 * its `forget`.
 */
import {type BoxStyleProps, splitBox} from '@tamo/common/styles/boxStyle'
import {baseTheme} from '@tamo/theme/base'
import {colors} from '@tamo/theme/constants'
import type {GivenList} from '@tamo/theme/entries'
import {RecyclingList, type RecyclingListProps} from '@tamo/theme/recycling-list'
import {useEndOnce} from '@tamo/theme/recycling-list/useEndOnce'
import {type ReactElement, type ReactNode, useEffect, useRef} from 'react'
import {RefreshControl, StyleSheet, View} from 'react-native'
import {XText} from '../XText'

type XRefreshListProps<Row> = Partial<RecyclingListProps<Row>> &
  BoxStyleProps & {
    /** What the rows are, for the text that says that there are none. */
    title?: string
    list?: GivenList<Row>
    loading?: boolean
    /** Called when the list opens and when it is pulled. */
    query?: () => unknown
    itemRender: (item: Row, index: number) => ReactNode
    /**
     * Replaces the built-in empty text; while `loading` is true neither of them shows.
     */
    emptyElement?: ReactElement
  }

export function XRefreshList<Row>({
  title = '',
  list,
  loading = false,
  query,
  itemRender,
  emptyElement,
  style,
  ...given
}: XRefreshListProps<Row>) {
  // Holds the query of the first render, so a caller that passes a new function on each render
  // doesn't start another query. A pull calls the current one instead.
  const firstQuery = useRef(query)
  useEffect(() => void firstQuery.current?.(), [])

  const [box, rest] = splitBox(given)
  // `data` wins over `list`, and the guard must be given the same rows as the list below.
  const data = rest.data ?? list
  const {tellEnd, forget} = useEndOnce({
    rows: data,
    loading: Boolean(loading),
    onEnd: rest.onEndReached ?? undefined,
  })
  function refresh() {
    forget()
    query?.()
  }

  const empty = emptyElement ?? (
    <View style={styles.empty}>
      <XText font999>{`暂无${title}数据`}</XText>
    </View>
  )
  // The caller's properties are spread first, so what is set after them wins: a `renderItem` or
  // `keyExtractor` from the caller has no effect here.
  return (
    <RecyclingList
      {...rest}
      data={data}
      keyExtractor={undefined}
      style={StyleSheet.flatten([box, style])}
      refreshControl={
        <RefreshControl refreshing={Boolean(loading)} progressBackgroundColor={colors.white} onRefresh={refresh} />
      }
      onEndReached={rest.onEndReached && tellEnd}
      onScrollBeginDrag={event => {
        // This handler takes the place of the caller's, so it has to pass the event on.
        forget()
        rest.onScrollBeginDrag?.(event)
      }}
      ListEmptyComponent={loading ? null : empty}
      renderItem={({item, index}) => itemRender(item, index)}
    />
  )
}

const styles = StyleSheet.create({
  empty: {alignItems: 'center', paddingHorizontal: 30, paddingVertical: baseTheme.space[3]},
})
