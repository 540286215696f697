import type {TreePress} from '@tamo/common/blocks/SelectionTree'
import type {Organization} from '@tamo/core/requests/endpoints'
import {keyOf, type TreeValue} from '@tamo/core/trees'
import {generatedTreeData} from '@tamo/core/utilities'

/** What is ticked, and, once only one level may be, which. */
export type Choice = {ticked: Organization[]; only?: {level?: number}}

export const idsOf = ({ticked}: Choice) => ticked.map(({id}) => id)

const isOffLevel = ({level}: Organization, only: Choice['only']) =>
  only !== undefined && (level ?? 0) !== (only.level ?? 0)

/** Before the first tick. The first that came along sets the level, as soon as there is a list. */
export function firstChoice(selectedList: Organization[], loaded: boolean): Choice {
  const level = selectedList[0]?.level
  return {ticked: selectedList, only: loaded && level ? {level} : undefined}
}

export function optionsOf(list: Organization[], linked: boolean, only: Choice['only'], barred?: TreeValue | null) {
  const isLocked = (record: Organization) => String(record.id) === String(barred) || isOffLevel(record, only)
  const records = list.map(record => ({
    ...record,
    label: record.name,
    value: record.id,
    ...(linked ? undefined : {disabled: isLocked(record)}),
  }))
  return generatedTreeData(records, 'id', 'parent_id', {childrenField: 'children'})
}

/** Among organisations of one level only one is chosen. */
export const isFlat = (loaded?: Organization[]) => Boolean(loaded?.every(({level}) => (level ?? 0) <= 1))

/** After a press in the tree. Those that came along and are not in it stay as they came. */
export function choiceAfter(choice: Choice, press: TreePress<Organization>, linked: boolean, flat: boolean): Choice {
  const {values, nodes, pressed} = press
  // Pressed before the tree has shown that another level was chosen.
  if (!linked && isOffLevel(pressed, choice.only)) return choice
  const known = new Map([...choice.ticked, ...nodes].map(record => [keyOf(record.id), record]))
  const all = values.flatMap(value => known.get(keyOf(value)) ?? [])
  return {ticked: !linked && flat ? all.slice(-1) : all, only: all.length ? {level: pressed.level} : undefined}
}
