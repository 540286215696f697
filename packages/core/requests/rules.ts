import {AxiosError} from 'axios'

const writeVerbs = new Set(
  (
    'audit update save reaudit batchdelete invalid check finish complete checkstorage receive revoke cancelreceive ' +
    'submit depart'
  ).split(' '),
)

const lastSegment = (path: string) => path.slice(path.lastIndexOf('.') + 1)

/** Whether the person has to wait for the end of the request before doing anything else. */
export const writes = (path: string) => writeVerbs.has(lastSegment(path))

const base = 30_000
const requestOrders = ['/erp/qel.erp.requestorder.app.item.page', '/erp/qel.erp.requestorder.page']
const timeLimits: Record<string, number> = {page: base, save: base, depart: 4 * base}

/** Time limit of a request in milliseconds. */
export const configTime = (path: string) =>
  requestOrders.includes(path) ? base / 3 : (timeLimits[lastSegment(path)] ?? base / 2)

/** An address of its own would take the person's tokens to another host. */
export const isAbsolute = (path: string) => /^\s*([a-z][a-z\d+.-]*:|\/\/)/i.test(path)

export const expiredText = '登录已过期，请重新登录'
export const noRightText = '用户暂无该接口权限\n请联系信息部处理'

export const msgMap: Record<number, string> = {
  400: '请求无效，请检查参数',
  401: '用户暂无该接口权限，请联系信息部处理',
  403: '拒绝访问，权限不足',
  404: '请求的资源未找到',
  405: '请求方法不允许',
  408: '请求超时，请稍后重试',
  429: '请求过多，请稍后再试',
  500: '服务器错误，请稍后重试',
  502: '系统正在进行维护,请稍后再试',
  503: '系统正在进行维护,请稍后再试',
  504: '请求超时，请稍后再试',
}

/**
 * A hotspot that wants its own sign-in, or a gateway under maintenance, answers with a page and status 200. Nobody whom
 * we asked has said anything, so that counts as no reply.
 */
export function replyOf<T>({data}: {data: T}): T {
  if (typeof data === 'string' && /^\s*</.test(data)) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK)
  return data
}

export const timedOut = ({code, message}: AxiosError) => code === 'ECONNABORTED' || message.includes('timeout')

/** What to tell a person whose request failed. */
export function failureText(error: unknown): string {
  const {response, status = response?.status} = error as AxiosError
  if (status) return msgMap[status] ?? msgMap[500]
  return timedOut(error as AxiosError) ? msgMap[408] : '无法连接服务，请检查网络或稍后再试'
}

/** Callers log what they catch, and what was sent holds passwords and tokens. */
export function withoutRequest(error: AxiosError) {
  for (const holder of [error, error.response]) {
    if (holder) Object.assign(holder, {config: undefined, request: undefined})
  }
  return error
}
