import type {Pages} from '@tamo/core/requests'
import {RecyclingList, type RecyclingListHandle, type RecyclingListProps} from '@tamo/theme/recycling-list'
import {type ReactElement, type RefObject, useEffect, useLayoutEffect, useRef, useState} from 'react'
import {PageBody} from '../page-body'

export type PagedRowsProps<Row> = Omit<RecyclingListProps<Row>, 'data' | 'ref'> & {
  pages: Pages<Row>
  /** Where not all loaded rows are shown, or not as they came. */
  data?: RecyclingListProps<Row>['data']
  /** Stands in the place of rows that have yet to come. */
  waiting?: ReactElement | null
  listRef?: RefObject<RecyclingListHandle<Row> | null>
}

/** Without a failure it draws the loading. */
function State<Row>({pages: {failed, again}, inline}: {pages: Pages<Row>; inline?: boolean}) {
  const load = {data: undefined, loading: !failed, failed: failed?.text, offline: failed?.offline, again}
  return (
    <PageBody load={load} inline={inline}>
      {() => null}
    </PageBody>
  )
}

/** Draws what `usePages` says: the rows, and where one of their pages is missing, why. */
export function PagedRows<Row>({
  pages,
  data = pages.rows,
  waiting = <State pages={pages} />,
  ListEmptyComponent,
  ListFooterComponent,
  listRef,
  ...list
}: PagedRowsProps<Row>) {
  const {failed, loading, reloading, more, topic, loadMore} = pages
  const hasRows = Boolean(data?.length)

  const own = useRef<RecyclingListHandle<Row>>(null)
  const handle = listRef ?? own
  const shownTopic = useRef(topic)
  useLayoutEffect(() => {
    // Who has searched for something else begins at its top.
    if (shownTopic.current && shownTopic.current !== topic) handle.current?.scrollToOffset({offset: 0, animated: false})
    shownTopic.current = topic
  }, [topic])

  useEffect(() => {
    // A list without rows has no end to reach.
    if (!hasRows && !loading) loadMore()
  })

  const hasFailed = failed?.page === 'first'
  // Otherwise a second try over old rows would look like a success from its beginning.
  const [troubled, setTroubled] = useState(hasFailed)
  if (!reloading && troubled !== hasFailed) setTroubled(hasFailed)

  const empty = failed ? <State pages={pages} /> : loading || more ? waiting : ListEmptyComponent
  const footer = hasRows && failed?.page === 'next' ? <State pages={pages} inline /> : ListFooterComponent
  return (
    <>
      {hasRows && troubled ? <State pages={pages} inline /> : null}
      <RecyclingList
        onEndReached={loadMore}
        {...list}
        ref={handle}
        data={data}
        ListEmptyComponent={empty}
        ListFooterComponent={footer}
      />
    </>
  )
}
