/*
 * Lets the user tick several records, from a short list or from one that comes in pages. Both
 * selectors keep their ticks in a store outside React's state: rows and bar subscribe to it, so a
 * tick redraws neither the page nor the other rows. Searching changes the rows but not the store,
 * and ticks therefore outlast a search. On confirming, the short selector tells the caller before
 * it leaves, the long one after.
 */
import {useProRoute} from '@tamo/core/hooks'
import {useSend} from '@tamo/core/requests'
import {textIn} from '@tamo/core/utilities'
import {type ComponentProps, useState} from 'react'
import {StyleSheet} from 'react-native'
import {useStore} from 'zustand'
import {SelectionBar} from '../../blocks/SelectionBar'
import {CheckRow, type CheckRowProps, TagType} from '../ListItem/CheckRow'
import {nameOrPhone} from '../SearchList/searching'
import {earlierPicks, keyOf, labelOf} from './records'
import {inCard, type Place, SelectorPage} from './SelectorPage'
import {createSelection, type Selection} from './selection'
import {useLongList, useShortList} from './sources'
import type {PageSelectorParams, SelectionRecord, SelectorProps} from './types'
import {useHandBack} from './useHandBack'

/**
 * A `user_type` that isn't listed gives undefined, and the row gets no tag.
 */
const userTags = new Map<unknown, CheckRowProps['tag']>([
  ['CLIENT', {tagLable: '批发', tagType: TagType.RED}],
  ['SUPPLIER', {tagLable: '供应', tagType: TagType.GREEN}],
  ['USER', {tagLable: '门店', tagType: TagType.BLUE}],
])

/**
 * The initializer runs once per mount, so later parameters don't touch the ticks. Without
 * `multiple` the earlier picks are ignored.
 */
const useSelection = (params: PageSelectorParams) =>
  useState(() => createSelection(params.multiple ? earlierPicks(params) : [], record => keyOf(record, params)))[0]

type RowProps = CheckRowProps & SelectorProps & {selection: Selection; record: SelectionRecord; place: Place}

function Row({params, selection, record, place, ...look}: RowProps) {
  // Selects a boolean, not the map: the map is replaced at each tick, and every row would redraw
  // with it.
  const checked = useStore(selection.store, ({picks}) => picks.has(keyOf(record, params)))
  return (
    <CheckRow
      {...look}
      checked={checked}
      label={labelOf(record, params)}
      style={[inCard(place), styles.unlined]}
      style_r={[styles.inside, place.last && styles.unlined]}
      onChange={next => selection.tick(record, next)}
    />
  )
}

type BarProps = ComponentProps<typeof SelectionBar> & {
  selection: Selection
  /** So many picks tick "全选". */
  whole?: number
  /**
   * Asks for the number of picks on the bar.
   */
  counted?: boolean
}

function Bar({selection, whole, counted, ...bar}: BarProps) {
  // Compares numbers, not records: 3 picks tick the box when `whole` is 3. An undefined `whole`
  // equals no size, so the box stays empty.
  const all = useStore(selection.store, ({picks}) => picks.size === whole)
  // Without `counted` this stays undefined, which spares the bar a redraw at each tick.
  const count = useStore(selection.store, ({picks}) => (counted ? picks.size : undefined))
  return <SelectionBar {...bar} all={all} count={count} />
}

export function FewDataListSelector({params}: SelectorProps) {
  const {title, onBack, lists, extraParams, placeholder, hideSearch, isReset, client, showTag} = params
  const {navigation, route} = useProRoute()
  const {tellAndLeave} = useHandBack(params)
  const selection = useSelection(params)
  // `extraParams` is spread last and wins over the fields made from the search text.
  const short = useShortList(params, {given: lists, fields: text => ({...nameOrPhone(text, client), ...extraParams})})
  const {rows = [], load} = short

  // Going back takes this route out of the stack, so the ticks stay while the page slides away. If
  // the route remains, as when `callBackRoute` opens a further screen, the ticks are cleared for
  // the next visit.
  function confirm() {
    tellAndLeave(selection.records())
    // A page that slides away keeps its ticks in sight.
    if (navigation.getState().routes.some(({key}) => key === route.key)) selection.clear()
  }

  // Until first rows have come, `whole` is undefined while loading or after a failure; otherwise 0
  // picks would equal 0 rows and tick the box. `onAll` takes all rows, also those that the typed
  // text hides.
  return (
    <SelectorPage
      title={title}
      onBack={onBack}
      search={hideSearch ? undefined : {...short.search, placeholder}}
      list={{short}}
      row={(record, place) => (
        <Row
          {...{params, selection, record, place}}
          desc={textIn(record.description)}
          client={client ? record : undefined}
          tag={showTag ? userTags.get(record.user_type) : undefined}
        />
      )}
      footer={
        <Bar
          selection={selection}
          whole={!short.rows && (load.loading || load.failed) ? undefined : rows.length}
          counted={showTag}
          onAll={() => selection.tickAll(rows)}
          onReset={isReset ? selection.clear : undefined}
          onConfirm={confirm}
        />
      }
    />
  )
}

export function HugeDataListSelector({params}: SelectorProps) {
  const {title, extraParams, fontStyle, showAll} = params
  const {leaveAndTell} = useHandBack(params)
  const selection = useSelection(params)
  const [keyword, setKeyword] = useState('')
  // The keyword changes with each letter typed, and the list's request fields with it.
  const {pages, total, findAll} = useLongList(params, {keyword, ...extraParams})
  // Loaded pages may be a part of the whole, so all records are fetched first. With a total of
  // 250, one request asks for 250; if 250 are ticked already, the ticks are cleared instead.
  const tickAll = useSend(async () => selection.tickAll(await findAll()))
  // A total of 0, also while a first page loads, becomes undefined and leaves the box empty.
  return (
    <SelectorPage
      title={title}
      search={{value: keyword, onChangeText: setKeyword, onCancel: () => setKeyword(''), inputStyles: fontStyle}}
      list={{long: pages}}
      row={(record, place) => <Row {...{params, selection, record, place}} labelStyle={fontStyle} />}
      busy={tickAll.sending}
      footer={
        <Bar
          selection={selection}
          whole={total || undefined}
          allStyle={fontStyle}
          busy={tickAll.sending}
          onAll={showAll ? undefined : tickAll.send}
          onConfirm={() => leaveAndTell(selection.records())}
        />
      }
    />
  )
}

const styles = StyleSheet.create({unlined: {borderBottomWidth: 0}, inside: {marginBottom: 0}})
