/*
 * Answers three calls of the funds service. The notice flag lives on the person object, so an
 * update decides what the window call says next.
 */
import {ok, type Service} from './http'
import type {Identity} from './identity'

/** What the home page asks of the funds service. */
export const createFunds = ({guarded}: Identity): Service =>
  guarded({
    '/bms/bms.monthbill.app.count': ({body}, {profile}) => ok(body.store_id === profile.client?.id ? 2 : 0),
    '/bms/bms.capital.notice.window': (_call, {uncertified = false}) => ok(uncertified),
    '/bms/bms.capital.window.update'({body}, person) {
      person.uncertified = body.notice_window !== 0
      return ok()
    },
  })
