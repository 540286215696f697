import {http} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import type {AxiosRequestConfig} from 'axios'

/** A client of the chat services. They have an envelope of their own; it shows nothing and renews no tokens. */
export function createAxiosByinterceptors(config: AxiosRequestConfig = {}) {
  async function request<Data>(own: AxiosRequestConfig) {
    const {data: reply} = await http<{code?: number; data: Data} | null>({
      baseURL: settings.imUrl,
      timeout: 100_000,
      withCredentials: true,
      ...config,
      ...own,
      headers: {...config.headers, ...own.headers, 'Access-Token': authModel.state.userInfos.access_token},
    })
    if (reply?.code !== 200 && reply?.code !== 0) throw reply
    return reply.data
  }
  return {
    get: <Data>(url: string, more?: AxiosRequestConfig) => request<Data>({...more, url}),
    post: <Data>(url: string, data?: unknown, more?: AxiosRequestConfig) =>
      request<Data>({...more, method: 'post', url, data}),
  }
}
