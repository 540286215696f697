import {countedPage, type Page, type PageReply, type RequestOptions} from '@tamo/core/requests'
import type {SelectRouteParams} from '@tamo/core/selection'

/** A record of any of the lists, with whatever else its service tells of it. */
export type Row = {
  id?: number | string
  item_id?: number | string
  name?: string
  code?: string
  [field: string]: unknown
}

/** The parameters of the screen, and the text that is searched there. */
export type Query = SelectRouteParams & {word: string}

type ListModelParts = {
  /** What the request for page `number`, from 0, holds. */
  fields(query: Query, number: number): object
  ask(fields: object, options: RequestOptions | undefined, query: Query): Promise<unknown>
  /** None: the first reply is the whole list. */
  pageSize?: number
  /** What the screens show and hand back of a record. */
  shaped?(row: Row): Row
}

/** The services have four forms for a list: itself, `content`, `list`, and any of them once more under `data`. */
function listIn(reply: unknown): PageReply<Row> {
  const {data = reply} = (reply ?? {}) as {data?: unknown}
  if (Array.isArray(data)) return data
  const {list: content, total: total_elements, ...page} = (data ?? {}) as {list?: Row[]; total?: number}
  return {content, total_elements, ...page}
}

/** One kind of list that people pick from. */
export function listModel(name: string, parts: ListModelParts) {
  const {fields, ask, pageSize = Number.POSITIVE_INFINITY, shaped = row => row} = parts

  async function queryList(query: Query, number = 0, options?: RequestOptions, before: Page<Row>[] = []) {
    const page = countedPage(listIn(await ask(fields(query, number), options, query)), number)
    const rows = page.rows.map(shaped)
    const {total} = page
    const isCounted = total !== undefined
    // A service that counts nothing may page nothing either, and answer with the same rows again.
    const known = new Set(isCounted ? [] : before.flatMap(page => page.rows.map(row => JSON.stringify(row))))
    const fresh = known.size ? rows.filter(row => !known.has(JSON.stringify(row))) : rows
    const more = fresh.length > 0 && (isCounted ? (number + 1) * pageSize < total : rows.length >= pageSize)
    return {rows: fresh, total, more}
  }

  return {name, fields, queryList}
}

export type ListModel = ReturnType<typeof listModel>
