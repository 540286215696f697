import {CommonActions, type NavigationAction, StackActions} from '@react-navigation/native'

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export const returnTo = (navigation: {dispatch(action: NavigationAction): void}, backRoute?: string, result?: object) =>
  navigation.dispatch(
    !backRoute || backRoute === 'goBack'
      ? CommonActions.goBack()
      : StackActions.popTo(backRoute, result, {merge: true}),
  )
