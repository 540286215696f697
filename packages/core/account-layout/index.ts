import {dataOf, Failure, type RequestOptions} from '@tamo/core/requests'
import {type AccountDiyData, getAccountPagediy, getAccountPageUpdate} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber, useSignInNumber} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {getSystemStore, useHomeStore} from '@tamo/core/stores'

const THEME_KEY = 'accountTheme'

/** Ends with the last save. */
let saving: Promise<unknown> = Promise.resolve()

/** All of this sign-in. */
let keptTheme: Promise<void> | undefined
let firstTheme: string | undefined
let recordedTheme: string | undefined

useSignInNumber.subscribe(() => {
  saving = Promise.resolve()
  keptTheme = undefined
  firstTheme = undefined
  recordedTheme = undefined
})

/** Stops what was begun for another person. */
function requireSignIn(signIn: number) {
  if (signIn !== signInNumber()) throw new Failure()
}

/** The account's record as every save that has begun leaves it. Completes with the reply, refused or not. */
export async function readAccountLayout(options?: RequestOptions) {
  const signIn = signInNumber()
  for (;;) {
    const last = saving
    await last
    requireSignIn(signIn)
    const reply = await getAccountPagediy({}, options)
    if (last === saving || signIn !== signInNumber()) return reply
  }
}

/**
 * Saves go one after the other: each writes the whole record, and makes it of what the service has, since another phone
 * may have changed it. Completes with the reply to the write, refused or not.
 */
export function saveAccountLayout(
  make: (record: AccountDiyData) => AccountDiyData | Promise<AccountDiyData>,
  options?: RequestOptions,
) {
  const signIn = signInNumber()
  const request = saving.then(async () => {
    requireSignIn(signIn)
    const record = await getAccountPagediy.data({}, options)
    const value = await make(record?.value ?? {})
    requireSignIn(signIn)
    const reply = await getAccountPageUpdate({value}, options)
    requireSignIn(signIn)
    if (reply.code === 0) useHomeStore.getState().setAccountDiyData(value)
    return reply
  })
  saving = request.catch(() => {})
  return request
}

/** Shows the app in the account's colours, and keeps them for the next start. */
async function showTheme(themeName: string) {
  recordedTheme = themeName
  getSystemStore().getState().setThemeName(themeName)
  const kept = {id: authModel.state.userInfos.id ?? '', themeName}
  await jsonStorage.setItem(THEME_KEY, kept).catch(error => console.warn('theme not kept:', error))
}

/**
 * Shows the colours that the account's record names; an empty text: none. Others that an application has set stay until it
 * names new ones.
 */
export async function showRecordedTheme(themeName: string) {
  const {getState, getInitialState} = getSystemStore()
  const shown = getState().themeName
  const isFirst = recordedTheme === undefined
  const isNew = isFirst ? shown === (firstTheme ?? getInitialState().themeName) : recordedTheme !== themeName
  recordedTheme = themeName
  if (themeName && (isNew || shown === themeName)) await showTheme(themeName)
}

async function readKeptTheme() {
  const {getState, getInitialState} = getSystemStore()
  const kept = await jsonStorage.getItem<{id: number | string; themeName: string}>(THEME_KEY).catch(() => undefined)
  if (!kept || kept.id !== authModel.state.userInfos.id) return
  firstTheme = kept.themeName
  const {themeName, setThemeName} = getState()
  // An application may have set another meanwhile.
  if (themeName === getInitialState().themeName) setThemeName(kept.themeName)
}

/** Shows the colours that the phone has kept, until the service tells the account's. Later calls change nothing. */
export function showKeptTheme() {
  keptTheme ??= readKeptTheme()
  return keptTheme
}

/** Shows the app in other colours once they are saved. Fails, and changes nothing, when they can't be. */
export async function saveTheme(themeName: string) {
  const make = (record: AccountDiyData) => ({...record, themeName})
  await dataOf(saveAccountLayout(make, {callerTells: true, hideLoading: true}))
  await showTheme(themeName)
}
