/*
 * Opens the target of a to-do, or tells that there is none yet. Items of type EMS wait for a
 * request first, and its answer decides whether they open.
 */
import {targetOfTodo} from '@tamo/common/config/targets'
import {openRoute} from '@tamo/core/navigation'
import {updateEmsWaitHandle} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import type {TodoItem} from '../../../todos'
import {attempt, refusedText} from '../opening'

export function WaitClick(item: TodoItem) {
  const target = targetOfTodo(item)
  if (target) openRoute(target.route, target.params)
  else showToast('暂未开发')
}

/** The engineering service hears of its tasks first, and may refuse them. */
export async function openTodo(item: TodoItem, isWanted: () => boolean) {
  if (item.__type === 'EMS') {
    const allowed = await attempt(updateEmsWaitHandle, {erp_user_id: authModel.state.userInfos.id, id: item.id})
    if (!isWanted()) return
    // Only a plain false refuses: undefined after a failed request and null for an answer without
    // data both go on to the target.
    if (allowed === false) return showToast(refusedText)
  }
  WaitClick(item)
}
