import {colors} from '@tamo/theme/constants'
import {entriesIn} from '@tamo/theme/entries'
import {normalize} from '@tamo/theme/foundation'
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {useContext} from 'react'
import {StyleSheet, View} from 'react-native'
import {PagedRows, type PagedRowsProps} from '../paged-rows'
import {coverWords, TamoText} from '../text'
import {GoodsListContext} from './context'

export type GoodsListProps<Item> = {
  render?: RecyclingListProps<Item>['renderItem']
  backgroundColor?: string
  /** Win over the list's own. */
  flatListProps?: Partial<Omit<RecyclingListProps<Item>, 'ref'>>
}

/** Blank, but with a height: rows without one never fill the list, which would go on to load every page. */
export const ProductItem = (_: {data: unknown}) => <View style={styles.blank} />

export function GoodsList<Item>({render, backgroundColor = '#fff', flatListProps}: GoodsListProps<Item>) {
  const {pages, goodsList, loading, total, loadMore, onRefresh, flatListRef} = useContext(GoodsListContext)
  const end = loading ? '加载中...' : total && entriesIn(goodsList).length && !pages.more ? '没有更多了' : ''
  // The context doesn't know the caller's kind of goods.
  const rows = {pages, data: goodsList, listRef: flatListRef} as PagedRowsProps<Item>
  return (
    <View style={[styles.list, {backgroundColor}]}>
      <PagedRows
        {...rows}
        renderItem={row => (render ? coverWords(render(row)) : <ProductItem data={row} />)}
        // The ring pushes the rows down, which would make them jump at each further page.
        refreshing={loading && pages.loading !== 'next'}
        onRefresh={onRefresh}
        onEndReached={loadMore}
        onEndReachedThreshold={0.3}
        waiting={null}
        ListEmptyComponent={<TamoText style={styles.empty}>暂无数据</TamoText>}
        ListFooterComponent={end ? <TamoText style={styles.end}>{end}</TamoText> : null}
        {...flatListProps}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  blank: {height: normalize(88)},
  empty: {padding: 20, textAlign: 'center'},
  end: {padding: normalize(16), color: colors.textGrey, textAlign: 'center'},
})
