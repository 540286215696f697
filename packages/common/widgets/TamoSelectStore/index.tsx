import {useOpening, useProRoute} from '@tamo/core/hooks'
import {type RequestOptions, useLoad} from '@tamo/core/requests'
import {findStoreAreas, findStoreLabels} from '@tamo/core/requests/endpoints'
import {hostStore} from '@tamo/core/stores'
import {readParams} from '@tamo/core/utilities'
import {useMemo, useState} from 'react'
import {callerOf, rowsAt, type StoreIdsParams, type StoreSelectParams} from './params'
import {SelectionList} from './SelectionList'
import {ownStores, StoreSelection} from './StoreSelection'
import {keyOf} from './ticks'

export type {StoreIdsParams, StoreSelectParams}

/** Writes the chosen stores into its caller's model. */
export function TamoSelectStore() {
  const {route} = useProRoute<StoreSelectParams>()
  const params = route.params ?? ({} as StoreSelectParams)
  return <StoreSelection key={useOpening(route.params)} caller={callerOf(params)} source={params} />
}
TamoSelectStore.displayName = 'TamoSelectStore'

/** For callers that keep only ids, and take the answer by `onSelect`. `fromService`: not the own stores at first. */
export function SelectStoreByIds({fromService}: {fromService?: boolean}) {
  const {route} = useProRoute<StoreIdsParams>()
  const {storeIds, isMultiple = true, onSelect, ...source} = readParams(route.params, {lists: ['storeIds']})
  const {picks, unknown} = useMemo(() => {
    const known = new Map([...hostStore.getState().storeList, ...ownStores()].map(store => [keyOf(store), store]))
    const bare = (storeIds ?? []).map(id => ({id}))
    return {picks: bare.map(row => known.get(keyOf(row)) ?? row), unknown: bare.some(row => !known.has(keyOf(row)))}
  }, [route.params])
  return (
    <StoreSelection
      key={useOpening(route.params)}
      caller={{picks, isMultiple, take: list => onSelect?.({list, ids: list.map(({id}) => id)})}}
      // Only the service has the names of other stores, and the caller needs them back.
      source={unknown || fromService ? {...source, postParams: source.postParams ?? {}} : source}
    />
  )
}

/** Areas and labels open above the stores, so they leave the filter store alone. Choosing none lifts the filter. */
function GroupSelection({noun, path}: {noun: string; path: string}) {
  const {route} = useProRoute<StoreSelectParams>()
  const params = route.params ?? ({} as StoreSelectParams)
  const [keyword, setKeyword] = useState('')
  const groups = (body: object, options?: RequestOptions) => rowsAt(params.postUrl ?? path, body, options)
  const load = useLoad(groups, {...params.postParams, keyword}, {keep: true})
  return (
    <SelectionList
      key={useOpening(route.params)}
      noun={noun}
      unit="个"
      placeholder={`请输入${noun}名称查询`}
      empty={`没有找到${noun}`}
      caller={callerOf(params)}
      load={load}
      keyword={keyword}
      onSearch={setKeyword}
    />
  )
}

export const SelectStoreArea = () => <GroupSelection noun="区域" path={findStoreAreas.path} />
export const SelectStoreLabel = () => <GroupSelection noun="标签" path={findStoreLabels.path} />
