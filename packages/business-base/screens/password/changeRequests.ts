/*
 * Gives two back ends the same pair of operations, sending a code and confirming a new password,
 * so that one form can be sent to either. Each maps the form to the field names its own endpoint
 * takes.
 */
import {LoginApi, resetPwd, sendChangePwdCode} from '@tamo/core/requests/endpoints'
import type {Change} from './rules'
import type {LoginInfoParams} from './screens'

export type ChangeForm = Change & {company_id: string; account: string; password: string}

type Requests = Record<'sendCode' | 'confirm', (form: ChangeForm) => Promise<unknown>>

export const throughIdaas: Requests = {
  sendCode: ({phone}) => LoginApi.getIdaasResetpwdcode.data({phone: {phone_number: phone}}),
  confirm: ({pwd, code, company_id, account, phone}) =>
    LoginApi.idaasResetpwdConfirm.data({
      password: pwd,
      captcha: code,
      company_id,
      account,
      phone: {phone_number: phone},
    }),
}

/**
 * `reset_tel` is true when the phone in the form is not the one from the route, as when the route
 * brought an account name.
 */
export const throughErp = ({token: AccessToken, tel}: LoginInfoParams): Requests => ({
  sendCode: ({account, company_id, phone}) =>
    sendChangePwdCode.data({account, company_id, source: 'APP', tel: phone, AccessToken}),
  confirm: ({account, code, company_id, newPassword, pwd, phone}) =>
    resetPwd.data({
      account,
      code,
      company_id,
      confirm_pwd: newPassword,
      pwd,
      tel: phone,
      reset_tel: phone !== tel,
      AccessToken,
    }),
})
