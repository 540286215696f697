/*
 * Answers searches among the chain's stores, lists the areas and labels to filter by, and switches
 * a person's current store. All store searches share one filter and differ only in the stores that
 * they start from. Whether a store is a person's own is decided by their profile.
 */
import {holds, pageOf} from './directories'
import {type Call, ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import type {Person} from './seed/people'
import {areas, groupedStores, labels} from './seed/storeGroups'

/** A filter with nothing in it lets every store pass. */
function admits(filter: unknown, ...values: unknown[]) {
  // A single value, a list and nothing all become a list. Only null and undefined mean nothing, so
  // a `management_type` of 0 still filters.
  const wanted: unknown[] = [filter ?? []].flat()
  // One match is enough: labels 401 and 403 pass a filter for 403, but a store without labels
  // passes none.
  return !wanted.length || values.some(value => wanted.includes(value))
}

const named =
  (groups: {id: number; name: string}[]) =>
  ({body}: Call) =>
    ok(groups.filter(({name}) => holds(body.keyword, name)).map(({id, name}) => ({id, name})))

const found = (stores: typeof groupedStores, {body}: Call) =>
  pageOf(
    stores.filter(
      store =>
        holds(body.keyword, store.store_name, store.store_code) &&
        admits(body.store_area_ids, store.store_area_id) &&
        admits(body.store_label_ids, ...store.store_label_ids) &&
        admits(body.states, store.state) &&
        admits(body.management_type, store.management_type),
    ),
    body,
  )

export const ownStore = ({profile}: Person, id: unknown) => profile.query_stores?.find(store => store.id === id)

/** The chain's stores, the areas and labels that they are filtered by, and the store that a person works in. */
export const createStores = ({guarded, profileOf}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.store.short.page': call => found(groupedStores, call),
    '/erp-mdm/qel.erp.user.switchstore.page'(call, person) {
      // Starts from the grouped stores, because the filters need their area, labels and state.
      const own = groupedStores.filter(({id}) => ownStore(person, id))
      return found(own, call)
    },
    '/erp-mdm/qel.erp.user.store.switch'({body}, person) {
      // The change is made on the person itself, before the answer is built from it.
      const store = ownStore(person, body.id)
      if (!store) return refuse(403, '您没有该门店的权限')
      person.profile.store = store
      return ok(profileOf(person))
    },
    '/erp-mdm/qel.erp.storearea.find': named(areas),
    '/erp-mdm/qel.erp.storelabel.find': named(labels),
  })
