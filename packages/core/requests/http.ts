import type {AxiosError, AxiosRequestConfig} from 'axios'
import {parseJson} from './json'

export const noReply = () => Object.assign(new Error('Network Error'), {code: 'ERR_NETWORK', isAxiosError: true})

/** What is no JSON stays as it came. */
function readBody(data: unknown) {
  try {
    return typeof data === 'string' ? parseJson(data) : data
  } catch {
    return data
  }
}

/** One bare request, without the steps of any client. The library waits for the first: no screen needs it to be drawn. */
export async function http<Body = unknown>(request: AxiosRequestConfig) {
  const {default: axios} = await import('axios').catch(() => {
    throw noReply()
  })
  const transformResponse = request.responseType ? undefined : readBody
  return axios.request<Body>({transformResponse, ...request}).catch((error: AxiosError) => {
    // Callers log what they catch, and what was sent holds passwords and tokens.
    for (const holder of [error, error.response]) {
      if (holder) Object.assign(holder, {config: undefined, request: undefined})
    }
    throw error
  })
}
