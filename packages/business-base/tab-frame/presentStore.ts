import {confirm} from '@tamo/common/components/confirm'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {
  authModel,
  roleAuth,
  type StoreRecord,
  signInNumber,
  sleep,
  type UserProfile,
  useAppLock,
  whileLocked,
} from '@tamo/core/session'
import {jsonStorage, STORE_SWITCH_KEY} from '@tamo/core/storage'
import {bmsModal, hostStore, useHomeListStore, useRefreshStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'

const PAUSE = 3000

export function rebuildHome() {
  useHomeListStore.getState().setStoreList([])
  hostStore.getState().setStoreList([])
  useRefreshStore.getState().setHomeRefresh()
  emit('DepartDocumenRefresh')
}

/** Brings the app to the store of a profile from the service. */
export async function enterStore(profile: UserProfile, store: StoreRecord | null) {
  const signIn = signInNumber()
  // Before the profile: the old home would ask for everything of the new store while this is written.
  await jsonStorage.setItem('currentSelectedStore', store).catch(error => console.warn('store not kept', error))
  if (signIn !== signInNumber()) return
  // The service doesn't know how the person signed in.
  const userInfos = {...profile, isTemporarily: authModel.state.userInfos.isTemporarily}
  authModel.setUserInfos(userInfos)
  authModel.setSystem(roleAuth(userInfos))
  bmsModal.getState().setUserInfos(userInfos)
  rebuildHome()
}

async function askForPatience() {
  const retry = await confirm({
    look: 'signIn',
    title: '门店待确认',
    text: '暂时无法确认您当前所在的门店，请检查网络后重试。',
    cancelText: '退出登录',
    confirmText: '重试',
  })
  if (retry === false) {
    console.log('触发登出-11')
    emit('logOut')
  }
  return retry
}

/** Nobody goes on before it has come: what they write might go to the wrong store. Nothing once they have signed out. */
async function readProfile(signIn: number) {
  while (signIn === signInNumber()) {
    const {company_id} = authModel.state.userInfos
    const reply = await LoginApi.getUserProfile({company_id}, {callerTells: true}).catch(() => undefined)
    if (signIn !== signInNumber()) return
    if (reply?.code === 0 && reply.data?.id !== undefined) return reply.data
    // Another alert may be in the way of this one.
    if (!(await askForPatience())) await sleep(PAUSE)
  }
}

/** True when the profile names another store than the present one, which it then is. */
async function goBy(profile: UserProfile | null | undefined, chosen: StoreRecord) {
  const [there, here] = [profile?.store, authModel.state.userInfos.store]
  if (!profile || String(there?.id) === String(here?.id)) return false
  await enterStore(profile, String(there?.id) === String(chosen.id) ? chosen : (there ?? null))
  return true
}

const follow = async (chosen: StoreRecord, signIn: number) => goBy(await readProfile(signIn), chosen)

/**
 * For a switch to `chosen` that got no answer and may have been carried out all the same: goes by the store in which the
 * service has the person. True when that is another one now.
 */
export async function followSwitch(chosen: StoreRecord, signIn = signInNumber()) {
  if (await follow(chosen, signIn)) return true
  // The service may still be at it.
  await sleep(PAUSE)
  return follow(chosen, signIn)
}

/** In ms, each after the one before. */
const laterQuestions = [15_000, 30_000, 60_000, 120_000]
let following: object | undefined

/** For a new switch, which has a note of its own. */
export function stopFollowing() {
  following = undefined
}

/**
 * A busy service may carry a switch out long after the app has given up waiting. The person works on meanwhile and is
 * asked nothing. The note of the switch goes with the last question.
 */
export async function followLate(chosen: StoreRecord) {
  const signIn = signInNumber()
  const own = {}
  following = own
  const isOver = () => following !== own || signIn !== signInNumber()
  for (const pause of laterQuestions) {
    await sleep(pause)
    if (isOver()) return
    const {company_id} = authModel.state.userInfos
    const reply = await LoginApi.getUserProfile({company_id}, {isHiddenMsg: true}).catch(() => undefined)
    if (isOver()) return
    if (reply?.code !== 0 || useAppLock.getState().holder) continue
    if (await whileLocked(() => goBy(reply.data, chosen))) break
  }
  if (isOver()) return
  stopFollowing()
  await jsonStorage.removeItem(STORE_SWITCH_KEY)
}

/** For a switch that was under way when the app closed. */
export async function settleSwitch(chosen: StoreRecord) {
  if (useAppLock.getState().holder || following) return
  if (await whileLocked(() => followSwitch(chosen))) await jsonStorage.removeItem(STORE_SWITCH_KEY)
  else void followLate(chosen)
}
