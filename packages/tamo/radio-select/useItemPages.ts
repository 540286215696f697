import {ask, Failure, type Page, usePages} from '@tamo/core/requests'
import {recordsIn} from '@tamo/core/utilities'
import {useRef, useState} from 'react'
import {loggingFailure} from '../select-sheet'

/** What a page is asked for with, beside the caller's `params`. Pages are counted from 0. */
export type RadioSelectPage = {page: number; pageSize: number; keyword: string; _timestamp?: number}

export type ItemSource<Item, Params> = {
  request?: (
    query: Params & RadioSelectPage,
  ) => Promise<{total?: number | null; data?: Item[] | null} | null | undefined>
  params?: Params
  /** `current` is where the list begins until somebody searches or refreshes. */
  pagination?: {current?: number; pageSize?: number} | null
}

const unreadableText = '没有收到列表数据，请稍后再试'

/** The pages of a caller's `request`, and the search that they answer. */
export function useItemPages<Item extends object, Params>({request, params, pagination}: ItemSource<Item, Params>) {
  const pageSize = pagination?.pageSize ?? 10
  const [{keyword, firstPage, pulled}, setStart] = useState({
    keyword: '',
    firstPage: pagination?.current ?? 0,
    pulled: false,
  })
  const stamp = useRef<{_timestamp?: number}>({})

  async function loadPage(number: number, _options: unknown, before: Page<Item>[]): Promise<Page<Item>> {
    if (number > 0) stamp.current = {_timestamp: Date.now()}
    const query = {...(params as Params), page: firstPage + number, pageSize, ...stamp.current, keyword}
    const reply = await loggingFailure(() => ask(async () => request?.(query), undefined))
    const total = Number(reply?.total) || 0
    // A page without the rows that it counts would end the list too early.
    if (!reply || typeof reply !== 'object' || (total > 0 && !Array.isArray(reply.data))) {
      console.warn('Invalid response format')
      throw new Failure(unreadableText)
    }
    const rows = recordsIn(reply.data)
    const loaded = before.reduce((sum, page) => sum + page.rows.length, rows.length)
    return {rows, total, more: rows.length > 0 && loaded < total}
  }

  // The keyword is no part of the topic: rows are filtered here too, so they may stay when a search or refresh fails.
  const pages = usePages(loadPage, [params, pageSize], {enabled: Boolean(request)})
  const loading = request ? pages.loading : undefined
  const refreshing = pulled && loading === 'first'

  function begin(keyword: string, pulled = false) {
    setStart({keyword, firstPage: 0, pulled})
    pages.refresh()
  }

  function refresh() {
    if (refreshing) return
    stamp.current = {_timestamp: Date.now()}
    begin('', true)
  }

  return {pages: {...pages, loading}, keyword, search: (text: string) => begin(text), refreshing, refresh}
}
