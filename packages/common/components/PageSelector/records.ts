import {recordsIn, textIn} from '@tamo/core/utilities'
import type {PageSelectorParams, SelectionRecord} from './types'

/** As a text, since a form may keep as a text what the service sends as a number. "": the record has none. */
export const keyOf = (record: SelectionRecord, {formater}: PageSelectorParams) =>
  textIn(record[formater?.uniqKey || 'id'])

export const labelOf = (record: SelectionRecord, {formater}: PageSelectorParams) =>
  textIn(record[formater?.labelKey || 'label'])

export const earlierPicks = ({selectedList}: PageSelectorParams) => recordsIn(selectedList || [])

export function matching(records: SelectionRecord[], text: string, params: PageSelectorParams) {
  if (!text) return records
  // Otherwise the customer whom the service has found by number would be hidden here.
  const phoneOf = (record: SelectionRecord) => (params.client ? textIn(record.phone) : '')
  return records.filter(record =>
    [labelOf(record, params), keyOf(record, params), phoneOf(record)].some(field => field.includes(text)),
  )
}
