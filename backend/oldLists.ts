/*
 * Answers the old back end's list queries from seed data. A handler first narrows the rows by
 * person or by form fields, then `search` or `page` filters by word and cuts out the page asked
 * for. Handlers return bare data, because `oldGuarded` finds the person and wraps the answer. Form
 * values are text, hence comparisons with '1' and '0'.
 */
import {holds, pageIn, serves} from './directories'
import type {Call, Service} from './http'
import type {Identity} from './identity'
import {oldGuarded} from './oldServices'
import {type Goods, goods} from './seed/goods'
import type {Person} from './seed/people'
import {positions} from './seed/positions'
import {groupedStores} from './seed/storeGroups'
import {buyers, deliveryLines, suppliers, wholesaleClients} from './seed/supplyChain'
import {ownStore} from './stores'
import {storehousesOf} from './supplyChain'

/** The newer services have other names for the same. */
const stores = groupedStores.map(store => ({...store, name: store.store_name, code: store.store_code}))

const seesAll = ({profile}: Person) => profile.position_id === positions.headOffice.id

/**
 * `total` counts the matches before the cut, so 45 matches give 45 whatever the page size.
 */
const page = <Row>(found: Row[], {body}: Call) => ({list: pageIn(found, body).rows, total: found.length})

function search<Row extends {name: string; code: string}>(rows: Row[], call: Call) {
  // The word comes as JSON text inside a form field. A missing field is read as an empty object,
  // leaving `word` undefined; any other text has to be valid JSON, or the parse throws.
  const {word} = JSON.parse(String(call.body.filterData || '{}'))
  return page(
    rows.filter(({name, code}) => holds(word, name, code)),
    call,
  )
}

function storehousesFor(call: Call) {
  const {store_id, nonstandard_wms_flag} = call.body
  // Only '1' narrows the list, to houses whose flag is 1; any other value, or none, keeps them
  // all.
  const isWanted = (flag: number) => nonstandard_wms_flag !== '1' || flag === 1
  return search(
    storehousesOf(store_id).filter(house => isWanted(house.nonstandard_wms_flag)),
    call,
  )
}

/** Fruit has no pictures; goods without a price have no size yet, either. */
function inArchive({headers}: Call) {
  // The remainder is 0 to 2, so the names run from shelf-1 to shelf-3. Item 7 gets shelf-2 and,
  // through `id + 1`, shelf-3: two neighbouring numbers never give the same picture twice.
  const shelf = (number: number) =>
    `http://${headers.host}/host-app-tamo/remote-assets/prod/assets/samples/shelf-${1 + (number % 3)}.png`
  return (item: Goods) => ({
    ...item,
    pics: item.category_name === '水果' ? undefined : `${shelf(item.id)},${shelf(item.id + 1)}`,
    size_desc: item.basic_price && item.item_spec,
    sale_price: item.basic_price,
    sale_unit: item.basic_unit,
  })
}

/** The lists that people pick from in the old back end. */
export const createOldLists = (identity: Identity): Service =>
  oldGuarded(identity, {
    '/store/all': call => search(stores, call),
    '/retail/price/adjust/user/all': (call, person) =>
      search(
        stores.filter(({id}) => seesAll(person) || ownStore(person, id)),
        call,
      ),
    '/house/all': storehousesFor,
    '/store/get/getitemlist': storehousesFor,
    '/item/all'(call) {
      // Searching comes first, so only the goods on the requested page are given pictures and
      // prices.
      const {list, total} = search(goods, call)
      return {list: list.map(inArchive(call)), total}
    },
    '/supplier/all'(call) {
      // Customers are suppliers of another kind here: who asks for all active ones at once means them.
      const {status, pageSize} = call.body
      return status === '1' && pageSize === '0' ? search(wholesaleClients, call) : search(suppliers, call)
    },
    '/user/all'(call, person) {
      const {center_role_code, store_id} = call.body
      // Without a role code any role passes. The head office sees buyers of all stores, others
      // only those who serve the store in the form.
      const found = buyers.filter(
        buyer =>
          (!center_role_code || buyer.center_role_code === center_role_code) &&
          (seesAll(person) || serves(buyer.id, store_id)),
      )
      return page(found, call)
    },
    '/distributionLine/all'(call) {
      // Here the word is a form field of its own, not part of `filterData`, so `search` is not
      // used.
      const {word, store_ids} = call.body
      const ids = String(store_ids || '').split(',')
      // Ids from the form are text, so '12,15' becomes '12' and '15' and each store's id is turned
      // into text to match.
      const served = stores.filter(({id}) => ids.includes(String(id)))
      // Lines and stores are linked by city name alone: a store whose name begins with 深圳 is
      // served by the lines whose `city` is 深圳.
      const found = deliveryLines.filter(
        ({line_name, line_code, city}) =>
          holds(word, line_name, line_code) && (!store_ids || served.some(({name}) => name.startsWith(city))),
      )
      return page(found, call)
    },
  })
