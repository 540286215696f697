/*
 * Checks how texts resolve their flags and how mixed content is split into texts and other
 * elements. Each content is put through both covering functions, one for a slot that holds a text
 * and one for a slot that holds anything. The later tests redraw the same slot with changed
 * content, to show that fields keep their place in the document and that elements are not drawn
 * without need.
 */
import {TOKEN} from '@tamo/theme/foundation'
import {fireEvent, render, screen} from '@testing-library/react'
import {createElement, Fragment, type ReactNode} from 'react'
import {ActivityIndicator, Text, TextInput, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {TamoButton} from '../button'
import {TamoCard} from '../card'
import {TamoCheckbox} from '../checkbox'
import {TamoIconfontNew} from '../iconfont'
import {TamoNavbar} from '../navbar'
import {TamoPrice} from '../price'
import {coverStringAndNodeToNode, coverWords, TamoText, type TamoTextProps} from '.'

// The flags are written in the reverse of their order in the tables, so a pass shows that the
// tables decide and not the caller.
test.each<[string, TamoTextProps, 'color' | 'fontSize', string]>([
  ['the later colour flag wins', {red_10: true, primary_10: true}, 'color', 'rgb(250, 50, 50)'],
  ['the larger size flag wins', {font_size_6: true, font_size_2: true}, 'fontSize', `${TOKEN.font_size_6}px`],
  ['a style wins over the flags', {red_10: true, style: {color: 'rgb(1, 2, 3)'}}, 'color', 'rgb(1, 2, 3)'],
])('%s', (_, props, property, value) => {
  render(<TamoText {...props}>字</TamoText>)
  expect(screen.getByText('字').style[property]).toBe(value)
})

const price = <View />
const bold = <Text>3</Text>

// After the name and the content come the blocks expected from `coverStringAndNodeToNode`, then
// those from `coverWords`. An empty string stands for an element without words.
test.each<[string, ReactNode, string[], string[]]>([
  ['words round an element', ['合计 ', price, ' 元'], ['合计  元'], ['合计 ', '', ' 元']],
  ['words and a number in a fragment', createElement(Fragment, null, '已选 ', 3, ' 单'), ['已选 3 单'], ['已选 3 单']],
  ['a text among words, and an element', ['共 ', bold, ' 单', price], ['共 3 单'], ['共 3 单', '']],
  ['texts with a blank between them', [bold, ' ', <Text key="unit">件</Text>], ['3 件'], ['3', '件']],
  ['a price among words', ['支付 ', <TamoPrice key="price" value={9} />, ' 吗'], ['支付 ¥9.00 吗'], ['支付 ¥9.00 吗']],
  [
    'one that is crossed out',
    ['原价', <TamoPrice key="price" value={9} style={{textDecorationLine: 'line-through'}} />],
    ['原价¥9.00'],
    ['原价¥9.00'],
  ],
  [
    'one that places itself',
    ['支付', <TamoPrice key="price" value={9} style={{alignSelf: 'flex-end'}} />],
    ['支付¥9.00'],
    ['支付', '¥9.00'],
  ],
  ['a blank between other elements', [price, ' ', price], ['', ''], ['', '']],
  ['no words', ['', null, bold, price], ['3', ''], ['3', '']],
])('%s: in a slot for a text, and in one for any content', (_, content, ofText, ofContent) => {
  // Lists the text of each direct child, so words joined in one text count as one block: "合计 ", a
  // view and " 元" give one entry in a line and three when covered apart.
  const blocks = (drawn: ReactNode) =>
    Array.from(render(<View>{drawn}</View>).container.firstElementChild?.children ?? [], block => block.textContent)
  expect(blocks(coverStringAndNodeToNode(content))).toEqual(ofText)
  expect(blocks(coverWords(content))).toEqual(ofContent)
})

test('a price is not cut short with the words beside it', () => {
  render(
    <TamoButton>
      去支付 <TamoPrice value={234.5} />
    </TamoButton>,
  )
  expect(screen.getByRole('button').textContent).toBe('去支付 ¥234.50')
  // The query trims the text it compares, while `textContent` keeps the blank. Were the price in
  // the same text, its digits would show up here.
  expect(screen.getByText('去支付').textContent).toBe('去支付 ')
})

const field = <TextInput key="field" />
const icon = <TamoIconfontNew name="guanbi" />

/** What stands in a slot before something has changed, and after it. */
type Content = (changed: boolean) => ReactNode[]

/**
 * Each entry changes what stands around a field. Some begin without words, where an answer worked
 * out afresh at each draw would switch between one line and separate blocks and so build the field
 * anew.
 */
const withFields: Record<string, Content> = {
  'words make room for an icon': typed => [typed ? '' : '搜索', field, typed ? icon : null],
  'words come late': other => [other ? '其他：' : '', field],
  'an icon and words come before it': empty => [empty && icon, empty && '必填 ', field, ' 元'],
  'a message comes before two': wrong => [
    wrong && <Text key="message">太长</Text>,
    field,
    wrong && '太长',
    <Text key="text">
      <TextInput />
    </Text>,
  ],
  'a view comes to hold more': typed => [typed && '已填', <View key="view">{[typed && icon, field]}</View>],
}

const slots: Record<string, (content: ReactNode) => ReactNode> = {
  'a slot for a text': coverStringAndNodeToNode,
  'one for any content': coverWords,
  'a page title': title => <TamoNavbar title={title} />,
  "a card's title": title => <TamoCard title={title} />,
  'a checkbox': children => <TamoCheckbox>{children}</TamoCheckbox>,
}

// Every change is tried in every slot, 5 times 5 cases.
test.each(Object.keys(withFields).flatMap(change => Object.keys(slots).map(slot => [change, slot])))(
  'a field keeps what was typed, and the keyboard, when %s in %s',
  (change, slot) => {
    const drawn = (changed: boolean) => <View>{slots[slot](withFields[change](changed))}</View>
    const {container, rerender} = render(drawn(false))
    // Taken before anything changes, as the nodes to compare with later.
    const fields = screen.getAllByRole('textbox')
    // The callback can be empty: the test runs without a pause, so the records are still waiting
    // when `takeRecords` asks for them.
    const changes = new MutationObserver(() => {})
    changes.observe(container, {childList: true, subtree: true})
    // The content changes, is drawn once more unchanged, and then changes back.
    for (const changed of [true, true, false]) {
      rerender(drawn(changed))
      // Compared by identity: a field that was built anew is not in the list and gives -1.
      expect(screen.getAllByRole('textbox').map(shown => fields.indexOf(shown))).toEqual([...fields.keys()])
    }
    // A node taken out and put back is still the same node and passes the check above, yet it
    // loses the focus. So no removed part may be a field or hold one.
    const movedParts = changes.takeRecords().flatMap(({removedNodes}) => [...removedNodes])
    expect(movedParts.filter(part => fields.some(field => part.contains(field)))).toEqual([])
  },
)

/**
 * Neither a plain view nor marked as movable, so it counts as lasting.
 */
const Own = () => <View />

// The number is that of the blocks after the last draw, with the words present: 1 where all is one
// line, 2 where a lasting element was there before the words and keeps them apart. The view in the
// last case lasts because of its `onLayout`.
test.each<[string, Content, number]>([
  ['words beside a loading mark', loaded => (loaded ? [price, ' 元'] : [<ActivityIndicator key="price" />]), 1],
  ['a name beside an icon', loaded => [loaded && '福田店', icon], 1],
  ["a name beside an application's own element", loaded => [loaded && '福田店', <Own key="own" />], 2],
  ['words beside a view that tells its size', wide => [wide && '宽', <View key="view" onLayout={() => {}} />], 2],
])('%s that come late lie in one line, unless something would be lost', (_, content, count) => {
  const {container, rerender} = render(<View />)
  for (const changed of [false, true, false, true]) {
    rerender(<View>{coverStringAndNodeToNode(content(changed))}</View>)
  }
  expect(container.firstElementChild?.children).toHaveLength(count)
})

// The element is made once, outside the control. React skips it in a redraw as long as its
// properties are the same object; a copy made by `cloneElement` would have new ones and call
// `draw` a second time.
test('what stands in a fragment is not drawn again with its control', () => {
  const draw = vi.fn(() => null)
  const Own = () => draw()
  const content = createElement(Fragment, null, '已读 ', <Own />)
  render(<TamoCheckbox>{content}</TamoCheckbox>)
  fireEvent.click(screen.getByRole('checkbox'))
  expect(draw).toHaveBeenCalledOnce()
})
