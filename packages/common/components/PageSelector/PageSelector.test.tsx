/*
 * Runs the selector screen in a small stack navigator of its own, with a spy answering its
 * requests. `open` builds that stack, goes to the selector and returns probes: what the caller was
 * told, which routes remain, what was last sent. `tap`, `type` and `search` then act on the screen
 * as a person would. The tests compare those probes with the rows drawn, for picking, going back,
 * searching and loading.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import {ErpHttp} from '@tamo/core/requests'
import {useRouteStackStore} from '@tamo/core/stores'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {TamoToast} from '@tamo/tamo/toast'
import {entriesIn} from '@tamo/theme/entries'
import type {RecyclingListProps} from '@tamo/theme/recycling-list'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {Fragment, type ReactNode} from 'react'
import {Text} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {afterEach, expect, test, vi} from 'vitest'
import {Screen} from './Screen'
import type {PageSelectorParams} from './types'

// Nothing has a size here, so the real list would draw no row.
vi.mock('@tamo/theme/recycling-list', () => ({
  // Draws all rows at once. The key is the record's content, so a row stays the same one when a
  // filter moves it; two equal records would clash.
  RecyclingList: ({data, renderItem}: RecyclingListProps<object>) =>
    entriesIn(data).map((item, index) => <Fragment key={JSON.stringify(item)}>{renderItem?.({item, index})}</Fragment>),
}))
afterEach(() => void vi.restoreAllMocks())

/**
 * Draws each route of the stack and not just the top one, so a selector under another screen stays
 * mounted and can still be queried.
 */
const Stack = createNavigatorFactory(function Navigator({children}: {children: ReactNode}) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, {children})
  return <NavigationContent>{state.routes.map(({key}) => descriptors[key].render())}</NavigationContent>
})()
const Page = () => null

/**
 * "12" finds 乙 by its id and 丙12 by its label. The last record has no id, for the cases where a
 * row can't be picked.
 */
const records = [{id: 1, label: '甲'}, {id: 120, label: '乙'}, {id: 3, label: '丙12'}, {label: '无号'}]
const [one, two, three] = records
const few = {mode: 'small', multiple: true}
const custom: PageSelectorParams = {mode: 'small', singleLook: true, renderItem: ({label}) => <Text>{label}</Text>}

/** `told`: what `onSelect` got, with the screen that was on top just then. */
function open(params: PageSelectorParams, data: unknown = {content: records, total_elements: 4, total_pages: 1}) {
  const post = vi.spyOn(ErpHttp, 'post').mockResolvedValue({code: 0, data})
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>()
  const routes = () => navigation.getRootState()?.routes ?? []
  const told: unknown[] = []
  // The route is read during the call, which tells whether the selector was still on top or had
  // already gone.
  const onSelect = (picks: unknown) => told.push([picks, routes().at(-1)?.name])
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Order" component={Page} initialParams={{id: 7}} />
          <Stack.Screen name="Form" component={Page} />
          <Stack.Screen name="pageSelector" component={Screen} />
          <Stack.Screen name="Next" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  )
  // Form goes between Order and the selector, so that going back by one and going back to Order
  // end differently.
  act(() => navigation.navigate('Form'))
  // `onSelect` comes last and so can't be replaced by `own`, whereas the url can.
  const ask = (own: PageSelectorParams) =>
    act(() => navigation.navigate('pageSelector', {url: '/list', ...own, onSelect}))
  ask(params)
  return {post, told, routes, ask, lastBody: () => post.mock.lastCall?.[1]}
}

/**
 * Waits for each text before its click, so a tap may rely on what the one before it brought up.
 */
async function tap(...texts: string[]) {
  for (const text of texts) fireEvent.click(await screen.findByText(text))
}
const type = (value: string) => fireEvent.change(screen.getByPlaceholderText('搜索'), {target: {value}})
const search = (value: string) =>
  allAtOnce(() => {
    type(value)
    fireEvent.keyDown(screen.getByPlaceholderText('搜索'), {key: 'Enter'})
  })

// Each row gives the parameters, the text tapped, the picks expected and the screen on top when
// they are told. A `selectIndex` of 2 outweighs the list and gives `three`; with 0 the list
// decides, and its text id "120" finds the record with the number 120, which is what comes back.
test.each<[PageSelectorParams, string, unknown[], string]>([
  [{...few, selectedList: [two]}, '确定', [two], 'pageSelector'],
  [{...few, selectedList: ''}, '确定', [], 'pageSelector'],
  [{mode: 'medium', selectedList: [two]}, '确定', [], 'pageSelector'],
  [{...few, lists: null, title: {}, selectedList: [two]} as never, '确定', [two], 'pageSelector'],
  [{mode: 'large', multiple: true, selectedList: [two]}, '确定', [two], 'Form'],
  [{mode: 'small', look: true}, '乙', [two], 'Form'],
  [{mode: 'small'}, '无号', [], 'Form'],
  [{mode: 'large'}, '乙', [two], 'Form'],
  [custom, '无号', [records[3]], 'Form'],
  [{...custom, confirmButton: '好', selectIndex: 2, selectedList: [two]}, '好', [three], 'Form'],
  [{...custom, confirmButton: '好', selectIndex: 0, selectedList: [{id: '120'}]}, '好', [two], 'Form'],
])('%j: two quick taps on %s count as one', async (params, text, picks, onTop) => {
  const {told, routes} = open(params)
  await screen.findByText('乙')
  // Filled beforehand, so that the empty stack at the end shows that leaving has cleared it.
  useRouteStackStore.getState().setRouteStack(['pageSelector'])
  const target = screen.getByText(text)
  // The element was looked up before, and nothing is awaited between the clicks, so the second
  // meets the screen before it has gone.
  act(() => {
    target.click()
    target.click()
  })
  expect(told).toEqual([[picks, onTop]])
  expect(routes().map(({name}) => name)).toEqual(['Order', 'Form'])
  expect(useRouteStackStore.getState().routeStack).toEqual([])
})

test('"全选" keeps the order of the ticks and takes hidden rows; the way back keeps the parameters', async () => {
  const {told, routes, post} = open({...few, lists: records, showTag: true, isReset: true, callBackRoute: 'Order'})
  // "重置" takes back the tick on 乙. Of the three taps after it, 无号 has no id and doesn't count,
  // hence 2.
  await tap('乙', '重置', '丙12', '无号', '甲')
  screen.getByText('确定(2)')
  type('12')
  // 甲 is hidden by now but keeps its tick: "全选" adds only 乙, behind the two already there, which
  // gives three, one, two.
  expect(screen.getAllByRole('checkbox').map(row => row.textContent)).toEqual(['乙', '丙12', '全选'])
  await tap('全选', '确定(3)')
  expect(told).toEqual([[[three, one, two], 'pageSelector']])
  // Order was already in the stack, so the way leads back to it past Form, and its id of 7 is
  // still there.
  expect(routes()).toMatchObject([{name: 'Order', params: {id: 7}}])
  expect(post).not.toHaveBeenCalled()
})

test('a next step opens over the selector, which is there again without its ticks', async () => {
  // Next isn't in the stack yet, so it is put on top and the selector remains below.
  const {told, routes} = open({...few, selectedList: [two], callBackRoute: 'Next'})
  await screen.findByText('乙')
  await tap('确定')
  expect(told).toEqual([[[two], 'pageSelector']])
  expect(routes().map(({name}) => name)).toEqual(['Order', 'Form', 'pageSelector', 'Next'])
  expect(screen.queryByRole('checkbox', {checked: true})).toBeNull()
})

test('a second field that opens the screen over the first gets its own picks', async () => {
  const {told, ask} = open({...few, title: '门店', selectedList: [one]})
  // Navigating to the name that is already on top gives that route new parameters and adds no
  // second one. The ticks must follow them, or `one` would be told.
  ask({...few, title: '门店', selectedList: [two]})
  await tap('确定')
  expect(told).toEqual([[[two], 'pageSelector']])
})

const phone = '13700000001'
/**
 * `b` stands in both: wherever both are sent it comes out as 2, so `extraParams` wins over
 * `argument`.
 */
const further = {argument: {a: 1, b: 1}, extraParams: {b: 2}}

// The whole body is compared, so a field that a row leaves out mustn't arrive with a value: with
// `multiple` there is no `a`. A row's own `extraParams` replaces the shared one, which is why `b`
// is missing beside the page size of 5.
test.each<[PageSelectorParams, object]>([
  [few, {page_size: 1000, name: phone, phone: '', b: 2}],
  [
    {...few, client: true, extraParams: {page_size: 5}},
    {page_size: 5, name: '', phone},
  ],
  [{...few, look: true, hideSearch: false}, {page_size: 1000}],
  [
    {mode: 'small', lists: []},
    {page_size: 1000, a: 1, b: 2},
  ],
  [custom, {page_size: 1000, a: 1, b: 2}],
  [{mode: 'large'}, {page_size: 100, a: 1, b: 2}],
  [
    {mode: 'large', multiple: true},
    {page_size: 100, b: 2},
  ],
])('%j searches with %j', async (params, fields) => {
  const {lastBody} = open({...further, ...params})
  search(phone)
  // Opening the screen may have sent a body too, so this waits until the last one is that of the
  // search.
  await waitFor(() => expect(lastBody()).toEqual({page_number: 0, keyword: phone, ...fields}))
})

test('a customer found by number is shown, and stays when the next search is refused', async () => {
  const {post} = open({...few, client: true}, [{id: 1, label: '王', phone}])
  search(phone)
  await screen.findByText(`王丨${phone}`)
  // The refusal carries an empty list. Were it taken as an answer, the row found before would
  // vanish.
  post.mockResolvedValue({code: 9, msg: '维护中', data: []})
  search(phone)
  await screen.findByText('维护中')
  screen.getByText(`王丨${phone}`)
})

test('what the service finds by a field that no row shows stays, one search after the other', async () => {
  const {post} = open({mode: 'small'})
  await screen.findByText('甲')
  for (const [word, found] of [
    ['S01', one],
    ['S02 ', two],
  ] as const) {
    // Neither word occurs in a label or id, so filtering the answer by the word would leave no
    // row.
    post.mockResolvedValue({code: 0, data: [found]})
    search(word)
    await screen.findByText(found.label)
    await waitFor(() => expect(screen.queryByText('暂无数据')).toBeNull())
  }
  expect(screen.queryByText('甲')).toBeNull()
  // Only typed, not sent: the loaded rows are filtered on the spot, and none contains "S0".
  type('S0')
  await screen.findByText('暂无数据')

  // This time a row does fit the word, so the others are hidden although the service sent them.
  post.mockResolvedValue({code: 0, data: records})
  search('甲')
  await screen.findByText('甲')
  expect(screen.queryByText('乙')).toBeNull()
})

test('"全选" of a long list asks for its total, and nothing is confirmed before that has come', async () => {
  const {post, told, lastBody} = open({mode: 'large', multiple: true}, {content: [one], total_elements: 3})
  await screen.findByText('甲')
  post.mockResolvedValue({code: 0, data: {content: [one, two, three]}})
  fireEvent.click(screen.getByText('全选'))
  // Pressed while the full list is still on its way. If it counted, `told` would end up with a
  // further entry.
  fireEvent.click(screen.getByText('确定'))
  expect(lastBody()).toMatchObject({page_number: 0, page_size: 3})
  await screen.findByRole('checkbox', {name: '全选', checked: true})
  // The button comes free a moment after the ticks.
  await waitFor(() => {
    fireEvent.click(screen.getByText('确定'))
    expect(told).toEqual([[[one, two, three], 'Form']])
  })
})

test('a new load of the caller’s rows drops the pick, and the button asks for one', async () => {
  const toast = vi.spyOn(TamoToast, 'show')
  const fetchData = vi.fn(async () => records)
  const {told} = open({...custom, fetchData, keyword: '12', confirmButton: '好'})
  await tap('乙')
  expect(fetchData).toHaveBeenCalledWith({page_number: 0, page_size: 1000, keyword: '12'})
  // 乙 still fits, as its id 120 contains a 1, so its row is there to show that the pick has gone.
  search('1')
  await screen.findByRole('radio', {name: '乙', checked: false})
  await tap('好')
  expect(toast).toHaveBeenCalledWith('请选择')
  expect(told).toEqual([])
})

test('a caller who answers null has found nothing', async () => {
  // The spy would still answer with four records, so the empty text also shows that the caller's
  // function is the one asked.
  open({...custom, fetchData: async () => null})
  await screen.findByText('暂无数据')
})
