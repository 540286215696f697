/*
 * Renders the modules of the home against simulated services and checks what a person sees and
 * which requests were sent. The services and the spy on navigation are shared by all tests, so
 * calls to `navigate` are cleared before each. Answers are arranged with `services.fail`, which
 * stands for odd or delayed answers as well as failures. Some tests change the network, the clock
 * or the route.
 */
import {NavigationContext} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {getYunXueTangAuthUrl} from '@tamo/core/requests/endpoints'
import {deliveryMargins} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {FloatingHost, Place} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest'
import {servicesSignedInAs, signIn} from '../../../../../backend/signedInForTests'
import {Announce} from './Announce'
import {Carousel} from './Carousel'
import {FastEntrance} from './FastEntrance'
import {storesInAndOut} from './FastEntrance/storesInAndOut'
import {News} from './News'
import {QuickAccess} from './QuickAccess'
import {Swiper} from './Swiper'

declare const phone: {setNetwork(on: boolean): void; setAppState(state: string): void}

const services = await servicesSignedInAs('lina')
const navigate = vi.spyOn(rootNavigation, 'navigate')

beforeEach(() => {
  navigate.mockClear()
})

const reply = (data: unknown) => JSON.stringify({code: 0, data})
/**
 * The `queryAll` form returns an empty list while nothing is there, so `waitFor` can compare until
 * the buttons come.
 */
const buttons = () =>
  screen.queryAllByRole('button').map(button => button.getAttribute('aria-label') ?? button.textContent)
/**
 * Says that the screen has focus, without which `useFocusEffect` would not run its callback;
 * `addListener` returns an empty function to unsubscribe.
 */
const focused = {isFocused: () => true, addListener: () => () => {}}
/**
 * The `null` and the unchecked 'pending' come first in every list, so each test also shows that
 * both are dropped.
 */
const counters = (...keys: string[]) => (
  <NavigationContext value={focused as never}>
    <FastEntrance customerData={{list: [null, {key: 'pending'}, ...keys.map(key => ({key, checked: true}))]}} />
  </NavigationContext>
)

test('counters asked for again, or mounted anew, share the requests that run', async () => {
  // 'constructor' exists on every object but is no counter, so it must give no button: five keys,
  // four buttons.
  const row = counters('approval', 'pending', 'constructor', 'workOrder', 'announcement')
  // Unmounting leaves the first requests running. The second mount and the event have to join
  // them, which the single call per path below proves.
  render(row).unmount()
  render(row)
  emit('waitHandleRefresh')
  await waitFor(() => expect(buttons()).toEqual(['审批 2', '待办 7', '工单 3', '公告 3']))
  for (const path of [
    '/oa/qel.oa.approvaltask.count',
    '/sms/qel.sms.taskitem.appwait.count',
    '/ems/qel.ems.maintenanceorder.count',
    '/erp/qel.erp.usernotice.page',
  ])
    expect(services.callsTo(path), path).toHaveLength(1)
  expect(deliveryMargins.getState().storeInList).toMatchObject([{value: 2002, active: true}])

  // A told list of one replaces the 3 at once, without waiting for an answer.
  act(() => emit('updateNotice', [{}]))
  screen.getByLabelText('公告 1')
})

test('unread announcements are counted anew when the app comes back on another day', async () => {
  render(counters('announcement'))
  await screen.findByLabelText('公告 3')
  services.fail({path: 'usernotice.page', text: reply({content: [{}]})})
  // Only `Date` is replaced, one day ahead; the timers stay real, so that `findByLabelText` and
  // the requests go on working.
  vi.useFakeTimers({now: Date.now() + 86_400_000, toFake: ['Date']})
  phone.setAppState('background')
  phone.setAppState('active')
  vi.useRealTimers()
  await screen.findByLabelText('公告 1')
})

// The failed figure shows '-' while its neighbour is unharmed, and the event then brings the real
// one.
test('a count that has failed is not 0, and comes with the next refresh', async () => {
  services.fail({path: 'approvaltask', status: 503})
  render(counters('approval', 'pending'))
  await waitFor(() => expect(buttons()).toEqual(['审批 -', '待办 7']))
  emit('waitHandleRefresh')
  await screen.findByLabelText('审批 2')
})

const [centre, other, shop] = [{id: 1, enable_delivery_center: true}, {id: 2, enable_delivery_center: true}, {id: 3}]
// Each row gives the person, then the ids that goods go into and those they come out of. The first
// two differ only in the name: with 管理中心 in it both centres are listed, without it just the own
// one. The last has no upstream store and gets an empty list.
test.each([
  [{store: centre, store_name: '华南管理中心'}, [3], [1, 2]],
  [{store: centre}, [3], [1]],
  [{store: shop, upstream_store: other}, [3], [2]],
  [{store: shop}, [3], []],
])('the store lists of %j', (person, into, outOf) => {
  const lists = storesInAndOut({...person, query_stores: [centre, other, shop]})
  expect([lists?.storeIn, lists?.storeOut].map(list => list?.map(({value}) => value))).toEqual([into, outOf])
})

test('announcements: a failure is told, four are shown, and they outlast a refusal', async () => {
  // JSON that breaks off cannot be parsed, so the load fails. The event comes while that request
  // runs and must not add a second one.
  services.fail({path: 'usernotice.page', text: '{"co'})
  render(<Announce customerData={{}} />)
  emit('NoticeRefresh')
  await screen.findByText('重试')
  expect(services.callsTo('/erp/qel.erp.usernotice.page')).toHaveLength(1)

  // Of six entries `null` is dropped and the first four of the rest are shown. A title that is an
  // object becomes an empty text, and a missing `read` counts as unread.
  const content = [null, {title: '一', type: 'POLICY', read: true}, {title: {}}, {title: '三'}, {title: '四'}, {}]
  services.fail({path: 'usernotice.page', text: reply({content})})
  services.fail({path: 'usernotice.page', code: 9})
  fireEvent.click(screen.getByText('重试'))
  await screen.findByText('政策类')
  // The third request is the one the card sends a second after mount. It is refused, and the
  // slides must stay. `waitFor` gives up after one second by default, hence the longer limit.
  await waitFor(() => expect(services.callsTo('/erp/qel.erp.usernotice.page')).toHaveLength(3), {timeout: 5000})
  expect(buttons()).toEqual(['公告：一', '未读公告：', '未读公告：三', '未读公告：四'])
})

test('an announcement that has to be read counts as read only when it shows, whatever screen is in view', async () => {
  await signIn('zhaog')
  // Read anew at each call, so the test can change the screen while a request is under way.
  let route = 'RemoteAppErp.DepartDocument'
  navigationRef.current = {getCurrentRoute: () => ({name: route}), isReady: () => false} as never
  // The delay leaves time to change the route between the check before the request and the one
  // after it.
  services.fail({path: 'usernotice.page', delay: 100})
  const page = (
    <>
      <Place shown={false}>
        <Announce customerData={{}} />
      </Place>
      <FloatingHost />
    </>
  )
  const {unmount} = render(page)
  await waitFor(() => expect(services.callsTo('/erp/qel.erp.usernotice.page')).toHaveLength(1))
  route = 'RemoteAppSms.ShopPatrolOnSite'
  await screen.findByLabelText('未读公告：冬季行车安全须知')
  // Gives a wrongly sent request time to show up before its absence is checked.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(services.callsTo('/erp/qel.erp.usernotice.read')).toEqual([])
  unmount()

  route = 'RemoteAppErp.DepartDocument'
  // The module is still in a hidden place, yet the window has to appear, drawn by `FloatingHost`.
  render(page)
  await screen.findByRole('button', {name: '稍后再读'})
})

test('the poll ends with its fourth failure in a row', async () => {
  const timers = vi.spyOn(globalThis, 'setTimeout')
  // Recognises the poll's timers by their wait of ten minutes, apart from the others that go
  // through the spy.
  const polls = () => timers.mock.calls.filter(([, wait]) => wait === 600_000)
  phone.setNetwork(false)
  render(<Announce customerData={{}} />)
  // Calls each timer's callback by hand instead of waiting. The poll on mount is the first failure
  // and the three runs make four, one more than the three repeats allowed, so the last run sets no
  // timer.
  for (let run = 1; run <= 3; run++) {
    await waitFor(() => expect(polls()).toHaveLength(run))
    // The callback returns the poll's promise; awaiting it means that the count below is not taken
    // too early.
    await act(async () => polls()[run - 1][0]())
  }
  expect(polls()).toHaveLength(3)
  phone.setNetwork(true)
  timers.mockRestore()
})

test('news are counted up to 99; without the right there are none', async () => {
  // 1 + 149 make 150 records, well past the limit of 99. The first two differ in module, so that
  // one line shows a title and the other a memo.
  const records = [
    {module: 'ORDER_SERVER', title: '冷柜', memo: '无'},
    ...Array(149).fill({module: 'CLEW', memo: '黄先生'}),
  ]
  services.fail({path: 'noticerecord.find', text: reply(records)})
  const {container, unmount} = render(<News customerData={{}} />)
  await waitFor(() => expect(container.textContent).toMatch(/^最新消息全部消息99.工单管理冷柜线索管理黄先生$/))
  unmount()

  await signIn('wangjg')
  render(<News customerData={{}} />)
  // Looked up at once, without waiting: without the right nothing is loaded, so the text is there
  // on the first render.
  screen.getByText('暂无消息')
})

test('only banners that lead somewhere take a press; the academy opens once', async () => {
  // `null` is dropped, which leaves four pages and four dots. The empty banner and the one with an
  // unknown type take no press, although the latter has an address.
  const banner = [null, {}, {type: 'other', url: 'https://a.example'}, {url: 'https://b.example'}, {type: 'study'}]
  render(<Swiper customerData={{banner}} />)
  expect(screen.getAllByTestId('dot')).toHaveLength(4)
  const [link, academy] = screen.getAllByRole('button')
  // The academy is pressed twice in a row and once more after it opened, and still there is one
  // navigation for it beside the one for the link.
  for (const button of [link, academy, academy]) fireEvent.click(button)
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2))
  fireEvent.click(academy)
  expect(navigate.mock.calls.map(([, params]) => params)).toMatchObject([
    {title: '', url: 'https://b.example'},
    {title: 'Lumivo学院', url: expect.stringContaining('/academy')},
  ])
})

test('an academy that answers late covers no other tab', async () => {
  const asked = vi.spyOn(getYunXueTangAuthUrl, 'data')
  const tab = (shown: boolean) => (
    <Place shown={shown}>
      <Swiper customerData={{banner: [{type: 'study'}]}} />
    </Place>
  )
  const {rerender} = render(tab(true))
  fireEvent.click(screen.getByRole('button'))
  rerender(tab(false))
  // Waits for the very promise that the press started, so the answer has arrived, after the tab
  // was hidden, when navigation is checked.
  await act(() => asked.mock.results[0].value)
  expect(navigate).not.toHaveBeenCalled()
})

test('the banners out of sight get their pictures when one turns to them', () => {
  const {container} = render(<Swiper customerData={{}} />)
  const pictures = () => container.querySelectorAll('img')
  expect(pictures()).toHaveLength(1)
  // Every box gets the scroll event, as nothing marks the one that scrolls. One point past 0 is
  // enough to count as leaving the first page.
  for (const box of container.querySelectorAll('div')) fireEvent.scroll(box, {target: {scrollLeft: 1}})
  expect(pictures()).toHaveLength(3)
})

test('a carousel turns only while it is in view', () => {
  vi.useFakeTimers()
  // Restores the real timers even if the test fails, so that later tests do not hang.
  onTestFinished(() => void vi.useRealTimers())
  const dots = {size: 4, activeWidth: 8, gap: 4, color: '#ddd', activeColor: '#333', bottom: 6}
  const tab = (shown: boolean) => (
    <Place shown={shown}>
      <Carousel pages={[null, null]} dots={dots} autoplay={5000} />
    </Place>
  )
  const {container, rerender} = render(tab(true))
  // Each round puts the boxes back to 0, shows or hides the tab and lets exactly one interval
  // pass. A box that has moved means that the carousel turned. The third round proves that it
  // starts again after being hidden.
  const turns = [true, false, true].map(shown => {
    const boxes = [...container.querySelectorAll('div')]
    for (const box of boxes) box.scrollLeft = 0
    rerender(tab(shown))
    vi.advanceTimersByTime(5000)
    return boxes.some(({scrollLeft}) => scrollLeft > 0)
  })
  expect(turns).toEqual([true, false, true])
})

test('bookmarks show what the person may open, each once', async () => {
  // A mix of names, among them `null` and two that stand for the same bookmark; only two buttons
  // may come of it beside the one for editing.
  const names = [
    '门店补货',
    'ShopTodoList',
    null,
    'RemoteAppErp.Varnix',
    'RemoteAppMem.PriceTagApplyIndex',
    'PriceTagApply',
  ]
  services.fail({path: 'bookmark.find', text: reply(names)})
  render(
    <NavigationContext value={focused as never}>
      <QuickAccess readonly />
    </NavigationContext>,
  )
  await waitFor(() => expect(buttons()).toEqual(['编辑我的常用', '任务待办', '价签申请']))
  // Gives the root navigator's route names, put in place before the press.
  navigationRef.current = {getRootState: () => ({routeNames: names}), isReady: () => false} as never
  fireEvent.click(screen.getByText('价签申请'))
  expect(navigate).toHaveBeenCalledWith(
    'RemoteAppMem.PriceTagApplyIndex',
    expect.objectContaining({pageName: '价签申请'}),
  )
})
