import {type ApiEnvelope, countedPage, dataOf, useLoad} from '@tamo/core/requests'
import {recordsIn} from '@tamo/core/utilities'
import {loggingFailure} from '../select-sheet'
import {type DepartmentRecord, formsOf} from './records'

export type DepartmentRequest<Params, Department = DepartmentRecord> = (
  params: Params,
) => Promise<{code?: unknown; data?: Department[] | null}>

/** Loads anew each time the popup opens; the last list stays meanwhile, and when a load fails. */
export function useDepartments<Params>(request: DepartmentRequest<Params> | undefined, params: Params, open: boolean) {
  async function load(asked: Params) {
    const reply = await loggingFailure(async () => request?.({...asked}))
    const {rows} = countedPage(await dataOf(reply as ApiEnvelope<DepartmentRecord[]>), 0)
    // One without an id can neither be chosen nor be a parent.
    return formsOf(recordsIn(rows).filter(({id}) => id !== undefined && id !== null))
  }
  const loaded = useLoad(load, params, {enabled: open && Boolean(request), keep: true})
  return request ? loaded : {...loaded, data: loaded.data ?? nothing, loading: false}
}

export const nothing = formsOf([])
