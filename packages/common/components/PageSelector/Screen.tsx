/*
 * Chooses one of six selectors from the route's parameters and draws it. The parameters go through
 * `readParams` first, and both the choice and the selector work with its result.
 */
import {useMutiPageAction, useOpening, useProRoute} from '@tamo/core/hooks'
import {readParams} from '@tamo/core/utilities'
import {useEffect} from 'react'
import {SingleCustomDataListPageSelector} from './custom'
import {FewDataListSelector, HugeDataListSelector} from './several'
import {LookSelector, SingleFewDataListPageSelector, SingleHugeDataListPageSelector} from './single'
import type {PageSelectorParams} from './types'

function selectorFor({mode, multiple, singleLook, look}: PageSelectorParams) {
  if (mode === 'large') return multiple ? HugeDataListSelector : SingleHugeDataListPageSelector
  if (mode === 'small' && !multiple)
    return singleLook ? SingleCustomDataListPageSelector : SingleFewDataListPageSelector
  // Reached by "small" with `multiple`, and by a mode that is neither "large" nor "small". `look`
  // has no say in the cases above.
  return look ? LookSelector : FewDataListSelector
}

export function Screen() {
  const {route} = useProRoute<PageSelectorParams>()
  const params = readParams(route.params, {
    texts: ['title', 'url', 'placeholder', 'confirmButton', 'keyword'],
    lists: ['lists'],
  })
  const {reset} = useMutiPageAction()
  // `reset` is handed over as the cleanup, so it runs when the screen unmounts, not when it opens.
  useEffect(() => reset, [])
  // Used as the key below: a new value remounts the selector, so its picks and search text start
  // afresh.
  const opening = useOpening(route.params)

  if (!params.mode) return null
  const Selector = selectorFor(params)
  return <Selector key={opening} params={params} />
}
