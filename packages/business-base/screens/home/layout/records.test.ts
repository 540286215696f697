/*
 * Exercises loading, saving and restoring the home layout, and the theme kept in the same account
 * record, against a test backend shared by all the tests here. Before each test one account signs
 * in anew and its stored record is reset, so the stores and the record start from a known state. A
 * test then holds back or fails chosen requests with services.fail, and compares what the stores
 * show with what the service has stored. Writing through getAccountPageUpdate directly plays the
 * part of another phone, as it goes round the app's own save.
 */
import {saveTheme} from '@tamo/core/account-layout'
import {getAccountPagediy, getAccountPageUpdate} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/sign-in'
import {jsonStorage} from '@tamo/core/storage'
import {getSystemStore, type HomeModuleEntry, useHomeStore} from '@tamo/core/stores'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../../backend/forTests'
import {loadLayout, restoreDefault, saveLayout, useRecords} from './records'

let services: Awaited<ReturnType<typeof servicesForTest>>
beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())

async function signIn(account: string) {
  await authModel.logout()
  await authModel.onePassIdaasLogin({loginType: 'idaas_password', company_id: 1001, account, password: 'tamo1234'})
}
/**
 * This is the getter itself, so each home() reads the present state and not a snapshot from before
 * a load.
 */
const home = useHomeStore.getState
const shown = () => home().customModule.map(({key}) => key)
/**
 * The version has to equal the position's row_version, or resolveLayout would pass over data and
 * show the defaults. The field more is there to prove that a save carries along what it doesn't
 * know.
 */
const record = {themeName: 'green', more: 1, version: 1, data: [{key: 'sdsRent', label: '租金概况'}]}

// The order matters: the record goes to whoever is signed in, and the calls made here must not
// count in a test that waits for a request.
beforeEach(async () => {
  await signIn('zhouhm')
  await getAccountPageUpdate({value: record})
  services.forgetCalls()
})

test('a save keeps the rest of the record, and stores neither pictures nor functions', async () => {
  await loadLayout()
  expect(getSystemStore().getState().themeName).toBe('green')
  home().handleAdd({key: 'erpSaleAnalysis', label: '销售', image: 'now.png', auth: ['营业收款报表', '查询']})
  await saveLayout()

  const {data, ...rest} = (await getAccountPagediy.data())?.value ?? {}
  expect(rest).toEqual({themeName: 'green', more: 1, version: 1})
  // The right of sdsRent is a function from the catalogue and is dropped on saving, while the
  // array of erpSaleAnalysis is plain data and stays.
  const traits = (entry: HomeModuleEntry) => [entry.key, entry.image, entry.auth]
  expect((data as HomeModuleEntry[]).map(traits)).toEqual([
    ['sdsRent', undefined, undefined],
    ['erpSaleAnalysis', undefined, ['营业收款报表', '查询']],
  ])
  expect(await jsonStorage.getItem('_tamo_home_customModule')).toEqual({105: data})
})

test('a failed load leaves the layout; a refused account gives the default, and says so', async () => {
  await loadLayout()
  // The leading slash picks the position's read, as the account's path has "account." before
  // "page". Both failures make the load reject before it writes a layout.
  for (const failure of [
    {path: '/page.diy.read', code: 500},
    {path: 'account.page', status: 503},
  ]) {
    services.fail(failure)
    await expect(loadLayout()).rejects.toThrow()
    expect(shown()).toEqual(['sdsRent'])
  }
  // A refusal by code on the account's read doesn't reject: the load goes on without an account
  // record, and so shows the position's defaults.
  services.fail({path: 'account.page', code: 500, msg: '忙'})
  expect(await loadLayout()).toEqual({refusal: '忙'})
  expect(shown()[0]).toBe('globalFastEntrance')
})

test('a load leaves alone what is being edited, and a theme that the app lacks is not taken', async () => {
  await getAccountPageUpdate({value: {...record, themeName: 'purple'}})
  useRecords.setState({editor: 'open'})
  home().setInternalSelectData([{key: 'globalNews', label: '消息'}])
  // With the editor open, the load still renews the home page's list but leaves the working list
  // as it is.
  await loadLayout()
  expect([shown(), home().internalSelectData[0].key]).toEqual([['sdsRent'], 'globalNews'])
  expect(getSystemStore().getState().themeName).toBe('blue')
})

test('the layout screen goes on with what was left unsaved, unless another phone has saved since', async () => {
  const arranged = () => home().internalSelectData.map(({key}) => key)
  const news = [{key: 'globalNews', label: '消息'}]
  await loadLayout()
  home().handleAdd(news[0])
  useRecords.setState({editor: 'opening'})
  // The failure is used up by the first round. There the load has no layout to compare and goes on
  // because a basis exists; in the second the layout read equals the basis.
  services.fail({path: 'account.page', code: 500})
  for (const _ of ['refused', 'given']) {
    await loadLayout()
    expect([arranged(), shown()]).toEqual([['sdsRent', 'globalNews'], ['sdsRent']])
  }

  // Also when that is the layout from before this phone's own save.
  for (const _ of ['the first time', 'the second time']) {
    // The first round differs from the basis, so the other phone's list is taken. Saving then
    // empties the basis. Had it stayed at the globalNews list, the second round would find the
    // same text again and wrongly keep the empty working list.
    await getAccountPageUpdate({value: {...record, data: news}})
    await loadLayout()
    expect(arranged()).toEqual(['globalNews'])
    home().setInternalSelectData([])
    await saveLayout()
  }
})

test('the home keeps a restored default while the layout screen opens, up to its own next load', async () => {
  await loadLayout()
  await restoreDefault()
  const restored = shown()
  for (const _ of ['the first time', 'the second time']) {
    services.forgetCalls()
    useRecords.setState({editor: 'opening'})
    const opening = loadLayout()
    // The load notes the editor's state just before it sends this request. Closing the screen only
    // after the request is seen proves that the noted 'opening' counts, not the state when the
    // answer comes.
    await vi.waitUntil(() => services.callsTo('/mdm/account.page.diy.read').length)
    useRecords.setState({editor: 'closed'})
    await opening
    expect(shown()).toEqual(restored)
  }
  // The editor is closed when this load begins, so nothing goes on and the stored layout replaces
  // the restored default.
  await loadLayout()
  expect(shown()).toEqual(['sdsRent'])
})

test('a load that begins while a save is on its way finds what was saved', async () => {
  await loadLayout()
  home().setInternalSelectData([{key: 'globalNews', label: '消息'}])
  services.fail({path: 'diy.update', delay: 200})
  const saved = saveLayout()
  // This load takes its turn after the save and is therefore free to write. Had it read the record
  // from before the save, sdsRent would be back.
  await loadLayout()
  await saved
  expect(shown()).toEqual(['globalNews'])
})

test.each<[string, () => Promise<unknown>]>([
  ['a save', saveLayout],
  ['the next person', () => signIn('lina')],
])('a late load does not overwrite %s', async (_, overtake) => {
  services.fail({path: '/page.diy.read', delay: 300})
  const late = loadLayout()
  // By now the account's record is already in the store, which is why accountDiyData is checked
  // along with the shown keys. Nothing was loaded earlier, so the save stores an empty list.
  await vi.waitFor(() => expect(services.callsTo('/mdm/page.diy.read')).toHaveLength(1), {interval: 5, timeout: 5000})
  await overtake()
  await late
  expect([shown(), home().accountDiyData.data ?? []]).toEqual([[], []])
})

const theme = () => getSystemStore().getState().themeName
const stored = async () => (await getAccountPagediy.data())?.value

test('a theme and a layout keep what another phone has saved of the other', async () => {
  await loadLayout()
  const data = [{key: 'globalNews', label: '消息'}]
  await getAccountPageUpdate({value: {...record, data}})
  await saveTheme('orange')
  expect([theme(), await stored()]).toEqual(['orange', {...record, data, themeName: 'orange'}])
  await getAccountPageUpdate({value: {...record, data, themeName: 'default'}})
  await saveLayout()
  expect(await stored()).toMatchObject({themeName: 'default', data: [{key: 'sdsRent'}]})

  // An account whose record is null gets a new one that holds the theme alone.
  await getAccountPageUpdate({value: null as never})
  await saveTheme('default')
  expect(await stored()).toEqual({themeName: 'default'})
})

test.each([
  {path: 'account.page.diy.read', code: 500, msg: '忙'},
  {path: 'account.page.diy.read', status: 0},
  {path: 'account.page.diy.update', code: 500, msg: '忙'},
])('a theme that is not saved changes nothing: %o', async failure => {
  await loadLayout()
  services.fail(failure)
  await expect(saveTheme('orange')).rejects.toThrow()
  // Even when only the update is refused, the old theme is expected, so a new one must not stay on
  // screen unsaved.
  expect([theme(), await stored()]).toEqual(['green', record])
})

/** Before the record is saved, as applications do. */
const setThemeAtOnce = async (name: string) => getSystemStore().getState().setThemeName(name)

test.each([
  ['/account.page.diy.read', 'saved', saveTheme],
  ['/page.diy.read', 'saved', saveTheme],
  ['/account.page.diy.read', 'set', setThemeAtOnce],
])('a load whose answer from %s is late does not take back a theme that was %s', async (path, _, setTheme) => {
  services.fail({path, delay: 300})
  const late = loadLayout()
  await vi.waitFor(() => expect(services.callsTo(`/mdm${path}`)).toHaveLength(1), {interval: 5, timeout: 5000})
  await setTheme('orange')
  await late
  // The layout still arrives: only loads and layout saves advance the turn, so a change of theme
  // doesn't make a load give up.
  expect([theme(), shown()]).toEqual(['orange', ['sdsRent']])
})

test('the next start shows the theme though nobody answers', async () => {
  await saveTheme('orange')
  getSystemStore().getState().setThemeName('blue')
  services.fail({path: 'account.page.diy.read', status: 0})
  // The load shows the kept theme before it asks for the record, so orange is back although the
  // read rejects.
  await expect(loadLayout()).rejects.toThrow()
  expect(theme()).toBe('orange')
})

test('a theme that an application sets stays though the record cannot be read, up to the next sign-in', async () => {
  await saveTheme('orange')
  await loadLayout()
  await setThemeAtOnce('default')
  // A refused read skips the recorded theme, so the orange in the record can't displace the one
  // just set.
  services.fail({path: 'account.page.diy.read', code: 500})
  await loadLayout()
  expect(theme()).toBe('default')
  await signIn('lina')
  await loadLayout()
  expect(theme()).toBe('blue')
})

test('a theme that an application sets stays until another phone chooses one', async () => {
  await setThemeAtOnce('orange')
  // A record without a theme leaves the application's choice alone; one that newly says green
  // replaces it.
  for (const [recorded, shown] of [
    [undefined, 'orange'],
    ['green', 'green'],
  ]) {
    await getAccountPageUpdate({value: {...record, themeName: recorded}})
    await loadLayout()
    expect(theme()).toBe(shown)
  }
  await setThemeAtOnce('default')
  // The record still says green, as in the last load, so it is no new choice and default stays.
  await loadLayout()
  expect(theme()).toBe('default')
})

test('a theme on its way stays with the person who chose it', async () => {
  services.fail({path: 'account.page.diy.read', delay: 300})
  // The catch is attached at once, so that a rejection during the sign-in is already handled. Were
  // the save to carry on, orange would land in the next person's record.
  const late = saveTheme('orange').catch(() => 'given up')
  await signIn('lina')
  expect([await late, theme(), await stored()]).toEqual(['given up', 'blue', undefined])
})
