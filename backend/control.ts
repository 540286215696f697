import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'

type Failure = {
  /** Part of the path; none: any request. */
  path?: string
  /** Only a request for a page of a list. */
  paged?: boolean
  /** How many requests fail; one when absent. */
  times?: number
  /** HTTP status of the reply; 0 breaks the connection. */
  status?: number
  /** Code of the refusal in a reply that arrives. */
  code?: number
  msg?: string
  /** A page comes in the place of the reply, as from a hotspot that wants its own sign-in. */
  page?: boolean
  /** Comes with status 200 in the place of the reply, such as the half of one. */
  text?: string
  /** No reply ever comes. */
  silent?: boolean
  /** The right reply comes, but only after so many milliseconds. */
  delay?: number
}

const texts: Record<number, string> = {
  1005: '登录已过期，请重新登录',
  1007: 'token已过期',
  2003: 'LARK_PUBLIC:unbound',
  2058: '密码已过期，请修改密码',
  3013: '账号或密码错误，请重新输入',
  3014: '密码错误，还可尝试3次',
  3015: '密码错误，还可尝试1次',
  3016: '账号已锁定，请30分钟后重试',
  3017: '密码强度不足，请找回密码',
  3018: '密码已失效，请找回密码',
}

/** Lets tests and the simulator make things go wrong: calls below "/stand-in/". */
export function createControl(identity: Identity) {
  let failures: Failure[] = []
  const fail = (failure: Failure) => void failures.push({times: 1, ...failure})

  const calls: Record<string, (body: Failure) => unknown> = {
    fail,
    'expire-tokens': identity.expireTokens,
    'device-limit': () => Object.assign(identity.knobs, {deviceLimit: true}),
    'refuse-refresh': identity.forgetRefreshTokens,
  }

  const service: Service = ({method, path, body}) => {
    if (method !== 'POST') return
    const [, control] = /^\/stand-in\/(.+)$/.exec(path) ?? []
    if (control) {
      if (!Object.hasOwn(calls, control)) return
      calls[control](body)
      return ok()
    }
    const failure = failures.find(
      ({path: part = '', paged}) =>
        path.includes(part) && (!paged || Object.keys(body).some(field => /^page_?num/i.test(field))),
    )
    if (!failure) return
    failure.times = (failure.times ?? 1) - 1
    failures = failures.filter(({times}) => times)
    if (failure.delay) return new Promise(resolve => setTimeout(resolve, failure.delay))
    if (failure.page) return {headers: {'content-type': 'text/html'}, body: '<!doctype html><title>Wi-Fi</title>'}
    if (failure.text !== undefined) return {body: failure.text}
    const {silent, status, code = status ?? 500, msg = texts[code] ?? `失败 ${code}`} = failure
    return silent ? new Promise(() => {}) : {...refuse(code, msg), status}
  }

  return {service, fail}
}
