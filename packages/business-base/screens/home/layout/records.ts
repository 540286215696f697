import {readAccountLayout, saveAccountLayout, showKeptTheme, showRecordedTheme} from '@tamo/core/account-layout'
import {dataOf, failureText, type RequestOptions, tellOnce, useLoad} from '@tamo/core/requests'
import {getPagediy} from '@tamo/core/requests/endpoints'
import {authModel, personal, signInNumber} from '@tamo/core/session'
import {type Json, jsonStorage} from '@tamo/core/storage'
import {type HomeModuleEntry, useHomeStore} from '@tamo/core/stores'
import {themeObject} from '@tamo/tamo/theme'
import {create} from 'zustand'
import {overCatalogue, resolveLayout} from './resolveLayout'

const LOCAL_COPIES = '_tamo_home_customModule'

export const useRecords = personal(
  create(() => ({
    /** The layout screen reads anew when it opens. Once it shows the working list, no load touches that any more. */
    editor: 'closed' as 'closed' | 'opening' | 'open',
    /** The service's layout that the working list began with, as a text. None: nothing has been loaded yet. */
    basis: undefined as string | undefined,
  })),
)

/** A load that a later one or a save has overtaken writes nothing. */
let turns = 0

/** Reads the account's record, then the position's, into the home store. Tells why the account's was refused, if so. */
export async function loadLayout(_: object = {}, options?: RequestOptions): Promise<{refusal?: string}> {
  const turn = ++turns
  const signIn = signInNumber()
  const overtaken = () => turn !== turns || signIn !== signInNumber()

  await showKeptTheme()
  // The layout screen tells as it opens, and may have closed again before the answers come.
  const {editor} = useRecords.getState()
  const accountReply = await readAccountLayout(options)
  if (overtaken()) return {}
  const refusal = await dataOf(accountReply).then(() => undefined, failureText)
  const account = refusal ? undefined : accountReply.data?.value
  // At once: the person may choose another theme while the position's record is on its way.
  if (account) useHomeStore.getState().setAccountDiyData(account)
  // A theme that this version lacks would leave the header white on white.
  const themeName = account?.themeName ?? ''
  if (!refusal) await showRecordedTheme(Object.hasOwn(themeObject, themeName) ? themeName : '')
  const positionReply = await getPagediy({position_id: authModel.state.userInfos.position_id}, options)
  if (overtaken()) return {}

  const {customModule, internalSelectData, ...fields} = resolveLayout(await dataOf(positionReply), account)
  const {basis} = useRecords.getState()
  const given = refusal ? '' : JSON.stringify(internalSelectData)
  // What was left unsaved goes on, on the home page too, unless another phone has saved since.
  const goesOn = editor === 'opening' && (given ? given === basis : basis !== undefined)
  useHomeStore.setState(goesOn ? fields : {...fields, customModule})
  if (goesOn || editor === 'open') return {refusal}
  useHomeStore.setState({internalSelectData})
  useRecords.setState({basis: given})
  return {refusal}
}

const layout = {path: 'home layout', data: loadLayout}

/** One load for the home page and the layout screen: what one of them has read, the other has too. */
export const useLayoutLoad = () => useLoad(layout, {})

/** Pictures and tests that are functions belong to the app, and come back from the catalogue. */
const storable = (entries: HomeModuleEntry[]): HomeModuleEntry[] =>
  entries.map(({image: _, auth, ...entry}) =>
    auth === undefined || typeof auth === 'function' ? entry : {...entry, auth},
  )

async function keepLocalCopy(entries: HomeModuleEntry[]) {
  const {id} = authModel.state.userInfos
  try {
    const copies = await jsonStorage.getItem<Record<string, Json>>(LOCAL_COPIES)
    await jsonStorage.setItem(LOCAL_COPIES, {...copies, [String(id)]: storable(entries) as Json})
  } catch (error) {
    console.warn('local copy of the layout:', error)
  }
}

/** The home page shows the working list at once; the person is told when the service doesn't take it. */
export async function saveLayout() {
  const {internalSelectData: entries, customModuleVersion: version, setCustomModule} = useHomeStore.getState()
  const signIn = signInNumber()
  turns++
  setCustomModule(entries)
  try {
    const make = (record: object) => ({...record, data: storable(entries), version})
    const reply = await saveAccountLayout(make, {callerTells: true})
    await keepLocalCopy(entries)
    await dataOf(reply)
    useRecords.setState({basis: ''})
  } catch (error) {
    if (signIn === signInNumber()) tellOnce(error)
  }
}

/** On this phone only, until it is saved. */
export function restoreDefault() {
  const entries = overCatalogue(useHomeStore.getState().defaultCustomModule)
  useHomeStore.setState({internalSelectData: entries, customModule: entries})
  return keepLocalCopy(entries)
}

export function removeModule({key}: HomeModuleEntry) {
  useHomeStore.setState(({internalSelectData, internalDataSource}) => ({
    internalSelectData: internalSelectData.filter(entry => entry.key !== key),
    internalDataSource: internalDataSource.map(entry => (entry.key === key ? {...entry, isSelect: false} : entry)),
  }))
}
