import {countedPage, dataOf, ErpHttp, type PageReply, type RequestOptions, useLoad, usePages} from '@tamo/core/requests'
import {recordsIn} from '@tamo/core/utilities'
import {useMemo, useState} from 'react'
import {named} from '../ProList/named'
import {matching} from './records'
import type {PageSelectorParams, SelectionRecord} from './types'

const SHORT_LIST = 1000

async function pageAt(url: string | undefined, body: object, number: number, options?: RequestOptions) {
  const reply = url ? await dataOf(ErpHttp.post<PageReply<SelectionRecord>>(url, body, options)) : []
  return countedPage(reply, number)
}

type ShortSource = {
  /** The rows until a search has brought others. */
  given?: SelectionRecord[] | null
  /** What the request holds beside page and keyword. */
  fields?: (keyword: string) => object
  fetchData?: PageSelectorParams['fetchData']
  firstText?: string
}

export type ShortList = ReturnType<typeof useShortList>

/** A list that is at hand as a whole: typing narrows what is shown, the search key asks anew. */
export function useShortList(params: PageSelectorParams, {given, fields, fetchData, firstText = ''}: ShortSource) {
  const {url} = params
  const [text, setText] = useState(firstText)
  const [submitted, setSubmitted] = useState<string>()
  const keyword = submitted ?? firstText
  const body = {page_number: 0, page_size: SHORT_LIST, keyword, ...fields?.(keyword)}
  const ownFetch = typeof fetchData === 'function' ? fetchData : undefined
  const enabled = Boolean(url || ownFetch) && (!given || submitted !== undefined)

  async function find(_: unknown, options?: RequestOptions) {
    const page = ownFetch ? countedPage((await ownFetch(body)) ?? [], 0) : await pageAt(url, body, 0, options)
    return {keyword, found: recordsIn(page.rows)}
  }
  const load = useLoad(find, {url, body}, {enabled, keep: true})

  const atHand = useMemo(() => (given ? recordsIn(given) : undefined), [given])
  const rows = load.data?.found ?? atHand
  const [most, setMost] = useState(0)
  if (rows && rows.length > most) setMost(rows.length)
  // Fewer than before: the service has searched, also in fields that the rows lack.
  const areFound = rows && rows.length < most && load.data?.keyword === text.trim()
  const shown = useMemo(() => (areFound ? rows : matching(rows ?? [], text, params)), [areFound, rows, text, params])
  return {
    /** None until the first have come. */
    rows,
    load: {...load, data: shown, loading: enabled && load.loading},
    search: {
      value: text,
      onChangeText: setText,
      onCancel: () => setText(''),
      onSubmit: (word: string) => (enabled && word === keyword ? load.again() : setSubmitted(word)),
    },
  }
}

/** A list that the service searches and hands out page by page. */
export function useLongList({url}: PageSelectorParams, fields: object) {
  async function find(body: object, number: number, options?: RequestOptions) {
    const page = await pageAt(url, {...body, ...fields, page_number: number}, number, options)
    return {...page, rows: recordsIn(page.rows).map<SelectionRecord>(named)}
  }
  const pages = usePages((number, options) => find({page_size: 100}, number, options), {url, fields})
  // While a first page is on its way, the total is that of the word before.
  const total = (pages.loading !== 'first' && pages.total) || 0
  return {pages, total, findAll: async () => (await find({page_size: total || SHORT_LIST}, 0)).rows}
}
