import {authModel} from '@tamo/core/session'
import {appState} from '@tamo/phone/app-state'
import {useEffect, useState} from 'react'
import {checkSignIn} from './signInCheck'

/** Checks the age of the sign-in at the start and on every return to the app. True once screens may be shown. */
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
    const stop = appState.listen(state => {
      if (last !== 'active' && state === 'active' && authModel.isLoggedIn) check()
      last = state
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])

  return shown
}
