/*
 * Tests how to-dos and notices are listed, worded and opened, with real request code talking to a
 * seeded test backend. Navigation and toasts are replaced by spies, so opening something is judged
 * by the route and params handed over, by the words told and by the read marks the backend
 * received. The sign-in lasts from one test to the next, which is why tests that depend on rights
 * set them with allow.
 */
import {NavigationContext} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {type NoticeItem, noticeServer} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/sign-in'
import {usePotentialClientStore} from '@tamo/core/stores'
import {showToast} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {beforeAll, beforeEach, expect, test, vi} from 'vitest'
import {notices} from '../../../../backend/seed/notices'
import {tasks} from '../../../../backend/seed/todos'
import {servicesSignedInAs, signIn} from '../../../../backend/signedInForTests'
import type {TodoItem} from '../../todos'
import {gatherTodos} from '../../todos/gatherTodos'
import {NoticeMessage, TodoListScreen} from '.'
import {isAuthed, needsRight} from './notices/modules'
import {NoticeRender} from './notices/NoticeRender'
import {openNotice} from './notices/openNotice'
import {openTodo} from './todos/openTodo'

// Only the toast is replaced; the rest of the module stays real, as the screens draw with it.
vi.mock('@tamo/theme/floating', async original => ({...(await original<object>()), showToast: vi.fn()}))

const services = await servicesSignedInAs('lina')
const navigate = vi.spyOn(rootNavigation, 'navigate').mockReturnValue()
/**
 * Replaces all the rights of the signed-in person and keeps the other user data. The action is the
 * one that mayView asks for.
 */
const allow = (...paths: string[]) =>
  authModel.setUserInfos({
    ...authModel.state.userInfos,
    authorities: paths.map(path => ({id: 1, path, action: '查询', app_type: 'KMS'})),
  })

beforeAll(() => {
  // Any route name counts as known, so opening one never fails for want of a registered screen.
  Object.assign(navigationRef, {current: {getRootState: () => ({routeNames: {includes: () => true}})}})
})
beforeEach(() => {
  // Clears recorded calls but keeps the stubbed behaviour, so navigate still leads nowhere in the
  // next test.
  vi.clearAllMocks()
})

const wanted = () => true
const toasts = () => vi.mocked(showToast).mock.calls.map(([text]) => text)
/**
 * The types sent with the read marks, in order: KMS for site development, EMS for engineering.
 */
const marks = () => services.callsTo(noticeServer.readRecord.path).map(({body}) => body.type)
const reply = (data: unknown) => JSON.stringify({code: 0, data})
/**
 * Fits an address by its start and its ending path, so the host of the environment doesn't matter.
 */
const page = (path: string) => expect.stringMatching(new RegExp(`^http.*${path}$`))
/**
 * Just enough of a navigation object for the focus hook: in focus from the start, with a listener
 * that can be taken off again.
 */
const inView = {isFocused: () => true, addListener: () => () => {}}
const show = (node: ReactNode) =>
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContext value={inView as never}>{node}</NavigationContext>
    </SafeAreaInsetsContext>,
  )
const cards = () => screen.queryAllByRole('link').map(card => card.textContent)

// The first row shows that the route's own values win over the condition: AUDIT becomes INIT, and
// isRoute turns true. In the fifth the page gets business_id 8 and not the task's id 1; in the
// last, year_month travels as date.
test.each<[TodoItem, string, object]>([
  [
    {name: '冲销单', condition: {fid: 1, audit_state: 'AUDIT', isRoute: false}},
    'Scm.ReverseManagementList',
    {fid: 1, audit_state: 'INIT', isRoute: true},
  ],
  [{name: '商户进件'}, 'Bms.merchantRegister', {}],
  [{name: '点位规划', state: 'INIT'}, 'Sds.PointPlanList', {state: 'INIT', isHandle: true}],
  [{name: '仓库巡检待审核', condition: {a: 1}}, 'Fsms.WarehouseInspection', {state: {a: 1}}],
  [
    {name: '发起现场结算单', id: 1, business_id: 8, __type: 'EMS'},
    'Ems.emsWebRouteConstructionManageDetailNew',
    {emsUrl: page('/constructionManagement/detail'), id: 8, params: {id: 8}},
  ],
  [
    {name: '绩效目标设定', condition: {id: 3}, year_month: '2027-01'},
    'Hrs.HRS_H5_PAGE',
    {emsUrl: page('/pm/target/setting'), params: {id: 3, date: '2027-01'}},
  ],
])('the to-do %j opens %s', async (item, route, params) => {
  await openTodo(item, wanted)
  expect(navigate.mock.calls).toEqual([[`RemoteApp${route}`, params]])
})

test('an engineering task opens though its report fails, but not for somebody who has left', async () => {
  const task: TodoItem = {name: '工单被取消', id: 1, __type: 'EMS'}
  await openTodo(task, () => false)
  expect(navigate).not.toHaveBeenCalled()
  // The same task is tried again, now wanted but with its report failing. The single call at the
  // end therefore belongs to this second attempt.
  services.fail({path: 'waithandle.update', status: 0})
  await openTodo(task, wanted)
  expect(navigate).toHaveBeenCalledOnce()
})

test('the to-dos tell of a system that is missing, and are searched by name and memo', async () => {
  services.fail({path: 'waithandle.app', status: 503})
  show(<TodoListScreen />)
  await screen.findByText('部分待办加载失败')
  const described = {name: '备货单', memo: '甲', wait_handle_desc: '乙', count: 3}
  // Tries odd records: the null and the one with nothing but a count must leave no card, a
  // description is shown in place of the memo, and a count of 0 isn't written out.
  services.fail({path: 'waithandle.app', text: reply([null, {count: 1}, described, {memo: '甲乙', count: 0}])})
  fireEvent.click(screen.getByText('重试'))
  await screen.findByText('乙3个')
  expect(screen.queryByText(/部分待办|^1个/)).toBeNull()
  fireEvent.change(screen.getByPlaceholderText('搜索标题/内容'), {target: {value: '乙'}})
  // The card drawn as 乙 goes, because its memo is 甲 and the description isn't searched. 甲乙 stays
  // by its memo, and the delivery card stays although its text has no 乙.
  await waitFor(() => expect(cards()).toEqual(['配送中您有1车货物正在配送中', '甲乙']))
})

/**
 * Gives the number of notices told, after checking that none of them needs a right this person
 * lacks.
 */
async function noticesToOpen() {
  const told = (await noticeServer.getNoticeLists.data({})) ?? []
  expect(told.filter(({module}) => needsRight(module) && !isAuthed(module))).toEqual([])
  return told.length
}

test('people hear of what they may open, and head office of everything', async () => {
  expect(await noticesToOpen()).toBe(2)
  // This sign-in stays for the tests below.
  await signIn('zhouhm')
  const {todos} = await gatherTodos(undefined)
  // Lists the seeded tasks that are missing from the to-dos by name; an empty list means that all
  // of them were gathered.
  expect(
    Object.values(tasks)
      .flat()
      .filter(task => !todos.some(({name}) => name === task.name)),
  ).toEqual([])
  expect(await noticesToOpen()).toBe(notices.length)
})

const back = {preRoute: 'noticeMessage'}
const holding = (params: object) => expect.objectContaining({...params, ...back})

// Business id 1 has no record where one is read, so BUSINESS_PLAN falls back to the bare id; being
// read already, it isn't marked. The point reminder sends the notice's own id 9 and is not marked
// either. CLEW and BUILD_TASK go to screens of their own although app_path says A, and the
// engineering row opens a web page without preRoute.
test.each<[Omit<NoticeItem, 'id'>, string, object, string[]]>([
  [{module: 'STORE_PLAN', business_id: 5202, app_path: 'A'}, 'Sds.A', holding({follow_state_name: '跟进中'}), ['KMS']],
  [{module: 'BUSINESS_PLAN', business_id: 1, app_path: 'A', readed: true}, 'Sds.A', {id: 1, ...back}, []],
  [{module: 'STORE_PLAN_NEAR', business_id: 1, app_path: 'A'}, 'Sds.A', {id: 9, type: 'message', ...back}, []],
  [{module: 'STORE_PLAN_POOL', business_id: 1, app_path: 'A'}, 'Sds.A', {id: 1, ...back}, ['KMS']],
  [{module: 'AUDIT', business_id: 1, app_path: 'A'}, 'Bpm.A', {fid: 1, listTab: 'HISTORY', ...back}, ['KMS']],
  [{module: 'CLEW', business_id: 5301, app_path: 'A'}, 'Sds.ClueBusinessDetail', holding({name: '黄先生'}), ['KMS']],
  [{module: 'BUILD_TASK', memo: '已关闭', app_path: 'A'}, 'Sds.BuildTaskAdd', holding({type: 'NORMAL'}), ['KMS']],
  [
    {module: 'INTENT_MONEY', business_id: 5901},
    'Sds.ClientManageIntentionNew',
    holding({money: 20000, fromPage: 'NoticePage'}),
    ['KMS'],
  ],
  [
    {module: 'ORDER_SERVER', business_id: 1},
    'Ems.emsWebRouteWorkOrderServerDetail',
    {emsUrl: page('/workOrderServer/detail'), params: {id: 1}},
    ['EMS'],
  ],
])('the notice %j opens %s', async (notice, route, params, marked) => {
  // The names of the modules in the table; the point reminder and the intent money need no right.
  allow('点位规划', '商圈规划', '待分配点位池', '审批任务', '线索管理', '施工管理', '工单管理')
  await openNotice({id: 9, ...notice}, wanted)
  expect(navigate.mock.calls).toEqual([[`RemoteApp${route}`, params]])
  expect(marks()).toEqual(marked)
})

// The number counts read marks. A missing right stops before marking, while the other three are
// marked although no screen opens. The two CLEW rows differ in app_path alone: without one, the
// word about the pool goes before the missing record.
test.each<[Omit<NoticeItem, 'id'>, string, number]>([
  [{module: 'ORDER_CLIENT'}, '当前没有权限查看', 0],
  [{module: 'CLEW', business_id: 5399, app_path: 'A'}, '未找到相关记录', 1],
  [{module: 'CLEW', business_id: 5399}, '线索已转入潜在客户池，请前往潜在客户模块查看', 1],
  [{module: 'REVIEW_PLAN'}, '暂未开发', 1],
])('the notice %j only says "%s"', async (notice, text, marked) => {
  allow('工单管理', '线索管理')
  await openNotice({id: 9, ...notice}, wanted)
  expect(navigate).not.toHaveBeenCalled()
  expect(toasts()).toEqual([text])
  expect(marks()).toHaveLength(marked)
})

test('a notice opens though marking it fails, and stays unread for somebody who has left', async () => {
  allow('潜在客户')
  const notice: NoticeItem = {id: 9, module: 'POTENTIAL_CLIENT', app_path: 'A'}
  // Not wanted any more, so not even the mark is sent.
  await openNotice(notice, () => false)
  expect(marks()).toEqual([])
  services.fail({path: 'noticerecord.update', status: 503})
  await openNotice(notice, wanted)
  expect(navigate).toHaveBeenCalledOnce()
  expect(usePotentialClientStore.getState().indexTab).toBe('CLIENT_INIT')
})

// The first row builds its time from the present year, so the shortened form is right in whatever
// year this runs. The last leaves out the memo and the star, being an engineering notice that has
// been read.
test.each<[Omit<NoticeItem, 'id'>, string]>([
  [
    {module: 'CLEW', business_name: '黄', memo: '新', create_time: `${new Date().getFullYear()}-01-02 03:04:05`},
    '线索管理 [黄] 新\u00a0*01-02 03:04:05',
  ],
  [{module: 'STORE_PLAN_NEAR', create_time: '2020-01-02 03:04:05'}, '点位提醒2020-01-02 03:04:05'],
  [{module: 'ORDER_CLIENT', title: '甲', content: '乙', memo: '丙', readed: true}, '甲\n乙'],
])('the row of %j', (notice, text) => {
  render(<NoticeRender data={{id: 1, ...notice}} onOpen={() => {}} />)
  expect(cards()).toEqual([text])
})

test('a refused list is told and tried again; of two quick taps only the first counts', async () => {
  services.fail({path: 'noticerecord.find', code: 9, msg: '服务忙'})
  show(<NoticeMessage />)
  await screen.findByText('服务忙')
  // A module that needs no right, with a path, so that a tap really opens a screen.
  const notice = {module: 'REVIEW_PLAN', app_path: 'A'}
  services.fail({path: 'noticerecord.find', text: reply([1, 2].map(id => ({id, ...notice})))})
  fireEvent.click(screen.getByText('重试'))
  await waitFor(() => expect(cards()).toHaveLength(2))
  // The taps hit two different cards, the second while the first is still being opened. One
  // navigation and one mark show that it was dropped and not queued.
  for (const card of screen.getAllByRole('link')) fireEvent.click(card)
  await waitFor(() => expect(navigate).toHaveBeenCalledOnce())
  expect(marks()).toHaveLength(1)
})
