/*
 * Presses its way through the selection screens by their texts and labels, and checks what their
 * callbacks are given. One backend for tests is started for all of them and answers the requests,
 * while `services.fail` puts a reply of the test's own in the place of a real one. `open` draws a
 * screen with a route and a navigation made by hand; the two lists are drawn in a real navigator
 * instead. Sign-in and backend are shared, so a test may find what an earlier one changed, such as
 * the default template.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {SelectionList} from '@tamo/common/widgets/TamoSelectStore/SelectionList'
import {authModel} from '@tamo/core/sign-in'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import type {ComponentType, ReactNode} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterAll, beforeAll, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {partyPicks} from './lists/picks'
import {textRow} from './lists/rows'
import {TickList} from './lists/TickList'
import {DepartmentTreeSelect, OrganizationSelect} from './organizations'
import {FilterTempate} from './templates'

// Every question is answered with yes at once, so a press on "删除" goes straight on to the request.
vi.mock('@tamo/common/components/confirm', () => ({confirm: async () => true}))
// Nothing has a size here, so the real list would draw no rows.
vi.mock('@tamo/theme/recycling-list', () => ({
  RecyclingList: ({data, renderItem}: {data: {key: string}[]; renderItem(row: object): ReactNode}) =>
    data.map(item => <div key={item.key}>{renderItem({item})}</div>),
}))

/**
 * Set in `beforeAll`, so it can be used inside tests but not while the tables of `test.each` are
 * built.
 */
let services: Awaited<ReturnType<typeof servicesForTest>>
const signIn = (username: string) =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', username, password: 'tamo1234', company_id: 1001})
// The backend has to be there first, as signing in is itself a request.
beforeAll(async () => {
  services = await servicesForTest()
  await signIn('lina')
})
afterAll(() => services.close())

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

/**
 * Draws a screen as if its route had been opened with `params`, and returns the spy that stands in
 * for `onSelect`. The spy is spread last and so replaces an `onSelect` in `params`.
 */
function open(Screen: ComponentType<never>, params: object) {
  const onSelect = vi.fn()
  const dispatch = vi.fn()
  const props = {
    route: {params: {...params, onSelect}},
    navigation: {
      dispatch,
      // Focused until the first dispatch. Once a screen has asked to leave, `isFocused` is false,
      // and a second tap on "确定" meets the same guard as on a phone.
      isFocused: () => !dispatch.mock.lastCall,
      getState: () => ({key: 'own', routes: []}),
      getParent: () => undefined,
    },
  }
  const Shown = Screen as ComponentType<typeof props>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Shown {...props} />
    </SafeAreaProvider>,
  )
  return onSelect
}

const press = (text: string) => fireEvent.click(screen.getByText(text))

/**
 * Capitals are on level 1, small letters on level 2 below the capital of the same letter. `x` has
 * a parent that is in none of the lists.
 */
const records = {
  A: {id: 1, name: 'A', level: 1, parent_id: 0},
  B: {id: 2, name: 'B', level: 1},
  a: {id: 3, name: 'a', level: 2, parent_id: 1},
  b: {id: 4, name: 'b', level: 2, parent_id: 2},
  x: {id: 9, name: 'x', level: 1, parent_id: 8},
}
/**
 * One record for each letter, in the order of the letters: 'ba' gives `[b, a]`, so the expected
 * results check the order of the ticks too.
 */
const named = (names: string) => [...names].map(name => records[name as keyof typeof records])

// In the third case the first `b` sets level 2 and the second takes the tick off again, which
// clears the level, so `A` can be ticked. In the linked case `A` brings `a`, and `b` brings `B`,
// whose only child it is: 'AabB'.
test.each([
  {rule: 'one level takes one tick', list: 'AB', presses: 'B A', result: 'A'},
  {rule: 'ticks keep their order and their level', list: 'ABab', presses: 'b A a', result: 'ba'},
  {rule: 'without a tick every level is free', list: 'ABab', presses: 'b b A', result: 'A'},
  {rule: 'what came along sets the level', list: 'ABab', along: 'a', presses: 'A b', result: 'ab'},
  {rule: '"重置" frees the levels', list: 'ABab', along: 'a', presses: '重置 B', result: 'B'},
  {rule: 'linked, children follow', list: 'ABab', mutex: true, presses: 'A b', result: 'AabB'},
  {rule: 'without a list the others stay', along: 'ABx', presses: 'A A', result: 'BxA'},
])('organisations: $rule', async ({list, along = '', mutex, presses, result}) => {
  // `fail` also serves to give a good reply, with code 0 and just the records of this case.
  // Without a list the load fails, and only what came along can be ticked.
  services.fail(list ? {text: JSON.stringify({code: 0, data: named(list)})} : {code: 9, msg: '维护中'})
  const onSelect = open(OrganizationSelect, {selectedList: named(along), mutex})
  await screen.findByText(list ? 'B' : '维护中')
  for (const text of [...presses.split(' '), '确定', '确定']) press(text)
  // One inner array stands for one call, so this also checks that the second "确定" did nothing.
  expect(onSelect.mock.calls).toMatchObject([[named(result)]])
})

test('organisations that are ticked while the phone is busy all count, on the level of the first', async () => {
  services.fail({text: JSON.stringify({code: 0, data: named('ABab')})})
  const onSelect = open(OrganizationSelect, {selectedList: named('a')})
  await screen.findByText('B')
  // Were each press worked out from the ticks last drawn, `a`, which came along, would be taken
  // off instead of added after `b`.
  allAtOnce(() => ['重置', 'b', 'a', '确定'].forEach(press))
  expect(onSelect.mock.calls).toMatchObject([[named('ba')]])
})

const Stack = createNativeStackNavigator()
const goods = named('ABab')
const selection = {
  model: {name: 'goods', fields: () => ({}), queryList: async () => ({rows: goods, total: 4, more: false})},
  empty: '',
  Row: textRow(({name}) => [name]),
  picks: partyPicks({name: 'goods', isMultiple: true}, []),
  counter: String,
}

// `tell` evens out the two ways of answering: `TickList` leaves with a function whose result holds
// the picks under the model's name, `SelectionList` hands them to `take` directly.
test.each<[string, (tell: (picks: object) => void) => ReactNode]>([
  [
    'TickList',
    tell => <TickList selection={selection} params={{}} leave={answer => tell((answer() as {goods: object}).goods)} />,
  ],
  [
    'SelectionList',
    tell => (
      <SelectionList
        {...{noun: '门店', unit: '家', placeholder: '', keyword: '', onSearch() {}}}
        caller={{picks: [], isMultiple: true, take: tell}}
        load={{data: goods, loading: false, again() {}} as never}
      />
    ),
  ],
])('%s: "确定" hands back what was ticked together with it', async (_, list) => {
  const tell = vi.fn()
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="List">{() => list(tell)}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await screen.findByText('b')
  // "全选" ticks all four, then `a` and `A` are taken off, which leaves `B` and `b` in the order of
  // the list.
  allAtOnce(() => ['全选', 'a', 'A', '确定'].forEach(press))
  expect(tell.mock.calls).toMatchObject([[named('Bb')]])
})

test('departments: a cleared field is no pick, and the barred one stays barred', async () => {
  // The id is given as text. Ids are compared as text, so it bars the record whether the list has
  // a number or a text.
  const onSelect = open(DepartmentTreeSelect, {selectedList: '', queryParams: {org_id: '7001', max_level: 2}})
  await screen.findByText('营运中心')
  expect(screen.queryByText('华南仓储处')).toBeNull()
  for (const text of ['营运中心', '仓储部', '重置', '营运中心', '采购中心', '营运中心', '仓储部', '确定']) press(text)
  expect(onSelect.mock.calls).toMatchObject([[[{name: '采购中心'}]]])
})

test.each([
  {name: 'organisations', Screen: OrganizationSelect, data: null},
  {name: 'templates', Screen: FilterTempate, data: {}},
])('$name: a reply without a list is a failure', async ({Screen, data}) => {
  services.fail({text: JSON.stringify({code: 0, data})})
  open(Screen, {})
  await screen.findByText('重试')
})

/**
 * `queryByRole` throws when several match, so this also makes sure that no more than one template
 * is chosen.
 */
const chosen = () => screen.queryByRole('radio', {checked: true})?.textContent
const pressLabel = async (label: string) => fireEvent.click(await screen.findByLabelText(label))

test('the default template is chosen when no other is, and each person has their own', async () => {
  const onSelect = open(FilterTempate, {})
  await waitFor(() => expect(chosen()).toBe('深圳直营店'))
  await pressLabel('将本周待审核设为默认')
  await waitFor(() => expect(chosen()).toBe('本周待审核'))
  press('上月已完成')
  press('上月已完成')
  // One call for two presses, and with these three fields: `toEqual` would fail if the page passed
  // on a further field that has a value.
  expect(onSelect.mock.calls).toEqual([[{id: 3, name: '上月已完成', acquiesce: false}]])

  // The page stays open while another person signs in, and has to show their default without being
  // opened again.
  await signIn('wangjg')
  await screen.findByLabelText('深圳直营店是默认模板')
})

test('a deleted template is gone though the next load fails, and the default follows a chosen one', async () => {
  // The test before leaves another person signed in.
  await signIn('lina')
  open(FilterTempate, {selected: {id: 3}})
  await waitFor(() => expect(chosen()).toBe('上月已完成'))
  // Read from the page rather than written out, since an earlier test moves the default.
  const byDefault = screen.getByLabelText(/是默认模板/).ariaLabel?.replace('是默认模板', '')
  // Only the search for templates fails, so the deletion itself goes through and the load after it
  // doesn't.
  services.fail({path: 'querytemplate.find', code: 9, msg: '维护中'})
  await pressLabel('删除上月已完成')
  await screen.findByText('维护中')
  expect([screen.queryByText('上月已完成'), chosen()]).toEqual([null, byDefault])
})
