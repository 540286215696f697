import {TAMOStorage} from '@tamo/core/storage'
import {keyValueStore} from '@tamo/phone/key-value'
import {anew, create} from '@tamo/theme/stores'
import type {StoreApi} from 'zustand'
import type {StorageValue} from 'zustand/middleware'
import {authStore} from './store'

/** Draws a screen again when the number of the sign-in changes. */
export const useSignInNumber = create(() => 0)

/**
 * Changes whenever a sign-in begins or ends, but not when its tokens are renewed. A late answer that was asked for under
 * another number must not touch anything.
 */
export const signInNumber = useSignInNumber.getState

const drafts = '_tamo_draft/'

export const isDraft = (key: string) => key.startsWith(drafts)

/** Tells the present person from all others, also after a restart. */
export function personKey() {
  const {company_id, id} = authStore.getState().userInfos
  return id == null ? undefined : `${company_id}/${id}`
}

/** Where those of the present person lie. */
function ownDrafts() {
  const person = personKey()
  return person && `${drafts}${person}/`
}

/** The sign-in that each draft was last read for. */
const readFor = new Map<string, number>()

/**
 * `storage` for `persist` of zustand within `personal`: what a person is writing outlasts the app, and a sign-in that
 * ends by itself. Nobody else gets to see it.
 */
export const draftStorage = {
  async getItem<Draft>(name: string) {
    const signIn = signInNumber()
    const own = ownDrafts()
    try {
      return (own && (await TAMOStorage.getItem<StorageValue<Draft>>(own + name))) || null
    } finally {
      if (signIn === signInNumber()) readFor.set(name, signIn)
    }
  },
  setItem(name: string, draft: unknown) {
    const own = ownDrafts()
    // The store begins anew before the draft is read, and would write over it.
    if (own && readFor.get(name) === signInNumber()) TAMOStorage.setItem(own + name, draft)
  },
  async removeItem(name: string) {
    const own = ownDrafts()
    if (own) await TAMOStorage.removeItem(own + name)
  },
}

async function removeDraftsOfOthers() {
  const own = ownDrafts()
  if (!own) return
  try {
    const keys = await keyValueStore.getAllKeys()
    const others = keys.filter(key => isDraft(key) && !key.startsWith(own))
    await Promise.all(others.map(key => keyValueStore.removeItem(key)))
  } catch (error) {
    console.warn('drafts of others were not removed', error)
  }
}
useSignInNumber.subscribe(removeDraftsOfOthers)

type Persisted = {persist?: {getOptions(): {storage?: unknown}; rehydrate(): unknown}}

/** Has a store begin anew whenever the person changes; `part` gives the fields that do, where not all of them do or some have to be made afresh. */
export function personal<Store extends Pick<StoreApi<object>, 'getInitialState'> & {setState(state: never): void}>(
  store: Store,
  part?: (start: ReturnType<Store['getInitialState']>) => Partial<ReturnType<Store['getInitialState']>>,
): Store {
  const {getInitialState, setState, persist} = store as unknown as StoreApi<ReturnType<Store['getInitialState']>> &
    Persisted
  // A page of the last person may still write into the lists that it holds.
  const start = () => anew(getInitialState())
  useSignInNumber.subscribe(() => {
    if (part) setState(part(start()))
    else setState(start(), true)
    if (persist?.getOptions().storage === draftStorage) persist.rehydrate()
  })
  return store
}
