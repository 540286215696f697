import {failureOf} from '@tamo/core/requests'

/** Why a reply signs nobody in: what the service said, or at least that it didn't work. */
export const refusal = (reply: {code: number; msg?: string; message?: string}) =>
  failureOf(reply, (reply.code !== 0 && (reply.msg || reply.message)) || '登录失败，请稍后再试')
