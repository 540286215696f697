import {applicationFields} from '@tamo/common/config/remoteRoute'
import {rootNavigation} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/sign-in'
import {emit} from '@tamo/phone/events'
import {setPermission} from '@tamo/phone/permissions/states.web'
import {push} from '@tamo/phone/push'
import {binding} from '@tamo/phone/push/binding.web'
import {pushService} from '@tamo/phone/push/service'
import {PushNativeMapManager} from '@tamo/phone/site-map'
import {FloatingHost} from '@tamo/theme/floating'
import {render, screen} from '@testing-library/react'
import {createElement} from 'react'
import {Alert} from 'react-native'
import {afterAll, afterEach, beforeAll, expect, type MockInstance, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {sampleNotices} from '../../../simulator/notices'
import {applicationRoutes} from '../../../src/navigation/applicationRoutes'
import {handleNotification} from './handleNotification'
import {initPush} from './initPush'
import {acceptNotice} from './openedNotices'

let services: Awaited<ReturnType<typeof servicesForTest>>
let navigate: MockInstance<typeof rootNavigation.navigate>

beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())
afterEach(() => void vi.restoreAllMocks())

async function signIn(account: string) {
  await authModel.logout()
  await authModel.onePassIdaasLogin({loginType: 'idaas_password', company_id: 1001, account, password: 'tamo1234'})
  navigate = vi.spyOn(rootNavigation, 'navigate')
  services.forgetCalls()
}

const settled = () => new Promise(resolve => setTimeout(resolve, 200))
const nobody = {account: '', aliases: []}

/** Keeps the next call of a step from arriving until the returned function is called. */
function hold<Name extends string>(owner: Record<Name, (...values: never[]) => Promise<unknown>>, name: Name) {
  const real = owner[name]
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  const spy = vi.spyOn(owner as Record<string, typeof real>, name as string) as MockInstance
  spy.mockImplementationOnce((...values: never[]) => held.then(() => real(...values)))
  return {release, reached: () => vi.waitUntil(() => spy.mock.calls.length)}
}

test('the person takes the place of all earlier bindings, also without the permission', async () => {
  await signIn('lina')
  binding.set({account: '7', aliases: ['a', 'b']})
  setPermission('notices', 'blocked')
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {})
  await initPush()
  setPermission('notices', 'granted')
  expect(alert.mock.calls[0][0]).toBe('请打开推送权限')
  await expect.poll(binding.get).toEqual({account: '101', aliases: ['13911110001']})
})

const {setNetwork, setPushAnswers} = (window as unknown as {phone: Record<string, (on: boolean) => void>}).phone

test('a start without network binds once the network is back', async () => {
  await signIn('lina')
  setNetwork(false)
  await initPush()
  await settled()
  expect(binding.get()).toEqual(nobody)
  setNetwork(true)
  await expect.poll(binding.get).toEqual({account: '101', aliases: ['13911110001']})
})

test.each([
  ['start', undefined, nobody],
  ['start', 'zhaog', {account: '104', aliases: ['13911110004']}],
  ['addAlias', undefined, nobody],
])('a sign-out while "%s" is on its way, then %s', async (step, next, bound) => {
  await signIn('lina')
  const {reached, release} = step === 'start' ? hold(pushService, 'start') : hold(push, 'addAlias')
  await initPush()
  await reached()
  await (next ? signIn(next) : authModel.logout())
  release()
  await settled()
  await expect.poll(binding.get).toEqual(bound)
})

test.each([
  ['without a network', setNetwork],
  ['while the push service does not answer', setPushAnswers],
])('who signs out %s is unbound by the next connection', async (_, set) => {
  await signIn('lina')
  await initPush()
  await expect.poll(binding.get).toEqual({account: '101', aliases: ['13911110001']})
  set(false)
  await authModel.logout()
  expect(binding.get().account).toBe('101')
  set(true)
  setNetwork(false)
  setNetwork(true)
  await expect.poll(binding.get).toEqual(nobody)
})

test('what is left of the last person when the next one is bound goes with the next connection', async () => {
  await signIn('zhaog')
  binding.set({account: '101', aliases: ['13911110001']})
  vi.spyOn(push, 'listAlias').mockRejectedValueOnce(new Error('busy'))
  await initPush()
  await expect.poll(binding.get).toEqual({account: '104', aliases: ['13911110001', '13911110004']})
  setNetwork(false)
  setNetwork(true)
  await expect.poll(binding.get).toEqual({account: '104', aliases: ['13911110004']})
})

test('an unbinding that arrives after the next person was bound leaves them bound', async () => {
  await signIn('lina')
  const {release} = hold(push, 'unbindAccount')
  await signIn('zhaog')
  await initPush()
  const bound = {account: '104', aliases: ['13911110004']}
  await expect.poll(binding.get).toEqual(bound)
  release()
  await settled()
  expect(binding.get()).toEqual(bound)
})

test('every type opens a screen that the navigator holds', async () => {
  await signIn('zhouhm')
  const withoutRoute = ['UNCONFIRM_POSORDER', 'STORE_PLAN', 'BUSINESS_PLAN', 'SMS']
  for (const [type, [, payload]] of Object.entries(sampleNotices)) {
    if (withoutRoute.includes(type)) continue
    navigate.mockClear()
    handleNotification({type, ...payload})
    await vi.waitUntil(() => navigate.mock.calls.length, 10_000)
    expect(applicationRoutes(applicationFields), type).toContain(navigate.mock.calls[0][0])
  }
})

const onTask = {params: {onlyCenter: true, fromExternal: '{"task_id":1,"process_instance_id":2}'}}
const identifiers = {
  process_definition_id: 3,
  process_instance_id: 2,
  task_id: 1,
  start_user_id: 4,
  approval_data_id: 5,
}
const task = {...identifiers, ...onTask, type: 'DETAIL', listTab: 'SEND', search_type: 'SEND', user_id: 8105, fid: 1}
const record = {fid: 6, listTab: 'HISTORY', params: {onlyCenter: true}}
const plain = {id: 1, emsUrl: 'https://other.example/#/a', ids: [1, '2'], params: {date: '2026-12', store_ids: [3]}}

test.each([
  [{type: 'APPROVAL', taskId: 1, processInstanceId: 2}, [['RemoteAppBpm.OA_H5_PAGE', onTask]]],
  [{type: '审批任务', state: 'AUDIT', fid: 6, ...identifiers}, [['RemoteAppBpm.OA_H5_PAGE', task]]],
  [{type: 'APPROVE_MISSION', noticeType: 'URGE', fid: 6}, [['RemoteAppBpm.OA_H5_PAGE', record]]],
  [
    {type: 'STORE_APPLY', fid: 3, state: ''},
    [['RemoteAppErp.StoreApplicationOrderDetail', {fid: 3, state: 'APPROVE'}]],
  ],
  [{extra: '{"type":"STORE_PLAN_POOL","id":4,"fid":5}'}, [['RemoteAppSds.poolDetail', {id: 4}]]],
  ['{"type":"SMS","url":"Search","params":null}', [['Search', {}]]],
  [{type: 'APPROVAL', noticeType: 'URGE'}, []],
  [{type: 'APPROVE_MISSION', state: 'AUDIT', noticeType: 'URGE'}, []],
  [{type: 'SMS'}, []],
  [{type: 'constructor'}, []],
  [{extra: '{"type'}, []],
  ['null', []],
  [{type: 'SMS', url: 'Search', params: plain}, [['Search', plain]]],
  [{type: 'SMS', url: 'Search', params: {supplier: {id: 1}}}, []],
  [{type: 'SMS', url: 'Search', params: {list: [{item_id: 1, price: 0}]}}, []],
  [{type: 'SMS', url: 'Search', params: {params: {line: {item_id: 1}}}}, []],
])('the notification %j opens %j', async (notification, opened) => {
  await signIn('zhouhm')
  acceptNotice()
  emit('onSysNoticeOpened', notification)
  expect(navigate.mock.calls).toEqual(opened)
})

test.each([
  ['pageSelector'],
  ['organizationSelect'],
  ['departmentSelect'],
  ['selectStoreH5'],
  ['TamoSelectStore'],
  ['ErpSelectStore'],
  ['RemoteAppBase.DeprecatedSelectStoreH5'],
  ['RemoteAppBase.DeprecatedSelectStore'],
  ['ErpSelectStoreArea'],
  ['SelectNewStore'],
  [['pageSelector']],
  ['SelectNewGoods', 'pageSelector'],
])('a notification sends no request of its choice by %j, on the way back to %s', async (url, backRoute?: string) => {
  await signIn('zhouhm')
  handleNotification({type: 'SMS', url: url as string, params: {params: {backRoute}}})
  expect(navigate).not.toHaveBeenCalled()
})

test('somebody without any right is told which one is missing', async () => {
  await signIn('zhaog')
  authModel.setUserInfos({...authModel.state.userInfos, authorities: []})
  render(createElement(FloatingHost))
  handleNotification({type: '盘点单', fid: 1})
  await screen.findByText('您没有库存盘点查询权限')
  expect(navigate).not.toHaveBeenCalled()
})

test('the map gets the point and the rights of the person, and nothing once they have left', async () => {
  await signIn('zhouhm')
  const authorities = [{id: 1, path: '点位规划', action: '编辑', app_type: 'KMS'}]
  authModel.setUserInfos({...authModel.state.userInfos, authorities})
  const open = vi.spyOn(PushNativeMapManager as NonNullable<typeof PushNativeMapManager>, 'OpenPointDetail')
  const payload = {type: 'STORE_PLAN', fid: 5201}
  handleNotification(payload)
  await authModel.logout()
  handleNotification(payload)
  expect(open.mock.calls).toMatchObject([
    [{pointId: 5201, appproveParams: payload, environment: 'test', userId: 105, editPoint: true, sharePoint: false}],
  ])
})

test('a clue is read once at a time, and opens only if it is there and its reader still is', async () => {
  const path = '/kms/qel.kms.clientclew.read'
  const open = async (...clues: number[]) => {
    for (const fid of clues) handleNotification({type: 'CLEW', fid})
    await settled()
  }
  await signIn('zhouhm')
  services.fail({path, code: 500})
  await open(5301)
  await open(1)
  await open(5301, 5301)
  expect(services.callsTo(path)).toHaveLength(3)
  expect(navigate.mock.calls).toMatchObject([['RemoteAppSds.ClueBusinessDetail', {id: 5301, name: '黄先生'}]])

  handleNotification({type: 'CLEW', fid: 5301})
  await authModel.logout()
  await settled()
  expect(navigate).toHaveBeenCalledOnce()
})

test('a start that fails is made up for, though one before it ends well later', async () => {
  await signIn('lina')
  const {release, reached} = hold(push, 'addAlias')
  await initPush()
  await reached()
  const bind = vi.spyOn(push, 'bindAccount').mockRejectedValueOnce(new Error('busy'))
  await initPush()
  await vi.waitUntil(() => bind.mock.calls.length)
  release()
  await settled()
  expect(binding.get().account).toBe('')
  setNetwork(false)
  setNetwork(true)
  await expect.poll(binding.get).toEqual({account: '101', aliases: ['13911110001']})
})
