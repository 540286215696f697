import {Failure, type RequestOptions, tellOnce} from '@tamo/core/requests'
import {addAccessApps, deleteAccessApps, getAccessApps} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber, useSignInNumber} from '@tamo/core/session'
import {TAMOStorage} from '@tamo/core/storage'
import {useWorkbenchStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {containsChinese, inOrder, isPartOf, storedText} from './names'

export {containsChinese, inOrder, isPartOf}

const CACHE_KEY = 'quickAccessApps'
const MOST_ADDED = 12

const held = () => useWorkbenchStore.getState().quickAccessApps
const hold = (names: string[]) => useWorkbenchStore.getState().setQuickAccessApps(names)
const textsIn = (list: unknown[]) => list.filter(name => typeof name === 'string')
const logFailedRead = (error: unknown) => console.warn('获取应用数据失败:', error)

/** The list of one sign-in. */
type Visit = {
  person: unknown
  /** Ends when all that was asked for so far has. */
  queue: Promise<unknown>
  /** The store's list, while it is known to be the service's too. */
  confirmed?: string[]
  /** The text of what the phone keeps. */
  cached?: string
}

const newVisit = (): Visit => ({person: authModel.state.userInfos?.id, queue: Promise.resolve()})
let visit = newVisit()

useSignInNumber.subscribe(() => {
  // A sign-in that is restored at the start follows nobody's, and needs its cache.
  if (visit.person !== undefined) TAMOStorage.removeItem(CACHE_KEY).catch(error => console.warn('清除常用失败:', error))
  visit = newVisit()
})

/** Hands on an answer, and stops the work that waited for it if the person has changed meanwhile. */
async function forSamePerson<Answer>(waited: Promise<Answer>) {
  const signIn = signInNumber()
  const answer = await waited
  if (signIn !== signInNumber()) throw new Failure()
  return answer
}

/** Reads and saves go one after the other, so that each finds the result of the one before. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = forSamePerson(visit.queue).then(work)
  visit.queue = result.catch(() => {})
  return result
}

function keep(names: string[]) {
  const text = JSON.stringify(names)
  if (text !== JSON.stringify(held())) hold(names)
  if (text !== visit.cached) TAMOStorage.setItem(CACHE_KEY, names)
  Object.assign(visit, {confirmed: held(), cached: text})
  return held()
}

async function read(options?: RequestOptions) {
  const list = (await forSamePerson(getAccessApps.data({}, options))) ?? []
  if (!Array.isArray(list)) throw new Failure()
  return keep(textsIn(list))
}

/** Remote applications may set the store's list by themselves. */
const confirmed = async (options?: RequestOptions) => (visit.confirmed === held() ? held() : read(options))

/** Sends a change that is built on the service's list. Never fails: the person is told. */
async function send(change: (names: string[]) => Promise<void>) {
  const signIn = signInNumber()
  try {
    await inTurn(async () => change(await confirmed()))
  } catch (error) {
    console.warn('添加应用失败:', error)
    if (signIn === signInNumber()) tellOnce(error)
  }
}

function written(request: Promise<unknown>) {
  // Also without a reply the service may have done it.
  visit.confirmed = undefined
  return forSamePerson(request)
}

/** Saves what `change` makes of the list, if anything. */
export const changeApps = (change: (names: string[]) => string[] | undefined) =>
  send(async before => {
    const changed = change(before)
    if (!changed) return
    const names = [...new Set(changed)]
    await written(addAccessApps.data({names}))
    keep(names)
    await read().catch(logFailedRead)
  })

export const addApps = (route: string) =>
  changeApps(before => {
    if (before.includes(route)) return
    const names = [...before, route].filter(name => !containsChinese(name))
    if (names.length <= MOST_ADDED) return names
    showToast(`我的常用最多只能添加${MOST_ADDED}个！`)
  })

/** Saves the routes that a grid shows. */
export const reorderApps = (routes: string[]) => changeApps(inOrder(routes, held()))

/** Removes the entry that stands for the route; old lists hold its `displayName` instead. */
export function deleteApps(route: string, displayName?: string) {
  // Looked up at the tap: in its turn, a second tap would find another application's entry.
  const tapped = storedText(held(), route, displayName)
  return send(async names => {
    const entry = [tapped, route].find(text => text && names.includes(text)) ?? displayName
    if (!entry) return
    await written(deleteAccessApps.data({names: [entry]}))
    await read()
  })
}

/** Shows the list that the phone has kept, until the service gives one. */
export async function restoreApps() {
  const asker = visit
  const list = await TAMOStorage.getItem(CACHE_KEY).catch(error => console.warn('加载本地数据失败:', error))
  if (asker !== visit || visit.cached !== undefined || !Array.isArray(list)) return
  visit.cached = JSON.stringify(list)
  if (!held().length) hold(textsIn(list))
}

/** For `useLoad`: the service's list, which is asked for unless it is at hand. */
export const loadApps = (_?: undefined, options?: RequestOptions) => inTurn(() => confirmed(options))

/** Reads the list anew. Never fails: the one at hand stays. */
export async function getApps() {
  await restoreApps()
  await inTurn(() => read()).catch(logFailedRead)
}
