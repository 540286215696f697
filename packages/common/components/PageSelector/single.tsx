/*
 * Three plain lists of labels. Two hand back the tapped record at once, one from a short list and
 * one from a list in pages; they share the row made by `usePickingRow`. The third shows the
 * earlier picks and its rows react to no tap.
 */
import {useMemo, useState} from 'react'
import {SingleListItem} from '../ListItem/SingleListItem'
import {SafeBottom} from '../SafeBottom'
import {earlierPicks, keyOf, labelOf} from './records'
import {inCard, type Place, SelectorPage} from './SelectorPage'
import {useLongList, useShortList} from './sources'
import type {PageSelectorParams, SelectionRecord, SelectorProps} from './types'
import {useHandBack} from './useHandBack'

/**
 * Leaves before it tells the caller. A record without a key hands back an empty list instead of
 * itself.
 */
function usePickingRow(params: PageSelectorParams) {
  const {leaveAndTell} = useHandBack(params)
  return (record: SelectionRecord, place: Place) => (
    <SingleListItem
      label={labelOf(record, params)}
      style={inCard(place)}
      onChange={() => leaveAndTell(keyOf(record, params) ? [record] : [])}
    />
  )
}

export function SingleFewDataListPageSelector({params}: SelectorProps) {
  const {title, lists, argument, extraParams} = params
  // With `lists` given, no request goes out until a search is submitted; without it, the first one
  // goes out at once if there is a `url`.
  const short = useShortList(params, {given: lists, fields: () => ({...argument, ...extraParams})})
  const row = usePickingRow(params)
  return <SelectorPage title={title} search={short.search} list={{short}} row={row} />
}

export function SingleHugeDataListPageSelector({params}: SelectorProps) {
  const {title, argument, extraParams} = params
  // `text` follows the typing, `keyword` is what was last searched: letters alone send nothing.
  const [text, setText] = useState('')
  const [keyword, setKeyword] = useState('')
  const {pages} = useLongList(params, {keyword, ...argument, ...extraParams})
  const row = usePickingRow(params)

  function search(word: string) {
    setText(word)
    // Setting the same keyword again would change no state and so ask for nothing; a repeated
    // search has to refresh.
    if (word === keyword) pages.refresh()
    else setKeyword(word)
  }

  return (
    <SelectorPage
      title={title}
      search={{value: text, onChangeText: setText, onSubmit: search, onCancel: () => search('')}}
      list={{long: pages}}
      row={row}
    />
  )
}

export function LookSelector({params}: SelectorProps) {
  // Kept stable because `useShortList` works out its rows anew whenever `given` is another array.
  const given = useMemo(() => earlierPicks(params), [params])
  const short = useShortList(params, {given})
  return (
    <SelectorPage
      title={params.title}
      search={params.hideSearch === false ? short.search : undefined}
      list={{short}}
      row={(record, place) => <SingleListItem label={labelOf(record, params)} style={inCard(place)} />}
      footer={<SafeBottom />}
    />
  )
}
