import {holds, pageIn, pageOf, serves} from './directories'
import {ok, type Service} from './http'
import type {Identity} from './identity'
import {storehouses, suppliers, wholesaleClients} from './seed/supplyChain'

/** Without a store, those of all. */
export const storehousesOf = (store: unknown) =>
  storehouses.filter(({store_id}) => !store || String(store_id) === String(store))

/** Where the chain keeps its goods, whom it buys them from, and who buys them in bulk. */
export const createSupplyChain = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.storehouse.store.find'({body}) {
      const found = storehousesOf(body.store_id).filter(({name, code}) => holds(body.keywords, name, code))
      return ok(pageIn(found, body).rows)
    },
    '/erp-mdm/qel.erp.client.page'({body}) {
      const found = wholesaleClients.filter(({name, code}) => holds(body.keyword, name, code))
      return pageOf(found, body)
    },
    '/erp-mdm/qel.erp.supplier.short.page'({body}) {
      const found = suppliers.filter(({id, name, code}) => holds(body.keyword, name, code) && serves(id, body.store_id))
      return pageOf(found, body)
    },
  })
