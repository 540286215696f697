import {later, ScreenOnItsWay} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {PagesUnderCamera} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {homeTabs} from './features'
import {ScreenStack} from './ScreenStack'
import {screensIn} from './screensIn'

const LOGIN_PAGE_FIRST = 100

const SignedInStack = later(() => import('./SignedInStack').then(module => module.SignedInStack), ScreenOnItsWay)

const signedOutScreens = [screensIn('signedOut')]

/** Two stacks, not one with two sets of screens: no screen outlives a sign-in or a sign-out. */
export function RootStack() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  const onTheWayIn = authModel.use(state => state.isLoading || state.isLoggedIn)

  useEffect(() => {
    // Until they are there, the system's own dialogs stand in.
    const timer = setTimeout(() => import('../dialogs').catch(() => {}), LOGIN_PAGE_FIRST)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    // What fails here is fetched again when it is drawn.
    if (onTheWayIn) Promise.allSettled([SignedInStack.ready(), homeTabs.signedIn.Home.ready()])
  }, [onTheWayIn])

  return (
    <PagesUnderCamera>
      {isLoggedIn ? <SignedInStack /> : <ScreenStack first="Login" groups={signedOutScreens} />}
    </PagesUnderCamera>
  )
}
