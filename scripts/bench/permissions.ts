import {meets} from '../../packages/core/permissions/meets'
import type {HasAuthSpec} from '../../packages/core/permissions/types'

const RIGHTS = 2000
const ENTRIES = 600
const RUNS = 21

const systems = ['ERP', 'SCM', 'KMS', 'WMS']
const right = (id: number) => ({id, path: `工单管理/功能${id}`, action: '查询', app_type: systems[id % systems.length]})

/** Every second entry asks for a right that the person lacks. */
const entries = Array.from({length: ENTRIES}, (_, index): HasAuthSpec => {
  const id = index * 7
  const pair: HasAuthSpec = [`工单管理/功能${id}`, '查询']
  return index % 3 ? pair : {op: 'or', children: [[pair[0], '删除'], id + RIGHTS, pair]}
})

/** How long a menu of all applications takes to find out what a person may open, right after the sign-in. */
export async function measurePermissions(): Promise<{ms: number}> {
  const times = Array.from({length: RUNS}, () => {
    const person = {authorities: Array.from({length: RIGHTS}, (_, id) => right(id))}
    const start = performance.now()
    for (const [index, entry] of entries.entries()) meets(entry, person, systems[index % systems.length])
    return performance.now() - start
  })
  return {ms: times.sort((a, b) => a - b)[RUNS >> 1]}
}
