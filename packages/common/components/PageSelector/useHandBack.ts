import {useProRoute} from '@tamo/core/hooks'
import {returnTo} from '@tamo/core/navigation'
import type {PageSelectorParams, SelectionRecord} from './types'

/** The two orders in which a selector leaves and tells its caller. */
export function useHandBack({onSelect, callBackRoute}: PageSelectorParams) {
  const {navigation} = useProRoute()
  const leave = (route?: string) => (route || navigation.canGoBack()) && returnTo(navigation, route)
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
