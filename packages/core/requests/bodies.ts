import type {Asker} from './types'

export type Fields = Record<string, unknown>

/** Adds whom and which store a request is for, and when it was made. */
export function withCommonFields(body: Fields, {userInfos}: Asker): Fields {
  const ids = Object.keys(userInfos).length
    ? {operator_store_id: userInfos.store?.id ?? '', company_id: body.company_id || userInfos.company_id || ''}
    : {}
  return {...body, ...ids, tamo_request_start_time: Date.now()}
}

const asText = (value: unknown) => (typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? ''))

export function asForm(fields: Fields): FormData {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, asText(value))
  return form
}

export const asQuery = (fields: Fields): string =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&')
