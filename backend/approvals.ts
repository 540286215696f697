/*
 * Answers how many approvals wait for the caller's account, 0 for one not in the table.
 */
import {ok} from './http'
import type {Identity} from './identity'

const waiting: Record<string, number> = {lina: 2, zhouhm: 12}

export const createApprovals = ({guarded}: Identity) =>
  guarded({'/oa/qel.oa.approvaltask.count': (_call, {profile}) => ok(waiting[profile.account] ?? 0)})
