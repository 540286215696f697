import {dayjs} from '@tamo/core/dates'
import type {GivenList, GivenValue} from '@tamo/theme/entries'

type PlanFile = {ref_sub_type?: string | null; [field: string]: GivenValue}

type Competitor = {
  open_date?: string | null
  storeHead?: PlanFile[] | null
  qualification_material?: PlanFile[] | null
  files?: Plan['files']
  [field: string]: GivenValue
}

/** A business district or a site point, as the service reads it out. */
export type Plan = {
  files?: PlanFile[] | string | null
  competitors?: GivenList<Competitor>
  [field: string]: GivenValue
}

const ofKind = (files: Plan['files'], kind: string) =>
  Array.isArray(files) ? files.filter(file => file?.ref_sub_type === kind) : undefined

/** One list for each kind of file, under the kind's name. */
export const fileLists = <Kind extends string>({files}: Plan, kinds: Kind[]) =>
  Object.fromEntries(kinds.map(kind => [kind, ofKind(files, kind) ?? []])) as Record<Kind, PlanFile[]>

type ForScreens<Own, Made> = {[Name in keyof Own as Exclude<Name, keyof Made>]: Own[Name]} & Made &
  Record<string, unknown>

/** What a screen gets of a record: its own fields are there as well, some of which only the service knows. */
export const forScreens = <Own extends object, Made extends object>(own: Own, made: Made) =>
  ({...own, ...made}) as ForScreens<Own, Made>

export const formatParams2Form = <Own extends Competitor>(competitor: Own) =>
  forScreens(competitor, {
    open_date: competitor.open_date ? dayjs(competitor.open_date).format('YYYY-MM') : undefined,
    storeHead: competitor.storeHead ?? ofKind(competitor.files, 'STORE_HEAD'),
    qualification_material: competitor.qualification_material ?? ofKind(competitor.files, 'QUALIFICATION_MATERIAL'),
  })
