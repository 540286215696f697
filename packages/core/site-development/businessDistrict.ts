import {entriesIn} from '@tamo/theme/entries'
import {fileLists, formatParams2Form, forScreens, type Plan} from './plans'

export {formatParams2Form}

/** How far the work on a business district has come. */
export const DevelopStatus = {INIT: 'INIT', DEVELOPING: 'DEVELOPING', FINISH: 'FINISH'} as const

export const developStatusNameMapper: Record<string, string> = {
  INIT: '待开发',
  DEVELOPING: '开发中',
  FINISH: '开发完成',
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

const pairs = (ids: unknown, names: unknown) => listOf(ids).map((id, place) => ({id, name: listOf(names)[place]}))

/** A business district as its screens take it. */
export const formatRecord = <Own extends Plan>(plan: Own) =>
  forScreens(plan, {
    competitors: entriesIn(plan.competitors).map(formatParams2Form),
    ...fileLists(plan, ['businessEnviroment', 'businessHotImgIn']),
    label_names: listOf(plan.label_names).join(','),
    type_names: listOf(plan.type_names).join(','),
    type_ids: plan.types ?? pairs(plan.type_ids, plan.type_names),
    label_ids: plan.labels ?? pairs(plan.label_ids, plan.label_names),
    schedule_name: developStatusNameMapper[plan.schedule as string],
  })
