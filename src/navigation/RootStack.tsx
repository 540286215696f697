import {authModel} from '@tamo/core/session'
import {useEffect} from 'react'
import {later} from '../later'
import {ScreenStack} from './ScreenStack'
import {signedOutScreens} from './signedOutScreens'

const LOGIN_PAGE_FIRST = 100

const SignedInStack = later(() => import('./SignedInStack').then(module => module.SignedInStack))

/** Two stacks, not one with two sets of screens: no screen outlives a sign-in or a sign-out. */
export function RootStack() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)

  useEffect(() => {
    const timer = setTimeout(() => {
      SignedInStack.ready()
      import('../dialogs')
    }, LOGIN_PAGE_FIRST)
    return () => clearTimeout(timer)
  }, [])

  return isLoggedIn ? <SignedInStack /> : <ScreenStack groups={signedOutScreens} />
}
