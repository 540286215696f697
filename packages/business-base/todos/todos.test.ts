/*
 * Runs the gathering, the hook over it and the site-map listener, with services started once and a
 * fresh sign-in before each case. The cases change the stored profile, make services fail or end
 * the sign-in, then look at the entries or at the calls that got through. The last case uses the
 * `phone` global instead, which asks as the native side would and keeps what is handed back.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {endSignIn, type UserProfile} from '@tamo/core/session'
import {authModel} from '@tamo/core/sign-in'
import {act, renderHook, waitFor} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {gatherTodos} from './gatherTodos'
import {useFlagPLant} from './useFlagPLant'
import {useMessage} from './useMessage'

declare const phone: {askFollowUp(data: unknown): void; followUpsHandedBack(): unknown[]}

let services: Awaited<ReturnType<typeof servicesForTest>>
beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())
beforeEach(async () => {
  await authModel.onePassIdaasLogin({
    loginType: 'idaas_password',
    username: 'lina',
    password: 'tamo1234',
    company_id: 1001,
  })
  // From here on the record holds only what the case itself calls.
  services.forgetCalls()
})

const systems = (...names: string[]) => names.map(app_type => ({id: 1, path: '其他', action: '查询', app_type}))
const foodSafety = '/fsms/qel.fsms.storefilemanage.reminder'

test.each<[string, UserProfile, string]>([
  ['a store manager', {}, '店内任务 证件管理 商户进件 质量提报 考勤确认 绩效目标设定'],
  ['a supplier', {store_id: undefined, supplier: {id: 1}, authorities: systems('SCM', 'ERP')}, '发货单 样品寄送'],
  ['head office', {store_id: undefined, authorities: systems('EMS', 'SCM', 'HRS')}, '您有新工单待处理 工单费用待确认'],
  ['a store without building projects', {authorities: systems('EMS', 'WMS')}, '日管控待处理 质量提报'],
])('the to-dos of %s', async (_, profile, names) => {
  // A spread copies undefined values too, so `store_id: undefined` in a row takes the store away,
  // while the empty row leaves the profile as it is.
  authModel.setUserInfos({...authModel.state.userInfos, ...profile})
  expect((await gatherTodos(undefined)).todos.map(({name}) => name).join(' ')).toBe(names)
})

test('a source that fails is left out, and the list stays when all do', async () => {
  services.fail({path: 'waithandle.app', status: 0})
  const {result} = renderHook(useMessage)
  await waitFor(() => expect(result.current.todoLists).toHaveLength(4))

  services.fail({status: 503, times: 5})
  await act(() => result.current.getTodoList('init'))
  await waitFor(() => expect(result.current.load.failed).toBeTruthy())
  expect(result.current.todoLists).toHaveLength(4)

  // Appends the full 6 entries to the 4 that outlived the failed "init": 4 + 6 = 10.
  await act(() => result.current.getTodoList('more'))
  await waitFor(() => expect(result.current.todoLists).toHaveLength(10))
})

test('a sign-out ends the gathering', async () => {
  const gathering = gatherTodos(undefined)
  endSignIn()
  await expect(gathering).rejects.toThrow()
  // Food safety stands late in the table, so the missing call shows that the loop stopped.
  expect(services.callsTo(foodSafety)).toEqual([])
})

test('the site map gets its follow-up screen, and its record back', () => {
  const navigate = vi.spyOn(rootNavigation, 'navigate')
  renderHook(useFlagPLant)
  // Cut-off JSON, a number and an array are passed over; only the last one opens the screen.
  for (const data of ['{"id', '5', [1], '{"id":7}']) phone.askFollowUp(data)
  expect(navigate).toHaveBeenCalledOnce()
  const params = navigate.mock.calls[0][1] as {getLists(): void}
  expect(params).toMatchObject({id: 7, isFromAndroid: true})
  params.getLists()
  expect(phone.followUpsHandedBack()).toEqual([{action: 'BUSINESS_DISTRICT_FOLLOW_RECORD', record: {id: 7}}])
})
