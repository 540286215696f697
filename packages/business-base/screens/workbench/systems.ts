/*
 * Decides from a person's rights which systems, groups and applications are offered. Systems are
 * chosen first, by the type of the rights; the entries of each are then filtered by hasRight, and
 * the groups follow from the entries that remain. The workbench, the management screen and the
 * search share these steps but leave out different entries, so a change to a shared helper reaches
 * more than one screen.
 */
import {
  type ApplicationEntry,
  type ApplicationFields,
  type SystemEntry,
  systemData,
  type tabBarFields,
} from '@tamo/common/config/remoteRoute'
import {hasRight} from '@tamo/core/permissions'
import type {Authority, UserProfile} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'

type Person = Pick<UserProfile, 'authorities' | 'supplier'>
type Groups = (typeof tabBarFields)[string]

/** Systems whose rights are kept under another name. */
const grantedBy: Record<string, string | undefined> = {CRM: 'KMS', SDS: 'KMS', BPM: 'OA'}

/**
 * For CRM the right must have the type KMS; one of type CRM grants nothing. BPM is looked up as
 * OA, where the type alone isn't enough: the right must also be the one to edit approvals.
 */
function grants({app_type, name, action}: Authority, system: string) {
  const type = grantedBy[system] ?? system
  return app_type === type && (type !== 'OA' || (name === '审批' && action === '编辑'))
}

const raisesWorkOrders = ({name, action}: Authority) => name === '业务工单提报' && action === '查询'

/**
 * Keeps the order of the systems given. A supplier's rights are compared with the system's own
 * key, past grantedBy and the work order rule; for others, IM also opens to whoever raises work
 * orders. Without rights the list is empty.
 */
export function workbenchSystems(systems: readonly SystemEntry[], {authorities, supplier}: Person) {
  const rights = recordsIn(authorities)
  return systems.filter(({value}) =>
    rights.some(right =>
      supplier ? right.app_type === value : grants(right, value) || (value === 'IM' && raisesWorkOrders(right)),
    ),
  )
}

/** The one system whose applications the management screen offers. */
export const managedSystem = ({authorities, supplier}: Person) =>
  systemData.find(({value}) =>
    supplier ? value === 'SCM' || value === 'BMS' : recordsIn(authorities).some(right => grants(right, value)),
  )?.value

export const isAuthorized = ({isHasAuth, appType}: ApplicationEntry) => hasRight(isHasAuth, false, appType)

/**
 * The order is that of the groups, not of the entries. A system without groups gives an empty
 * list, whatever entries it has.
 */
export const groupsWith = (entries: ApplicationEntry[], groups?: Groups) =>
  recordsIn(groups?.application).filter(({title}) => entries.some(({moduleName}) => moduleName === title))

/**
 * Taken from what sectionsOf returns, so a field changed there reaches the props of SystemCards as
 * well.
 */
export type Section = ReturnType<typeof sectionsOf>[number]

/** A group is listed for its hidden entries too, and then shows its title alone. */
export const sectionsOf = (systems: SystemEntry[], groups: Record<string, Groups>, menu: ApplicationFields) =>
  systems.flatMap(system => {
    // Kept unfiltered for goTo. The groups are taken from the authorized entries before hiddenMenu
    // and hide are applied, the cells after; a system without any group drops out altogether.
    const apps = menu[system.value] ?? []
    const authorized = apps.filter(isAuthorized)
    const showList = groupsWith(authorized, groups[system.value])
    const cells = authorized.filter(({hiddenMenu, hide, appType}) => !hiddenMenu && !hasRight(hide, false, appType))
    return showList.length ? [{...system, label: system.name, showList, apps, cells}] : []
  })

/**
 * Goes through the whole menu, not only the systems the person sees. Unlike isAuthorized it passes
 * no appType, and it doesn't look at hide, so it can find entries that the workbench leaves out.
 */
export const searchApps = (text: string, systems: readonly SystemEntry[], menu: ApplicationFields) =>
  Object.entries(menu).flatMap(([key, entries]) => {
    // Undefined for a menu key that no system has; its entries are found all the same.
    const systemName = systems.find(({value}) => value === key)?.name
    return entries
      .filter(({hiddenMenu, name, isHasAuth}) => !hiddenMenu && name?.includes(text) && hasRight(isHasAuth))
      .map(entry => ({...entry, systemName}))
  })
