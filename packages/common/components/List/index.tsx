/*
 * Loads a service's rows page by page and draws them under an optional header, with views for
 * loading and for an empty result. `load` turns a page number into a query, asks the endpoint and
 * reads the reply; `usePages` decides when to call it. The rows then pass through
 * `useCheckedRows`, which writes the checked quantities into copies, before they are drawn. A
 * change of parameters or a return to a search raises `round`, which starts the list over.
 */
import {NavigationContext} from '@react-navigation/native'
import {useAfterInteractions, useChanges, useLast} from '@tamo/core/hooks'
import {ask, type ListQuery, type RequestOptions, type Source, usePages} from '@tamo/core/requests'
import {PagedRows, type PagedRowsProps} from '@tamo/tamo/paged-rows'
import {entriesIn, type GivenList, type GivenRecord, type GivenValue} from '@tamo/theme/entries'
import {type ReactNode, useContext, useEffect, useMemo, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Divider} from '../../blocks/Divider'
import {ListEnd} from '../../blocks/ListEnd'
import {ListHeader, type ListHeaderItem} from '../ListHeader'
import {EmptyView, LoadingView} from './notices'
import {type ListReply, type Paging, pageOf, queryFor} from './paging'
import {type Checked, useCheckedRows} from './useCheckedRows'

export {useMountedRef} from './useMountedRef'

type ListProps<Row, Query = GivenValue> = Paging &
  Omit<PagedRowsProps<Row>, 'pages' | 'waiting'> & {
    /** Another endpoint is asked at once; with another function, the list needs another `key`. */
    api?: Source<ListReply<Row>, Query>
    /** Another record reloads the list, even an equal one. */
    params?: GivenRecord | null
    header?: GivenList<ListHeaderItem> | false
    itemSeparatorComponent?: PagedRowsProps<Row>['ItemSeparatorComponent']
    onListRefresh?: () => void
    checkedList?: GivenList<Checked>
    /** A search, that is `params.keyword`, is repeated when its screen comes back. */
    focusFetch?: boolean
  }

/** Pages of 20 rows. Those that hold nothing scroll more lightly with `stateless`. */
export function List<Row>(props: ListProps<Row, ListQuery> & {isOld?: false}): ReactNode
/**
 * With `isOld` the query also carries `pageNum` and `pageSize`, so this signature leaves its type
 * open.
 */
export function List<Row>(props: ListProps<Row>): ReactNode
export function List<Row>({
  api,
  params,
  isPage = true,
  isOld,
  isNewApi,
  needHasMoreLimit,
  header,
  itemSeparatorComponent = Divider,
  onListRefresh,
  checkedList,
  focusFetch,
  ...list
}: ListProps<Row>) {
  // Until a first reply has come, a focus event is ignored; otherwise the one that comes as the
  // screen opens could ask a second time.
  const answered = useRef(false)

  async function load(number: number, options: RequestOptions) {
    if (number === 0) onListRefresh?.()
    const paging = {isPage, isOld, isNewApi, needHasMoreLimit}
    const query = queryFor(number, params, paging)
    const reply = api && (await ask(api, query, options))
    answered.current = true
    return pageOf(reply, query, paging)
  }

  const navigation = useContext(NavigationContext)
  const [returns, setReturns] = useState(0)
  const repeats = Boolean(focusFetch && params?.keyword)
  useEffect(() => {
    if (!repeats) return
    return navigation?.addListener('focus', () => {
      if (answered.current) setReturns(count => count + 1)
    })
  }, [navigation, repeats])

  // Two counters in one number: it changes when either another record arrives or the screen comes
  // back.
  const round = useChanges(params) + returns
  // Holds on to the last path while `api` is missing, so the topic stays the same and the rows
  // aren't dropped.
  const path = useLast(api)?.path
  const topic = useMemo(() => [path, params], [path, params])
  const pages = usePages(load, topic, {
    round,
    enabled: useAfterInteractions(round) && Boolean(api),
    written: entriesIn(checkedList).length > 0,
  })
  // Compared as text, unlike `round`: a new record with the same keyword is the same query asked
  // anew, and the service's quantities then replace the checked ones.
  const rows = useCheckedRows(pages, checkedList, JSON.stringify(topic))

  // The order of the props matters: the caller's own come after the defaults and may replace them,
  // but `pages` and `waiting` come last and can't be replaced. The footer is left out while a
  // failed page is still to be had.
  return (
    <View style={styles.fill}>
      {header ? <ListHeader items={header} /> : null}
      {pages.loading === 'first' ? (
        <LoadingView />
      ) : (
        <PagedRows
          data={rows}
          onEndReachedThreshold={0.2}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          onRefresh={pages.refresh}
          ItemSeparatorComponent={itemSeparatorComponent}
          ListEmptyComponent={EmptyView}
          ListFooterComponent={rows.length && !(pages.failed && pages.more) ? <ListEnd more={pages.more} /> : null}
          {...list}
          pages={pages}
          waiting={<LoadingView />}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
