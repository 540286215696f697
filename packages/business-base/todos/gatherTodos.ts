/*
 * Builds one list of waiting work from requests to several business systems. A table of pairs says
 * which sources apply to the signed-in person and how to ask each; the gatherer keeps the pairs
 * that apply, awaits them in turn and joins their entries in table order. Before each request it
 * compares the present asker with the one it began with, and the result says whether a source was
 * left out.
 */
import {hasRight} from '@tamo/core/permissions'
import {presentAsker, type RequestOptions, shared} from '@tamo/core/requests'
import {
  getEmsWaitHandle,
  getErpWaitHandle,
  getFsmsWaitHandle,
  getHrsPerformanceTarget,
  getHrsWaitHandle,
  getScmWaitHandle,
  getShopPatrolTask,
  getWMSWaitHandle,
  type WaitHandle,
} from '@tamo/core/requests/endpoints'
import {authModel, type UserProfile} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'

export type TodoItem = WaitHandle & {date?: string; __type?: 'EMS' | 'HRS'}

export const hasSystem = ({authorities}: UserProfile, system: string) =>
  recordsIn(authorities).some(({app_type}) => app_type === system)

/**
 * `applies` is judged by truthiness alone, so a store id or a supplier record serves as well as a
 * boolean.
 */
type TodoSource = [applies: unknown, ask: () => Promise<TodoItem[]>]

/** In the order of the list. */
function sourcesOf(person: UserProfile, options?: RequestOptions): TodoSource[] {
  const {store_id, store, supplier, query_stores, hrs_user_id} = person
  const has = (system: string) => hasSystem(person, system)
  const listOf = async (source: typeof getErpWaitHandle, body = {}) => recordsIn(await source.data(body, options))
  const inHrs = store_id && has('HRS') && hrs_user_id
  const store_ids = recordsIn(query_stores).map(({id}) => id)

  return [
    [
      hasRight(['APP任务待办', '查询']),
      async () => [(await getShopPatrolTask.data({}, options)) ?? {}].filter(({count}) => Number(count) > 0),
    ],
    [
      has('SCM') && (supplier || store_id),
      () => listOf(getScmWaitHandle, {store_ids, supplier_id: supplier?.id, query_scene: 1}),
    ],
    [
      store_id ? hasRight(['施工项目', '查询']) : has('EMS'),
      async () =>
        recordsIn((await getEmsWaitHandle.data({}, options))?.list).map(entry => ({
          ...entry,
          __type: 'EMS',
          name: entry.title,
          memo: entry.content,
          count: null,
        })),
    ],
    [store_id && has('WMS'), () => listOf(getWMSWaitHandle, {source: 'app', store_id})],
    [store_id && has('ERP'), () => listOf(getErpWaitHandle, {store_id: store?.id})],
    [store_id, () => listOf(getFsmsWaitHandle, {query_scene: 1})],
    [
      inHrs,
      async () =>
        (await listOf(getHrsWaitHandle)).map(entry => ({
          ...entry,
          __type: 'HRS',
          name: entry.name || '考勤确认',
          date: entry.year_month || '',
        })),
    ],
    [
      inHrs,
      async () =>
        (await listOf(getHrsPerformanceTarget)).map(entry => ({
          ...entry,
          __type: 'HRS',
          name: entry.name || '绩效目标设定',
        })),
    ],
  ]
}

/** Asks the business systems one after the other. One that fails is left out; it fails itself when all of them do. */
export const gatherTodos = shared(async (_: undefined, options) => {
  const asker = presentAsker()
  // The requests sit in closures, so a pair dropped here means that its system is not asked.
  const sources = sourcesOf(authModel.state.userInfos, options).filter(([applies]) => applies)
  const todos: TodoItem[] = []
  const failures: unknown[] = []
  for (const [, ask] of sources) {
    // The rest would go out under somebody else's name.
    if (asker !== presentAsker()) throw new Error('the person or the store has changed')
    // The check above stands outside this `try`, so a change of person ends the whole gathering
    // instead of counting as one failed source.
    try {
      todos.push(...(await ask()))
    } catch (error) {
      failures.push(error)
    }
  }
  // With 3 sources and 2 failures, the one list comes back marked incomplete; with 3 failures the
  // first error is thrown. Where no source applies both lengths are 0, which gives an empty,
  // complete list and no error.
  if (failures.length && failures.length === sources.length) throw failures[0]
  return {todos, incomplete: failures.length > 0}
})
