/*
 * Lays out a selector: header, optional search band, rows, loading veil and footer. The caller
 * passes either a short list, held as a whole, or a long one that comes in pages, and a function
 * that draws one record. Both kinds of list call that function through `drawing`, which adds where
 * the row stands so that `inCard` can round the card's ends. Picks are not kept here; they belong
 * to the selectors.
 */
import type {Pages} from '@tamo/core/requests'
import {PagedRows} from '@tamo/tamo/paged-rows'
import {colors} from '@tamo/theme/constants'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {type ComponentProps, type ReactNode, useEffect, useRef} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {SearchBand} from '../../blocks/SearchBand'
import {PageBody} from '../PageBody'
import {PageWrapper} from '../PageWrapper'
import {TextWithLines} from '../TextWithLines'
import {XLoading} from '../XLoading'
import type {ShortList} from './sources'
import type {SelectionRecord} from './types'

export type Place = {index: number; first: boolean; last: boolean}

type DrawRow = (record: SelectionRecord, place: Place) => ReactNode

type SelectorPageProps = {
  title?: string
  onBack?: () => void
  /** None: no search band. */
  search?: ComponentProps<typeof SearchBand>
  /**
   * The key that is present decides which of the two lists is drawn.
   */
  list: {short: ShortList} | {long: Pages<SelectionRecord>}
  row: DrawRow
  /** The rows are a caller's, and may hold state: none is reused for another record. */
  rowKey?: (record: SelectionRecord) => string
  listStyle?: StyleProp<ViewStyle>
  /** Something else than the list is on its way. */
  busy?: boolean
  footer?: ReactNode
}

/** Makes one white card of the rows. */
export const inCard = ({first, last}: Place) => [styles.card, first && styles.top, last && styles.bottom]

/**
 * Takes the count first, since the list hands over just item and index. With a count of 3, index 0
 * is first and index 2 is last; a single row is both.
 */
const drawing =
  (row: DrawRow, count: number) =>
  ({item, index}: {item: SelectionRecord; index: number}) =>
    row(item, {index, first: index === 0, last: index === count - 1})

type RowsProps = Pick<SelectorPageProps, 'row' | 'rowKey' | 'listStyle'>

function ShortRows({short: {load, search}, row, rowKey, listStyle}: RowsProps & {short: ShortList}) {
  const scroller = useRef<RecyclingListHandle<SelectionRecord>>(null)
  // Typing narrows the rows, so an old offset could lie past the end of the new ones. The ref is
  // still null while no list is mounted.
  useEffect(() => scroller.current?.scrollToOffset({offset: 0, animated: false}), [search.value])
  return (
    <PageBody load={load}>
      {rows => (
        <RecyclingList
          ref={scroller}
          data={rows}
          stateless={!rowKey}
          keyExtractor={rowKey}
          renderItem={drawing(row, rows.length)}
          contentContainerStyle={[styles.list, listStyle]}
        />
      )}
    </PageBody>
  )
}

/**
 * While more pages are to come the count is infinite, so no row is last and the card stays open at
 * the bottom. With 100 rows loaded and more to come, index 99 gets no rounded corners; once `more`
 * is false, it does.
 */
function LongRows({long: pages, row}: RowsProps & {long: Pages<SelectionRecord>}) {
  // The footer text is left out when there are no rows or a page has failed.
  const {rows, more, failed} = pages
  return (
    <PagedRows
      stateless
      pages={pages}
      renderItem={drawing(row, more ? Number.POSITIVE_INFINITY : rows.length)}
      refreshing={false}
      onRefresh={pages.refresh}
      contentContainerStyle={styles.list}
      ListEmptyComponent={<PageBody load={{data: []}}>{() => null}</PageBody>}
      ListFooterComponent={rows.length && !failed ? <TextWithLines text={more ? '加载中' : '已加载全部'} /> : null}
    />
  )
}

/** The page under every selector. */
export function SelectorPage({title, onBack, search, list, busy, footer, ...rows}: SelectorPageProps) {
  // True while a request runs behind rows that are already on show. With nothing on show this
  // stays false, and the veil is left to `busy`.
  const renewing =
    'short' in list
      ? list.short.load.loading && list.short.load.data.length > 0
      : list.long.loading === 'first' && list.long.rows.length > 0
  // `onBack` is wrapped so that the caller's function doesn't receive the press event. Without
  // one, undefined goes on to `PageWrapper`, which then goes back in the navigator.
  return (
    <PageWrapper title={title} onBack={onBack && (() => onBack())}>
      {search ? <SearchBand {...search} /> : null}
      <View style={styles.body}>
        {'short' in list ? <ShortRows {...list} {...rows} /> : <LongRows {...list} {...rows} />}
        {/* Only over the rows: who waits for a late reply can still search again, or leave. */}
        <XLoading loading={renewing || busy} />
      </View>
      {footer}
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  body: {flex: 1, backgroundColor: colors.btnGrey},
  list: {paddingTop: 8},
  card: {marginHorizontal: 8},
  top: {borderTopLeftRadius: 12, borderTopRightRadius: 12},
  bottom: {marginBottom: 8, borderBottomWidth: 0, borderBottomLeftRadius: 12, borderBottomRightRadius: 12},
})
