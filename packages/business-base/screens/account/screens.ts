import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Agreement: undefined
    LoginInfo: {company_id: string; account: string; password: string; tel: string; token: string; type?: 'idaas'}
    ForgetPassWord: undefined
    ResetPassword: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedOut: {
    Agreement: screen('PrivacyDetail'),
    LoginInfo: screen('LoginInfo'),
    ForgetPassWord: screen('ForgetPassWordScreen'),
    ResetPassword: screen('ResetPasswordScreen'),
  },
  signedIn: {Agreement: screen('PrivacyDetail')},
} satisfies Feature
