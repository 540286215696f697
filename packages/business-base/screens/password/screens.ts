import {type Feature, screensOf} from '@tamo/core/navigation'
import type {AccountChoice} from '@tamo/core/requests/endpoints'

export type LoginInfoParams = {
  /** The account's phone number; some sign-ins hand over the account's name here. */
  tel?: string
  /** Of the refused sign-in. */
  token?: string
  /** "idaas": the identity service sets the password; otherwise the ERP back end does. */
  type?: string
  company_id?: string
  account?: string
  password?: string
}

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    LoginInfo: LoginInfoParams | undefined
    ForgetPassWord: undefined
    ResetPassword: {data?: AccountChoice; tel?: string; captcha?: string} | undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedOut: {
    LoginInfo: screen('LoginInfo'),
    ForgetPassWord: screen('ForgetPassWordScreen'),
    ResetPassword: screen('ResetPasswordScreen'),
  },
} satisfies Feature
