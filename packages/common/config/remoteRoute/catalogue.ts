/*
 * Turns the menu groups of each system into flat entries with a resolved picture and a full route.
 * The result is kept per system in applicationFields, and applicationsArr strings the same entry
 * objects together in menu order.
 */
import {images} from '@tamo/common/assets'
import type {MenuGroup} from './menu'
import {baseRoute} from './menus/baseRoute'
import {bms} from './menus/bms'
import {bpm} from './menus/bpm'
import {crm} from './menus/crm'
import {ems} from './menus/ems'
import {erp} from './menus/erp'
import {fsms} from './menus/fsms'
import {fss} from './menus/fss'
import {hrs} from './menus/hrs'
import {im} from './menus/im'
import {mdm} from './menus/mdm'
import {mem} from './menus/mem'
import {scm} from './menus/scm'
import {sds} from './menus/sds'
import {smsRoute} from './menus/smsRoute'
import {entryRoute} from './routeName'
import type {ApplicationEntry, ApplicationFields} from './types'

// The order counts: menus, searches and stored favourites take the first entry that fits.
const menus: Record<string, MenuGroup[]> = {
  BPM: bpm,
  ERP: erp,
  FSS: fss,
  BMS: bms,
  SMS: smsRoute,
  HRS: hrs,
  SCM: scm,
  CRM: crm,
  SDS: sds,
  EMS: ems,
  KMS: [],
  KWINT: [],
  TMS: [],
  FSMS: fsms,
  MEM: mem,
  BASE: baseRoute,
  IM: im,
  MDM: mdm,
}

function entriesOf(system: string) {
  // Kept outside both loops, so a picture carries over from one group to the next within a system,
  // but not into another system.
  let image: ApplicationEntry['image']
  return menus[system].flatMap(({entries, ...group}) =>
    entries.map((row): ApplicationEntry => {
      // A string is a key of images; a picture object is used as it is.
      if (row.image) image = typeof row.image === 'string' ? images[row.image] : row.image
      const entry = {...group, ...row, image}
      // Runs after the merge, so that entryRoute also sees a RemoteAppKey that only the group
      // states.
      entry.route = entryRoute(system, entry)
      return entry
    }),
  )
}

export const applicationFields: ApplicationFields = Object.fromEntries(
  Object.keys(menus).map(system => [system, entriesOf(system)]),
)

export const applicationsArr = Object.values(applicationFields).flat()
