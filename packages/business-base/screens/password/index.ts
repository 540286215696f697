export {ForgetPassWordScreen} from './ForgetPassWordScreen'
export {LoginInfo} from './LoginInfo'
export {ResetPasswordScreen} from './ResetPasswordScreen'
