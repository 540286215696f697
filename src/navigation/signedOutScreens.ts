import type {ScreenGroup} from '@tamo/core/navigation'
import {later} from '../later'
import {AuthNavigator} from './AuthNavigator'

const account = () => import('@tamo/business-base/screens/account')

export const signedOutScreens: ScreenGroup[] = [
  {
    screenOptions: {headerShown: false},
    screens: {
      Login: AuthNavigator,
      Agreement: later(() => account().then(screens => screens.PrivacyDetail)),
      LoginInfo: later(() => account().then(screens => screens.LoginInfo)),
      ForgetPassWord: later(() => account().then(screens => screens.ForgetPassWordScreen)),
      ResetPassword: later(() => account().then(screens => screens.ResetPasswordScreen)),
      NoNetWork: later(() => import('@tamo/business-base/screens/no-network').then(screens => screens.NoNetWork)),
    },
  },
]
