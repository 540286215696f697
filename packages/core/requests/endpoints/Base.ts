import {type ApiEnvelope, ErpHttp, TAMOHttp} from '@tamo/core/requests'
import type {LegacyUserInfo, UserProfile} from '@tamo/core/session'

const signIn = (path: string, request: object, options = {}) =>
  ErpHttp.post<UserProfile | null>(`/erp-mdm/${path}`, request, options)

/** The sign-in before the identity service. What goes to "/login/" is answered by the legacy back end. */
export const Base = {
  userLogin: (request: object) => TAMOHttp.post<ApiEnvelope>('/login/login', request),
  userLogins: (request: object) => signIn('qel.erp.user.app.login', request),
  sendMessage: (request: {account: string}) => TAMOHttp.post('/login/SendSMS', request),
  getUserInfo: () => TAMOHttp.post<LegacyUserInfo | null>('/login/info', {}),
  cardLogin: (request: object) =>
    signIn('qel.erp.user.account.app.login', request, {timeout: 15_000, isHiddenMsg: true}),
  tempLogin: (request: object) => signIn('qel.erp.user.temp.login', request),
  refreshLoginToken: () => TAMOHttp.post('/login/refresh', {}),
}
