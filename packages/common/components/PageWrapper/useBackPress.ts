import {NavigationContext} from '@react-navigation/native'
import {on} from '@tamo/phone/events'
import {swallowSecondTap, useIsInView} from '@tamo/theme/floating'
import {use, useEffect, useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'

const ENTER = 66

/**
 * A handheld's scanner ends its code with the Enter key, which presses a focused back icon. Such a press has no touch
 * in it and is left out.
 */
export function useBackPress(onBack?: (event: GestureResponderEvent) => void) {
  const navigation = use(NavigationContext)
  const isInView = useIsInView()
  const lastKey = useRef<number | undefined>(0)

  // A remote application may have a navigator of its own, of whose screens the root stack hears nothing.
  useEffect(() => navigation?.addListener('focus', swallowSecondTap), [navigation])

  useEffect(
    () =>
      on('keyboardEvent', event => {
        lastKey.current = event?.keyCode
      }),
    [],
  )

  return (event: GestureResponderEvent) => {
    const isTouch = Object.keys(event?.nativeEvent ?? {}).length > 0
    if (isTouch) lastKey.current = 0
    if (lastKey.current === ENTER || !isInView()) return
    if (onBack) onBack(event)
    else if (navigation?.canGoBack()) navigation.goBack()
  }
}
