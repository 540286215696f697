/*
 * Parses a page's message and routes it by its `method` to the first service that has such an
 * operation. Text that is not JSON is dropped, and a failing operation is logged rather than
 * thrown at the caller.
 */
import type {WebViewMessage} from '@tamo/phone/web-view'
import {originOf} from '@tamo/phone/web-view/origins'
import type {PageService} from './types'

type Receivers = {origins: string[]; services: PageService[]; onMessage?: (message: WebViewMessage) => void}

function frameIn(text: string): {method?: unknown; data?: unknown} | undefined {
  try {
    // `null` is valid JSON, and reading `method` from it would throw.
    return JSON.parse(text) ?? {}
  } catch {
    return undefined
  }
}

/** Runs the operation that a page of an allowed origin asks for; any other frame is the embedder's. */
export async function reciveH5Message(message: WebViewMessage, {origins, services, onMessage}: Receivers) {
  const frame = frameIn(message.nativeEvent.data)
  if (!frame) return
  const method = typeof frame.method === 'string' ? frame.method : ''
  // Own keys only, so `toString` finds no inherited function.
  const service = services.find(({operations}) => Object.hasOwn(operations, method))
  try {
    if (service && origins.includes(originOf(message.nativeEvent.url))) await service.operations[method](frame.data)
    else onMessage?.(message)
  } catch (error) {
    console.error(`the page's message "${method}" failed`, error)
  }
}
