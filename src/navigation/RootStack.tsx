import {authModel} from '@tamo/core/session'
import {useEffect} from 'react'
import {later} from '../later'
import {StartScreen} from '../start/StartScreen'
import {ScreenStack} from './ScreenStack'
import {signedOutScreens} from './signedOutScreens'

const LOGIN_PAGE_FIRST = 100

const SignedInStack = later(() => import('./SignedInStack').then(module => module.SignedInStack), StartScreen)

/** Two stacks, not one with two sets of screens: no screen outlives a sign-in or a sign-out. */
export function RootStack() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)

  useEffect(() => {
    // What fails here is fetched again when it is needed.
    const prepare = () => Promise.allSettled([SignedInStack.ready(), import('../dialogs')])
    const timer = setTimeout(prepare, LOGIN_PAGE_FIRST)
    return () => clearTimeout(timer)
  }, [])

  return isLoggedIn ? <SignedInStack /> : <ScreenStack groups={signedOutScreens} />
}
