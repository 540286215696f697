/*
 * Picks the coloured label for an account. `displayType` first splits `USER` accounts that have a
 * delivery center into brand and delivery, and its result is the key into `tags`.
 */
import type {AccountRecord} from '@tamo/core/requests/endpoints'
import {TOKEN} from '@tamo/theme/foundation'

/**
 * Keys are `unknown`, so an undefined or unlisted type can be looked up and finds nothing.
 */
const tags = new Map<unknown, {text: string; color: string; backgroundColor: string}>([
  ['USER', {text: '门店', color: TOKEN.yellow_10, backgroundColor: TOKEN.yellow_1}],
  ['SUPPLIER', {text: '供应商', color: TOKEN.green_10, backgroundColor: TOKEN.green_1}],
  ['CLIENT', {text: '批发', color: TOKEN.primary_10, backgroundColor: TOKEN.primary_1}],
  ['BRAND', {text: '品牌', color: TOKEN.red_10, backgroundColor: TOKEN.red_1}],
  ['DELIVERY', {text: '配送', color: TOKEN.purple_10, backgroundColor: TOKEN.purple_1}],
])

/**
 * With a delivery center, a `USER` named 管理中心 becomes `BRAND`; one with another name and no
 * organization becomes `DELIVERY`.
 */
function displayType({account_type, enable_delivery_center, enable_organization, store_name}: AccountRecord) {
  if (account_type !== 'USER' || !enable_delivery_center) return account_type
  return store_name === '管理中心' || enable_organization ? 'BRAND' : 'DELIVERY'
}

/** A person who is of none of these types sees no tags at all. */
export const tagOf = (record: AccountRecord, userType?: string) =>
  tags.has(userType) ? tags.get(displayType(record)) : undefined
