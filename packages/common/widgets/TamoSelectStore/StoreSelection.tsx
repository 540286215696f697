/*
 * Joins the store list with its filter panel and decides where the rows come from. `ask` makes a
 * new `Query`, and `useLoad` runs `stores` on it. The panel works on the shared filter store,
 * whose values enter a query only on opening, on "确定" and on reset.
 */
import {FilterDropDown} from '@tamo/common/components/FilterDropDown'
import {type RequestOptions, useLoad} from '@tamo/core/requests'
import {getNewStore} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {useStoreFilterStore} from '@tamo/core/stores'
import {useEffect, useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {type RowSource, rowsAt} from './params'
import {type Caller, SelectionList} from './SelectionList'
import {StoreFilters} from './StoreFilters'
import type {Row} from './ticks'

type Query = {
  keyword: string
  filters: object
  /** By "确定" of the filters, which asks the service even when none is chosen. */
  confirmed: boolean
  /** Makes a load of the same query a new one. */
  round: number
}

export const ownStores = (): Row[] => authModel.state.userInfos.query_stores ?? []

const resetFilters = () => useStoreFilterStore.getState().resetModel()

/** An operating type of 0 is a choice; an empty text or list is none. */
const chosenFilters = () =>
  Object.fromEntries(Object.entries(useStoreFilterStore.getState().getParams()).filter(([, value]) => String(value)))

export function StoreSelection({caller, source}: {caller: Caller; source: RowSource}) {
  const [filtering, setFiltering] = useState(false)
  const [query, setQuery] = useState<Query>(() => ({keyword: '', filters: chosenFilters(), confirmed: false, round: 0}))
  const ask = (keyword: string, filters = query.filters, confirmed = false) =>
    setQuery({keyword, filters, confirmed, round: query.round + 1})

  // One reason is enough. Even an empty `postParams` object counts, so a caller can pass `{}` to
  // skip the own stores.
  const asksService = ({keyword, filters, confirmed}: Query) =>
    Boolean(keyword || Object.keys(filters).length || confirmed || source.postParams)

  async function stores(asked: Query, options?: RequestOptions) {
    // Copied because `SelectionList` knows new rows by their identity: the same own stores, loaded
    // again, still arrive as new.
    if (!asksService(asked)) return [...ownStores()]
    // The later entry wins: the keyword replaces one in `postParams`, and a filter replaces both.
    const body = {...source.postParams, keyword: asked.keyword, ...asked.filters}
    return rowsAt(source.postUrl ?? getNewStore.path, body, options)
  }
  const load = useLoad(stores, query, {keep: true})

  // Runs the reset on leaving, so these filters don't reach the next user of the shared store.
  useEffect(() => resetFilters, [])

  return (
    <View style={styles.screen}>
      <SelectionList
        noun="门店"
        unit="家"
        placeholder="请输入门店名称/代码查询"
        empty={asksService(query) ? '没有找到门店' : '您名下暂无门店，可以搜索或筛选'}
        required
        caller={caller}
        load={load}
        keyword={query.keyword}
        onSearch={keyword => ask(keyword)}
        onFilter={() => {
          Keyboard.dismiss()
          setFiltering(true)
        }}
        footerHidden={filtering}
        onChange={useStoreFilterStore.setState}
      />
      <FilterDropDown
        isShow={filtering}
        setIsShow={setFiltering}
        onConfirm={() => ask(query.keyword, chosenFilters(), true)}
        onReset={() => {
          // The ticks stay, and so do their counters.
          const {total, all} = useStoreFilterStore.getState()
          // The counters have to be read before this and put back after it, as the list reports
          // them only when they change.
          resetFilters()
          useStoreFilterStore.setState({total, all})
          // `confirmed` falls back to false here, so with no keyword, filter or `postParams` left
          // the own stores return.
          ask(query.keyword, chosenFilters())
        }}
      >
        <StoreFilters />
      </FilterDropDown>
    </View>
  )
}

const styles = StyleSheet.create({screen: {flex: 1, overflow: 'hidden'}})
