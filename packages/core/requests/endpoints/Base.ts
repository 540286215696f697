import type {LegacyUserInfo, UserProfile} from '@tamo/core/session'
import {ErpHttp, legacy} from '../clients'
import {endpoint, payloadOnly} from '../endpoint'

type Person = UserProfile | null

export const legacyUserInfo = endpoint<LegacyUserInfo | null>(legacy, '/login/info', {zeroAsText: true})

/** The sign-in before the identity service. What goes to "/login/" is answered by the legacy back end. */
export const Base = {
  userLogin: endpoint(legacy, '/login/login'),
  userLogins: endpoint<Person>(ErpHttp, '/erp-mdm/qel.erp.user.app.login'),
  sendMessage: payloadOnly(endpoint<unknown, {account: string}>(legacy, '/login/SendSMS')),
  getUserInfo: payloadOnly(legacyUserInfo),
  cardLogin: endpoint<Person>(ErpHttp, '/erp-mdm/qel.erp.user.account.app.login', {timeout: 15_000, isHiddenMsg: true}),
  tempLogin: endpoint<Person>(ErpHttp, '/erp-mdm/qel.erp.user.temp.login'),
  refreshLoginToken: payloadOnly(endpoint(legacy, '/login/refresh')),
}
