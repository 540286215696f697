import {CommonActions, type NavigationAction, StackActions} from '@react-navigation/native'
import {floating} from '@tamo/theme/floating'
import {StyleSheet, View} from 'react-native'

const DOUBLE_TAP = 300

/**
 * Leaves a selector for the screen that opened it; without a name, or with "goBack", that is the one beneath.
 * `navigate` would open a second copy of the caller, and without `merge` it would lose its own parameters.
 */
export function returnTo(navigation: {dispatch(action: NavigationAction): void}, backRoute?: string, result?: object) {
  // The second tap of a double one would press what the caller has in that place, such as its "提交".
  floating.show(<View collapsable={false} style={StyleSheet.absoluteFill} />, {layer: 'loading', duration: DOUBLE_TAP})
  navigation.dispatch(
    !backRoute || backRoute === 'goBack'
      ? CommonActions.goBack()
      : StackActions.popTo(backRoute, result, {merge: true}),
  )
}
