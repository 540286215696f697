/*
 * Opens a notice in a fixed order: check the right, read what the screen needs, mark as read, then
 * navigate or say why not. After either wait it asks whether the person still wants it.
 */
import {openRoute} from '@tamo/core/navigation'
import {isEngineering, type NoticeItem, noticeServer} from '@tamo/core/requests/endpoints'
import {usePotentialClientStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {attempt, refusedText} from '../opening'
import {isAuthed, isUnread, needsRight} from './modules'
import {getNavigateParams, targetOf} from './targets'

export async function openNotice(item: NoticeItem, isWanted: () => boolean) {
  const {id, module} = item
  if (needsRight(module) && !isAuthed(module)) return showToast('当前没有权限查看')

  const params = await getNavigateParams(item)
  if (!isWanted()) return
  if (isUnread(item)) {
    const allowed = await attempt(noticeServer.readRecord, {id, type: isEngineering(module) ? 'EMS' : 'KMS'})
    if (!isWanted()) return
    // Only an outright false stops here; a mark that merely failed lets the notice open.
    if (allowed === false) return showToast(refusedText)
  }

  // Set before navigating, so the screen finds its tab chosen.
  if (module === 'POTENTIAL_CLIENT') usePotentialClientStore.getState().setIndexTab('CLIENT_INIT')
  const target = targetOf(item, params)
  if (typeof target === 'string') showToast(target)
  else if (target) openRoute(target.route, target.params)
}
