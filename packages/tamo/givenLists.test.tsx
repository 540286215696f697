/*
 * Checks that controls bear null in place of a list and null among its entries. `shown` draws an
 * exported control by its name, opens it where needed, and returns the text of the page. Two such
 * texts are compared, one from a list with nulls and one from its plain counterpart.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {cleanup, fireEvent, render, screen} from '@testing-library/react'
import {type ComponentType, createElement} from 'react'
import {expect, test} from 'vitest'
import * as library from '.'

/**
 * The same text stands under several property names, so that one list serves controls that read
 * different ones.
 */
const records = ['甲', '乙'].map(text => ({
  key: text,
  value: text,
  label: text,
  title: text,
  property: text,
}))

const controls: object = library

/** What a control shows, also behind the trigger that is named by `opener`. */
function shown(name: string, {opener, ...props}: {opener?: string; [property: string]: unknown}) {
  // A name that the library does not export gives undefined here, and the render then throws.
  const control = createElement((controls as Record<string, ComponentType>)[name], props)
  render(
    <>
      {control}
      <FloatingHost />
    </>,
  )
  if (opener) fireEvent.click(screen.getByText(opener))
  const text = document.body.textContent
  // The text is read before this and the page is emptied for the next drawing, as one test calls
  // `shown` several times.
  cleanup()
  return text
}

test.each<[control: string, property: string, others?: object]>([
  ['TamoBreadcrumb', 'items'],
  ['TamoCheckboxGroup', 'options'],
  ['TamoDateRangePicker', 'option'],
  ['TamoDraggableFlatList', 'data', {keyExtractor: ({key}: {key: string}) => key, renderItem: () => '行'}],
  ['TamoDropDownList', 'options', {opener: '请选择', horizontal: true}],
  ['TamoFilterDatePick', 'customTimeOptions', {opener: '创建时间'}],
  ['TamoGoodsList', 'sortList'],
  ['TamoSegmentedControl', 'value'],
  ['TamoSelector', 'option'],
  ['TamoSelectorNew', 'options'],
  ['TamoTabs', 'data'],
  ['TamoTabsButton', 'options'],
])('%s takes null for its %s, and among them', (control, property, others) => {
  // Called without a list it passes undefined, so null is held against the control's own default.
  const withList = (list?: unknown) => shown(control, {...others, [property]: list})
  expect(withList(null)).toBe(withList())
  expect(withList([null, records[0], null, records[1]])).toBe(withList(records))
})

test('the frame of a list page takes null for its tabs and its sorts', () => {
  const page = (list: unknown) =>
    shown('TamoListPro', {
      opener: '排序',
      tabsConfig: {data: list},
      sorterDropDownConfig: {horizontal: true, options: list},
    })
  expect(page(null)).toBe(page([]))
  expect(page([null, ...records])).toBe(page(records))
})

// With `mode: 'multiple'` null cannot be a list of choices, so the default "乙" is ticked. As a
// single value it matches the option "全部", whose value is null, and the default is not used.
test('null in the place of several choices leaves the default, and as a single one it is a choice', () => {
  const ticked = (props: object) => {
    render(createElement(library.TamoSelectorNew as ComponentType<object>, props))
    const names = [...document.querySelectorAll('[aria-checked=true]')].map(tile => tile.textContent)
    cleanup()
    return names
  }
  const options = [{label: '全部', value: null}, ...records]
  expect(ticked({options, mode: 'multiple', value: null, defaultValue: ['乙']})).toEqual(['乙'])
  expect(ticked({options, value: null, defaultValue: '乙'})).toEqual(['全部'])
})
