/*
 * Lists the screens for somebody who is not signed in. The sign-in itself is imported at once,
 * while the other screens are wrapped in `later` with an import of their own.
 */
import type {ScreenGroup} from '@tamo/core/navigation'
import {later} from '../later'
import {StartScreen} from '../start/StartScreen'
import {AuthNavigator} from './AuthNavigator'

/**
 * The name is checked against the module's exports by type alone, which does not load the module.
 */
const account = (name: keyof typeof import('@tamo/business-base/screens/account')) =>
  later(() => import('@tamo/business-base/screens/account').then(screens => screens[name]), StartScreen)

export const signedOutScreens: ScreenGroup[] = [
  {
    screenOptions: {headerShown: false},
    screens: {
      Login: AuthNavigator,
      Agreement: account('PrivacyDetail'),
      LoginInfo: account('LoginInfo'),
      ForgetPassWord: account('ForgetPassWordScreen'),
      ResetPassword: account('ResetPasswordScreen'),
      NoNetWork: later(
        () => import('@tamo/business-base/screens/no-network').then(screens => screens.NoNetWork),
        StartScreen,
      ),
    },
  },
]
