import {confirm} from '@tamo/common/components/confirm'
import {failureOf, failureText, type RequestOptions} from '@tamo/core/requests'
import {LoginApi, legacyUserInfo} from '@tamo/core/requests/endpoints'
import {
  authModel,
  renewTokenRecord,
  roleAuth,
  type StoreRecord,
  signInNumber,
  sleep,
  tokenRecordOf,
  type UserProfile,
  useAppLock,
  useSignInNumber,
  whileLocked,
} from '@tamo/core/session'
import {jsonStorage, STORE_SWITCH_KEY} from '@tamo/core/storage'
import {bmsModal, hostStore, useHomeListStore, useRefreshStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {network} from '@tamo/phone/network'
import {showToast} from '@tamo/theme/floating'

/** Between two questions to the service, in ms; later ones come ever more rarely. */
export const PAUSE = 3000
const LONGEST_PAUSE = 120_000
/** So long after a switch that got no answer, a busy service may still carry it out. */
const LATEST = 240_000

/** What the phone keeps of a switch until nothing can come of it any more. */
export type SwitchNote = {
  store: StoreRecord
  /** When the person has asked for it. */
  at: number
  /** The service has named the present store since: nobody has to wait for it. */
  told?: boolean
}

export const keepNote = (note: SwitchNote) =>
  jsonStorage.setItem(STORE_SWITCH_KEY, note).catch(error => console.warn('switch not noted', error))

export function rebuildHome() {
  useHomeListStore.getState().setStoreList([])
  hostStore.getState().setStoreList([])
  useRefreshStore.getState().setHomeRefresh()
  emit('DepartDocumenRefresh')
}

type Question = {signIn: number; store: StoreRecord}

/** The latest one for the terms of a store. */
let asked: Question | undefined

/** Whoever has signed in since, or switched once more, has terms of their own. */
const isOpen = (question: Question) =>
  question === asked &&
  question.signIn === signInNumber() &&
  isIn(question.store) &&
  !authModel.state.userInfo.store_info

/** Asks for the terms of the present store until they come. Nobody waits for the legacy back end, which has them. */
export async function loadTerms() {
  const {store, old_access_token} = authModel.state.userInfos
  if (!store?.id || !old_access_token || (asked && isOpen(asked))) return
  const question = {signIn: signInNumber(), store}
  asked = question
  let pause = PAUSE
  while (isOpen(question)) {
    try {
      const record = await legacyUserInfo.data({}, {asker: authModel.state, isHiddenMsg: true})
      if (record && isOpen(question)) authModel.setUserInfo(record)
      break
    } catch (error) {
      console.warn('the terms of the store are not known', error)
    }
    // Only a service that can be reached needs to be spared. No step ends while the phone sleeps, but its time counts.
    const began = Date.now()
    for (let waited = 0; waited < pause && Date.now() - began < pause; waited += PAUSE) {
      await sleep(PAUSE)
      if (!(await network.isConnected())) pause = 0
    }
    pause = Math.min(3 * pause, LONGEST_PAUSE) || PAUSE
  }
  if (asked === question) asked = undefined
}

/** Brings the app to the store of a profile from the service. */
export async function enterStore(profile: UserProfile, store: StoreRecord) {
  const signIn = signInNumber()
  // Before the profile: the old home would ask for everything of the new store while this is written.
  await Promise.all([
    jsonStorage.setItem('currentSelectedStore', store).catch(error => console.warn('store not kept', error)),
    renewTokenRecord(tokenRecordOf(profile)),
  ])
  if (signIn !== signInNumber()) return
  // The service doesn't know how the person signed in.
  const userInfos = {...profile, isTemporarily: authModel.state.userInfos.isTemporarily}
  authModel.setUserInfos(userInfos)
  authModel.setSystem(roleAuth(userInfos))
  bmsModal.getState().setUserInfos(userInfos)
  authModel.setUserInfo({...authModel.state.userInfo, store_info: undefined})
  void loadTerms()
  rebuildHome()
}

async function askForPatience(why: string) {
  const retry = await confirm({
    look: 'signIn',
    title: '门店待确认',
    text: `暂时无法确认您当前所在的门店：${why}`,
    cancelText: '退出登录',
    confirmText: '重试',
  })
  if (retry === false) {
    console.log('触发登出-11')
    emit('logOut')
  }
  return retry
}

async function presentProfile(options: RequestOptions) {
  const {company_id} = authModel.state.userInfos
  const profile = await LoginApi.getUserProfile.data({company_id}, options)
  if (profile?.id == null) throw failureOf(profile)
  return profile
}

/** As the service has the person now; nothing without an answer. */
export const askForProfile = (options: RequestOptions = {isHiddenMsg: true}) =>
  presentProfile(options).catch(() => undefined)

/** Nobody goes on before it has come: what they write might go to the wrong store. Nothing once they have signed out. */
async function readProfile(signIn: number) {
  while (signIn === signInNumber()) {
    const profile = await presentProfile({callerTells: true}).catch(failureText)
    if (signIn !== signInNumber()) return
    if (typeof profile !== 'string') return profile
    // Another alert may be in the way of this one.
    if ((await askForPatience(profile)) === undefined) await sleep(PAUSE)
  }
}

const isSame = (one?: StoreRecord, other?: StoreRecord) => String(one?.id) === String(other?.id)

/** The store that the profile names, when it isn't the present one. */
function otherStoreIn(profile?: UserProfile) {
  const there = profile?.store
  return there?.id == null || isSame(there, authModel.state.userInfos.store) ? undefined : there
}

/** True when the profile names another store than the present one, which it then is. */
export async function goBy(profile: UserProfile | undefined, chosen: StoreRecord) {
  const there = otherStoreIn(profile)
  if (!profile || !there) return false
  await enterStore(profile, isSame(there, chosen) ? chosen : there)
  return true
}

/**
 * For a switch to `chosen` that got no answer and may have been carried out all the same: goes by the store in which the
 * service has the person. True when that is another one now.
 */
export const followSwitch = async (chosen: StoreRecord, signIn: number) => goBy(await readProfile(signIn), chosen)

const isDue = ({at}: SwitchNote) => Date.now() - at >= LATEST

export const isIn = (store: StoreRecord) => isSame(store, authModel.state.userInfos.store)

let following: SwitchNote | undefined

/** For a new switch, which has a note of its own. Gives that of the switch that was followed. */
export function stopFollowing() {
  const note = following
  following = undefined
  return note
}
useSignInNumber.subscribe(stopFollowing)

/**
 * A busy service may carry a switch out long after the app has given up waiting. The person works on meanwhile and is
 * asked nothing.
 */
export async function followLate(note: SwitchNote, firstPause = PAUSE) {
  const own = {...note}
  following = own
  for (let pause = firstPause; ; pause = Math.min(3 * pause || PAUSE, LONGEST_PAUSE)) {
    // A clock that was put back would keep the note.
    own.at = Math.min(own.at, Date.now())
    await keepNote(own)
    await sleep(pause)
    if (following !== own) return
    const profile = await askForProfile()
    if (following !== own) return
    if (!profile || useAppLock.getState().holder) continue
    const moved = otherStoreIn(profile) && (await whileLocked(() => goBy(profile, own.store)))
    if (following !== own) return
    // The pages that were open have gone with the other store.
    if (moved) showToast(`门店已切换为${authModel.state.userInfos.store?.store_name ?? '其他门店'}`, {duration: 4000})
    if (isDue(own) || (moved && isIn(own.store))) break
    own.told = true
  }
  stopFollowing()
  await jsonStorage.removeItem(STORE_SWITCH_KEY)
}

/** Once the service has told the store: follows the first of the switches that may still be carried out. */
export async function followRest(...notes: Array<SwitchNote | undefined>) {
  const open = notes.find(note => note && !isDue(note))
  if (open) void followLate({...open, told: true})
  else await jsonStorage.removeItem(STORE_SWITCH_KEY)
}

/** For a switch whose outcome was open when the app closed. */
export async function settleSwitch(kept: SwitchNote | StoreRecord, signIn: number) {
  if (useAppLock.getState().holder || following || signIn !== signInNumber()) return
  // Some phones have noted the store alone.
  const note = 'at' in kept ? kept : {store: kept, at: Date.now()}
  if (note.told) return void followLate(note, 0)
  await whileLocked(() => followSwitch(note.store, signIn))
  if (signIn === signInNumber()) await followRest(isIn(note.store) ? undefined : note)
}
