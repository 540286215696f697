/*
 * Draws many controls by name and checks how they cope with lists that are null or have null among
 * their entries. The first table compares only the text on the page: null must look like no list,
 * and a list with gaps like the same list without them. The last table checks that handlers still
 * get the place in the list as it was given, gaps included. `draw` serves both, and `shown` adds
 * the reading and the clearing away.
 */
import {NavigationContainer} from '@react-navigation/native'
import {cleanup, fireEvent, render, screen} from '@testing-library/react'
import {type ComponentType, createElement, type ReactNode} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import * as kit from '..'
import * as widgets from '../widgets'
import {ActionSheet} from './ActionSheet'
import {SearchFilterHeader} from './SearchFilterHeader'
import {SmartTable} from './SmartTable'

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <FormProvider {...useForm()}>{children}</FormProvider>
    </NavigationContainer>
  </SafeAreaProvider>
)

/**
 * Where two sources export the same name, the later one wins. The tables below reach the controls
 * by these keys, so a name that is missing here makes the drawing fail.
 */
const controls: object = {...kit, ...widgets, ActionSheet, SearchFilterHeader, SmartTable}
const texts = ['甲', '乙']
/**
 * One text under many keys, so that the same records suit controls that read different fields.
 */
const records = texts.map(text => ({key: text, value: text, code: text, name: text, label: text, title: text, text}))

/**
 * The wrapper supplies safe area, navigation and form, for the controls that ask for one of them.
 */
const draw = (name: string, props: object) =>
  render(createElement((controls as Record<string, ComponentType>)[name], props), {wrapper})

/**
 * Clears the page after reading it, or the next drawing would add its text to this one.
 */
function shown(name: string, props: object) {
  draw(name, props)
  const text = document.body.textContent
  cleanup()
  return text
}

// The third column holds the other props a control needs before it shows the list. The fourth
// replaces `records` where the entries are plain texts, colours or field names.
test.each<[control: string, property: string, others?: object, list?: unknown[]]>([
  ['ActionSheet', 'lists', {open: true}],
  ['ActionSheetSelect', 'lists', {visible: true}],
  ['Card', 'content'],
  ['CardNew', 'content'],
  ['FilterDate', 'data', {name: 'field'}],
  ['FilterTags', 'data', {name: 'field'}],
  ['FormItems', 'data'],
  ['FormSingleModel', 'data', {name: 'field'}],
  ['HomeCard', 'dataList', {item: {details: [{}, {name: null, value: 1}, {name: '丙'}]}}],
  ['ListHeader', 'items'],
  ['LockDataSearchList', 'data'],
  ['OrderTags', 'data'],
  ['PageWrapper', 'fields', {fieldsProps: {visible: true}}],
  ['ProWheel', 'options'],
  ['SearchFilterHeader', 'tab'],
  ['SmartTable', 'columns', {dataSource: records}],
  ['SmartTable', 'dataSource', {columns: records}],
  ['Tab', 'data'],
  ['Tab', 'orders', {data: records}],
  ['TamoCardTabs', 'data'],
  ['TamoFlatList', 'ListHeaderItem', {RenderItem: () => '行'}],
  ['TamoFlatList', 'list', {RenderItem: () => '行'}],
  ['TamoSelectDate', 'dateArr', {}, texts],
  ['TamoSelectDateChange', 'dateArr', {}, texts],
  ['TamoToggle', 'toggleList'],
  ['TamoToggleChange', 'toggleList'],
  ['WheelPicker', 'items'],
  ['XBadge', 'colors', {name: '丙'}, ['#000', '#fff']],
  ['XButtonGradient', 'colors', {}, ['#000', '#fff']],
  ['XCheckList', 'colNames', {field: records}, ['name', 'code']],
  ['XCheckList', 'field', {colNames: ['name']}],
  ['XFChangeUnit', 'units', {}, texts],
  ['XFRefreshList', 'list', {itemRender: () => '行'}],
  ['XItemSelect', 'field'],
  ['XPopover', 'field', {visible: true}],
  ['XRefreshList', 'list', {itemRender: () => '行'}],
  ['XTable', 'field'],
  ['XTable', 'list', {field: records}],
  ['XTabs', 'tabs'],
  ['XTagSelect', 'field'],
  ['XToggleTab', 'field'],
  ['YearMonthPickerFee', 'Tags', {show: true}],
])('%s takes null for its %s, and among them', (control, property, others, list = records) => {
  // Without an argument the property is passed as undefined, which is the measure for null in the
  // next line.
  const withList = (given?: unknown) => shown(control, {...others, [property]: given})
  expect(withList(null)).toBe(withList())
  // One null stands at the very start and one in the middle, so code that looks at the first entry
  // only is tried as well.
  expect(withList([null, list[0], null, list[1]])).toBe(withList(list))
})

test('a page has no menu where its condition is not met', () => {
  // `fields` is false when a caller writes a condition with `&&`; the menu must then draw no text,
  // though it is set visible.
  expect(shown('PageWrapper', {fields: false, fieldsProps: {visible: true}})).toBe('')
})

// In the `told` column 2 is the place of 乙 in [null, 甲, 乙]. A control that dropped the gaps first
// and counted afterwards would tell 1.
test.each<[control: string, property: string, handler: string, told: unknown[], others?: object]>([
  ['SmartTable', 'dataSource', 'render', ['乙', records[1], 2]],
  ['TamoFlatList', 'list', 'keyExtractor', [records[1], 2], {pagin: {}, RenderItem: () => null}],
  ['TamoToggleChange', 'toggleList', 'setToggleListActive', [2]],
  ['XItemSelect', 'field', 'onChange', ['乙', '乙', 2]],
  ['XRefreshList', 'list', 'itemRender', [records[1], 2]],
  ['XTable', 'list', 'onRow', [2], {field: [{value: 'name'}]}],
  ['XTabs', 'tabs', 'onTabChange', [records[1], 2]],
  ['XTagSelect', 'field', 'onChange', ['乙', 2]],
])('%s tells places in the %s that it was given', (control, property, handler, told, others) => {
  const tell = vi.fn()
  // SmartTable takes its handler from the column; the other controls get it as a prop of their
  // own.
  const columns = [{code: 'name', render: tell}]
  draw(control, {columns, ...others, [property]: [null, ...records], [handler]: tell})
  // Handlers that run while drawing, such as `keyExtractor`, need no press, so finding nothing to
  // press is no failure here.
  for (const pressed of screen.queryAllByText('乙')) fireEvent.click(pressed)
  expect(tell).toHaveBeenCalledWith(...told)
})
