import {useLoad} from '@tamo/core/requests'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useState} from 'react'

/** Options as given, or fetched anew whenever the content of the parameters changes. */
export function useRequestOptions<Option, Params = unknown>(
  givenOptions: GivenList<Option>,
  params: Params,
  request?: (params: Params) => Promise<GivenList<Option>>,
) {
  const staticOptions = entriesIn(givenOptions)
  // Callers make their list anew on every draw, and take another one for a reply.
  const [untilLoaded] = useState(staticOptions)

  async function load(asked: Params) {
    try {
      const reply = (await request?.(asked)) ?? []
      // A request may hand on the record of a refusal.
      if (!Array.isArray(reply)) throw new TypeError('the reply is no list')
      // A new list even when the reply is the same one: callers append each page as it arrives.
      return [...entriesIn<Option>(reply)]
    } catch (error) {
      console.warn('Loading options failed:', error instanceof Error ? error.message : 'unknown')
      throw error
    }
  }

  const {data, loading, failed, again} = useLoad(load, request ? params : (undefined as Params), {
    enabled: Boolean(request),
    keep: true,
  })
  return request ? {options: data ?? untilLoaded, loading, failed, again} : {options: staticOptions, loading: false}
}
