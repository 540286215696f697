import type {GivenRecord} from '@tamo/theme/entries'
import {Failure} from './failures'

/** What a paged list asks its service for. Pages are counted from 0. */
export type PageQuery = {page_number: number; page_size?: number; [field: string]: unknown}

/** What a list asks with; the other fields are its `params`. */
export type ListQuery = {page_number: number; page_size: number} & GivenRecord

export type PageResult<Row> = {
  content?: Row[] | null
  total_elements?: number
  total_pages?: number
  has_more?: boolean
}

export type OldPageResult<Row> = {list?: Row[] | null; total?: number}

/** A service that doesn't page answers with the rows themselves. */
export type PageReply<Row> = PageResult<Row> | Row[] | null | undefined

type GivenRows<Row> = (Row | null | undefined)[] | null | undefined
type Figure = number | string | null

/** A `PageReply` as services write it: null for none, and figures also as texts. */
export type GivenPage<Row> =
  {content?: GivenRows<Row>; total_elements?: Figure; total_pages?: Figure; has_more?: boolean | null} | GivenRows<Row>

/** One page, whatever form its reply had. */
export type Page<Row> = {
  rows: Row[]
  /** Whether another page follows. */
  more: boolean
  /** Rows and pages of the whole query, where the service tells them. */
  total?: number
  count?: number
}

const unreadableText = '没有收到列表数据，请稍后再试'

function figure(value?: Figure) {
  const number = Number.parseFloat(String(value))
  return Number.isFinite(number) ? number : undefined
}

/** Only an empty list, or a total or page count of 0, says that nothing was found. */
function rowsOf<Row>(list: GivenRows<Row>, total?: number): Row[] {
  if (Array.isArray(list)) return list.filter(row => row !== null && row !== undefined)
  if (total === 0) return []
  throw new Failure(unreadableText)
}

/** Page `number` of as many as the reply counts; one that counts none is the whole list. */
export function countedPage<Row>(reply: GivenPage<Row>, number: number): Page<Row> {
  if (Array.isArray(reply)) return {rows: rowsOf(reply), more: false}
  const total = figure(reply?.total_elements)
  const count = figure(reply?.total_pages)
  return {rows: rowsOf(reply?.content, total ?? count), more: number + 1 < (count ?? 0), total, count}
}

/** As `countedPage`, but pages that aren't counted go on up to the total or, without one, up to an empty page. */
export function openPage<Row>(reply: GivenPage<Row>, number: number, size: number): Page<Row> {
  const page = countedPage(reply, number)
  if (Array.isArray(reply) || page.count !== undefined) return page
  return {...page, more: page.rows.length > 0 && (number + 1) * size < (page.total ?? Number.POSITIVE_INFINITY)}
}

export const oldPage = <Row>(
  reply: {list?: GivenRows<Row>; total?: Figure} | null | undefined,
  number: number,
  size: number,
) => openPage({content: reply?.list, total_elements: reply?.total}, number, size)

export const hasMore = (reply: unknown) => Boolean((reply as PageResult<unknown> | null)?.has_more)
