import {holds, pageOf} from './directories'
import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {areas, groupedStores, labels} from './seed/storeGroups'

/** A filter with nothing in it lets every store pass. */
function admits(filter: unknown, ...values: unknown[]) {
  const wanted: unknown[] = [filter ?? []].flat()
  return !wanted.length || values.some(value => wanted.includes(value))
}

const named =
  (groups: {id: number; name: string}[]) =>
  ({body}: Call) =>
    ok(groups.filter(({name}) => holds(body.keyword, name)).map(({id, name}) => ({id, name})))

/** The chain's stores, and the areas and labels that they are filtered by. */
export const createStores = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.store.short.page'({body}) {
      const found = groupedStores.filter(
        store =>
          holds(body.keyword, store.store_name, store.store_code) &&
          admits(body.store_area_ids, store.store_area_id) &&
          admits(body.store_label_ids, ...store.store_label_ids) &&
          admits(body.states, store.state) &&
          admits(body.management_type, store.management_type),
      )
      return pageOf(found, body)
    },
    '/erp-mdm/qel.erp.storearea.find': named(areas),
    '/erp-mdm/qel.erp.storelabel.find': named(labels),
  })
