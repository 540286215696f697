/*
 * Sorts a person's stores into two lists of options, depending on whether the own store has
 * `enable_delivery_center`.
 */
import type {StoreRecord, UserProfile} from '@tamo/core/session'
import {recordsIn, textIn} from '@tamo/core/utilities'

/**
 * A missing store gives an empty list, not a list with a hole in it.
 */
const itemsOf = (stores: (StoreRecord | undefined)[]) =>
  stores.flatMap(store => (store ? [{...store, active: true, label: store.store_name, value: store.id}] : []))

/** Which stores goods go into and come out of, as the person's own store sees it. */
export function storesInAndOut({store, store_name, query_stores, upstream_store}: UserProfile) {
  // Without an own store there is no answer at all, which callers must tell from empty lists.
  if (!store) return undefined
  if (!store.enable_delivery_center) return {storeIn: itemsOf([store]), storeOut: itemsOf([upstream_store])}
  const stores = recordsIn(query_stores)
  const centres = stores.filter(({enable_delivery_center}) => enable_delivery_center)
  return {
    storeIn: itemsOf(stores.filter(({enable_delivery_center}) => !enable_delivery_center)),
    storeOut: itemsOf(textIn(store_name).includes('管理中心') ? centres : [store]),
  }
}
