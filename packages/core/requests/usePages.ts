import {hashKey, type InfiniteData, onlineManager, useInfiniteQuery} from '@tanstack/react-query'
import {useCallback, useEffect, useId, useLayoutEffect, useMemo, useRef, useState} from 'react'
import {failureText} from './failures'
import type {Page} from './pages'
import {loadAnew, outlastingGaps, queries, useAskerKey, useOnline} from './queries'
import {useReloading} from './reloadLists'
import type {RequestOptions} from './types'

/** Asks for page `number`, from 0, and reads the reply. It hands `options` on to its request. */
type PageSource<Row> = (number: number, options: RequestOptions, before: Page<Row>[]) => Promise<Page<Row>>

export type Pages<Row> = {
  /** Until a first page comes, those from before. When it fails they stay only if they answer the same `body`. */
  rows: Row[]
  /** The same while the list grows, another once it has begun anew. */
  first: Page<Row> | undefined
  /** Differs between rows that answer different bodies. */
  topic: string | undefined
  /** As the last reply tells it. */
  total: number | undefined
  /** Whether a page follows these rows. */
  more: boolean
  /** Which page is on its way; the first also while a list that is not enabled has yet to begin. */
  loading: 'first' | 'next' | undefined
  /** The rows are asked for anew in their place, which nobody needs to see. */
  reloading: boolean
  /** Which page did not come, and why, in words for people. Without network it comes by itself when that is back. */
  failed: {page: 'first' | 'next'; text: string; offline: boolean} | undefined
  /** For the end of the list: does nothing while a page is on its way or has failed. */
  loadMore(): void
  /** Asks for the page that failed. */
  again(): Promise<void>
  /** Begins anew, with the first page alone. */
  refresh(): void
}

type Options = {
  /** False: nothing is asked for. What comes due meanwhile follows once it is true. */
  enabled?: boolean
  /** Another number refreshes the list. */
  round?: number
  /** The rows go as soon as the list begins anew; "onChange": for another body, but not at a refresh. */
  clear?: boolean | 'onChange'
  /** The owner has written into the rows: no save elsewhere replaces them until this is false again. */
  written?: boolean
}

type Answer<Row> = InfiniteData<Page<Row> & {asker: string; topic: string}>

// Otherwise two scroll events ask for one page twice.
const oneAtATime = {cancelRefetch: false}

/**
 * Loads a list page by page, from the first whenever the content of `body` changes. Each caller has a list of its own,
 * and draws a failure itself.
 */
export function usePages<Row>(
  source: PageSource<Row>,
  body?: unknown,
  {enabled = true, round, clear, written = false}: Options = {},
): Pages<Row> {
  const asker = useAskerKey()
  const topic = useMemo(() => hashKey([asker, body]), [asker, body])
  // A refresh is a new key: the library's own would ask for every loaded page.
  const [refreshes, setRefreshes] = useState(0)
  const key = hashKey([topic, useId(), round, refreshes])

  const query = useInfiniteQuery(
    {
      queryKey: [key],
      enabled: Boolean(enabled),
      staleTime: Number.POSITIVE_INFINITY,
      refetchOnReconnect: false,
      initialPageParam: [] as Page<Row>[],
      // Taking the signal has the library drop a page that nobody waits for any more.
      queryFn: async ({pageParam: before, signal: _}) => ({
        ...(await outlastingGaps(() => source(before.length, {callerTells: true}, before))),
        asker,
        topic,
      }),
      getNextPageParam: (last, pages): Page<Row>[] | undefined => (last.more ? pages : undefined),
    },
    queries,
  )
  const {data, fetchNextPage, hasNextPage, refetch} = query
  const hasFailed = query.isError && !query.isFetching

  const [kept, setKept] = useState<Answer<Row>>()
  const before = kept?.pages[0]
  const stays = clear !== true && before?.asker === asker && (before.topic === topic || !(clear || hasFailed))
  const answer = data ?? (stays ? kept : undefined)
  if (answer !== kept) setKept(answer)
  const rows = useMemo(() => answer?.pages.flatMap(page => page.rows) ?? [], [answer])

  const again = useCallback(async () => {
    // Once enabled, the library repeats by itself what has failed.
    if (!enabled) return
    const wasNext = queries.getQueryState([key])?.fetchMeta
    await (wasNext ? fetchNextPage(oneAtATime) : refetch(oneAtATime))
  }, [enabled, key, fetchNextPage, refetch])

  const noteReload = useReloading(
    useCallback(() => void loadAnew(key), [key]),
    written || Boolean(data && !enabled),
  )
  useLayoutEffect(() => {
    if (!written || !isReloading(key)) return
    noteReload()
    // Takes away the failure of one that has ended. At once, since a list tells only once that it is at its end.
    queries.setQueryData([key], (rows: unknown) => rows)
    queries.cancelQueries({queryKey: [key]})
  }, [written, key, noteReload])

  useEffect(
    () =>
      onlineManager.subscribe(online => {
        if (online && statusOf(key) === 'error' && !(written && isReloading(key))) again()
      }),
    [key, again, written],
  )

  // The list tells only once that it is at its end.
  const awaitsNext = useRef(false)
  const loadMore = useCallback(() => {
    awaitsNext.current = !enabled
    if (enabled && hasNextPage && statusOf(key) === 'success') fetchNextPage(oneAtATime)
  }, [enabled, hasNextPage, key, fetchNextPage])
  useEffect(() => {
    if (enabled && awaitsNext.current) loadMore()
  }, [enabled, loadMore])
  const lacksNext = !enabled && query.isFetchNextPageError
  useLayoutEffect(() => {
    if (!lacksNext) return
    awaitsNext.current = true
    // With its failure, the library would ask for the pages before it anew, too.
    queries.setQueryData([key], (rows: unknown) => rows)
  }, [key, lacksNext])

  const refresh = useCallback(() => setRefreshes(count => count + 1), [])

  const online = useOnline()
  const last = answer?.pages.at(-1)
  return {
    rows,
    first: answer?.pages[0],
    topic: last?.topic,
    total: last?.total,
    more: Boolean(last?.more),
    // While nothing may be asked for, nobody can try again.
    loading:
      query.isPending || (hasFailed && !enabled && !answer) ? 'first' : query.isFetchingNextPage ? 'next' : undefined,
    reloading: query.isRefetching,
    failed:
      hasFailed && enabled
        ? {page: query.isFetchNextPageError ? 'next' : 'first', text: failureText(query.error), offline: !online}
        : undefined,
    loadMore,
    again,
    refresh,
  }
}

/** As it is now, which the last draw may not know yet. */
const statusOf = (key: string) => queries.getQueryState([key])?.status

/** Whether the rows that are there are asked for anew, or were in vain. */
function isReloading(key: string) {
  const {data, fetchMeta, fetchStatus, status} = queries.getQueryState([key]) ?? {}
  return Boolean(data && !fetchMeta && (fetchStatus === 'fetching' || status === 'error'))
}
