/*
 * Decides from a notice's module whether it needs a right, whether the person has it, and whether
 * it counts as unread.
 */
import {hasRight} from '@tamo/core/permissions'
import {moduleNameMapper, type NoticeItem, type NoticeModule} from '@tamo/core/requests/endpoints'
import {mayOrderWork} from '../../../todos'

const mayView = (path = '') => hasRight([path, '查询'])

export function isAuthed(module: NoticeModule) {
  if (module === 'ORDER_CLIENT') return mayOrderWork()
  // Pool notices open with either right, the pool's own or the module's.
  return (module === 'STORE_PLAN_POOL' && mayView('待分配点位池')) || mayView(moduleNameMapper[module])
}

export const needsRight = (module: NoticeModule) => !['REVIEW_PLAN', 'STORE_PLAN_NEAR', 'INTENT_MONEY'].includes(module)

/** A point reminder is never unread. */
export const isUnread = ({readed, module}: NoticeItem) => !readed && module !== 'STORE_PLAN_NEAR'
