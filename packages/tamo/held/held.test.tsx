/*
 * Checks across many controls that what they hold neither lags behind nor overrides what their
 * owner gives. One table changes the value after a tap that changed nothing, another fires several
 * presses before React can draw between them. The last test covers the mirror hook by itself.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen} from '@testing-library/react'
import {type ReactNode, useEffect} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoCascader} from '../cascader'
import {CategoryFilter} from '../category-filter'
import {TamoCheckboxGroup} from '../checkbox'
import {TamoDepartmentPicker} from '../department-picker'
import {TamoDropdownList} from '../dropdown'
import {TamoRadioSelect} from '../radio-select'
import {TamoSegmentedControl} from '../segmented-control'
import {TamoSelector, TamoSelectorNew} from '../selector'
import {TamoTree} from '../tree'
import {useMirror} from '.'

const options = ['普通', '加急'].map(text => ({label: text, value: text}))

test.each<[string, (value: string) => ReactNode]>([
  ['TamoSelector', value => <TamoSelector option={options} value={value} />],
  ['TamoSelectorNew', value => <TamoSelectorNew options={options} value={value} allowClear={false} />],
  ['TamoSegmentedControl', value => <TamoSegmentedControl value={options} selectKey={value} />],
])('%s shows the next value after a tap on the option that is already chosen', (_, control) => {
  // The tap sets the value that is already given. Were it kept as the control's own, it would
  // cover the next one from the owner.
  const {rerender} = render(control('普通'))
  fireEvent.click(screen.getByText('普通'))
  rerender(control('加急'))
  const chosen = document.querySelectorAll('[aria-checked=true], [aria-selected=true]')
  expect([...chosen].map(node => node.textContent)).toEqual(['加急'])
})

/**
 * One set of nodes serves controls that read different fields. The ids start at 1, hence the
 * numbers expected below.
 */
const nodes = options.map(({value}, place) => ({id: place + 1, name: value, title: value, label: value, value}))
const both = ['普通', '加急']

// Each case gives the presses in order and the value told last. After 普通 and 加急 everything is
// chosen, so 全选 clears it and the second 普通 leaves [1]. Where 全选 follows 普通 alone, it chooses
// both, and 加急 then takes itself out, again leaving [1].
test.each<[string, string, (tell: (value: unknown) => void) => ReactNode, unknown]>([
  ['TamoCheckboxGroup', '普通 加急', tell => <TamoCheckboxGroup options={options} onChange={tell} />, both],
  [
    'TamoSelectorNew',
    '普通 加急 确定',
    tell => <TamoSelectorNew mode="multiple" options={options} onConfirm={tell} />,
    both,
  ],
  [
    'TamoSelectorNew with one choice',
    '普通 加急',
    tell => <TamoSelectorNew value="加急" options={options} onChange={tell} />,
    '加急',
  ],
  [
    'TamoDropdownList',
    '普通 加急 确定',
    tell => <TamoDropdownList placeholder="打开" isMultiSelect options={options} onChange={tell} />,
    both,
  ],
  [
    'TamoRadioSelect',
    '普通 全选 加急 确定',
    tell => <TamoRadioSelect placeholder="打开" dataSource={nodes} onChange={tell} />,
    [1],
  ],
  [
    'TamoDepartmentPicker',
    '普通 加急 全选 普通 确定',
    tell => <TamoDepartmentPicker modalVisible request={async () => ({code: 0, data: nodes})} onOk={tell} />,
    [1],
  ],
  ['CategoryFilter', '普通 加急 全选 普通 确定', tell => <CategoryFilter data={nodes} onConfirm={tell} />, [1]],
  ['TamoCascader', '普通 加急 确定', tell => <TamoCascader visible multiple options={nodes} onChange={tell} />, both],
  ['TamoTree', '普通 加急', tell => <TamoTree checkable options={nodes} onCheck={tell} />, [1, 2]],
])('%s: "%s", handed over at once by a busy phone, all count', async (_, presses, control, told) => {
  const tell = vi.fn()
  render(
    <>
      {control(tell)}
      <FloatingHost />
    </>,
  )
  // Only some of the controls have to be opened first; for the others this finds nothing.
  for (const trigger of screen.queryAllByText('打开')) fireEvent.click(trigger)
  await screen.findByText('普通')
  allAtOnce(() => {
    for (const name of presses.split(' ')) {
      // A checkbox of that name goes first, as the same text may stand elsewhere; otherwise part
      // of a text is enough.
      fireEvent.click(screen.queryByRole('checkbox', {name}) ?? screen.getByText(name, {exact: false}))
    }
  })
  expect(tell.mock.lastCall?.[0]).toEqual(told)
})

test('an application may set the same value at every draw', () => {
  let draws = 0
  function Control() {
    const [held, setHeld] = useMirror('A')
    useEffect(() => {
      // The limit is for a test that fails, and would go on for ever.
      if (draws++ < 9) setHeld(held)
    })
    return null
  }
  render(<Control />)
  // Setting the held 'A' again changes nothing, so React doesn't run the effect a second time.
  expect(draws).toBe(1)
})
