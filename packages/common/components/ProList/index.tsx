import {useChanges, useLast} from '@tamo/core/hooks'
import {
  ask,
  countedPage,
  type GivenPage,
  type ListQuery,
  type RequestOptions,
  type Source,
  usePages,
} from '@tamo/core/requests'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {PagedRows, type PagedRowsProps} from '@tamo/tamo/paged-rows'
import type {GivenValue} from '@tamo/theme/entries'
import {type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Loading} from '../Loading'
import {TextWithLines} from '../TextWithLines'
import {type Named, named} from './named'
import {Skeleton} from './Skeleton'

export type ProListHandle<Row> = {totalElements: number; getList(): Named<Row>[]; refresh(): void}

type ProListProps<Row, Query = GivenValue> = Omit<
  PagedRowsProps<Named<Row>>,
  'pages' | 'waiting' | 'data' | 'refreshing' | 'onEndReached'
> & {
  /** Another endpoint is asked at once; with another function, the list needs another `key`. */
  request: Source<GivenPage<Row>, Query>
  /** Another record reloads the list, even an equal one. */
  params?: object | null
  page_size?: number
  /** In the place of the loading overlay. */
  showSkeleton?: boolean
  renderSkeleton?: () => ReactNode
  /** False: nothing is loaded until `params` changes or the list is refreshed. */
  manual?: boolean
  refreshClear?: boolean
  /** No effect: the list begins with as many rows as fill it. */
  initialNum?: number
  ref?: Ref<ProListHandle<Row>>
}

/** Pages of 100 rows, under the loading overlay or a skeleton. */
export function ProList<Row extends object>(props: ProListProps<Row, ListQuery>): ReactNode
export function ProList<Row extends object>(props: ProListProps<Row>): ReactNode
export function ProList<Row extends object>({
  request,
  params,
  page_size = 100,
  showSkeleton,
  renderSkeleton = () => <Skeleton />,
  manual = true,
  refreshClear,
  initialNum: _initialNum,
  onRefresh,
  ListEmptyComponent,
  ref,
  ...list
}: ProListProps<Row>) {
  async function load(number: number, options: RequestOptions) {
    const page = countedPage(await ask(request, {page_size, ...params, page_number: number}, options), number)
    return {...page, rows: page.rows.map(named)}
  }

  const round = useChanges(params)
  const [wanted, setWanted] = useState(manual)
  const due = wanted || round > 0
  const path = useLast(request)?.path
  const topic = useMemo(() => [path, params], [path, params])
  const loaded = usePages(load, topic, {round, enabled: due && Boolean(request), clear: refreshClear})
  const pages = due ? loaded : {...loaded, loading: undefined}
  const {rows, more, failed} = pages

  function refresh() {
    onRefresh?.()
    setWanted(true)
    pages.refresh()
  }

  // Callers keep a handle from an earlier draw.
  const current = useRef(rows)
  current.current = rows
  useImperativeHandle(ref, () => ({totalElements: pages.total ?? 0, getList: () => current.current, refresh}))

  const overlaid = Boolean(request && pages.loading && !showSkeleton)
  useEffect(() => {
    if (!overlaid) return
    Loading.show()
    return Loading.hide
  }, [overlaid])

  const covered = Boolean(pages.loading && showSkeleton)
  return (
    <View style={styles.fill}>
      {/* Unseen, not gone: the next page continues where the person has scrolled to. */}
      <View style={[styles.fill, covered && styles.unseen]} aria-hidden={covered}>
        <PagedRows
          showsHorizontalScrollIndicator={false}
          ListFooterComponent={rows.length && !failed ? <TextWithLines text={more ? '加载中' : '已加载全部'} /> : null}
          {...list}
          pages={pages}
          data={rows}
          waiting={null}
          refreshing={false}
          onRefresh={refresh}
          onEndReached={pages.loadMore}
          ListEmptyComponent={ListEmptyComponent ?? EmptyBox}
        />
      </View>
      {covered ? <View style={styles.cover}>{renderSkeleton()}</View> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flexGrow: 1, flexShrink: 1},
  unseen: {opacity: 0},
  cover: {position: 'absolute', inset: 0, overflow: 'hidden'},
})
