import {TamoCascader} from '@tamo/tamo/cascader'
import {TamoDatePicker} from '@tamo/tamo/date-picker'
import {TamoDepartmentPicker} from '@tamo/tamo/department-picker'
import {TamoFilter} from '@tamo/tamo/filter'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {DateSelect} from './DateSelect'
import {FilterDropDown} from './FilterDropDown'
import {YearPicker} from './YearPicker'

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const told = vi.fn()

beforeEach(() => {
  told.mockClear()
  vi.useFakeTimers()
})
afterEach(() => vi.useRealTimers())

const wait = () => act(() => vi.advanceTimersByTimeAsync(400))

/** What covers the screen gets the tap in the place of the button. */
function tap(name: string | RegExp) {
  if (!screen.queryAllByTestId('second-tap').length) fireEvent.click(screen.getAllByText(name).at(-1) as HTMLElement)
}

test.each<[string, ReactElement]>([
  ['TamoCascader', <TamoCascader visible options={[{label: '甲', value: 1}]} onChange={told} />],
  ['TamoDatePicker', <TamoDatePicker visible onChange={told} />],
  ['TamoDepartmentPicker', <TamoDepartmentPicker modalVisible onOk={told} />],
  ['TamoFilter', <TamoFilter visible buttonGroupProps={{onOk: told}} />],
  ['FilterDropDown', <FilterDropDown isShow isHiddenHeader setIsShow={() => {}} onConfirm={told} />],
  ['DateSelect', <DateSelect open setValue={told} />],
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
    tap(/^确定/)
    tap(/^确定/)
    expect(told).toHaveBeenCalledTimes(1)
    await wait()
    tap(/^确定/)
    expect(told).toHaveBeenCalledTimes(2)
  },
)
