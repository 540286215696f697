import {useAfterInteractions} from '@tamo/core/hooks'
import {usePages} from '@tamo/core/requests'
import type {SelectRouteParams} from '@tamo/core/selection'
import {useMemo, useState} from 'react'
import type {Row} from './listModel'
import type {Selection} from './types'

export type Rows = ReturnType<typeof useRows>

/** The list of a screen for as long as that is open. */
export function useRows({model: {name, fields, queryList}, isShown}: Selection, params: SelectRouteParams) {
  const [word, setWord] = useState('')
  const query = {...params, word}
  const pages = usePages<Row>(
    (number, options, before) => queryList(query, number, options, before),
    [name, fields(query, 0)],
    {enabled: useAfterInteractions()},
  )
  const rows = useMemo(() => (isShown ? pages.rows.filter(isShown) : pages.rows), [pages.rows, isShown])
  /** Asks anew for the same text, too. */
  const search = (text: string) => (text === word ? pages.refresh() : setWord(text))
  return {pages, rows, search}
}
