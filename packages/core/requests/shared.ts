import {authModel, signInNumber} from '@tamo/core/session'
import {hashKey} from '@tanstack/react-query'
import {isRefusal, tellOnce} from './failures'
import type {ApiEnvelope, RequestOptions} from './types'

/** Who asks at this moment: the services answer for one person in one store. */
export const presentAsker = () => `${signInNumber()} ${authModel.state.userInfos.store?.id}`

/**
 * For a load that no card on the screen tells of: the person hears a refusal in the service's words. What fails without a
 * reply stays silent.
 */
export async function tellRefusal<Data>(request: Promise<ApiEnvelope<Data>>) {
  const asker = presentAsker()
  const reply = await request
  if (isRefusal(reply) && reply.msg && asker === presentAsker()) tellOnce(reply, reply.msg)
  return reply
}

/**
 * For loads that timers, events and screens set off side by side: whoever asks while the same one runs gets its answer,
 * also through `again` of `useLoad`. The options are those of the first.
 */
export function shared<Data, Body>(load: (body: Body, options?: RequestOptions) => Promise<Data>): typeof load {
  const running = new Map<string, Promise<Data>>()
  return (body, options) => {
    const key = hashKey([presentAsker(), body])
    const answer = running.get(key) ?? load(body, options).finally(() => running.delete(key))
    running.set(key, answer)
    return answer
  }
}
