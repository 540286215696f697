import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'

const notOwn = refuse(403, '只能设置本人的消息通知')

/** Whether each person is told of replenishment deliveries; everybody is, until they switch it off. */
export function createNoticeSwitches({guarded}: Identity): Service {
  const states = new Map<unknown, boolean>()
  return guarded({
    '/erp-mdm/qel.erp.user.notice.status.read': ({body}, {profile: {id}}) =>
      body.id === id ? ok({request_order_notice_state: states.get(id) ?? true}) : notOwn,
    '/erp-mdm/qel.erp.user.notice.status.update'({body}, {profile: {id}}) {
      if (body.id !== id) return notOwn
      if (typeof body.request_order_notice_state !== 'boolean') return refuse(400, '缺少推送状态')
      states.set(id, body.request_order_notice_state)
      return ok()
    },
  })
}
