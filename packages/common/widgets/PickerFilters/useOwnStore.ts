import type {LegacyUserInfo} from '@tamo/core/session'
import {jsonStorage, USER_INFO_KEY} from '@tamo/core/storage'
import {useLatest} from '@tamo/tamo/held'
import {useEffect} from 'react'

type OwnStore = NonNullable<LegacyUserInfo['store_info']>

async function storedStore() {
  try {
    const user = await jsonStorage.getItem<{store_info?: OwnStore}>(USER_INFO_KEY)
    return user?.store_info
  } catch (error) {
    console.warn('the own store could not be read', error)
  }
}

/** Hands over the stored store of the person where it is `wanted` when the block is mounted. */
export function useOwnStore(wanted: boolean, take: (store: OwnStore) => void) {
  const found = useLatest(take)
  useEffect(() => {
    if (!wanted) return
    let isOpen = true
    storedStore().then(store => isOpen && store?.id && found(store))
    return () => {
      isOpen = false
    }
  }, [])
}
