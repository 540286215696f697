import {ok, type Service} from './http'
import type {Identity} from './identity'

/** Those who order for a store take part in the running activity. */
const takingPart = ['lina', 'wangjg', 'zhouhm']

export const createActivity = ({guarded}: Identity): Service =>
  guarded({
    '/erp/qel.erp.prepare.appentrance': (_, {profile}) => ok({is_work: takingPart.includes(profile.account)}),
  })
