import {authModel} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {jsonStorage, LOGIN_INFO_KEY} from '@tamo/core/storage'
import {emit} from '@tamo/phone/events'
import axios, {type AxiosError} from 'axios'
import {asForm} from './bodies'
import {expiredText, replyOf, withoutRequest} from './rules'
import {currentSession} from './session'
import type {ApiEnvelope, Call, SentCall} from './types'

type Tokens = {token_type: string; access_token: string; refresh_token: string}

export const tokenPath = '/idaas/idaas/oauth2/token'

const resendPause = 10

/** Renewals of all clients that wait for the identity service. */
const exchanges = new Set<Promise<unknown>>()

async function exchange(refreshToken: string) {
  const session = currentSession()
  const form = asForm({
    grant_type: 'refresh_token',
    client_id: 'erp',
    client_secret: BuildConfig.CLIENT_SECRET,
    refresh_token: refreshToken,
    login_source: 'APP',
    company_id: authModel.state.userInfos.company_id ?? '',
  })
  const reply = await axios
    .post<ApiEnvelope<Tokens>>(tokenPath, form, {
      baseURL: settings.apiUrl,
      headers: {'Content-Type': 'multipart/form-data'},
      timeout: 30_000,
    })
    .then(replyOf)
    .catch((error: AxiosError) => {
      throw withoutRequest(error)
    })
  if (reply.code === 0 && session === currentSession()) {
    const {token_type, access_token, refresh_token} = reply.data
    authModel.setAuthorization(`${token_type} ${access_token}`)
    authModel.setRefreshToken(refresh_token)
  }
  return reply
}

function signOut() {
  console.log('触发登出-6')
  authModel.setUserInfos({})
  jsonStorage.removeItem(LOGIN_INFO_KEY).catch(error => console.warn('登出处理失败:', error))
  console.log('用户已登出')
  emit('logOut')
}

async function renewTokens() {
  const session = currentSession()
  const {refreshToken} = authModel.state
  const running = exchange(refreshToken)
  exchanges.add(running)
  const reply = await running.finally(() => exchanges.delete(running))
  // Each client renews for itself, and a refresh token is good once: the slower client is refused although the
  // sign-in is whole.
  if (reply.code !== 0) await Promise.allSettled(exchanges)
  if (session === currentSession()) {
    if (reply.code === 0 || authModel.state.refreshToken !== refreshToken) return
    signOut()
  }
  throw new Error(reply.msg || `${expiredText}！`)
}

/** Renews the tokens for the requests of one client and sends them again. */
export function create401Handler<Reply>(send: (call: Call) => Promise<Reply>) {
  let renewal: Promise<void> | undefined
  let waiting = 0

  function sendAgain({path, body, options, session}: SentCall) {
    if (session !== currentSession()) throw new Error(`${expiredText}！`)
    return send({path, body, options: {...options, isHiddenMsg: true}, resent: true})
  }

  return async function handle401Error(call: SentCall): Promise<Reply> {
    if (call.resent) {
      console.warn('请求已重试过，避免重复重试:', call.path)
      throw new Error('请求已重试过，避免重复重试')
    }
    // Refused with tokens that have been renewed since, or that belong to a sign-in that has ended.
    if (call.authorization !== authModel.state.authorization) return sendAgain(call)

    const place = waiting++
    renewal ??= renewTokens().finally(() => {
      renewal = undefined
      waiting = 0
    })
    await renewal
    if (place) await new Promise(resolve => setTimeout(resolve, place * resendPause))
    return sendAgain(call)
  }
}
