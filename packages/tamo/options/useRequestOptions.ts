import {useEffect, useRef, useState} from 'react'

/** Options as given, or fetched anew whenever the content of the parameters changes. */
export function useRequestOptions<Option, Params = unknown>(
  staticOptions: Option[],
  params: Params,
  request?: (params: Params) => Promise<Option[]>,
) {
  const [loaded, setLoaded] = useState(staticOptions)
  const latest = useRef({params, request})
  latest.current = {params, request}
  // Callers build their parameters on every render, so only the content tells.
  const key = request && JSON.stringify(params ?? null)

  useEffect(() => {
    if (key === undefined) return
    let current = true
    const load = async () => {
      const options = await latest.current.request?.(latest.current.params)
      // A new list even when the reply is the same one: callers append each page as it arrives.
      if (current) setLoaded([...(options ?? [])])
    }
    load().catch(error => console.warn('Loading options failed:', error instanceof Error ? error.message : 'unknown'))
    return () => {
      current = false
    }
  }, [key])

  return {options: request ? loaded : staticOptions}
}
