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

export const useOnline = () => useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline())

/** The beginning of every key: the services answer for one person in one store. */
export const useAskerKey = () => `${useSignInNumber()} ${authModel.use(state => state.userInfos.store?.id)}`
