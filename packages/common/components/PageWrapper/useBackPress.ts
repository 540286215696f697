import {NavigationContext} from '@react-navigation/native'
import {swallowSecondTap, useIsMeant} from '@tamo/theme/floating'
import {use, useEffect} from 'react'
import type {GestureResponderEvent} from 'react-native'

/** What the back icon of a page does. */
export function useBackPress(onBack?: (event: GestureResponderEvent) => void) {
  const navigation = use(NavigationContext)
  const isMeant = useIsMeant()

  // A remote application may have a navigator of its own, of whose screens the root stack hears nothing.
  useEffect(() => navigation?.addListener('focus', swallowSecondTap), [navigation])

  return (event: GestureResponderEvent) => {
    if (!isMeant(event)) return
    if (onBack) onBack(event)
    else if (navigation?.canGoBack()) navigation.goBack()
  }
}
