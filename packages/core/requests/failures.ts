import {showToast} from '@tamo/theme/floating'
import type {AxiosError} from 'axios'
import type {ApiEnvelope} from './types'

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

const unreachableText = '无法连接服务，请检查网络或稍后再试'
const unexplainedText = '操作失败，请稍后再试'

/** An error whose message is meant for people. */
export class Failure extends Error {}

type Thrown = Partial<AxiosError> | undefined

export const statusOf = (error: unknown) => (error as Thrown)?.response?.status ?? (error as Thrown)?.status

export const timedOut = (error: unknown) =>
  (error as Thrown)?.code === 'ECONNABORTED' || Boolean((error as Thrown)?.message?.includes('timeout'))

export const unreachable = (error: unknown) => (error as Thrown)?.code === 'ERR_NETWORK'

/** What to tell a person about an error. */
export function failureText(error: unknown): string {
  if (error instanceof Failure) return error.message || unexplainedText
  const status = statusOf(error)
  if (status) return msgMap[status] ?? msgMap[500]
  if (timedOut(error)) return msgMap[408]
  return unreachable(error) ? unreachableText : unexplainedText
}

/** Errors and refusals that need no further word. */
const told = new WeakSet<object>()
export const isTold = (subject: unknown) => told.has(subject as object)

export function asTold<Subject>(subject: Subject): Subject {
  if (subject instanceof Object) told.add(subject)
  return subject
}

/** Tells the person of an error or a refusal, unless somebody on its way here has. */
export function tellOnce(subject: unknown, text = failureText(subject)) {
  if (isTold(subject)) return
  asTold(subject)
  showToast(text, {kind: 'fail'})
}

/** The failure for a refusal, or for the error of a request without a reply. */
export function failureOf(cause: unknown, text = failureText(cause)) {
  const failure = new Failure(text || unexplainedText, {cause})
  return isTold(cause) ? asTold(failure) : failure
}

/** Only the client knows how its service writes success. */
const refusals = new WeakSet<object>()
export const noteRefusal = (reply: ApiEnvelope) => void refusals.add(reply)
export const isRefusal = (answer: unknown): answer is ApiEnvelope => refusals.has(answer as object)

/** The payload of an endpoint's answer. Fails with a text for people when the service refused or no reply came. */
export async function dataOf<Data>(answer: ApiEnvelope<Data> | Promise<ApiEnvelope<Data>>): Promise<Data> {
  const reply = await Promise.resolve(answer).catch(error => {
    throw failureOf(error)
  })
  if (String(reply.code) !== '0' || refusals.has(reply)) throw failureOf(reply, reply.msg ?? '')
  return reply.data
}

/** Whether the service has said no. Without an answer, or after one of HTTP 5xx, it may have done what it was asked. */
export function wasRefused(failure: unknown) {
  const cause = failure instanceof Failure ? failure.cause : failure
  const status = statusOf(cause) ?? 0
  return refusals.has(cause as object) || (status >= 400 && status < 500)
}
