import {on} from '@tamo/phone/events'
import {useEffect, useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'
import {useIsInView} from './inView'

const ENTER = 66

/** A screen reader's press looks like that of a key, but comes without one. */
const KEY_PRESSES_WITHIN = 2000

/**
 * Gives the question whether a press on a back icon is meant to leave the page: its screen is in view, and it was no
 * scanner's. That ends its code with the Enter key, which presses a focused icon, and has no place on the screen.
 */
export function useIsMeant() {
  const isInView = useIsInView()
  const enteredAt = useRef(0)

  useEffect(
    () =>
      on('keyboardEvent', event => {
        enteredAt.current = event?.keyCode === ENTER ? Date.now() : 0
      }),
    [],
  )

  return (event?: GestureResponderEvent) => {
    const isTouch = event?.nativeEvent?.pageX !== undefined
    if (isTouch) enteredAt.current = 0
    return Date.now() - enteredAt.current >= KEY_PRESSES_WITHIN && isInView()
  }
}
