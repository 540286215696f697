import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {emit} from '@tamo/phone/events'
import {network} from '@tamo/phone/network'
import {showToast} from '@tamo/theme/floating'
import axios, {AxiosError} from 'axios'
import type {Fields} from './bodies'
import type {Headers} from './headers'
import {create401Handler} from './renewal'
import {
  type configTime,
  expiredText,
  failureText,
  isAbsolute,
  noRightText,
  replyOf,
  timedOut,
  withoutRequest,
  writes,
} from './rules'
import {currentSession} from './session'
import {reportTimeout} from './timeoutReport'
import type {ApiEnvelope, Call, RequestOptions, SentCall} from './types'

/** What sets one client apart from the others. */
export type ClientRow = {
  /** Number of the log line that names who signed the person out. */
  signOutCause: number
  baseUrl(): string
  /** Completes the caller's body; what comes out is also what the time-out report tells. */
  fields(body: Fields): Fields
  encode(fields: Fields): string | FormData
  headers(path: string, fields: Fields): Headers | Promise<Headers>
  success: 0 | '0'
  overlay: 'unless hidden' | 'always' | 'never'
  /** A limit for each kind of path, or one for all. */
  timeLimit: typeof configTime
  /** Whether code 1005 alone says that the sign-in has expired; the message always does. */
  expiresBy1005: boolean
  /** Parts of paths whose expired sign-in signs nobody out. */
  neverSignsOut: string[]
  /** Paths that tell of an expired token by code 1007. */
  renewsOn1007?: string[]
  /** Toast for a request refused with status 401 while no authorization is held. */
  text401: string
  /** Failed requests are left to the caller. */
  silentFailures?: boolean
}

async function tellUnreachable(error: AxiosError) {
  const navigation = navigationRef.current
  // Before the first screen there is no page about the network.
  const hasPage = navigation?.getRootState()?.routeNames.includes('NoNetWork')
  if (!hasPage || (await network.isConnected())) showToast(failureText(error), {kind: 'fail'})
  else if (navigation?.getCurrentRoute()?.name !== 'Home') navigation?.navigate('NoNetWork')
}

export function createClient(row: ClientRow) {
  const handle401Error = create401Handler(send)

  /** Nobody needs to hear about the requests of a sign-in that has ended. */
  const isQuiet = ({options, session}: SentCall) => options.isHiddenMsg || session !== currentSession()

  const fail = (text: string) => showToast(text, {kind: 'fail'})

  function hideOverlay() {
    if (row.overlay !== 'never') emit('loadingOverlay', false)
  }

  async function send(unsent: Call): Promise<ApiEnvelope> {
    const call: SentCall = {...unsent, session: currentSession(), authorization: authModel.state.authorization}
    const {path, options} = call
    const hidesOverlay = row.overlay === 'never' || (row.overlay === 'unless hidden' && options.hideLoading)
    if (writes(path) && !hidesOverlay) emit('loadingOverlay', true)
    const fields = call.body instanceof FormData ? {} : row.fields(call.body as Fields)
    let reply: ApiEnvelope
    try {
      console.debug('request', path, call.authorization ? 'signed in' : 'without authorization')
      const response = await axios.post(path, call.body instanceof FormData ? call.body : row.encode(fields), {
        baseURL: row.baseUrl(),
        allowAbsoluteUrls: false,
        headers: await row.headers(path, fields),
        timeout: options.timeout || row.timeLimit(path),
      })
      reply = replyOf(response) ?? {}
    } catch (error) {
      hideOverlay()
      return failed(call, fields, withoutRequest(error as AxiosError))
    }
    hideOverlay()
    return answered(call, reply)
  }

  async function answered(call: SentCall, reply: ApiEnvelope): Promise<ApiEnvelope> {
    const {path, session, authorization} = call
    if ((reply.code as unknown) === row.success) return reply
    console.debug('refused', path, reply.code)
    const quiet = isQuiet(call)
    if (reply.code === 1007 && authorization && row.renewsOn1007?.includes(path)) {
      try {
        return await handle401Error(call)
      } catch {
        if (!quiet) fail(noRightText)
        return reply
      }
    }
    const expired = reply.msg === expiredText || (row.expiresBy1005 && reply.code === 1005)
    if (expired && session === currentSession() && !row.neverSignsOut.some(part => path.includes(part))) {
      console.log(`触发登出-${row.signOutCause}`)
      emit('logOut')
    }
    if (reply.msg && !quiet) fail(reply.msg)
    return reply
  }

  async function failed(call: SentCall, fields: Fields, error: AxiosError): Promise<ApiEnvelope> {
    const status = error.response?.status ?? error.status
    console.debug('failed', call.path, status ?? error.code)
    const quiet = isQuiet(call)
    if (status === 401 && call.authorization) {
      try {
        return await handle401Error(call)
      } catch (renewalError) {
        if (!quiet) fail(noRightText)
        throw renewalError
      }
    }
    if (!quiet && !row.silentFailures) {
      if (timedOut(error)) reportTimeout(call.path, fields, error)
      else if (status) fail(status === 401 ? row.text401 : failureText(error))
      else if (error.code === AxiosError.ERR_NETWORK) tellUnreachable(error)
    }
    throw error
  }

  return {
    /** Completes with the whole reply, refused or not; fails when there is none. */
    async post<T = unknown>(path: string, body?: object | null, options?: RequestOptions): Promise<ApiEnvelope<T>> {
      if (isAbsolute(path)) throw new Error('requests take a path of the service, not an address')
      return (await send({path, body: body ?? {}, options: options ?? {}})) as ApiEnvelope<T>
    },
  }
}
