import {TOKEN} from '@tamo/theme/foundation'
import {render, screen} from '@testing-library/react'
import {createElement, Fragment, type ReactNode, useState} from 'react'
import {ActivityIndicator, Text, TextInput, View} from 'react-native'
import {expect, test} from 'vitest'
import {coverStringAndNodeToNode, coverWords, TamoText, type TamoTextProps} from '.'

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

test.each<[string, ReactNode, string[], string[]]>([
  ['words round an element', ['合计 ', price, ' 元'], ['合计  元'], ['合计 ', '', ' 元']],
  ['words and a number in a fragment', createElement(Fragment, null, '已选 ', 3, ' 单'), ['已选 3 单'], ['已选 3 单']],
  ['a text among words, and an element', ['共 ', bold, ' 单', price], ['共 3 单'], ['共 3 单', '']],
  ['no words', ['', null, bold, price], ['3', ''], ['3', '']],
])('%s: in a slot for a text, and in one for any content', (_, content, ofText, ofContent) => {
  const blocks = (drawn: ReactNode) =>
    Array.from(render(<View>{drawn}</View>).container.firstElementChild?.children ?? [], block => block.textContent)
  expect(blocks(coverStringAndNodeToNode(content))).toEqual(ofText)
  expect(blocks(coverWords(content))).toEqual(ofContent)
})

/** Says how often it was built. */
function Built({times}: {times: {count: number}}) {
  useState(() => times.count++)
  return <TextInput />
}

test.each([
  ['a text', coverStringAndNodeToNode],
  ['any content', coverWords],
])('in a slot for %s, what holds something stays when words and messages come or go', (_, cover) => {
  const times = {count: 0}
  const field = <Built key="field" times={times} />
  const inText = (
    <Text key="text">
      <Built times={times} />
    </Text>
  )
  const {rerender} = render(<View>{cover(['', field, inText])}</View>)
  for (const message of [<Text key="message">太长</Text>, '太长', undefined, 2]) {
    rerender(<View>{cover([message, field, message, inText])}</View>)
  }
  expect(times.count).toBe(2)
})

test('what is a line once it has loaded is one line', () => {
  const slot = (...content: ReactNode[]) => <View>{coverStringAndNodeToNode(content)}</View>
  const {container, rerender} = render(slot(<ActivityIndicator key="price" />))
  rerender(slot(<View key="price" />, ' 元'))
  rerender(slot(<View key="price" />, ' 元', ' / 件'))
  expect(container.firstElementChild?.children).toHaveLength(1)
})
