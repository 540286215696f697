import {type SignInItem, tokenRequest, type UserProfile} from '@tamo/core/session'
import type {Given} from '@tamo/theme/entries'
import {DeviceHttp, ErpHttp, ErpHttpForm} from '../clients'
import {endpoint} from '../endpoint'
import {tokenPath} from '../renewal'
import type {IdentityTokens} from '../types'
import type {
  AccountChoice,
  CodeSignIn,
  Id,
  LegacyAccountChoice,
  OwnAccounts,
  PasswordReply,
  PasswordReset,
  Phone,
  PhoneCheck,
} from './types'

const quiet = {isHiddenMsg: true}

/** The calls of signing in and of the passwords. */
export const LoginApi = {
  getOnePassToken: endpoint<IdentityTokens | null, Given<SignInItem>>(ErpHttpForm, tokenPath, {body: tokenRequest}),
  /** Code 2003: the social account has no phone yet; `msg` is then its union id. */
  socialLogin: endpoint<AccountChoice | null, {code: string; type: string}>(
    DeviceHttp,
    '/idaas/idaas/login.app.social.v2',
    quiet,
  ),
  loginBound: endpoint<AccountChoice | null, {phone: Phone; captcha: string; type: string; union_id: string}>(
    DeviceHttp,
    '/idaas/idaas/login.bound',
  ),
  onePassLogin: endpoint<AccountChoice | null, {type: 'ALIYUN'; code: string}>(
    DeviceHttp,
    '/idaas/idaas/login.one.click',
  ),
  getUserProfile: endpoint<UserProfile | null, {company_id?: number | string | null}>(
    DeviceHttp,
    '/erp-mdm/idaas.erp.user.profile',
  ),
  /** Every account of the signed-in person. */
  findAccounts: endpoint<OwnAccounts | null>(ErpHttp, '/idaas/idaas/login.account.find'),
  getCheckCode: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.checkcode.send'),
  getLoginCode: endpoint<unknown, {tel: string}>(DeviceHttp, '/erp-mdm/qel.erp.user.logincode.send'),
  getCustomerLoginCode: endpoint<unknown, {phone: Phone}>(DeviceHttp, '/idaas/idaas/login.customer.sms.send'),
  getIdaasLoginCode: endpoint<unknown, {phone: Phone}>(DeviceHttp, '/idaas/idaas/login.sms.send'),
  getCustomerLogin: endpoint<{auth_ticket: string} | null, CodeSignIn>(
    DeviceHttp,
    '/idaas/idaas/login.customer.sms.check',
  ),
  customerServicePhoneBind: endpoint<unknown, {csr_phone: string}>(
    DeviceHttp,
    '/erp-mdm/qel.erp.user.customerservice.phone.bind',
  ),
  getAccountList: endpoint<LegacyAccountChoice | null, {tel: string; code: string}>(
    DeviceHttp,
    '/erp-mdm/qel.erp.account.codelogin.user.find',
  ),
  getAccountInfo: endpoint<AccountChoice | null, CodeSignIn>(DeviceHttp, '/idaas/idaas/login.sms'),
  checkDevicesNum: endpoint<unknown, {login_source: 'APP'}>(DeviceHttp, '/erp-mdm/qel.account.login.num.check', quiet),
  idaasVerifyTel: endpoint<unknown, PhoneCheck>(DeviceHttp, '/idaas/idaas/login.verify.tel.v2'),
  idaasVerifyTelV1: endpoint<unknown, PhoneCheck>(DeviceHttp, '/idaas/idaas/login.verify.tel'),
  getVoiceCode: endpoint<unknown, {tel: string}>(DeviceHttp, '/erp-mdm/qel.erp.user.voicecode.send'),
  getIdaasVoiceCode: endpoint<unknown, {phone: Phone}>(DeviceHttp, '/idaas/idaas/voice.code.send'),
  verifyQrCode: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.app.qrcode.verify'),
  passLogin: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.login'),
  passwordLogin: endpoint<
    PasswordReply | null,
    {account: string; pwd: string; password: string; company_id: string; client_id: 'erp'; login_source: 'APP'}
  >(DeviceHttp, '/erp-mdm/qel.erp.account.pwd.user.find'),
  getResetpwdcode: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.resetpwdcode.send'),
  getIdaasResetpwdcode: endpoint<unknown, {phone: Phone}>(DeviceHttp, '/idaas/idaas/login.sms.send'),
  getResetpwdvoicecode: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.resetpwdvoicecode.send'),
  getResetpwd: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.resetpwd.find'),
  resetpwdConfirm: endpoint(DeviceHttp, '/erp-mdm/qel.erp.user.resetpwd.confirm'),
  idaasResetpwdConfirm: endpoint<unknown, PasswordReset>(DeviceHttp, '/idaas/idaas/login.password.reset'),
  userInfoRefresh: endpoint<{access_token: string} | null, {companyId?: Id; userId?: Id}>(
    DeviceHttp,
    '/erp-mdm/iauth.erp.user.refresh',
    {body: ({companyId, userId}) => ({login_source: 'APP', company_id: companyId, user_id: userId})},
  ),
}
