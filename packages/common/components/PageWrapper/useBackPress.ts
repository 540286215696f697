import {NavigationContext} from '@react-navigation/native'
import {on} from '@tamo/phone/events'
import {swallowSecondTap, useIsInView} from '@tamo/theme/floating'
import {use, useEffect, useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'

const ENTER = 66

/** A screen reader's press looks like that of a key, but comes without one. */
const KEY_PRESSES_WITHIN = 2000

/**
 * A handheld's scanner ends its code with the Enter key, which presses a focused back icon. Such a press has no place on
 * the screen and is left out.
 */
export function useBackPress(onBack?: (event: GestureResponderEvent) => void) {
  const navigation = use(NavigationContext)
  const isInView = useIsInView()
  const enteredAt = useRef(0)

  // A remote application may have a navigator of its own, of whose screens the root stack hears nothing.
  useEffect(() => navigation?.addListener('focus', swallowSecondTap), [navigation])

  useEffect(
    () =>
      on('keyboardEvent', event => {
        enteredAt.current = event?.keyCode === ENTER ? Date.now() : 0
      }),
    [],
  )

  return (event: GestureResponderEvent) => {
    const isTouch = event?.nativeEvent?.pageX !== undefined
    if (isTouch) enteredAt.current = 0
    if (Date.now() - enteredAt.current < KEY_PRESSES_WITHIN || !isInView()) return
    if (onBack) onBack(event)
    else if (navigation?.canGoBack()) navigation.goBack()
  }
}
