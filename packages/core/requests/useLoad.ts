import {hashKey, useQuery} from '@tanstack/react-query'
import {useCallback, useId, useState} from 'react'
import {ask, type Source} from './endpoint'
import {failureText} from './failures'
import {loadAnew, outlastingGaps, queries, useAskerKey, useOnline} from './queries'

export type Load<Data> = {
  /** The last answer; it stays when a later load fails. */
  data: Data | undefined
  /** Also while a load that is not enabled has yet to begin. */
  loading: boolean
  /** Why the last load failed, in words for people. */
  failed: string | undefined
  /** It failed and there is no network; when that is back, it is repeated by itself. */
  offline: boolean
  /** Loads anew, in the place of a load that is still on its way. */
  again(): Promise<void>
}

type Options = {
  /** False: nothing is asked for yet. */
  enabled?: boolean
  /** The answer to an earlier body stays until there is one to the new body. */
  keep?: boolean
}

/**
 * Loads when a screen opens and whenever the content of `body` changes. All who ask one endpoint for the same share a
 * request; a function is its caller's own. A failure is left to the screen, which draws it with `PageBody`.
 */
export function useLoad<Data, Body>(source: Source<Data, Body>, body: NoInfer<Body>, options?: Options): Load<Data>
export function useLoad<Data, Body>(source: Source<Data, Body | undefined>): Load<Data>
export function useLoad<Data, Body>(source: Source<Data, Body>, body?: Body, {enabled = true, keep}: Options = {}) {
  const asker = useAskerKey()
  const id = useId()
  const key = hashKey([asker, source.path ?? id, body ?? {}])

  const query = useQuery(
    {
      queryKey: [key],
      enabled: Boolean(enabled),
      // Taking the signal has the library drop a load that nobody waits for any more.
      queryFn: async ({signal: _}) => ({
        asker,
        data: await outlastingGaps(() => ask(source, body as Body, {callerTells: true})),
      }),
    },
    queries,
  )

  const [kept, setKept] = useState(query.data)
  if (keep && query.data && query.data !== kept) setKept(query.data)
  const answer = query.data ?? (keep && kept?.asker === asker ? kept : undefined)

  const again = useCallback(() => loadAnew(key), [key])

  const online = useOnline()
  const failed = query.isError && !query.isFetching ? failureText(query.error) : undefined
  return {
    data: answer?.data,
    loading: query.isFetching || query.isPending,
    failed,
    offline: Boolean(failed) && !online,
    again,
  }
}
