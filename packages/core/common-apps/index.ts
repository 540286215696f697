import {Failure, type RequestOptions, tellOnce} from '@tamo/core/requests'
import {addAccessApps, deleteAccessApps, getAccessApps} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber, useSignInNumber} from '@tamo/core/session'
import {TAMOStorage} from '@tamo/core/storage'
import {useWorkbenchStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {containsChinese, isPartOf, storedText, withMoved} from './names'

/** Only for remote applications. */
export {containsChinese, isPartOf}

const CACHE_KEY = 'quickAccessApps'
const MOST_ADDED = 12

const held = () => useWorkbenchStore.getState().quickAccessApps
const hold = (names: string[]) => useWorkbenchStore.getState().setQuickAccessApps(names)
const textsIn = (list: unknown[]) => list.filter(name => typeof name === 'string')
const logFailedRead = (error: unknown) => console.warn('获取应用数据失败:', error)

/** What somebody's tap makes of a list; nothing, when that is full. */
type Change = (names: string[]) => string[] | undefined

/** The list of one sign-in. */
type Visit = {
  person: unknown
  /** Ends when all that was asked for so far has. */
  queue: Promise<unknown>
  /** The service's list, as far as the phone knows it. */
  known: string[]
  /** What has yet to reach the service. The store's list shows it already. */
  waiting: Change[]
  /** The store's list, while it is known to be the service's too. */
  confirmed?: string[]
  /** The text of what the phone keeps. */
  cached?: string
}

const newVisit = (): Visit => ({
  person: authModel.state.userInfos?.id,
  queue: Promise.resolve(),
  known: [],
  waiting: [],
})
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

/** The list without what is on its way. */
const settled = () => (visit.waiting.length ? visit.known : held())

function show() {
  const names = visit.waiting.reduce((list, change) => change(list) ?? list, visit.known)
  if (JSON.stringify(names) !== JSON.stringify(held())) hold(names)
}

function keep(names: string[]) {
  const text = JSON.stringify(names)
  if (text !== visit.cached) TAMOStorage.setItem(CACHE_KEY, names)
  Object.assign(visit, {known: names, cached: text})
}

async function read(options?: RequestOptions) {
  const list = (await forSamePerson(getAccessApps.data({}, options))) ?? []
  if (!Array.isArray(list)) throw new Failure()
  keep(textsIn(list))
  show()
  visit.confirmed = held()
  return visit.known
}

/**
 * Shows a change at once, and applies it to what the service has in its turn: another phone may have changed the list.
 * Never fails: the person is told.
 */
async function send(change: Change, save: (after: string[], before: string[]) => Promise<unknown>) {
  const own = visit
  own.known = settled()
  own.waiting.push(change)
  show()
  try {
    await inTurn(async () => {
      const before = await read()
      const after = change(before)
      if (!after) return showToast(`我的常用最多只能添加${MOST_ADDED}个！`)
      if (JSON.stringify(after) === JSON.stringify(before)) return
      // Also without a reply the service may have done it.
      own.confirmed = undefined
      await forSamePerson(save(after, before))
      keep(after)
    })
  } catch (error) {
    console.warn('添加应用失败:', error)
    if (own === visit) tellOnce(error)
  }
  if (own !== visit) return
  own.waiting = own.waiting.filter(other => other !== change)
  show()
  // The next change would read by itself.
  if (!own.confirmed && !own.waiting.length) await inTurn(() => read({callerTells: true})).catch(logFailedRead)
}

/** Saves what `change` makes of the list, if anything. */
export const changeApps = (change: Change) =>
  send(
    names => {
      const changed = change(names)
      return changed && [...new Set(changed)]
    },
    names => addAccessApps.data({names}),
  )

export const addApps = (route: string) =>
  changeApps(before => {
    if (before.includes(route)) return before
    const names = [...before, route].filter(name => !containsChinese(name))
    return names.length > MOST_ADDED ? undefined : names
  })

/** Saves that a tile was dragged. `routes` is its grid in the new order, which was drawn from the list `seen`. */
export const moveApp = (dragged: string, routes: string[], seen: string[]) =>
  changeApps(withMoved(dragged, routes, seen))

/** Removes the entry that stands for the route; old lists hold its `displayName` instead. */
export function deleteApps(route: string, displayName?: string) {
  // Looked up at the tap, and beneath it: a second tap would find another application's entry.
  const tapped = held().includes(route) ? route : storedText(settled(), route, displayName)
  return send(
    names => {
      const entry = [tapped, route, displayName].find(text => text && names.includes(text))
      return names.filter(name => name !== entry)
    },
    (after, before) => deleteAccessApps.data({names: before.filter(name => !after.includes(name))}),
  )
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
export const loadApps = (_?: undefined, options?: RequestOptions) =>
  inTurn(async () => (visit.confirmed === held() ? held() : read(options)))

/** Reads the list anew. Never fails: the one at hand stays. */
export async function getApps() {
  await restoreApps()
  await inTurn(() => read()).catch(logFailedRead)
}
