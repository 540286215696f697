import type {SwitchNote} from '@tamo/business-base/store-switch/presentStore'
import {dayjs} from '@tamo/core/dates'
import {pagesOverHome} from '@tamo/core/navigation'
import {noReply, tellOnce} from '@tamo/core/requests'
import {renewSignIn} from '@tamo/core/requests/endpoints'
import {authModel, type LoginInfoRecord, renewTokenRecord, type StoreRecord, signInNumber} from '@tamo/core/session'
import {jsonStorage, LOGIN_INFO_KEY, STORE_SWITCH_KEY} from '@tamo/core/storage'
import {bmsModal} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {offerKnob} from '@tamo/phone/simulator'
import {create} from 'zustand'

const LASTS_DAYS = 5
const timeForm = 'YYYY-MM-DD HH:mm:ss'

/** Counts the renewals of old sign-ins. What was there before the last one holds old rights and tokens. */
export const useRenewals = create(() => 0)

/** Refresh token that the sign-in has to be renewed with; nothing while it is young enough. */
export function renewalToken(record: LoginInfoRecord | '' | null | undefined, profileToken: string, now = dayjs()) {
  if (!record) return profileToken
  // A time to come was written while the phone's clock was ahead.
  return Math.abs(now.diff(record.loginTime, 'day')) > LASTS_DAYS ? record.refresh_token : undefined
}

async function renew(refresh_token: string) {
  const before = authModel.state
  const {company_id} = before.userInfos
  if (!company_id) return
  const signIn = signInNumber()
  const reply = await renewSignIn({refresh_token, company_id}, {callerTells: 'refusals'})
  if (signIn !== signInNumber()) return

  const {code, data, msg} = reply
  const {userInfos, authorization} = authModel.state
  if (code !== 0) {
    // A request that found its token expired was faster: the sign-in is whole.
    if (authorization !== before.authorization) return
    // Nobody loses what they are writing to a busy service. A token that is no good any more ends at the next request.
    if (pagesOverHome()) return console.warn('the sign-in was not renewed', code)
    if (msg) tellOnce(reply, msg)
    console.log('触发登出-9')
    return emit('logOut', {keepsDrafts: true})
  }
  if (!data?.access_token) return tellOnce(noReply())
  const {access_token, authorities = userInfos.authorities} = data
  const next = data.refresh_token || refresh_token
  const renewed = {...userInfos, token: access_token, access_token, refresh_token: next, authorities}
  authModel.setUserInfos(renewed)
  bmsModal.getState().setUserInfos(renewed)
  await Promise.all([
    jsonStorage.setItem(LOGIN_INFO_KEY, {loginTime: dayjs().format(timeForm), refresh_token: next}),
    renewTokenRecord({currentToken: access_token}),
  ])
  useRenewals.setState(count => count + 1)
}

let running: Promise<void> | undefined

async function check() {
  const signIn = signInNumber()
  try {
    const record = await jsonStorage.getItem<LoginInfoRecord | ''>(LOGIN_INFO_KEY)
    const token = renewalToken(record, authModel.state.userInfos.refresh_token ?? '')
    if (token !== undefined) await renew(token)
  } catch (error) {
    console.warn('the sign-in was not renewed', error)
  }
  try {
    const note = await jsonStorage.getItem<SwitchNote | StoreRecord>(STORE_SWITCH_KEY)
    if (note) await (await import('@tamo/business-base/store-switch/presentStore')).settleSwitch(note, signIn)
  } catch (error) {
    console.warn('the present store was not asked for', error)
  }
}

/**
 * Renews an old sign-in, and finds out where a switch of stores without an answer has led. Completes in any case; a
 * token is good only once, so later callers wait for the first.
 */
export function checkSignIn() {
  running ??= check().finally(() => {
    running = undefined
  })
  return running
}

offerKnob('ageSignIn', async (days = LASTS_DAYS + 1) => {
  const loginTime = dayjs().subtract(days, 'day').format(timeForm)
  const refresh_token = authModel.state.userInfos.refresh_token ?? ''
  await jsonStorage.setItem(LOGIN_INFO_KEY, {loginTime, refresh_token})
})
