import {whichPhone} from '@tamo/phone/device'
import {useEffectEvent, useLayoutEffect} from 'react'
import {TextInput} from 'react-native'
import {useIsInView} from './inView'

/**
 * For what opens over a page: an iPhone's keyboard stays when a button is pressed, and would cover it. Android's windows
 * end at theirs.
 */
export function useKeyboardAway(open?: boolean) {
  const isInView = useIsInView()
  // Known before a field with `autoFocus` opens with it, which keeps the cursor.
  const field = TextInput.State.currentlyFocusedInput()
  const leaveField = useEffectEvent(() => {
    if (whichPhone() === 'ios' && isInView()) field?.blur()
  })
  // Owners also open by a record, which may change while somebody writes.
  const isOpen = Boolean(open)
  useLayoutEffect(() => {
    if (isOpen) leaveField()
  }, [isOpen])
}
