import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

/** Keeps a value for the next time, on any phone. */
export const saveCommonCache = endpoint<unknown, {cache_key: string; cache_value: string}>(
  ErpHttp,
  '/bms/bms.common.cache.save',
)
