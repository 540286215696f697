import {authModel, signInNumber} from '@tamo/core/session'
import {hashKey} from '@tanstack/react-query'
import type {RequestOptions} from './types'

/** Who asks at this moment: the services answer for one person in one store. */
export const presentAsker = () => `${signInNumber()} ${authModel.state.userInfos.store?.id}`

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
