import {ErpHttp} from '../clients'
import {dataOf} from '../failures'
import {countedPage} from '../pages'
import type {RequestOptions} from '../types'

/** A company, region, store or the like; `level` is 1 at the top. */
export type Organization = {id: number | string; name?: string; parent_id?: number | string | null; level?: number}

/** The first 1,000, as a flat list. `url` is the path of a service that answers alike. */
export async function findOrganizations({url}: {url?: string}, options?: RequestOptions) {
  const path = url || '/erp-mdm/qel.erp.org.tree'
  const list = await dataOf(ErpHttp.post<Organization[]>(path, {page_number: 0, page_size: 1000}, options))
  return countedPage(list, 0).rows
}
