import {CommonActions, type NavigationAction, StackActions} from '@react-navigation/native'
import {navigationRef} from './rootNavigation'

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(navigation: {dispatch(action: NavigationAction): void}, backRoute?: string, result?: object) {
  // Under a name that the stack doesn't know nobody would answer, and the selector would stay.
  const isOne = backRoute && navigationRef.current?.getRootState()?.routeNames.includes(backRoute) !== false
  navigation.dispatch(
    isOne && backRoute !== 'goBack' ? StackActions.popTo(backRoute, result, {merge: true}) : CommonActions.goBack(),
  )
}
