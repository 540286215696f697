import {authModel} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import {rightsOf} from './rights'
import type {HasAuthSpec} from './types'

/**
 * Whether the signed-in person meets the requirement at this moment. A plain function in spite of its name: it may be
 * called anywhere, and a screen that is to follow a change of the rights asks again.
 *
 * @param toast tell the person which right is missing
 * @param appType system that a [path, action] right has to belong to
 */
export function useHasAuth(spec?: HasAuthSpec | null, toast = false, appType?: string): boolean {
  const person = authModel.state.userInfos
  if (!spec || !person) return false
  if (spec === true) return true

  const rights = rightsOf(person.authorities ?? [])
  if (typeof spec === 'number') {
    const held = rights.hasId(spec)
    if (!held && toast) showToast('您没有权限')
    return held
  }
  if (Array.isArray(spec)) {
    if (!rights.length) return false
    const held = rights.hasPair(spec[0], spec[1], appType)
    if (!held && toast && spec.length) showToast(`您没有${spec.join('')}权限`)
    return held
  }

  // Menus come from the bundle store as well, so a combination may lack its parts.
  const holds = (child: HasAuthSpec) => useHasAuth(child, toast, appType)
  if (!Array.isArray(spec.children)) return false
  if (spec.op === 'and') return spec.children.every(holds)
  return spec.op === 'or' && spec.children.some(holds)
}
