/*
 * Maps a user's type to the matching merchant record and gives it a uniform show_name, whichever
 * field the name came from.
 */
import {merchantType} from '@tamo/core/enums'
import type {Given, GivenRecord} from '@tamo/theme/entries'

export type MerchantInfo = {
  merchants_type: (typeof merchantType)[keyof typeof merchantType] | ''
  merchants_data: GivenRecord
}

type User = {user_type?: string; store?: GivenRecord; client?: GivenRecord; supplier?: GivenRecord}

/**
 * Says for each type which field of the user holds the merchant and which field of that holds its
 * name.
 */
const SOURCES = {
  USER: {record: 'store', name: 'store_name'},
  CLIENT: {record: 'client', name: 'name'},
  SUPPLIER: {record: 'supplier', name: 'name'},
} as const

/** The merchant that a signed-in person acts for. */
export function sendUserType(user?: Given<User> | null): MerchantInfo {
  const type = user?.user_type
  if (type !== 'USER' && type !== 'CLIENT' && type !== 'SUPPLIER') return {merchants_type: '', merchants_data: {}}
  const {record, name} = SOURCES[type]
  const merchant = user?.[record]
  if (!merchant) console.log(`a person of the kind ${type} without a ${record}`)
  // Without a record the type is still reported, with empty data. The spread leaves the user's own
  // record unchanged.
  return {
    merchants_type: merchantType[type],
    merchants_data: merchant ? {...merchant, show_name: merchant[name]} : {},
  }
}
