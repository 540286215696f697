import {
  jsonStorage,
  LOGIN_INFO_KEY,
  PACKAGE_VERSION_KEY,
  PUSH_BINDING_KEY,
  QUIET_RESTART_KEY,
  START_KEY,
  STORAGE_CREDENTIALS_KEY,
  STORE_SWITCH_KEY,
  TOKEN_KEY,
  URL_SCHEME_PARAMS,
  USER_INFO_KEY,
  USER_PASSWORD,
} from '@tamo/core/storage'
import {AnalyticsUtil} from '@tamo/phone/analytics'
import {credentials} from '@tamo/phone/credentials'
import {emit} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {emptyPageStorage} from '@tamo/phone/page-storage'
import {withdrawAlert} from '@tamo/theme/floating'
import {bindPhone} from './bindPhone'
import {unlockApp} from './lock'
import {isDraft, useSignInNumber} from './personal'
import {sleep} from './sleep'
import {authStore} from './store'
import {type IssuedTokens, noTokens} from './tokens'
import type {AuthState} from './types'

function countOn() {
  useSignInNumber.setState(number => number + 1)
  // What one person was asked is not for the next to answer, and what they sent doesn't keep the next one waiting.
  withdrawAlert()
  emit('loadingOverlay', false)
}

// Remote applications change the person through the model's setters.
authStore.subscribe((now, before) => {
  const ended = before.isLoggedIn && !now.isLoggedIn
  if (ended || String(now.userInfos?.id) !== String(before.userInfos?.id)) countOn()
})

const placeOf = ({userInfos}: AuthState) => `${userInfos?.id} ${userInfos?.store?.id}`

// Storehouses are those of one person's store. A restored sign-in brings its own along.
authStore.subscribe((now, before) => {
  if (placeOf(now) === placeOf(before) || now.storehouseList !== before.storehouseList) return
  authStore.setState({storehouseList: [], default_storehouse: null})
})

const nobody = (): Partial<AuthState> => ({
  ...noTokens,
  isLoggedIn: false,
  userInfo: {},
  userInfos: {},
  storehouseList: [],
  default_storehouse: null,
})

/** Ends the sign-in, finished or not: no token, record or data of it stays. `next` takes its place in the same step. */
export function endSignIn(next?: Partial<AuthState>) {
  authStore.setState({...nobody(), ...next})
  countOn()
  for (const key of [TOKEN_KEY, USER_INFO_KEY, LOGIN_INFO_KEY, STORE_SWITCH_KEY]) {
    jsonStorage.removeItem(key).catch(error => console.warn('登出处理失败:', error))
  }
}

/** The sign-in goes on with other tokens. */
export const replaceTokens = (tokens: IssuedTokens) => void authStore.setState(tokens)

/** Ends a sign-in that stopped half-way, and leaves a finished one alone. */
export function endUnfinishedSignIn() {
  if (!authStore.getState().isLoggedIn) endSignIn()
}

/** The push service or the web view may never answer; the next sign-in waits no longer than this for them. */
const answerLimit = 2000
const answerOf = (work: Promise<unknown>) => Promise.race([work, sleep(answerLimit)])

const keptKeys = [
  '_tamo_home_customSaleData',
  'storeReplenishmentDetail',
  URL_SCHEME_PARAMS,
  PACKAGE_VERSION_KEY,
  PUSH_BINDING_KEY,
  START_KEY,
  QUIET_RESTART_KEY,
]

async function emptyStore(userKey: string | undefined, keepsDrafts: boolean) {
  const kept = new Set([...keptKeys, userKey && `KMS_SEARCH_HISTORY_${userKey}`])
  const keys = await keyValueStore.getAllKeys()
  const gone = keys.filter(key => !kept.has(key) && !(keepsDrafts && isDraft(key)))
  await Promise.all(gone.map(key => keyValueStore.removeItem(key)))
  await jsonStorage.setItem('isTour', false)
}

/** All at once: the app may be closed long before the push service answers. */
async function emptyPhone(...given: Parameters<typeof emptyStore>) {
  const steps: Record<string, () => unknown> = {
    analytics: () => AnalyticsUtil.profileSignOff?.(),
    binding: () => answerOf(bindPhone()),
    pages: () => answerOf(emptyPageStorage()),
    secrets: () => Promise.all([USER_PASSWORD, STORAGE_CREDENTIALS_KEY].map(credentials.remove)),
    // The person's screens may still write while they close.
    store: () => sleep().then(() => emptyStore(...given)),
  }
  await Promise.all(
    Object.entries(steps).map(async ([name, step]) => {
      try {
        await step()
      } catch (error) {
        console.warn(`sign-out, ${name}:`, error)
      }
    }),
  )
}

/** What the emptied store has kept as well: the settings of the person, and what they had the sign-in remember. */
function rememberedAtStart() {
  const {license, account, password, isDisabled, rememberPasswordFlag, voiceState, fontState} =
    authStore.getInitialState()
  return {license, account, password, isDisabled, rememberPasswordFlag, voiceState, fontState}
}

let emptying = Promise.resolve()

/**
 * Signs out: ends the sign-in at once, and completes when the phone keeps nothing of the person either, but for their
 * drafts where nobody has asked for it. One more call, when nobody is signed in any more, leaves these, too.
 */
export function logout(userKey?: string, {keepsDrafts = !authStore.getState().isLoggedIn} = {}): Promise<void> {
  endSignIn(rememberedAtStart())
  unlockApp()
  emptying = emptying.then(() => emptyPhone(userKey, keepsDrafts))
  return emptying
}

/** A sign-in that writes before the last sign-out has completed would lose what it wrote. */
export async function signOutsCompleted() {
  for (let seen: typeof emptying | undefined; seen !== emptying; ) {
    seen = emptying
    await seen
  }
}
