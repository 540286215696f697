import {authModel} from '@tamo/core/session'
import {appState} from '@tamo/phone/app-state'
import {whichPhone} from '@tamo/phone/device'
import {systemWindows} from '@tamo/phone/system-windows'
import {useEffect, useState} from 'react'
import {checkSignIn} from './signInCheck'

/** Checks the age of the sign-in at the start and on every return but from a picker. True once screens may be shown. */
export function useSignInCheck() {
  const [shown, setShown] = useState(!authModel.isLoggedIn)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const check = () =>
      checkSignIn().then(() => {
        timer = setTimeout(() => setShown(true), 0)
      })
    if (authModel.isLoggedIn) check()
    // They may have signed out since the first frame.
    else setShown(true)

    let last = appState.current()
    let picks = false
    const stop = appState.listen(state => {
      // Android's pickers are apps of their own, and answer before the person is back at the form that they are for.
      if (last === 'active') picks = whichPhone() === 'android' && systemWindows.isOpen
      if (last !== 'active' && state === 'active' && !picks && authModel.isLoggedIn) check()
      last = state
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])

  return shown
}
