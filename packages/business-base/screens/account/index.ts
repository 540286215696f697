export {
  NotHereYet as ForgetPassWordScreen,
  NotHereYet as LoginInfo,
  NotHereYet as ResetPasswordScreen,
} from '../not-here-yet'
