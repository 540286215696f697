/*
 * Follows the sign-in through restarts, sign-outs and changes of person, and checks what is left
 * in memory and on the phone. The key `tamo_app` holds the stored auth record, which several tests
 * write by hand to play the start of the app. The phone's key-value store is emptied before each
 * test, but the model in memory is not, so a test has to set the person it depends on.
 */
import {getToken, jsonStorage, TOKEN_KEY} from '@tamo/core/storage'
import {hostStore} from '@tamo/core/stores'
import {credentials} from '@tamo/phone/credentials'
import {keyValueStore} from '@tamo/phone/key-value'
import {afterEach, beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {create} from 'zustand'
import {persist} from 'zustand/middleware'
import {
  authModel,
  draftStorage,
  endSignIn,
  personal,
  renewTokenRecord,
  restoreSession,
  roleAuth,
  signOutsCompleted,
} from './index'

/**
 * `vi.mock` is moved above the imports, so its function has to be created by `vi.hoisted` to exist
 * in time. Without an implementation it returns undefined, which a sign-out takes as done.
 */
const emptyPageStorage = vi.hoisted(() => vi.fn<() => Promise<void>>())
vi.mock('@tamo/phone/page-storage', () => ({emptyPageStorage}))

beforeEach(() => keyValueStore.clear())
afterEach(() => vi.useRealTimers())

/** The app closes, which doesn't stop what is being written, and starts with another record. */
async function restartWith(record: string) {
  // Lets a write that is already queued go first; otherwise it would land on top of the record
  // that is placed here.
  await Promise.resolve()
  await keyValueStore.setItem('tamo_app', record)
  await restoreSession()
}

const authority = (app_type: string) => ({id: 1, path: '', action: '', app_type})

// The first three rows also hold a hint that would give another system under a weaker rule, so
// they fix the order of the rules: the STORE department alone, for example, would give ERP.
test.each([
  ['a supplier, whatever the department', {supplier: {id: 1}, business_dept: 'STORE'}, 'SCM'],
  ['the department', {business_dept: 'LOGISTICS_CENTER', authorities: [authority('ERP')]}, 'TMS'],
  ['ERP wherever it is held', {authorities: [authority('WMS'), authority('ERP')]}, 'ERP'],
  ['KMS means site development', {authorities: [null, authority('KMS')]}, 'SDS'],
  ['nothing held', {authorities: null}, ''],
])('home system: %s', (_, profile, system) => {
  expect(roleAuth(profile)).toBe(system)
})

test('a restart keeps the sign-in, but no running countdown, no sign-in under way and no plain password', async () => {
  authModel.setUserInfos({id: 7, name: '李娜'})
  authModel.setIsLoggedIn(true)
  authModel.setPassWord('geheim-1')
  authModel.setIsLoading(true)
  authModel.setSend(true, 10)
  await vi.waitFor(async () => expect(await keyValueStore.getItem('tamo_app')).toContain('李娜'))
  // Copied now, because the setters further down cause writes of their own. `restartWith` puts
  // this copy back.
  const stored = (await keyValueStore.getItem('tamo_app')) ?? ''
  expect(stored).not.toContain('geheim-1')

  authModel.clearTimer()
  authModel.setIsLoading(false)
  // With the person gone from memory, the id 7 can only come back out of the record.
  authModel.setUserInfos({})
  await restartWith(stored)
  expect(authModel.state).toMatchObject({userInfos: {id: 7}, isLoading: false, isSend: false, seconds: 10, timer: -1})
  expect(authModel.state.password).toBe('geheim-1')
})

test('a listener that throws leaves a sign-out whole', async () => {
  authModel.setUserInfos({id: 9, name: '孙丽'})
  authModel.setIsLoggedIn(true)
  await vi.waitFor(async () => expect(await keyValueStore.getItem('tamo_app')).toContain('孙丽'))

  // The listener's error is thrown later, from a timer. Fake timers hold it back until the last
  // line releases it on purpose.
  vi.useFakeTimers()
  const fail = () => {
    throw new RangeError('a page of before')
  }
  onTestFinished(authModel.subscribe(fail))
  onTestFinished(hostStore.subscribe(fail))
  hostStore.getState().setStoreList([{id: 1}])
  endSignIn()
  await Promise.resolve()
  expect(await keyValueStore.getItem('tamo_app')).not.toContain('孙丽')
  expect(hostStore.getState().storeList).toEqual([])
  expect(vi.runAllTimers).toThrow('a page of before')
})

test('the record is written once for all that a step changes, and not for what it does not keep', async () => {
  const write = vi.spyOn(keyValueStore, 'setItem')
  authModel.setUserInfos({id: 8, name: '周慧敏'})
  authModel.setSystem('SCM')
  await Promise.resolve()
  // The loading flag is not part of the record, so neither change may add a write to the one
  // expected below.
  authModel.setIsLoading(true)
  authModel.setIsLoading(false)
  await Promise.resolve()
  expect(write.mock.calls).toEqual([['tamo_app', expect.stringMatching(/周慧敏.*SCM/)]])

  // What can't be written costs this one write.
  const circle: Record<string, unknown> = {}
  // JSON can't express an object that contains itself, so this record fails before it reaches
  // `setItem`. The two calls counted below are the first write and the one for id 9.
  circle.self = circle
  authModel.setUserInfos({id: 8, circle} as never)
  await Promise.resolve()
  authModel.setUserInfos({id: 9})
  await Promise.resolve()
  expect(write.mock.calls).toHaveLength(2)
  write.mockRestore()
})

test('an odd profile is mended however it comes, and all else in it stays', async () => {
  const odd = {
    id: 7,
    tel: 13911110004,
    name: null,
    authorities: [null, authority('ERP')],
    org_ids: ['3', 4],
    store: null,
  }
  // What changes is the number turned into text, the null name and the null authority. The mixed
  // `org_ids` and the null `store` have to come through untouched.
  const whole = {...odd, tel: '13911110004', name: '', authorities: [authority('ERP')]}
  authModel.setUserInfos(odd as never)
  expect(authModel.state.userInfos).toEqual(whole)
  authModel.setUserInfos(null as never)
  expect(authModel.state.userInfos).toEqual({})

  const state = {
    isLoggedIn: true,
    userInfos: {...odd, query_stores: 'none'},
    storehouseList: null,
    default_storehouse: null,
  }
  // The same profile now arrives through storage instead of the setter, with a text where the list
  // of stores belongs.
  await restartWith(JSON.stringify({state, version: 1}))
  expect(authModel.state).toMatchObject({
    userInfos: {...whole, query_stores: []},
    storehouseList: [],
    default_storehouse: null,
  })
})

test('a sign-in that was not finished when the app closed leaves nothing at the next start', async () => {
  const state = {isLoggedIn: false, authorization: 'Bearer a', accessToken: 'b', userInfos: {id: 7, name: '李娜'}}
  await keyValueStore.setItem('tamo_app', JSON.stringify({state, version: 1}))
  await keyValueStore.setItem('_tamo_token', '{"currentToken":"b"}')
  await restoreSession()
  // The token key has gone, while the record's key stays, rewritten without the person.
  expect(await keyValueStore.getAllKeys()).toEqual(['tamo_app'])
  expect(JSON.stringify(authModel.state) + (await keyValueStore.getItem('tamo_app'))).not.toMatch(/Bearer|"b"|李娜/)
})

// The lone brace is JSON that was cut off. The start has to reject here, because going on as if
// nobody were signed in would discard the sign-in.
test('a last sign-in that cannot be read is told, not taken for nobody', async () => {
  await expect(restartWith('{')).rejects.toThrow()
})

test('the countdown runs nine seconds from the last code and ends where it began', () => {
  vi.useFakeTimers()
  authModel.setSend(true, 10)
  vi.advanceTimersByTime(500)
  // Starts again at 9 and must cancel the first timer, which would otherwise tick 500 ms from
  // here. Eight ticks lead to 1 at 8000 ms, and the ninth ends the countdown at 9000.
  authModel.setSend(true, 10)
  expect(authModel.state.seconds).toBe(9)
  vi.advanceTimersByTime(8999)
  expect(authModel.state).toMatchObject({isSend: true, seconds: 1})
  vi.advanceTimersByTime(1)
  expect(authModel.state).toMatchObject({isSend: false, seconds: 10})
})

test('switching the remembered password off removes it', async () => {
  authModel.setPassword('geheim-2')
  // The flag is on at this point, so this call switches it off and the next one switches it on
  // again.
  await authModel.rememberPassword()
  expect(await credentials.get('_tamo_userPassword')).toBeNull()
  expect(await keyValueStore.getItem('_tamo_userRememberPasswordFlag')).toBe('false')
  await authModel.rememberPassword()
  expect(await credentials.get('_tamo_userPassword')).toBe('geheim-2')
})

test('the token record takes nothing of somebody who has left meanwhile', async () => {
  await jsonStorage.setItem(TOKEN_KEY, {own: 'of an application', accessToken: 'old'})
  await renewTokenRecord({currentToken: 'new', accessToken: ''})
  expect(await getToken()).toEqual({own: 'of an application', currentToken: 'new'})
  // Deliberately not awaited: the sign-in ends while the renewal is under way, and a late write
  // would bring back a token of the person who left.
  const late = renewTokenRecord({currentToken: 'late'})
  endSignIn()
  await late
  expect(await getToken()).toEqual({})
})

// The number is the time in milliseconds before which the next sign-in must still wait. A web view
// that fails at once still leaves the short pause before the store is emptied, and one that never
// answers is given up after 2000.
test.each<[string, () => Promise<void>, number]>([
  ['takes its time', () => new Promise(resolve => setTimeout(resolve, 1000)), 1000],
  ['is missing', () => Promise.reject(new Error('no web view')), 10],
  ['never answers', () => new Promise(() => {}), 2000],
])('after a sign-out, the next sign-in waits for a web view that %s, but not for ever', async (_, empty, time) => {
  vi.useFakeTimers()
  emptyPageStorage.mockImplementationOnce(empty)
  const next = vi.fn()
  authModel.logout()
  signOutsCompleted().then(next)
  await vi.advanceTimersByTimeAsync(time - 1)
  expect(next).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(20)
  expect(next).toHaveBeenCalled()
})

test('a draft waits for its person when their sign-in ends by itself, and for nobody else', async () => {
  const useNote = personal(create(persist(() => ({text: ''}), {name: 'note', storage: draftStorage})))
  async function noteOf(id: number, company_id: number) {
    // Ends the old sign-in and puts the new person in its place in one step. The store starts
    // reading the draft by itself then, but nobody can await that, hence the explicit `rehydrate`.
    endSignIn({isLoggedIn: true, userInfos: {id, company_id}})
    await useNote.persist.rehydrate()
    return useNote.getState().text
  }
  const stored = async () => (await keyValueStore.getAllKeys()).filter(key => key.endsWith('note'))

  // First another id in the same company, then the same id in another company. Drafts are filed
  // under both, so each of these counts as somebody else.
  for (const [next, company] of [
    [8, 1],
    [7, 2],
  ]) {
    expect(await noteOf(7, 1)).toBe('')
    useNote.setState({text: 'half'})
    await authModel.logout(undefined, {keepsDrafts: true})
    expect(useNote.getState().text).toBe('')
    // Nobody is signed in any more, so this text has no place to be stored and can't replace the
    // kept 'half'.
    useNote.setState({text: 'written while its page closes'})
    // An older application announces the same end once more.
    await authModel.logout()
    expect(await noteOf(7, 1)).toBe('half')
    expect(await noteOf(next, company)).toBe('')
    // Drafts of others are removed in the background once the next person is signed in, so the
    // test has to wait for it.
    await vi.waitFor(async () => expect(await stored()).toEqual([]))
  }

  await noteOf(7, 1)
  useNote.setState({text: 'half'})
  expect(await stored()).toHaveLength(1)
  // Somebody is signed in and `keepsDrafts` is not given, so it defaults to false and the draft
  // goes, too.
  await authModel.logout()
  expect(await stored()).toEqual([])
})
