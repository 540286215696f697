import {type RequestOptions, tellRefusal, useLoad} from '@tamo/core/requests'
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

/**
 * Leaves the store's storehouses, and the one that forms begin with, for the remote applications. `told`: the person has
 * heard already when the service refuses them.
 */
export function useStorehouses({told = false} = {}) {
  const store_id = authModel.use(state => state.userInfos.store?.id)
  async function findStorehouses(body: object, options?: RequestOptions) {
    const request = getWmsHouseAll(body, options)
    const {code, data} = await (told ? request : tellRefusal(request))
    return code === 0 && Array.isArray(data) ? data : []
  }
  const {data} = useLoad(findStorehouses, {status: true, store_id}, {enabled: Boolean(store_id)})
  useEffect(() => {
    if (data) keepStorehouses(data)
  }, [data])
}
