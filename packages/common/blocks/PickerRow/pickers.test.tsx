/*
 * Drives the form pickers and filters by the texts a user sees, and checks what the form holds,
 * what the callbacks hear and which page the navigator is asked to open. inForm mounts a control
 * in a react-hook-form form under a recorded navigation; DateSelect and the drop-down panels are
 * rendered without it. Selector pages are not rendered: a test plays their part by calling the
 * onSelect found in the opened params. Time is faked, so after a wheel is scrolled with turn, rest
 * has to let the timers run, unless the test means to act while the wheel still moves.
 */
import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {ErpHttp} from '@tamo/core/requests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {memo, type ReactNode, useReducer, useState} from 'react'
import {FormProvider, type UseFormReturn, useForm} from 'react-hook-form'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {DateSelect} from '../../components/DateSelect'
import {FilterDate} from '../../components/FilterDate'
import {FilterDropDown} from '../../components/FilterDropDown'
import {FilterDropDownPro} from '../../components/FilterDropDownPro'
import {FilterPages} from '../../components/FilterPages'
import {FilterTags} from '../../components/FilterTags'
import {FormDate} from '../../components/FormDate'
import {FormModal} from '../../components/FormModal'
import {FormPage} from '../../components/FormPage'
import {FormYearMonthPicker} from '../../components/FormYearMonthPicker'
import {FormYearPicker} from '../../components/FormYearPicker'
import {ProFormDate} from '../../components/ProFormDate'

// Months count from 0, so this is 15 May 2024, 12:30:45. The expected values of empty pickers and
// of presets such as "本月" are reckoned from it.
beforeEach(() => vi.useFakeTimers({now: new Date(2024, 4, 15, 12, 30, 45)}))
afterEach(() => vi.useRealTimers())

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
)

const press = (text: string) => fireEvent.click(screen.getByText(text))
const clear = () => fireEvent.click(screen.getByLabelText('清除'))
const tapBeside = () => fireEvent.click(screen.getByTestId('backdrop'))
/**
 * Runs the timers of one second inside act, so that the state changes they cause are rendered
 * before the next check.
 */
const rest = () => act(() => vi.advanceTimersByTime(1000))

/**
 * "place" counts the wheels from the left and "row" the rows from the top, both from 0, at 44 a
 * row: turn(1, 1) scrolls the month wheel to 44, which is February. The scroll height is set by
 * hand because a DOM without layout has none to report.
 */
function turn(place: number, row: number) {
  const wheel = screen.getAllByTestId('wheel')[place]
  Object.defineProperty(wheel, 'scrollHeight', {value: 5000, configurable: true})
  fireEvent.scroll(wheel, {target: {scrollTop: row * 44}})
}

/** A form with the one field "it". */
function inForm(control: ReactNode, it?: unknown) {
  // Within inForm this name hides the "screen" of Testing Library.
  const screen = {getParent: () => undefined, isFocused: () => true, addListener: () => () => {}}
  // dispatch only records what it is given, so no page opens.
  const navigation = {...screen, dispatch: vi.fn(), getState: () => ({routes: []})}
  // Page assigns it while rendering, so it is set once render has returned.
  let form!: UseFormReturn<{it: unknown}>
  function Page() {
    form = useForm({defaultValues: {it}}) as typeof form
    return (
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{key: 'form', name: 'form'}}>
          <FormProvider {...form}>{control}</FormProvider>
        </NavigationRouteContext>
      </NavigationContext>
    )
  }
  render(<Page />, {wrapper})
  // held and opened read at the time of the call, so they can be asked again after each step.
  // opened gives the name and params of the latest navigation, or undefined before the first.
  return {form, held: () => form.getValues('it'), opened: () => navigation.dispatch.mock.lastCall?.[0].payload}
}

// Turning to February shortens the day where it has to: 31 March becomes 29 February in the leap
// year 2024, while the empty field starts from 15 May and gives the 15th. Leaving restores the
// exact former value, with its time of day or as undefined.
test.each([
  ['"取消"', '2024-03-31 08:00:00', '2024-03-31', () => press('取消'), '2024-02-29'],
  ['a tap beside the sheet', undefined, '请选择', tapBeside, '2024-02-15'],
])('a date follows its wheels, and %s brings back what it was', (_, before, shown, leave, turned) => {
  const {held} = inForm(<FormDate name="it" />, before)
  press(shown)
  turn(1, 1)
  rest()
  expect(held()).toBe(turned)
  leave()
  rest()
  expect(held()).toBe(before)
  screen.getByText(shown)
})

// The turned wheel has already written to the form when reset puts in another date. "取消" must not
// put the former empty value over that newer one.
test('"取消" leaves a date that the form got while the sheet was open', () => {
  const {held, form} = inForm(<FormDate name="it" />, '')
  press('请选择')
  turn(1, 1)
  rest()
  act(() => form.reset({it: '2020-01-01'}))
  press('取消')
  expect(held()).toBe('2020-01-01')
})

// The same local moment as a Date, as milliseconds and as text. Confirming without a turn must
// keep the day.
test.each([new Date(2024, 2, 31, 8), +new Date(2024, 2, 31, 8), '2024-03-31 08:00:00'])(
  'a date field shows the day of %s',
  moment => {
    inForm(<ProFormDate name="it" />, moment)
    press('2024-03-31')
    press('确定')
    screen.getByText('2024-03-31')
  },
)

// After reset({}) the form has no "it" at all, and the control may not fall back on its first
// value.
test.each([
  ['a date', <FormDate key="" name="it" />, '2020-01-01'],
  ['a filter', <FilterPages key="" name="it" />, [{label: '2020-01-01'}]],
])('%s shows nothing once the form is emptied, whatever it was mounted with', (_, control, first) => {
  const {form} = inForm(control, first)
  screen.getByText('2020-01-01')
  act(() => form.reset({}))
  expect(screen.queryByText('2020-01-01')).toBeNull()
})

// The present lies before the limit, so the sheet opens at 2024-05-20 09:15 and the minute wheel
// starts at 15: row 5 is 09:20. There is no rest before "确定", so the wheel has not settled yet.
// onSelect hears the pick but not the clearing.
test('"确定" takes what the wheels show, within the limits, also while they turn; clearing tells nobody', () => {
  const onSelect = vi.fn()
  const limit = new Date(2024, 4, 20, 9, 15)
  const {held} = inForm(<FormDate name="it" dateMode="datetime" minimumDate={limit} onSelect={onSelect} />)
  press('请选择')
  turn(4, 5)
  press('确定')
  expect(held()).toBe('2024-05-20 09:20')
  clear()
  expect([held(), onSelect.mock.calls]).toEqual(['', [['2024-05-20 09:20']]])
})

test.each([
  [FormYearMonthPicker, '2024-05'],
  [FormYearPicker, '2024'],
])('an empty month or year opens at the present', (Field, present) => {
  const {held} = inForm(<Field name="it" />)
  press('请选择')
  press('确定')
  expect(held()).toBe(present)
})

// Both read-only rows are pressed, the filled one and the empty one that shows "无". The third
// field has a nested name, so its error has to be found along the path "a.b".
test('a read-only field opens nothing and has no clear mark; a missing value turns red', async () => {
  const {form} = inForm(
    <>
      <FormDate name="it" editable={false} />
      <FormModal name="none" editable={false} />
      <FormPage name="a.b" rules={{required: true}} />
    </>,
    '2024-01-02',
  )
  press('2024-01-02')
  press('无')
  expect([screen.queryByText('取消'), screen.queryByLabelText('清除')]).toEqual([null, null])
  await act(() => form.trigger())
  expect(getComputedStyle(screen.getByText('请选择')).color).toBe('rgb(245, 63, 63)')
})

// With "open" the picker starts from the present, not from the value, and sets the seconds to 00.
// With isKitPicker it starts from the value and keeps its seconds.
test.each([
  [{open: true}, '2024-05-15'],
  [{open: true, mode: 'datetime'}, '2024-05-15 12:30:00'],
  [{isKitPicker: true, mode: 'datetime'}, '2023-01-02 03:04:05'],
] as const)('DateSelect %o gives %s', (props, picked) => {
  const setValue = vi.fn()
  render(<DateSelect {...props} value="2023-01-02 03:04:05" setValue={setValue} />, {wrapper})
  press('选择日期')
  press('确定')
  expect(setValue.mock.calls).toEqual([[picked]])
})

// The row "丙" has no id and checkedValue is undefined at first: two missing keys must not count as
// a match. The form holds the plain name "乙", while "乙组" is only how it is shown.
test('a list field marks only what its caller names, and takes the name of a pressed row', () => {
  const rows = [{id: 1, name: '甲'}, {id: 7, name: '乙'}, {name: '丙'}]
  const onClear = vi.fn()
  let current: number | undefined
  const {held} = inForm(
    <FormModal
      name="it"
      lockData={rows}
      checkedKey="id"
      checkedValue={() => current}
      format={name => `${name}组`}
      onSelect={({id}) => {
        current = id
      }}
      onClear={onClear}
    />,
  )
  // A row counts as marked when an element follows its name.
  const marked = () => rows.map(({name}) => name).filter(name => screen.getByText(name).nextSibling)
  press('请选择')
  expect(marked()).toEqual([])
  press('乙')
  expect([held(), screen.queryByText('甲')]).toEqual(['乙', null])
  press('乙组')
  expect(marked()).toEqual(['乙'])
  press('取消')
  clear()
  expect([held(), onClear.mock.calls]).toEqual(['', [['']]])
})

// A lockData of null, unlike a missing one, keeps the field from asking, unless a url is given
// too.
test.each([
  [{}, true],
  [{lockData: null}, false],
  [{lockData: null, url: '/buyers'}, true],
])('a list field with %j asks a service: %s', (props, asks) => {
  const post = vi.spyOn(ErpHttp, 'post').mockResolvedValue({code: 0, data: []})
  inForm(<FormModal name="it" {...props} />)
  press('请选择')
  expect(post.mock.calls.length > 0).toBe(asks)
  post.mockRestore()
})

// The second pick has no name, so its id stands in the text: "丙,2". Opening again hands back the
// picked objects themselves, not their texts.
test('a page field ticks what it holds, and nothing once it is cleared', () => {
  const {held, opened} = inForm(<FormPage name="it" mode="small" formater={{labelKey: 'name'}} allClear />, [
    '甲',
    '乙',
  ])
  press('甲,乙')
  expect(opened()).toMatchObject({name: 'pageSelector', params: {mode: 'small', multiple: false, look: false}})
  const picks = [{id: 1, name: '丙'}, {id: 2}]
  act(() => opened().params.onSelect(picks))
  press('丙,2')
  expect(opened().params.selectedList).toEqual(picks)
  clear()
  press('请选择')
  expect([held(), opened().params.selectedList]).toEqual(['', []])
})

// "value" goes before checkList, and checkList before what the form holds. An entry of checkList
// is cut to its key and label, so the age is dropped; without a uniqKey the list is passed over
// and "甲" from the form is ticked.
test.each([
  [{value: [{id: 1}], checkList: [{id: 2}], formater: {uniqKey: 'id'}}, [{id: 1}]],
  [{checkList: [{id: 2, label: '乙', age: 30}], formater: {uniqKey: 'id'}}, [{id: 2, label: '乙'}]],
  [{checkList: [{id: 2}]}, ['甲']],
])('a page field with %j ticks %j', (props, ticked) => {
  const {opened} = inForm(<FormPage name="it" targetRoute="departmentSelect" {...props} />, ['甲'])
  press('甲')
  expect([opened().name, opened().params.selectedList]).toEqual(['departmentSelect', ticked])
})

// React keeps the first effect events of what an application wraps in `memo`.
test.each([
  ['page field', memo(FormPage)],
  ['page filter', memo(FilterPages)],
])('a pick for a %s reaches what its page holds by then', (_, Field) => {
  const onSelect = vi.fn()
  function Page() {
    const [held, hold] = useState('before')
    return (
      <>
        <Text onPress={() => hold('loaded since')}>load</Text>
        <Field name="it" onSelect={() => onSelect(held)} />
      </>
    )
  }
  const {opened} = inForm(<Page />)
  // memo keeps the wrapped component in "type", which tells here which placeholder to press.
  press(Field.type === FormPage ? '请选择' : '选择')
  // The selector was opened while the page held "before". The page renders again before the pick
  // arrives, and the pick must call the newer callback.
  press('load')
  act(() => opened().params.onSelect([]))
  expect(onSelect.mock.calls).toEqual([['loaded since']])
})

// Row 28 would be the 29th, after the end of the range, so the start stops at the 20th. A tap
// beside the sheet keeps the days here. After the preset the end wheel begins at that start, so
// row 2 is the 22nd.
test('a range: presets carry times, the custom days stay in order and come back after a preset', () => {
  const custom = {key: 'endTime', value: ['2024-01-05', '2024-01-20']}
  const {held, form} = inForm(<FilterDate name="it" data={[{label: '本月', key: 'month'}]} />, custom)
  press('2024-01-05')
  turn(2, 28)
  tapBeside()
  expect(held()).toEqual({key: 'startTime', value: ['2024-01-20', '2024-01-20']})
  press('本月')
  expect(held()).toEqual({label: '本月', key: 'month', value: ['2024-05-01 00:00:00', '2024-05-31 23:59:59']})
  press('结束时间')
  turn(2, 2)
  rest()
  expect(held()).toEqual({key: 'endTime', value: ['2024-01-20', '2024-01-22']})
  tapBeside()
  act(() => form.reset())
  screen.getByText('2024-01-05')
})

// A new key mounts the filter afresh, as reopening a panel does. The range of the 14th came with
// the form and stays; the one picked on the 15th moves to the 16th with the clock.
test('on the next day a range has the days that its preset means by then, and one that the form was given stays', () => {
  function Panel() {
    const [openings, reopen] = useReducer(count => count + 1, 0)
    return (
      <>
        <FilterDate key={openings} name="it" data={[{label: '今日', key: 'today'}]} />
        <Text onPress={reopen}>reopen</Text>
      </>
    )
  }
  const today = (date: string) => ({label: '今日', key: 'today', value: [`${date} 00:00:00`, `${date} 23:59:59`]})
  const {held} = inForm(<Panel />, today('2024-05-14'))
  press('reopen')
  expect(held()).toEqual(today('2024-05-14'))
  press('今日')
  vi.setSystemTime(new Date(2024, 4, 16))
  press('reopen')
  expect(held()).toEqual(today('2024-05-16'))
})

/**
 * The key 0 catches a check that takes a falsy key for a missing one, and "more" shows whether a
 * tag is passed on whole or trimmed.
 */
const [zero, one] = ['甲', '乙'].map((label, key) => ({key, label, more: true}))

// Each row gives the props, the value before, the pressed tag, the value after and what onChange
// hears. A held single tag is emptied by a second press, but stays with "radio". With "multiple"
// an entry without a key is dropped, and "全部" picks all, or none if all are held in whatever
// order.
test.each([
  [{}, undefined, '甲', {key: 0, label: '甲'}, {key: 0}],
  [{}, 1, '乙', {key: '', value: ''}, {key: 1}],
  [{radio: true}, one, '乙', one, {key: 1}],
  [{postData: ({key}: typeof one) => key}, 0, '乙', 1, {key: 1}],
  [{multiple: true}, [zero, {label: '无键'}], '乙', [zero, one], [zero, one]],
  [{multiple: true}, [zero, one], '甲', [one], [one]],
  [{multiple: true, isAll: true}, '', '全部', [zero, one], [zero, one]],
  [{multiple: true, isAll: true}, [one, zero], '全部', [], []],
])('tags %j holding %j, "%s" pressed', (props, before, pressed, after, told) => {
  const onChange = vi.fn()
  const {held} = inForm(<FilterTags name="it" data={[zero, one]} onChange={onChange} {...props} />, before)
  press(pressed)
  expect([held(), onChange.mock.lastCall?.[0]]).toEqual([after, told])
})

// This selector answers with an object around the list, and onSelect gets the bare list. Taking
// the tag out empties the form's value without a second call.
test('one store from the store selector becomes a tag, whose press takes it out', () => {
  const onSelect = vi.fn()
  const {held, opened} = inForm(<FilterPages name="it" useH5 url="/stores" onSelect={onSelect} />)
  press('选择')
  expect(opened()).toMatchObject({name: 'selectStoreH5', params: {isMultiple: false, postUrl: '/stores', storeIds: []}})
  const list = [{id: 7, label: '西湖店'}]
  act(() => opened().params.onSelect({list}))
  press('西湖店')
  expect([held(), onSelect.mock.calls]).toEqual([[], [[list]]])
})

// The ids start at 0, so "店49" is the last of the 50 tags and "店50" the first left out.
test('thousands of picks are counted, not drawn, and all go back to the selector', () => {
  const stores = Array.from({length: 3000}, (_, id) => ({id, label: `店${id}`}))
  const {opened} = inForm(<FilterPages name="it" multiple />, stores)
  screen.getByText('等 3000 项')
  expect(screen.queryByText('店50')).toBeNull()
  press('选择')
  expect(opened().params.selectedList).toHaveLength(3000)
})

// setIsShow only logs, so the panel stays open after "重置" and "确定" can still be pressed. With
// isReset a reset does not close; FilterDropDownPro closes before it tells.
test.each([
  [FilterDropDown, {}, ['reset', 'close', 'confirm', 'close']],
  [FilterDropDown, {isReset: true}, ['reset', 'confirm', 'close']],
  [FilterDropDownPro, {}, ['close', 'reset', 'close', 'confirm']],
])('the panels tell and close in their order', (Panel, props, order) => {
  const steps: string[] = []
  const step = (name: string) => () => steps.push(name)
  render(
    <Panel
      {...props}
      isShow
      model={{}}
      setIsShow={step('close')}
      onReset={step('reset')}
      onConfirm={step('confirm')}
    />,
  )
  press('重置')
  press('确定')
  expect(steps).toEqual(order)
})
