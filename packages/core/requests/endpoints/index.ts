export {Base} from './Base'
export {LoginApi} from './LoginApi'
export type {
  AccountChoice,
  AccountRecord,
  CodeSignIn,
  IdentityTokens,
  LegacyAccountChoice,
  PasswordReply,
  PasswordReset,
  Phone,
  PhoneCheck,
} from './types'
