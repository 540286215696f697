/*
 * Hands bare text to the places where controls accept content from their caller, and checks that
 * each wraps it in a text element. React Native refuses a string outside `Text`, while a browser
 * page simply draws it, so finding the words is not enough here. Each row of the table is
 * therefore rendered and the element that holds the words is examined for a mark that only the
 * text component leaves. A control that takes content in several places has a row for each of
 * them.
 */
import {NavigationContainer} from '@react-navigation/native'
import {TamoBadge} from '@tamo/tamo/badge'
import {TamoCard} from '@tamo/tamo/card'
import {TamoCell} from '@tamo/tamo/cell'
import {TamoDateRangePicker} from '@tamo/tamo/date-picker/TamoDateRangePicker'
import {TamoDraggableFlatList} from '@tamo/tamo/draggable-list'
import {TamoBaseDropdownList} from '@tamo/tamo/dropdown'
import {TamoListPro} from '@tamo/tamo/list-pro'
import {TamoModal} from '@tamo/tamo/modal'
import {TamoNavbar} from '@tamo/tamo/navbar'
import {TamoSearch} from '@tamo/tamo/search'
import {TamoSelector} from '@tamo/tamo/selector'
import {TamoTabs, TamoTabsButton} from '@tamo/tamo/tabs'
import {FloatingHost} from '@tamo/theme/floating'
import {render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {SearchRow} from '../blocks/SearchRow'
import {ActionSheet} from './ActionSheet'
import {Button} from './Button'
import {InfoLine} from './Card/InfoLine'
import {CardNew} from './CardNew'
import {Files} from './Files'
import {Card} from './Filter/Card'
import {FormItem} from './FormItem'
import {Header} from './Header'
import {HeaderTitle} from './HeaderTitle'
import {Input} from './Input'
import {Item} from './Item'
import {ListBottom} from './ListBottom'
import {SingleCustomListItem} from './ListItem/SingleCustomListItem'
import {LockDataSearchList} from './LockDataSearchList'
import {PickerItem} from './Picker'
import {SearchFilterHeader} from './SearchFilterHeader'
import {SearchList} from './SearchList'
import {SmartTable} from './SmartTable'
import {ModelTamoAlert} from './TamoAlert'
import {Tooltip} from './Tooltip'
import {XAlert} from './XAlert'
import {XAppBar} from './XAppBar'
import {XCollapse} from './XCollapse'
import {XItem} from './XItem'
import {XModal} from './XModal'
import {XNewModal} from './XNewModal'
import {XPopover} from './XPopover'
import {XTable} from './XTable'

/**
 * The size of the window and its insets, known beforehand. The provider holds its children back
 * until it has such values, so with them the controls appear in the first render.
 */
const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
/**
 * The least a picker needs: one column with one entry. Its label differs from the awaited words,
 * so the two cannot be confused.
 */
const items = {columns: [{items: [{label: '一', value: 1}]}]}

/** As `共 {count} 单` arrives. */
const pieces = ['共 ', 3, ' 单']
/**
 * One tab is enough. Its key, 1, is also the `id` of the section in the anchored case below, which
 * ties the two together.
 */
const tabs = [{key: 1, title: '一'}]
/**
 * The props a selector's row requires besides `renderItem`. The label is left blank, so that the
 * words can only come from what `renderItem` returns.
 */
const row = {item: {}, label: '', selected: false, index: 0, first: true, last: true}

// Each row names a place and gives a control with the text put there, directly or through a render
// function. Some get one string, others the three pieces that JSX makes of a text with a number in
// the middle; the pieces also show that an array is handled and that the number is not lost. Other
// required props are blank or hold different words, because the search below fails if the text is
// found twice. A control that gains a new place for content needs a row here.
test.each<[string, ReactElement]>([
  ['the bar of totals', <ListBottom rightElement="共 3 单" />],
  ["a picker's header", <PickerItem items={items} head={() => '共 3 单'} />],
  ["a picker's row", <PickerItem items={items} item="共 3 单" />],
  ['the page header', <SearchFilterHeader rightContent="共 3 单" />],
  ["a filter's chip", <Card customRender={() => '共 3 单'} />],
  ['a button', <Button title={pieces} />],
  ["a button's children", <Button>{pieces}</Button>],
  ['a row of a form', <XItem>{pieces}</XItem>],
  ['an alert', <XAlert show>{pieces}</XAlert>],
  ['a dialog with a picture', <XModal show>{pieces}</XModal>],
  ['a dialog with a newer picture', <XNewModal show>{pieces}</XNewModal>],
  ['a business alert', <ModelTamoAlert show>{pieces}</ModelTamoAlert>],
  ['a dialog of the library', <TamoModal isVisible>{pieces}</TamoModal>],
  ["a table's cell", <SmartTable dataSource={[{}]} columns={[{name: '', code: 'a', render: () => pieces}]} />],
  ["a selector's row", <SingleCustomListItem {...row} renderItem={() => pieces} />],
  ['a row that can be dragged', <TamoDraggableFlatList data={[1]} keyExtractor={String} renderItem={() => pieces} />],
  ["a dropdown's panel", <TamoBaseDropdownList visible popupRender={() => pieces} />],
  ["an attachment's name", <Files data={['a.png']} nameComponent={() => pieces} />],
  ["a form row's control", <FormItem comp={pieces} />],
  ["a form row's unit", <FormItem comp={<Text>一</Text>} unitComp={pieces} />],
  ["a field's start", <Input leftIcon={pieces} />],
  ["a field's end", <Input rightIcon={pieces} />],
  ["a segment's icon", <TamoTabsButton options={[{label: '一', value: 1, icon: pieces}]} />],
  ['what follows a search field', <TamoSearch extend={pieces} />],
  ["a cell's start", <TamoCell titleExtra={pieces} />],
  ["a cell's end", <TamoCell valueExtra={pieces} />],
  ["a cell's foot", <TamoCell extra={pieces} />],
  ["a card's title", <TamoCard title={pieces} />],
  ["a list page's header", <TamoListPro StoreNode={pieces} />],
  ["a list page's body", <TamoListPro>{pieces}</TamoListPro>],
  ['what follows the quick ranges', <TamoDateRangePicker>{pieces}</TamoDateRangePicker>],
  ["an action sheet's trigger", <ActionSheet>{pieces}</ActionSheet>],
  ["a tooltip's trigger", <Tooltip popover="">{pieces}</Tooltip>],
  ['a tooltip', <Tooltip visible popover={pieces} children="" />],
  ["a card line's end", <InfoLine look={{text: null, time: null}} afterValueComp={pieces} />],
  ["a card's buttons", <CardNew content={[]} buttonView={pieces} />],
  ['what stands over an item', <Item outRender={pieces} />],
  ["an item's header", <Item title="单" comp={pieces} />],
  ["an item's state", <Item.Status icon={pieces} />],
  ["an item's entry", <Item.Info data={[{comp: pieces}]} />],
  ["a header's left", <Header leftComponent={pieces} />],
  ["a header's middle", <Header centerComponent={pieces} />],
  ["a header's right", <Header rightComponent={pieces} />],
  ["a page's title", <HeaderTitle title={pieces} />],
  ["a library page's title", <TamoNavbar title={pieces} />],
  ["a title bar's left", <XAppBar left={pieces} />],
  ["a title bar's right", <XAppBar right={pieces} />],
  ["a menu's trigger", <XPopover btn={pieces} />],
  ["a folding section's header", <XCollapse header={pieces} />],
  ['a folding section', <XCollapse>{pieces}</XCollapse>],
  ["a small table's head", <XTable tHead={pieces} />],
  ["a small table's body", <XTable>{pieces}</XTable>],
  ["a selector's title", <TamoSelector title={pieces} />],
  ["what follows a selector's options", <TamoSelector extra={pieces} />],
  ['what a badge sits on', <TamoBadge>{pieces}</TamoBadge>],
  ['what stands below tabs', <TamoTabs data={tabs} renderTab={() => pieces} />],
  ["a tab's section", <TamoTabs anchor data={tabs} children={<TamoTabs.Item id={1}>{pieces}</TamoTabs.Item>} />],
  ["a search list's hint", <SearchList onItemPress={() => {}} renderSearchTips={() => pieces} />],
  ["a local search list's hint", <LockDataSearchList renderSearchTips={() => pieces} />],
  ["a search list's row", <SearchRow item={{}} rowKey="" label="" options={{renderItemRight: () => '共 3 单'}} />],
])('%s wraps a bare text, which a phone would not draw', async (_, control) => {
  // The providers serve all rows alike, so a row holds nothing but its control. The search covers
  // the whole page, including what is drawn outside the control's own place, and it waits a while
  // for content that appears only after the first render. It compares the text lying directly in
  // one element: "共 ", 3 and " 单" must share a single wrapper to read "共 3 单", and a wrapper round
  // each piece would not be found.
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>{control}</NavigationContainer>
      <FloatingHost />
    </SafeAreaProvider>,
  )
  // Only texts have a direction.
  expect((await screen.findByText('共 3 单')).dir).toBe('auto')
})
