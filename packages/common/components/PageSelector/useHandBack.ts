import {useProRoute} from '@tamo/core/hooks'
import {returnTo} from '@tamo/core/navigation'
import type {PageSelectorParams, SelectionRecord} from './types'

/** The two orders in which a selector leaves and tells its caller. */
export function useHandBack({onSelect, callBackRoute}: PageSelectorParams) {
  const page = useProRoute()
  const {navigation} = page
  function leave(to?: string) {
    const {routes, routeNames} = navigation.getState()
    const isNext = routeNames.includes(to as never) && !routes.some(({name}) => name === to)
    // `returnTo` would put a route that isn't open yet in the selector's place.
    if (isNext) navigation.navigate(to as never)
    else if (to || navigation.canGoBack()) returnTo(page, to)
  }
  // A second tap, while the screen slides away, would close its caller too.
  const once = (steps: (records: SelectionRecord[]) => void) => (records: SelectionRecord[]) => {
    if (navigation.isFocused()) steps(records)
  }
  return {
    leaveAndTell: once(records => {
      leave()
      onSelect?.(records)
    }),
    tellAndLeave: once(records => {
      onSelect?.(records)
      leave(callBackRoute)
    }),
  }
}
