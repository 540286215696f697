import {authModel, useSignInNumber} from '@tamo/core/session'
import {network} from '@tamo/phone/network'
import {onlineManager, QueryClient} from '@tanstack/react-query'
import {useSyncExternalStore} from 'react'

/** Handed to each hook: a provider at the root would bring the library into the script of the first screen. */
export const queries = new QueryClient({
  defaultOptions: {
    queries: {
      // Otherwise a load without network neither fails nor ends.
      networkMode: 'always',
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: query => query.state.status === 'error',
      // Those who append what arrives have to hear of an equal reply too.
      structuralSharing: false,
      // What no screen shows any more is forgotten.
      gcTime: 0,
    },
  },
})

onlineManager.setEventListener(network.listen)
queries.mount()

/** Completes once no screen waits for an answer, for what would only take the network from them. */
export const loadsEnded = () =>
  new Promise<void>(done => {
    const stop = queries.getQueryCache().subscribe(look)
    function look() {
      if (queries.isFetching()) return
      stop()
      done()
    }
    look()
  })

let networkChanges = 0
onlineManager.subscribe(() => networkChanges++)

/** The library repeats what has failed when the network returns; this is for a load that fails only after that. */
export async function outlastingGaps<Data>(load: () => Promise<Data>): Promise<Data> {
  const before = networkChanges
  try {
    return await load()
  } catch (error) {
    if (networkChanges === before || !onlineManager.isOnline()) throw error
    return outlastingGaps(load)
  }
}

/** By itself the library would wait for a first load, whose answer may be from before the change. */
export async function loadAnew(key: string) {
  await queries.cancelQueries({queryKey: [key]})
  await queries.refetchQueries({queryKey: [key], type: 'active'})
}

export const useOnline = () => useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline())

/** The beginning of every key: the services answer for one person in one store. */
export const useAskerKey = () => `${useSignInNumber()} ${authModel.use(state => state.userInfos.store?.id)}`
