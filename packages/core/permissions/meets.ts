import type {UserProfile} from '@tamo/core/session'
import {rightsOf} from './rights'
import type {HasAuthSpec} from './types'

/** The types take no list that can't be changed for one by `Array.isArray` alone. */
const isPair = (spec: HasAuthSpec): spec is readonly [path: string, action: string] => Array.isArray(spec)

/** `refuse` hears of each missing right, in words for the person. */
export function meets(
  spec: HasAuthSpec | null | undefined,
  person: UserProfile | undefined,
  appType?: string,
  refuse?: (text: string) => void,
): boolean {
  if (!spec || !person) return false
  if (spec === true) return true

  const rights = rightsOf(person.authorities ?? [])
  if (typeof spec !== 'object') {
    const held = rights.hasId(spec)
    if (!held) refuse?.('您没有权限')
    return held
  }
  if (isPair(spec)) {
    if (!rights.length) return false
    const held = rights.hasPair(spec[0], spec[1], appType)
    if (!held && spec.length) refuse?.(`您没有${spec.join('')}权限`)
    return held
  }

  // Menus come from the bundle store as well, so a combination may lack its parts.
  const holds = (child: HasAuthSpec) => meets(child, person, appType, refuse)
  if (!Array.isArray(spec.children)) return false
  if (spec.op === 'and') return spec.children.every(holds)
  return spec.op === 'or' && spec.children.some(holds)
}
