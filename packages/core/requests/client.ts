import {navigationRef} from '@tamo/core/navigation'
import {authModel, signInNumber} from '@tamo/core/session'
import {emit} from '@tamo/phone/events'
import {network} from '@tamo/phone/network'
import type {AxiosError} from 'axios'
import type {Fields} from './bodies'
import {
  asTold,
  expiredText,
  failureText,
  isTold,
  noRightText,
  noteRefusal,
  statusOf,
  tellOnce,
  timedOut,
  unreachable,
} from './failures'
import type {Headers} from './headers'
import {http} from './http'
import {create401Handler} from './renewal'
import {type configTime, isAbsolute, replyOf, writes} from './rules'
import {reportTimeout} from './timeoutReport'
import type {ApiEnvelope, Asker, Call, RequestOptions, SentCall} from './types'

/** What sets one client apart from the others. */
export type ClientRow = {
  /** Number of the log line that names who signed the person out. */
  signOutCause: number
  baseUrl(asker: Asker): string
  /** Completes the caller's body; what comes out is also what the time-out report tells. */
  fields(body: Fields, asker: Asker): Fields
  encode(fields: Fields): string | FormData
  headers(path: string, fields: Fields, asker: Asker): Headers | Promise<Headers>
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
  const offline = !(await network.isConnected())
  const navigation = navigationRef.current
  // Before the first screen there is no page about the network.
  if (!offline || !navigation?.getRootState()?.routeNames.includes('NoNetWork')) return tellOnce(error)
  if (navigation.getCurrentRoute()?.name === 'Home') return
  asTold(error)
  navigation.navigate('NoNetWork')
}

const isPresent = ({signIn}: SentCall) => signIn === signInNumber()

/** Nobody needs to hear about the requests of a sign-in that has ended. */
const isQuiet = (call: SentCall) => call.options.isHiddenMsg || !isPresent(call)

/** A caller that wanted to tell it can't any more when the answer has signed the person out. */
const isLeftToCaller = (call: SentCall, refused = false) =>
  (refused ? call.options.callerTells : call.options.callerTells === true) && isPresent(call)

const mayRenew = ({asker, options}: SentCall) => asker.authorization && !options.asker

let underWay = 0

/** Whether a request is under way that takes the loading overlay away at its end. */
export const endsOverlay = () => underWay > 0

export function createClient(row: ClientRow) {
  const handle401Error = create401Handler(send)

  function hideOverlay() {
    if (row.overlay !== 'never') emit('loadingOverlay', false)
  }

  async function send(unsent: Call): Promise<ApiEnvelope> {
    const {path, body, options} = unsent
    const asker = options.asker ?? authModel.state
    const call: SentCall = {...unsent, signIn: signInNumber(), asker}
    const hidesOverlay = row.overlay === 'never' || (row.overlay === 'unless hidden' && options.hideLoading)
    if (writes(path) && !hidesOverlay) emit('loadingOverlay', true)
    const fields = body instanceof FormData ? {} : row.fields(body as Fields, asker)
    let reply: ApiEnvelope
    try {
      console.debug('request', path, asker.authorization ? 'signed in' : 'without authorization')
      const response = await http({
        method: 'post',
        url: path,
        data: body instanceof FormData ? body : row.encode(fields),
        baseURL: row.baseUrl(asker),
        allowAbsoluteUrls: false,
        headers: await row.headers(path, fields, asker),
        timeout: options.timeout || row.timeLimit(path),
      })
      reply = replyOf(response)
    } catch (error) {
      return failed(call, fields, error as AxiosError)
    }
    return answered(call, reply)
  }

  /** The overlay stays for the second request: nobody is to send the same once more meanwhile. */
  async function sendWithNewTokens(call: SentCall) {
    // Asked before: a refused renewal ends the sign-in, and is told all the same.
    const quiet = isQuiet(call)
    try {
      return await handle401Error(call)
    } catch (error) {
      // That of a sign-in that has ended went with it; there may be another by now.
      if (isPresent(call)) hideOverlay()
      const noReply = unreachable(error) || timedOut(error)
      if (!quiet && !isLeftToCaller(call)) tellOnce(error, noReply ? failureText(error) : noRightText)
      throw error
    }
  }

  async function answered(call: SentCall, reply: ApiEnvelope): Promise<ApiEnvelope> {
    const {path, options} = call
    const ranOut = reply.code === 1007 && mayRenew(call) && row.renewsOn1007?.includes(path)
    if (!ranOut) hideOverlay()
    const succeeded = options.zeroAsText ? String(reply.code) === '0' : (reply.code as unknown) === row.success
    if (succeeded) return reply
    console.debug('refused', path, reply.code)
    noteRefusal(reply)
    const quiet = isQuiet(call)
    if (ranOut) return sendWithNewTokens(call).catch(error => (isTold(error) ? asTold(reply) : reply))
    const expired = reply.msg === expiredText || (row.expiresBy1005 && reply.code === 1005)
    if (expired && isPresent(call) && !options.asker && !row.neverSignsOut.some(part => path.includes(part))) {
      console.log(`触发登出-${row.signOutCause}`)
      emit('logOut', {keepsDrafts: true})
    }
    if (reply.msg && !quiet && !isLeftToCaller(call, true)) tellOnce(reply, reply.msg)
    return reply
  }

  async function failed(call: SentCall, fields: Fields, error: AxiosError): Promise<ApiEnvelope> {
    const status = statusOf(error)
    console.debug('failed', call.path, status ?? error.code)
    if (status === 401 && mayRenew(call)) return sendWithNewTokens(call)
    hideOverlay()
    if (row.silentFailures || isQuiet(call)) throw error
    if (timedOut(error)) reportTimeout(call.path, fields, error)
    else if (!isLeftToCaller(call)) {
      if (status) tellOnce(error, status === 401 ? row.text401 : failureText(error))
      else if (unreachable(error)) await tellUnreachable(error)
    }
    throw error
  }

  return {
    /** Completes with the whole reply, refused or not; fails when there is none. */
    async post<T = unknown>(path: string, body?: object | null, options?: RequestOptions): Promise<ApiEnvelope<T>> {
      if (isAbsolute(path)) throw new Error('requests take a path of the service, not an address')
      const counts = row.overlay === 'never' ? 0 : 1
      underWay += counts
      try {
        return (await send({path, body: body ?? {}, options: options ?? {}})) as ApiEnvelope<T>
      } finally {
        underWay -= counts
      }
    },
  }
}

export type Client = ReturnType<typeof createClient>
