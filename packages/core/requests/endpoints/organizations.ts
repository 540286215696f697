import {ErpHttp} from '../clients'
import {dataOf} from '../failures'
import {countedPage} from '../pages'
import type {RequestOptions} from '../types'

/** A company, region, store or the like; `level` is 1 at the top. */
export type Organization = {id: number | string; name?: string; parent_id?: number | string | null; level?: number}

/** `url` is the path of a service that answers alike. */
export type OrganizationQuery = {url?: string; queryParams?: object | null}

/** The first 1,000, as a flat list. */
const flatList =
  (path: string) =>
  async ({url, queryParams}: OrganizationQuery, options?: RequestOptions) => {
    const body = {page_number: 0, page_size: 1000, ...queryParams}
    const list = await dataOf(ErpHttp.post<Organization[]>(url || path, body, options))
    // One without an id can neither be ticked nor be a parent.
    return countedPage(list, 0).rows.filter(({id}) => id !== undefined && id !== null)
  }

export const findOrganizations = flatList('/erp-mdm/qel.erp.org.tree')
export const findDepartments = flatList('/kms/qel.kms.department.find')
