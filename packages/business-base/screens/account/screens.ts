/*
 * Registers three signed-out routes over one lazily imported module. Route and export names differ
 * for two of them: `ForgetPassWord` shows `ForgetPassWordScreen`, and `ResetPassword` shows
 * `ResetPasswordScreen`.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    LoginInfo: {company_id: string; account: string; password: string; tel: string; token: string; type?: 'idaas'}
    ForgetPassWord: undefined
    ResetPassword: undefined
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
