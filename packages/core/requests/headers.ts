import {EnvironmentConfig} from '@tamo/core/settings'
import {deviceFacts, whichPhone} from '@tamo/phone/device'
import type {Fields} from './bodies'
import type {Asker} from './types'

/** Headers without a value are left out. */
export type Headers = Record<string, string | undefined>

const text = (value: unknown) => (value === undefined || value === null || value === '' ? undefined : String(value))

const hex = (bytes: number) =>
  Array.from(crypto.getRandomValues(new Uint8Array(bytes)), byte => byte.toString(16).padStart(2, '0')).join('')

/** Ties the log lines of all services that take part in one request together. */
const traceparent = () => `00-${hex(16)}-${hex(8)}-01`

export const authorization = (asker: Asker): Headers => ({Authorization: text(asker.authorization)})

/** Who asks, from which company and organisations. */
export function personHeaders({userInfos}: Asker, companyId?: unknown): Headers {
  return {
    'Company-Id': text(companyId) ?? text(userInfos.company_id) ?? '',
    'User-Id': text(userInfos.id),
    'Org-Ids': userInfos.org_ids?.join(',') ?? '',
    traceparent: traceparent(),
  }
}

/** Goes with each request of the back end that carries the token of the account service. */
export const accessHeaders = <Token>(token: Token) => ({'Access-Token': token, 'Api-Version': '1.5.0'})

type JsonHeaders = {
  /** The profile's own token comes before one that the caller put into the body. */
  ownTokenFirst?: boolean
  deviceId?: () => string | Promise<string>
}

export async function jsonHeaders(
  fields: Fields,
  asker: Asker,
  {ownTokenFirst, deviceId}: JsonHeaders,
): Promise<Headers> {
  const {userInfos, accessToken} = asker
  const tokens = [fields.AccessToken, userInfos.access_token]
  if (ownTokenFirst) tokens.reverse()
  return {
    'Content-type': 'application/json',
    ...accessHeaders(text(tokens.find(Boolean) ?? accessToken) ?? ''),
    ...personHeaders(asker, fields.company_id),
    'App-Device-Id': await deviceId?.(),
    ...authorization(asker),
  }
}

/** What the account service keeps about the phones of a person. */
export async function phoneFacts() {
  const {brand, model, systemName, systemVersion} = deviceFacts
  return {
    name: await deviceFacts.deviceName(),
    address: await deviceFacts.uniqueId(),
    brand,
    type: whichPhone().toUpperCase(),
    machine_version: `${systemName}${systemVersion}`,
    machine_name: model,
    machine_type: whichPhone() === 'ios' ? 'ios' : brand || systemName,
    source: 'APP',
  }
}

/** The same as headers, which take no Chinese. */
export async function deviceHeaders(): Promise<Headers> {
  const {name, brand, machine_name, ...record} = await phoneFacts()
  return {
    ...record,
    version: EnvironmentConfig.appVersion,
    type: deviceFacts.systemName,
    name: encodeURIComponent(name),
    brand: encodeURIComponent(brand),
    machine_name: encodeURIComponent(machine_name),
  }
}
