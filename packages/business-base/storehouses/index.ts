import {useLoad} from '@tamo/core/requests'
import {getWmsHouseAll, type Storehouse} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {useEffect} from 'react'

function keepStorehouses(all: Storehouse[]) {
  const enabled = all.filter(house => house?.status)
  const first = enabled.find(house => house.default_flag) ?? enabled[0]
  if (!first) return
  const chosen = {...first, active: true, checked: true, label: first.name, value: first.id}
  authModel.setStorehouseList(enabled.map(house => (house === first ? chosen : house)))
  authModel.setDefaulStorehousId([chosen])
}

/** Leaves the store's storehouses, and the one that forms begin with, for the remote applications. */
export function useStorehouses() {
  const store_id = authModel.use(state => state.userInfos.store?.id)
  const {data} = useLoad(getWmsHouseAll, {status: true, store_id})
  useEffect(() => {
    if (store_id && Array.isArray(data)) keepStorehouses(data)
  }, [store_id, data])
}
