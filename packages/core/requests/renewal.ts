import {authModel, type IssuedTokens, renewalRequest, replaceTokens, signInNumber, sleep} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {emit} from '@tamo/phone/events'
import {asForm} from './bodies'
import {asTold, expiredText, Failure} from './failures'
import {http, noReply} from './http'
import {replyOf} from './rules'
import type {Call, IdentityTokens, SentCall} from './types'

export const tokenPath = '/idaas/idaas/oauth2/token'

const resendPause = 10

/** Whoever is here now has not asked, and need not hear of it. */
const endedMeanwhile = () => asTold(new Failure(`${expiredText}！`))

/**
 * The tokens of the identity service as the model holds them. A success without them is no reply. `held`: the refresh
 * token that goes on being good when a renewal brings no new one.
 */
export function tokensOf(data: IdentityTokens | null, held = ''): IssuedTokens {
  if (!data?.access_token || !data.token_type) throw noReply()
  return {authorization: `${data.token_type} ${data.access_token}`, refreshToken: data.refresh_token || held}
}

async function renewTokens(signIn: number) {
  const {refreshToken, userInfos} = authModel.state
  const reply = await http({
    method: 'post',
    url: tokenPath,
    data: asForm(renewalRequest(refreshToken, userInfos.company_id)),
    baseURL: settings.apiUrl,
    headers: {'Content-Type': 'multipart/form-data'},
    timeout: 30_000,
  })
    .then(replyOf<IdentityTokens | null>)
    .catch(error => {
      throw signIn === signInNumber() ? error : endedMeanwhile()
    })
  if (signIn !== signInNumber()) throw endedMeanwhile()
  if (reply.code === 0) return replaceTokens(tokensOf(reply.data, refreshToken))
  // A remote application has been faster with the same refresh token: the sign-in is whole.
  if (authModel.state.refreshToken !== refreshToken) return
  console.log('触发登出-6')
  emit('logOut', {keepsDrafts: true})
  console.log('用户已登出')
  throw new Failure(reply.msg || `${expiredText}！`)
}

/** The one renewal that all clients wait for: a refresh token is good once. */
let renewal: {signIn: number; waiting: number; done: Promise<void>} | undefined

async function newTokens({signIn, asker}: SentCall) {
  if (renewal?.signIn !== signIn) {
    // Refused with tokens that have been renewed since.
    if (asker.authorization !== authModel.state.authorization) return
    const done = renewTokens(signIn).finally(() => {
      if (renewal?.done === done) renewal = undefined
    })
    renewal = {signIn, waiting: 0, done}
  }
  const place = renewal.waiting++
  await renewal.done
  if (place) await sleep(place * resendPause)
}

/** Gives a client the operation that sends a request whose tokens had run out once more, with new ones. */
export const create401Handler =
  <Reply>(send: (call: Call) => Promise<Reply>) =>
  async (call: SentCall): Promise<Reply> => {
    const {path, body, options, signIn} = call
    if (call.resent) {
      console.warn('请求已重试过，避免重复重试:', path)
      throw Object.assign(new Error('请求已重试过，避免重复重试'), {status: 401})
    }
    if (signIn === signInNumber()) await newTokens(call)
    if (signIn !== signInNumber()) throw endedMeanwhile()
    return send({path, body, options: {...options, isHiddenMsg: true}, resent: true}).catch(error => {
      throw signIn === signInNumber() ? error : endedMeanwhile()
    })
  }
