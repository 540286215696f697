/*
 * Drives the filter's groups through the page header that holds them. Cases draw groups with
 * `page`, press chips by their text and compare what `onFilterChange` receives on confirmation.
 * Both ways of leaving wait for the popup to go and open it again, so a case can go on to check
 * what the next visit shows. The clock is faked, and the dates expected of presets follow from it.
 * Selection screens are never drawn: a case takes the params of the last navigation and calls
 * their `onSelect` itself.
 */
import {NavigationContext} from '@react-navigation/native'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type ComponentProps, type ReactNode, useEffect, useState} from 'react'
import {Text} from 'react-native'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {SearchFilterHeader} from '../SearchFilterHeader'
import {CardGroup, DateGroup, GenericChoice, NumberRangeGroup, SelectorGroup, SliderGroup, StoreGroup} from '.'
import {withDay} from './dayRange'
import type {GroupProps, Written} from './field'
import type {FilterFormState} from './useFilterForm'

// Months count from 0, so this is noon on 15 May 2024.
beforeEach(() => vi.useFakeTimers({now: new Date(2024, 4, 15, 12)}))
afterEach(() => vi.useRealTimers())

/**
 * The async form also lets promises settle between timers, and `act` applies the state changes
 * that follow.
 */
const wait = () => act(() => vi.advanceTimersByTimeAsync(1000))
// By selector: asking by role works out the styles of every chip, and takes seconds.
const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)]
/**
 * The last match counts: with the range popup open over the filter both have a "确定", and the upper
 * one is meant. A name that matches nothing makes `fireEvent` throw, so a press also checks that
 * its button is there.
 */
const press = (name: string) =>
  fireEvent.click(
    all('[role=button]')
      .filter(button => (button.ariaLabel ?? button.textContent) === name)
      .at(-1) as HTMLElement,
  )
const chosen = () => all('[role=button][aria-selected=true]').map(chip => chip.textContent)
const type = (name: string, value: string) => fireEvent.change(screen.getByLabelText(name), {target: {value}})
const day = (date: string) => [`${date} 00:00:00`, `${date} 23:59:59`]
/**
 * 甲 has the value 0, so the cases also cover a choice that is falsy.
 */
const options = ['甲', '乙', '丙'].map((label, value) => ({label, value}))

/**
 * Labels are elements and values are records, 甲 being 0 to 1, so neither can be compared by
 * identity once copied.
 */
const bands = [...'甲乙丙'].map((name, min) => ({label: <Text>{name}</Text>, value: {min, max: min + 1}}))

/** A page with the header; its filter is open. */
function page(groups: ReactNode, props?: ComponentProps<typeof SearchFilterHeader>) {
  const navigation = {dispatch: vi.fn(), isFocused: () => true, addListener: () => () => {}}
  const onFilterChange = vi.fn()
  const draw = (content: ReactNode) => (
    <>
      <NavigationContext value={navigation as never}>
        <SearchFilterHeader hasFilter filterContent={content} onFilterChange={onFilterChange} {...props} />
      </NavigationContext>
      <FloatingHost />
    </>
  )
  const {rerender} = render(draw(groups))
  press('筛选')
  // Returns the values of the latest confirmation, which after closing are those of an earlier
  // one, or undefined if there was none.
  const leaveBy = async (button: string) => {
    press(button)
    await wait()
    expect(screen.queryByTestId('backdrop')).toBeNull()
    press('筛选')
    return onFilterChange.mock.lastCall?.[0]
  }
  return {
    confirm: () => leaveBy('确定'),
    close: () => leaveBy('关闭'),
    redraw: (content: ReactNode) => rerender(draw(content)),
    // Name and params of the screen that was navigated to last.
    opened: () => navigation.dispatch.mock.lastCall?.[0].payload,
  }
}

test('closing goes back to the last confirmation, "重置" to the start, whatever the page did with its copy', async () => {
  const {confirm, close} = page(
    <>
      <CardGroup name="kinds" options={options} multiple defaultValue={[0]} />
      <DateGroup name="date" />
      <SliderGroup name="band" />
    </>,
  )
  // Closed without a confirmation, so the defaults must be back.
  press('今天')
  await close()
  expect(chosen()).toEqual(['甲', '全部'])

  for (const chip of ['乙', '昨天', '20-40%']) press(chip)
  const confirmed = {kinds: [0, 1], date: day('2024-05-14'), band: [20, 40]}
  const given = await confirm()
  expect(given).toEqual(confirmed)
  // Changes the list that the page was given; the [0, 1] expected further down shows that the
  // filter's own copy is untouched.
  given.kinds.push(2)

  press('重置')
  expect(chosen()).toEqual(['甲', '全部'])
  await close()
  expect(chosen()).toEqual(['甲', '乙', '昨天', '20-40%'])
  expect(await confirm()).toEqual(confirmed)
  press('重置')
  // The strict comparison tells a `date` that is undefined from one that is missing.
  expect(await confirm()).toStrictEqual({kinds: [0], date: undefined, band: [0, 100]})
})

test.each([
  ['确定', {amount: [undefined, 8], band: [1, 100]}],
  ['重置', {amount: [1, 2], band: [0, 100]}],
  ['关闭', {amount: [1, 2], band: [0, 100]}],
])('typed and slid just before %s', async (button, values) => {
  const {confirm, close} = page(
    <>
      <NumberRangeGroup name="amount" defaultValue={[1, 2]} />
      <SliderGroup name="band" />
    </>,
  )
  // An emptied minimum counts as undefined, and "8." followed by "8.x" leaves a maximum of 8. The
  // arrow key moves the slider's lower end from 0 to 1.
  type('最小值', '')
  type('最大值', '8.')
  type('最大值', '8.x')
  fireEvent.keyDown(screen.getByLabelText('下限'), {key: 'ArrowRight'})
  if (button === '关闭') await close()
  if (button === '重置') {
    press(button)
    // A change still held back from the typing would land in this time and undo the reset.
    await wait()
  }
  expect(await confirm()).toEqual(values)
  expect(screen.getByLabelText<HTMLInputElement>('最大值').value).toBe(String(values.amount[1]))
})

// Null bounds count as 0 and 100, and an untouched slider widens with its maximum. After a press
// the choice is kept but cut to the new maximum, which leaves [40, 50].
test('a slider keeps to bounds that arrive late', async () => {
  const {confirm, redraw} = page(<SliderGroup name="band" min={null} max={null} />)
  expect(await confirm()).toEqual({band: [0, 100]})
  redraw(<SliderGroup name="band" max={500} />)
  expect(await confirm()).toEqual({band: [0, 500]})
  press('40-60%')
  redraw(<SliderGroup name="band" max={50} />)
  expect(await confirm()).toEqual({band: [40, 50]})
})

test("an application's own group follows its field, and records its steps in effects", async () => {
  function Weight({name, formState}: Written<GroupProps>) {
    const {form, setResetValue, setOperationCallback} = formState as FilterFormState
    useEffect(() => setResetValue(name, 1), [setResetValue, name])
    // Without a dependency list this registers again after every draw, which must not set off
    // another draw without end.
    useEffect(() => setOperationCallback(name, () => {}))
    const held = Number(form.watch(name) ?? 1)
    return <Text onPress={() => form.setValue(name, held + 1)}>{`${held}克`}</Text>
  }
  const {confirm, close, redraw} = page(<Weight name="weight" />)
  const add = async (from: number) => fireEvent.click(screen.getByText(`${from}克`))
  // Looking a text up also checks the number. Three steps lead from 1 to 4, which is confirmed; 5
  // is reset to 1 and stepped to 2, and closing returns to 4.
  for (const from of [1, 2, 3]) await add(from)
  expect(await confirm()).toEqual({weight: 4})
  await add(4)
  press('重置')
  await add(1)
  await close()
  await add(4)
  redraw(null)
  expect(screen.queryByText('5克')).toBeNull()
  await confirm()
})

test('a group that has left is not among the values, even if its screen answers afterwards', async () => {
  const {confirm, redraw, opened} = page(<StoreGroup name="old" />)
  press('选择')
  redraw(<StoreGroup name="new" />)
  // The last navigation is still that of the old group, so its answer comes after the group has
  // left. The strict comparison below would also catch an `old` key that is undefined.
  act(() => opened().params.onSelect({list: picks, ids: [7, 8]}))
  expect(chosen()).toEqual([])
  press('重置')
  expect(await confirm()).toStrictEqual({new: []})
})

// Several choices keep the order of the presses: 丙, 甲, 乙 and 甲 again leave [2, 1]. A `value`
// without `onChange` only fixes what is shown, so the field keeps its default of 2. In the last
// row the values are lists, which have to be matched by content for the second 甲 to remove [0].
test.each([
  [{}, '甲甲', 0],
  [{cancelable: true}, '甲甲', undefined],
  [{multiple: true}, '丙甲乙甲', [2, 1]],
  [{multiple: true, isOptionValue: true}, '丙甲乙甲', [options[2], options[1]]],
  [{value: 1, defaultValue: 2}, '甲', 2],
  [{multiple: true, options: options.map(({label, value}) => ({label, value: [value]}))}, '甲乙甲', [[1]]],
])('chips with %j after %s', async (props, presses, value) => {
  const {confirm} = page(<CardGroup<object> name="kind" options={options} {...props} />)
  for (const chip of presses) press(chip)
  expect(await confirm()).toEqual({kind: value})
})

// The page's value goes from undefined to 0, back to undefined and on to 1. While it is undefined
// the group must not fall back to the field, and it is the presence of both props that tells it
// so.
test('a choice that the page keeps may be none', () => {
  const told: unknown[] = []
  function Kept(props: Written<GroupProps>) {
    const [kind, setKind] = useState<unknown>()
    told.push(kind)
    return <CardGroup {...props} options={options} cancelable value={kind} onChange={setKind} />
  }
  page(<Kept name="kind" />)
  for (const chip of '甲甲乙') press(chip)
  expect([told.slice(-3), chosen()]).toEqual([[0, undefined, 1], ['乙']])
})

// The second press on 丙 has to find the stored copy of a record, or of an option whose label is an
// element, and remove it.
test.each([
  ['records', ({value}: (typeof bands)[number]): unknown => value],
  ['the options, elements and all', (band: (typeof bands)[number]): unknown => band],
])('chips whose values are %s', async (_, getOptionValue) => {
  const {confirm} = page(<CardGroup name="band" options={bands} getOptionValue={getOptionValue} multiple />)
  for (const chip of '丙甲丙') press(chip)
  expect(chosen()).toEqual(['甲'])
  expect(await confirm()).toEqual({band: [getOptionValue(bands[0])]})
})

test('a stored record with an open end is chosen as soon as its option comes, and not once that has gone', () => {
  // Throws on the stored default, which has no `range`, so the group must cope with a reader that
  // fails.
  const limitsOf = ({range: [min, max]}: {range: number[]}) => ({min, max})
  const group = (bands: {label: string; range: number[]}[]) => (
    <CardGroup name="band" options={bands} getOptionValue={limitsOf} defaultValue={{min: 0, max: null}} />
  )
  const {redraw} = page(group([]))
  // The option's maximum is Infinity and the stored one null. Both are left out of the comparison,
  // so each side comes down to a minimum of 0.
  redraw(group([{label: '甲', range: [0, Infinity]}]))
  expect(chosen()).toEqual(['甲'])
  redraw(group([{label: '乙', range: [5, 6]}]))
  // Throws unless the new chip is drawn, so the empty result below can't come from a list that
  // isn't there yet.
  screen.getByText('乙')
  expect(chosen()).toEqual([])
})

// Put in at 0, a gives a甲乙丙; the empty one at 1 adds nothing; b at 2 then lands behind 甲.
test('extras among the chips count those put in before', () => {
  const extra = (text: string) => () => <Text>{text}</Text>
  page(
    <CardGroup
      name="kind"
      options={options}
      extraBeforeCustomItemRender={extra('<')}
      extraAfterCustomItemRender={extra('>')}
      extraInnerCustomItemConfigs={[
        {index: 0, renderItem: extra('a')},
        {index: 1, renderItem: () => null},
        {index: 2, renderItem: extra('b')},
      ]}
    />,
  )
  expect(all('[role=group]')[0].textContent).toBe('<a甲b乙丙>')
})

test('a preset means the day on which it is confirmed; tapped off, it leaves the empty text', async () => {
  const {confirm} = page(<DateGroup name="date" defaultValue="today" cancelable />)
  // The day changes while the page is open, so the reset has to work "today" out again.
  vi.setSystemTime(new Date(2024, 4, 16))
  press('重置')
  expect(await confirm()).toEqual({date: day('2024-05-16')})
  press('今天')
  expect(chosen()).toEqual(['全部'])
  expect(await confirm()).toEqual({date: ''})
})

// The key is not one of the usual presets, so its dates must be found among the options given.
test("a preset of the caller's own can be the default", async () => {
  const own = {value: 'fair', label: '展会', getValue: () => day('2024-05-01')}
  const {confirm} = page(<DateGroup name="date" dateTypes={['all', own]} defaultValue="fair" />)
  expect(await confirm()).toEqual({date: day('2024-05-01')})
})

const winter = [new Date(2023, 11, 10), new Date(2024, 3, 10)]

// Without a range the current month is taken. A latest day of 1 April still gives all of April, as
// months are kept whole. Three months from December end on 29 February, 2024 being a leap year,
// and one month leaves December alone.
test.each([
  [{value: null}, ['2024-05-01 00:00:00', '2024-05-31 23:59:59']],
  [{value: winter, minDate: null, maxDate: new Date(2024, 3, 1)}, ['2023-12-01 00:00:00', '2024-04-30 23:59:59']],
  [{value: winter, monthRange: 3}, ['2023-12-01 00:00:00', '2024-02-29 23:59:59']],
  [{value: winter, monthRange: 1}, ['2023-12-01 00:00:00', '2023-12-31 23:59:59']],
])('a range of months under %o is of whole ones', async (props, date) => {
  const {confirm} = page(<DateGroup name="date" isCustomSelect customProps={{mode: 'Y-M', ...props}} />)
  // The chip reads 自定义 without a range, and in month mode the start alone with one.
  fireEvent.click(screen.getByText(/^(自定义|2023-12-10)$/))
  press('确定')
  await wait()
  expect(await confirm()).toEqual({date})
})

test('a custom range takes the day of a wheel that still turns', async () => {
  const {confirm} = page(<DateGroup name="date" isCustomSelect />)
  press('自定义')
  // Rows are 44 high, so two rows down is the third day. No further event tells that the wheel has
  // stopped, and the end stays at today, the 15th.
  fireEvent.scroll(screen.getAllByTestId('wheel')[2], {target: {scrollTop: 2 * 44}})
  press('确定')
  await wait()
  expect(await confirm()).toEqual({date: ['2024-05-03 00:00:00', '2024-05-15 23:59:59']})
})

// The end that was not picked gives way when the range grows too long: a start of 2023-12-10 pulls
// the end to 2024-03-10, and an end of 2024-08-31 pushes the start to 2024-05-31. With whole
// months, three of them run from 1 June to 31 August.
test.each([
  [0, '2023-12-10', ['2023-12-10', '2024-03-10']],
  [0, '2024-02-15', ['2024-02-15', '2024-05-15']],
  [1, '2024-08-31', ['2024-05-31', '2024-08-31']],
  [1, '2024-08-15', ['2024-06-01', '2024-08-31'], true],
] as const)('within three months: end %i goes to %s', (end, to, range, whole?: boolean) => {
  expect(withDay(['2024-05-01', '2024-05-15'], end, to, 3, whole)).toEqual(range)
})

const picks = [
  {id: 7, label: '甲店', code: 'A'},
  {id: 8, label: '乙店', code: 'B'},
]

// Each row has a group, what its screen answers, the chip's text, the ids in the form, and what
// the next visit to the screen is given. The selector's `uniqKey` makes the code the id, hence A
// and not 7.
test.each([
  [
    <GenericChoice key="" name="ids" filterOptionsRoute="Own" />,
    [null, ...picks],
    '多个选项2',
    [7, 8],
    {name: 'Own', params: {selected: [{id: 7}, {id: 8}]}},
  ],
  [
    <StoreGroup key="" name="ids" listParams={{isMultiple: false}} />,
    {list: picks, ids: [7, 8]},
    '甲店',
    [7, 8],
    {name: 'selectStoreH5', params: {isMultiple: false, storeIds: [7, 8]}},
  ],
  [
    <SelectorGroup key="" name="ids" listParams={{multiple: true, formater: {uniqKey: 'code'}}} />,
    [null, picks[0]],
    '多个选项1',
    ['A'],
    {name: 'pageSelector', params: {selectedList: [picks[0]]}},
  ],
])(
  'a selection screen hands back its picks, and gets them the next time (%#)',
  async (group, result, chip, ids, next) => {
    const {confirm, close, opened} = page(group)
    const open = () => fireEvent.click(all('[role=group] [role=button]')[0])
    open()
    act(() => opened().params.onSelect(result))
    await confirm()
    open()
    expect(opened()).toMatchObject(next)
    // An answer of undefined must leave the earlier picks as they were.
    act(() => opened().params.onSelect(undefined))
    await close()
    expect([chosen(), await confirm()]).toEqual([[chip], {ids}])
  },
)

// Told instantly, each change is one call and Enter doesn't repeat the same text; otherwise Enter
// makes the only call.
test.each([
  [false, [['果园']]],
  [true, [['果'], ['果园']]],
])('the search text, told instantly: %s', (inputChangeInstantly, calls) => {
  const onInputChange = vi.fn()
  page(null, {inputChangeInstantly, onInputChange})
  type('搜索', '果')
  type('搜索', '果园')
  fireEvent.keyDown(screen.getByLabelText('搜索'), {key: 'Enter'})
  expect(onInputChange.mock.calls).toEqual(calls)
})
