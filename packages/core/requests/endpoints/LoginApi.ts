import {DeviceHttp, ErpHttpForm, type RequestOptions} from '@tamo/core/requests'
import type {UserProfile} from '@tamo/core/session'
import type {
  AccountChoice,
  CodeSignIn,
  IdentityTokens,
  LegacyAccountChoice,
  PasswordReply,
  PasswordReset,
  Phone,
  PhoneCheck,
} from './types'

const to =
  <Request extends object, Data = unknown>(path: string, fixed?: RequestOptions) =>
  (request: Request, options?: RequestOptions) =>
    DeviceHttp.post<Data>(path, request, {...fixed, ...options})

const quiet = {isHiddenMsg: true}

/** The calls of signing in and of the passwords. They complete with the whole reply, refused or not. */
export const LoginApi = {
  getOnePassToken: (request: object, options?: RequestOptions) =>
    ErpHttpForm.post<IdentityTokens | null>('/idaas/idaas/oauth2/token', request, options),
  /** Code 2003: the social account has no phone yet; `msg` is then its union id. */
  socialLogin: to<{code: string; type: string}, AccountChoice | null>('/idaas/idaas/login.app.social.v2', quiet),
  loginBound: to<{phone: Phone; captcha: string; type: string; union_id: string}, AccountChoice | null>(
    '/idaas/idaas/login.bound',
  ),
  onePassLogin: to<{type: 'ALIYUN'; code: string}, AccountChoice | null>('/idaas/idaas/login.one.click'),
  getUserProfile: to<{company_id?: number | string}, UserProfile | null>('/erp-mdm/idaas.erp.user.profile'),
  getCheckCode: to('/erp-mdm/qel.erp.user.checkcode.send'),
  getLoginCode: to<{tel: string}>('/erp-mdm/qel.erp.user.logincode.send'),
  getCustomerLoginCode: to<{phone: Phone}>('/idaas/idaas/login.customer.sms.send'),
  getIdaasLoginCode: to<{phone: Phone}>('/idaas/idaas/login.sms.send'),
  getCustomerLogin: to<CodeSignIn, {auth_ticket: string} | null>('/idaas/idaas/login.customer.sms.check'),
  customerServicePhoneBind: to<{csr_phone: string}>('/erp-mdm/qel.erp.user.customerservice.phone.bind'),
  getAccountList: to<{tel: string; code: string}, LegacyAccountChoice | null>(
    '/erp-mdm/qel.erp.account.codelogin.user.find',
  ),
  getAccountInfo: to<CodeSignIn, AccountChoice | null>('/idaas/idaas/login.sms'),
  checkDevicesNum: to<{login_source: 'APP'}>('/erp-mdm/qel.account.login.num.check', quiet),
  idaasVerifyTel: to<PhoneCheck>('/idaas/idaas/login.verify.tel.v2'),
  idaasVerifyTelV1: to<PhoneCheck>('/idaas/idaas/login.verify.tel'),
  getVoiceCode: to<{tel: string}>('/erp-mdm/qel.erp.user.voicecode.send'),
  getIdaasVoiceCode: to<{phone: Phone}>('/idaas/idaas/voice.code.send'),
  verifyQrCode: to('/erp-mdm/qel.erp.user.app.qrcode.verify'),
  passLogin: to('/erp-mdm/qel.erp.user.login'),
  passwordLogin: to<
    {account: string; pwd: string; password: string; company_id: string; client_id: 'erp'; login_source: 'APP'},
    PasswordReply | null
  >('/erp-mdm/qel.erp.account.pwd.user.find'),
  getResetpwdcode: to('/erp-mdm/qel.erp.user.resetpwdcode.send'),
  getIdaasResetpwdcode: to<{phone: Phone}>('/idaas/idaas/login.sms.send'),
  getResetpwdvoicecode: to('/erp-mdm/qel.erp.user.resetpwdvoicecode.send'),
  getResetpwd: to('/erp-mdm/qel.erp.user.resetpwd.find'),
  resetpwdConfirm: to('/erp-mdm/qel.erp.user.resetpwd.confirm'),
  idaasResetpwdConfirm: to<PasswordReset>('/idaas/idaas/login.password.reset'),
  userInfoRefresh: ({companyId, userId}: {companyId?: number | string; userId?: number | string}) =>
    DeviceHttp.post<{access_token: string} | null>('/erp-mdm/iauth.erp.user.refresh', {
      login_source: 'APP',
      company_id: companyId,
      user_id: userId,
    }),
}
