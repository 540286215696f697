import {authModel, type StoreRecord} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {hostStore} from '@tamo/core/stores'
import {textIn} from '@tamo/core/utilities'
import {useEffect} from 'react'

function fillStoreLists(chosen?: StoreRecord | null) {
  const {store, query_stores} = authModel.state.userInfos
  const {storeList, setStoreList, setAllStoreList} = hostStore.getState()
  const own = () => (query_stores ?? []).map(one => ({...one}))
  // While the account changes, the choice of the last one is still stored.
  if (chosen && String(chosen.id) === String(store?.id)) {
    setStoreList([chosen])
    setAllStoreList(chosen.enable_organization && textIn(chosen.store_name).includes('管理中心') ? own() : [chosen])
  } else if (!storeList.length) {
    setStoreList(own())
    setAllStoreList(own())
  }
}

/** Queries cover the store that the person has switched to, or else all of theirs. */
export function useStoreLists() {
  const stores = authModel.use(state => JSON.stringify(state.userInfos.query_stores))
  useEffect(() => {
    let wanted = true
    jsonStorage
      .getItem<StoreRecord | null>('currentSelectedStore')
      .catch(error => void console.warn('the chosen store could not be read', error))
      .then(chosen => wanted && fillStoreLists(chosen))
    return () => {
      wanted = false
    }
  }, [stores])
}
