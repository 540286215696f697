/*
 * Puts organisations, companies and departments behind `guarded`; only departments are filtered
 * per call, by `max_level`.
 */
import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {departments} from './seed/departments'
import {organizations} from './seed/organizations'

/**
 * Takes entries from the start of the list. A `page_size` that is missing, 0 or not a number gives
 * the whole list.
 */
const firstOf =
  (list: unknown[]) =>
  ({body}: Call) =>
    ok(list.slice(0, Number(body.page_size) || list.length))

/** Organisations and departments as flat lists: all levels, or only the upper ones. */
export const createOrganizations = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.org.tree': firstOf(organizations),
    '/erp-mdm/qel.erp.org.company.find': firstOf(organizations.filter(({level}) => level === 1)),
    '/kms/qel.kms.department.find': call =>
      firstOf(departments.filter(({level = 0}) => level <= Number(call.body.max_level ?? level)))(call),
  })
