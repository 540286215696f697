/*
 * Draws a list that grows as its owner loads more, with a header, an empty view and a footer that
 * tells whether more follows. Rows and total come from the owner; `useEndOnce` stands between the
 * list and `onEndReached`, so the same rows don't ask for more twice.
 */
import {ListEnd} from '@tamo/common/blocks/ListEnd'
import {ListHeader, type ListHeaderItem} from '@tamo/common/components/ListHeader'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useEndOnce} from '@tamo/theme/recycling-list/useEndOnce'
import {type ComponentType, memo, type ReactElement} from 'react'

type TamoFlatListProps<Row> = {
  /** The rows so far; their owner loads the next ones in `onEndReached`. */
  list: GivenList<Row>
  pagin: {total_elements?: number | null} | null
  /**
   * Used as a component type, so it should keep its identity: a new function on each render would
   * mount all rows anew.
   */
  RenderItem: ComponentType<{item: Row; index: number}>
  keyExtractor?: (row: Row, index: number) => string
  onRefresh?: () => void
  refreshing?: boolean
  onEndReached?: () => void
  emptyView?: ReactElement
  ListHeaderItem?: GivenList<ListHeaderItem>
}

function Rows<Row>({
  list: given,
  pagin,
  RenderItem,
  keyExtractor,
  onRefresh,
  refreshing,
  onEndReached,
  emptyView,
  ListHeaderItem: headerItems,
}: TamoFlatListProps<Row>) {
  // As many as were loaded, holes included.
  const list = given || []
  const {tellEnd, forget} = useEndOnce({
    rows: list,
    total: pagin?.total_elements,
    keyOf: keyExtractor,
    onEnd: onEndReached,
  })
  function refresh() {
    forget()
    onRefresh?.()
  }

  // Without a total the list never counts as finished; 20 rows of 20 do, and so do 0 of 0.
  const finished = list.length >= (pagin?.total_elements ?? Number.POSITIVE_INFINITY)
  return (
    <RecyclingList
      data={list}
      keyExtractor={keyExtractor}
      renderItem={({item, index}) => <RenderItem item={item} index={index} />}
      onRefresh={onRefresh && refresh}
      refreshing={refreshing}
      onEndReached={tellEnd}
      // The end is told again only to who has left it, and short rows never leave a far one.
      onEndReachedThreshold={0.01}
      onScrollBeginDrag={forget}
      ListHeaderComponent={entriesIn(headerItems).length ? <ListHeader items={headerItems} /> : null}
      ListEmptyComponent={emptyView ?? EmptyBox}
      ListFooterComponent={entriesIn(list).length ? <ListEnd more={!finished} /> : null}
    />
  )
}

/**
 * `memo` loses the type parameter, and the cast gives it back to callers.
 */
export const TamoFlatList = Object.assign(memo(Rows) as typeof Rows, {displayName: 'TamoFlatList'})
