import {dayjs} from '@tamo/core/dates'
import type {GivenList, GivenRecord, GivenValue} from '@tamo/theme/entries'

type PlanFile = {ref_sub_type?: string | null}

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
export const fileLists = ({files}: Plan, kinds: string[]) =>
  Object.fromEntries(kinds.map(kind => [kind, ofKind(files, kind) ?? []]))

/** What a screen gets of a record: its own fields are there as well, which only the service knows. */
export const forScreens = <Formatted extends object>(record: Formatted): Formatted & GivenRecord => record

export const formatParams2Form = (competitor: Competitor) =>
  forScreens({
    ...competitor,
    open_date: competitor.open_date ? dayjs(competitor.open_date).format('YYYY-MM') : undefined,
    storeHead: competitor.storeHead ?? ofKind(competitor.files, 'STORE_HEAD'),
    qualification_material: competitor.qualification_material ?? ofKind(competitor.files, 'QUALIFICATION_MATERIAL'),
  })
