import {settings} from '@tamo/core/settings'
import {removeEmpty} from '@tamo/core/utilities'
import {deviceFacts} from '@tamo/phone/device'
import {asForm, asQuery, type Fields, withCommonFields} from './bodies'
import {type ClientRow, createClient} from './client'
import {msgMap, noRightText} from './failures'
import {authorization, deviceHeaders, jsonHeaders, personHeaders} from './headers'
import {tokenPath} from './renewal'
import {configTime} from './rules'
import type {Asker, RequestOptions} from './types'

const main: ClientRow = {
  signOutCause: 2,
  baseUrl: () => settings.apiUrl,
  fields: (body, asker) => removeEmpty(withCommonFields(body, asker)),
  encode: JSON.stringify,
  headers: (_path, fields, asker) => jsonHeaders(fields, asker, {deviceId: () => deviceFacts.deviceId}),
  success: 0,
  overlay: 'unless hidden',
  timeLimit: configTime,
  expiresBy1005: true,
  neverSignsOut: ['usernotice.page', 'user.temp.login', 'user.token.refresh'],
  text401: msgMap[401],
}

/** The client of nearly every screen. */
export const ErpHttp = createClient({
  ...main,
  renewsOn1007: ['/mdm/page.diy.read', '/mdm/account.page.diy.read', '/mdm/account.page.diy.update'],
})

/** The client of signing in and of the accounts: names the very phone, not only its model. */
export const DeviceHttp = createClient({
  ...main,
  signOutCause: 3,
  headers: async (path, fields, asker) => ({
    ...(await jsonHeaders(fields, asker, {deviceId: deviceFacts.uniqueId})),
    ...(path === '/erp-mdm/idaas.erp.user.profile' ? await deviceHeaders() : {}),
  }),
  neverSignsOut: ['usernotice.page'],
})

/** Notices, site development, task reminders and file tokens. */
export const KmsHttp = createClient({
  ...main,
  signOutCause: 5,
  headers: (_path, fields, asker) => jsonHeaders(fields, asker, {ownTokenFirst: true}),
  overlay: 'always',
  expiresBy1005: false,
  neverSignsOut: ['usernotice.page'],
  text401: noRightText,
})

/** Sends forms; the identity service takes nothing else for its tokens. */
export const ErpHttpForm = createClient({
  ...main,
  signOutCause: 1,
  fields: withCommonFields,
  encode: asForm,
  headers: (path, _fields, asker) => ({
    'Content-type': 'multipart/form-data',
    ...(path === tokenPath ? {} : authorization(asker)),
  }),
  text401: noRightText,
})

const legacyHost = ({userInfos}: Asker) =>
  ({4754: settings.legacyHosts.first, 66666: settings.legacyHosts.second})[Number(userInfos.company_id)] ??
  settings.legacyHosts.shared

/** The legacy back end, with its whole replies. */
export const legacy = createClient({
  ...main,
  signOutCause: 4,
  baseUrl: legacyHost,
  fields: (body: Fields) => body,
  encode: asQuery,
  headers: (_path, _fields, asker) => ({
    'Content-type': 'application/x-www-form-urlencoded',
    Authorization: asker.authorization || `Bearer ${asker.userInfos.old_access_token ?? ''}`,
    ...personHeaders(asker),
  }),
  success: '0',
  overlay: 'never',
  timeLimit: () => 30_000,
  neverSignsOut: ['usernotice.page'],
  silentFailures: true,
})

/** The legacy back end. Completes with the payload alone, except for its sign-in. */
export const TAMOHttp = {
  async post<T = unknown>(path: string, body?: object, options?: RequestOptions): Promise<T> {
    const reply = await legacy.post(path, body, options)
    return (path === '/login/login' ? reply : reply.data) as T
  },
}
