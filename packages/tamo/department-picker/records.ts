import {pathTo} from '@tamo/core/trees'
import {generatedTreeData, textIn} from '@tamo/core/utilities'
import {entriesIn, type Given, type GivenList} from '@tamo/theme/entries'

export type DepartmentRecord = {
  id: number
  /** None or 0 at the top. */
  parent_id?: number | null
  name?: string | null
  /** 1 at the top. */
  level?: number
  company_id?: number | null
  org_id?: number
  create_time?: string | null
  update_time?: string | null
  create_by?: string | null
  update_by?: string | null
  sequence?: number | null
  areas?: unknown
  parent_name?: string | null
  leader_user_id?: number | null
  leader_user_name?: string | null
  open_limit?: boolean
  children?: DepartmentRecord[]
  /** The names from the top down, its own included. */
  path?: string[]
}

export const nameOf = ({name}: Pick<DepartmentRecord, 'name'>) => textIn(name) || '未命名部门'

/** The top level, as copies with `children`. A department whose parent is not in the list is left out. */
export const buildDepartmentTree = <Department extends Given<DepartmentRecord>>(records: GivenList<Department>) =>
  generatedTreeData(records, 'id', 'parent_id', {copy: true, childrenField: 'children'})

/** All that can be reached from the top, as copies with `path`, each followed by what lies in it. */
export function getDepartmentListAllChildren<Department extends Given<DepartmentRecord>>(given: GivenList<Department>) {
  const records = entriesIn(given)
  const byParent = new Map<unknown, Department[]>()
  for (const record of records) {
    if (!record.parent_id) continue
    if (!byParent.get(record.parent_id)?.push(record)) byParent.set(record.parent_id, [record])
  }
  const list: (Department & {path: string[]})[] = []
  const seen = new Set<number>()
  function add(record: Department, above: string[]) {
    // An id that comes twice could lie in itself.
    if (seen.has(record.id)) return
    seen.add(record.id)
    const path = [...above, nameOf(record)]
    list.push({...record, path})
    for (const child of byParent.get(record.id) ?? []) add(child, path)
  }
  for (const record of records) if (!record.parent_id) add(record, [])
  return list
}

/** From the top level down to the department. */
export const wayTo = (top: readonly DepartmentRecord[], id: number) =>
  pathTo(top, id, {value: 'id', children: 'children'})

/** The forms in which the picker searches and browses. Both hold the same departments. */
export function formsOf(records: readonly DepartmentRecord[]) {
  const flat = getDepartmentListAllChildren(records)
  return {flat, top: buildDepartmentTree(flat)}
}
