/*
 * Checks that a quick second tap does no harm, on a fake clock that `wait` moves forward. The
 * first table draws controls that stay open after confirming and counts how often their handler is
 * told. The second removes rows from lists, where the next row moves up under the finger. The last
 * measures how long the pause after a tap lasts at two drawing speeds. `tap` stands for a finger,
 * which can't reach a button under the cover that `FloatingHost` may show.
 */
import {TamoCascader} from '@tamo/tamo/cascader'
import {TamoDatePicker} from '@tamo/tamo/date-picker'
import {TamoDepartmentPicker} from '@tamo/tamo/department-picker'
import {TamoFilter} from '@tamo/tamo/filter'
import {TamoSelectorNew} from '@tamo/tamo/selector'
import {atFirstTap, FloatingHost, once} from '@tamo/theme/floating'
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react'
import {type ReactElement, useState} from 'react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {XFFilterCommodity} from '../widgets'
import {DateSelect} from './DateSelect'
import {Files} from './Files'
import {FilterDropDown} from './FilterDropDown'
import {XAlert} from './XAlert'
import {XModal} from './XModal'
import {YearPicker} from './YearPicker'

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const told = vi.fn()

beforeEach(() => {
  told.mockClear()
  vi.useFakeTimers()
})
afterEach(async () => {
  // What closes takes a tap along into the next test.
  cleanup()
  // Has to run before the real timers come back, since it advances the fake ones.
  await wait()
  vi.useRealTimers()
})

/**
 * The default of 400 ms exceeds the longest pause measured below, 350 ms, so a tap after it counts
 * as a new one. Going through `act` lets React apply what the timers set off.
 */
const wait = (length = 400) => act(() => vi.advanceTimersByTimeAsync(length))

/** What covers the screen gets the tap in the place of the button. */
function tap(element: HTMLElement) {
  // Looked up anew at each call, so a cover that the first tap brought up already stops the
  // second.
  if (!screen.queryAllByTestId('second-tap').length) fireEvent.click(element)
}

test.each<[string, ReactElement]>([
  ['TamoCascader', <TamoCascader visible options={[{label: '甲', value: 1}]} onChange={told} />],
  ['TamoDatePicker', <TamoDatePicker visible onChange={told} />],
  ['TamoDepartmentPicker', <TamoDepartmentPicker modalVisible onOk={told} />],
  ['TamoFilter', <TamoFilter visible buttonGroupProps={{onOk: told}} />],
  ['FilterDropDown', <FilterDropDown isShow isHiddenHeader setIsShow={() => {}} onConfirm={told} />],
  ['DateSelect', <DateSelect open setValue={told} />],
  ['XModal', <XModal show onConfirm={told} />],
  ['XAlert', <XAlert show onConfirm={told} />],
  ['TamoSelectorNew', <TamoSelectorNew options={[]} showActionButtons onConfirm={told} />],
  ['YearPicker', <YearPicker show setShow={() => {}} dateStr="2024" handleOk={told} />],
])(
  '%s, which its owner leaves open, tells of a double tap on "确定" once, and of a later one again',
  async (_, control) => {
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        {control}
        <FloatingHost />
      </SafeAreaProvider>,
    )
    await wait()
    // Matches by the beginning, as a control may write more after the word.
    const button = screen.getByText(/^确定/)
    tap(button)
    tap(button)
    expect(told).toHaveBeenCalledTimes(1)
    await wait()
    tap(button)
    expect(told).toHaveBeenCalledTimes(2)
  },
)

const rows = ['甲.png', '乙.png', '丙.png']

function Attachments() {
  const [left, setLeft] = useState(rows)
  // Files names the row by its place. After 甲 goes, place 0 belongs to 乙, so a second tap at the
  // same spot would delete the wrong file.
  return <Files data={left} onDelete={at => setLeft(left.filter((_, place) => place !== at))} />
}

function Goods() {
  const [left, setLeft] = useState<object[]>(rows.map((name, id) => ({id, name})))
  return <XFFilterCommodity isMultiple value={left} onChange={(_, records) => setLeft(records as object[])} />
}

test.each([
  ['an attachment', <Attachments key="" />, () => screen.getAllByRole('button', {name: /^删除/})],
  ['picked goods', <Goods key="" />, () => screen.getAllByRole('checkbox')],
])('a double tap that removes %s leaves the next, which a later tap removes', async (_, list, removers) => {
  render(
    <>
      {list}
      <FloatingHost />
    </>,
  )
  await wait()
  const left = () => rows.filter(name => screen.queryByText(name))
  for (const rest of [rows.slice(1), rows.slice(2)]) {
    // The removers are queried again for each tap: after the first, the one at place 0 is already
    // that of the next row. If the second tap got through, `left()` would lack two rows instead of
    // one.
    tap(removers()[0])
    tap(removers()[0])
    expect(left()).toEqual(rest)
    await wait()
  }
})

test.each([
  [16, 300],
  // It hands over what was tapped meanwhile only then.
  [200, 350],
])('a phone that draws after %i ms takes no second tap for %i ms', async (frame, end) => {
  // Frames come from the fake clock too, so `wait` decides when the slow phone draws.
  window.requestAnimationFrame = draw => window.setTimeout(draw, frame)
  const [removed, pressed] = [vi.fn(), vi.fn()]
  render(
    <>
      <Text onPress={() => atFirstTap(removed)}>移除</Text>
      <Text onPress={once(pressed)}>删除</Text>
      <FloatingHost />
    </>,
  )
  // The pauses add up from the first tap. With an end of 300 the taps fall at 0, 290 and 310 ms,
  // with 350 at 0, 340 and 360: the second is refused and the third counts.
  for (const [pause, times] of [
    [0, 1],
    [end - 10, 1],
    [20, 2],
  ]) {
    await wait(pause)
    // Clicked directly, even under a cover, so that `atFirstTap` has to refuse it by itself. The
    // next line goes through `tap`. In the first round both handlers run, so one control doesn't
    // use up the other's tap.
    fireEvent.click(screen.getByText('移除'))
    tap(screen.getByText('删除'))
    expect(removed).toHaveBeenCalledTimes(times)
    expect(pressed).toHaveBeenCalledTimes(times)
  }
})
