/*
 * Falls through from the strongest hint to the weakest: supplier, department, an ERP right
 * anywhere in the list, and at last the first right held.
 */
import {entriesIn, type Given, type GivenRecord} from '@tamo/theme/entries'

const systemOfDepartment: Record<string, string> = {
  STORE: 'ERP',
  FINANCE_CENTER: 'ERP',
  SUPPLY_CENTER: 'SCM',
  ADMIN_CENTER: 'SCM',
  STOCK_CENTER: 'WMS',
  LOGISTICS_CENTER: 'TMS',
  EXPAND_DEPT: 'SDS',
}

type Person = {supplier?: unknown; business_dept?: string; authorities?: {app_type?: string}[]}

/** The business system that a person's home page and workbench start with. */
export function roleAuth({supplier, business_dept, authorities}: Given<Person> & GivenRecord): string {
  const rights = entriesIn(authorities)
  if (supplier) return 'SCM'
  const system = systemOfDepartment[business_dept ?? '']
  if (system) return system
  // Rights for WMS and then ERP give ERP; WMS and then TMS give WMS.
  if (rights.some(right => right.app_type === 'ERP')) return 'ERP'
  const first = rights[0]?.app_type ?? ''
  return first === 'KMS' ? 'SDS' : first
}
