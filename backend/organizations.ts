import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {organizations} from './seed/organizations'

const firstOf =
  (list: unknown[]) =>
  ({body}: Call) =>
    ok(list.slice(0, Number(body.page_size) || list.length))

/** The organisations as a flat list: all four levels, or the companies alone. */
export const createOrganizations = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.org.tree': firstOf(organizations),
    '/erp-mdm/qel.erp.org.company.find': firstOf(organizations.filter(({level}) => level === 1)),
  })
