import {
  type GivenPage,
  hasMore,
  type OldPageResult,
  oldPage,
  openPage,
  type Page,
  type PageQuery,
} from '@tamo/core/requests'

export type ListReply<Row> = GivenPage<Row> | {list?: Row[] | null; total?: number | string | null}

/** How a list's service pages. */
export type Paging = {
  /** False: the first reply is the whole list. */
  isPage?: boolean
  /** Asked by `pageNum` and `pageSize`, it answers with `list` and `total`. */
  isOld?: boolean
  /** `has_more` decides in the place of the page count. */
  isNewApi?: boolean
  /** `has_more` has to agree with the page count. */
  needHasMoreLimit?: boolean
}

const pageSize = 20

export const queryFor = (number: number, params: object | null | undefined, {isOld}: Paging): PageQuery => ({
  ...(isOld ? {pageNum: number, pageSize} : {page_size: pageSize}),
  ...params,
  page_number: number,
})

export function pageOf<Row>(reply: ListReply<Row>, query: PageQuery, paging: Paging): Page<Row> {
  const {isPage = true, isOld, isNewApi, needHasMoreLimit} = paging
  const page = isOld
    ? oldPage(reply as OldPageResult<Row>, query.page_number, Number(query.pageSize))
    : openPage(reply as GivenPage<Row>, query.page_number, Number(query.page_size))
  if (!isPage) return {...page, more: false}
  if (page.total === 0) return {...page, rows: [], more: false}
  if (isNewApi) return {...page, more: page.rows.length > 0 && hasMore(reply)}
  return needHasMoreLimit ? {...page, more: page.more && hasMore(reply)} : page
}
