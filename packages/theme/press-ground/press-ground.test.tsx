import type {ReactNode} from 'react'
import {Pressable, Text, View} from 'react-native'
import {expect, test} from 'vitest'
import {hasControls} from './controls'

const button = <Pressable onPress={() => {}} />

test.each<[string, ReactNode, boolean]>([
  ['texts', [<Text key="a">1</Text>, '2', null], false],
  ['a button deep within', [<View key="a">{[null, <View key="b">{button}</View>]}</View>], true],
  ['a row that is given a button to draw', <Row key="a" end={button} />, true],
])('%s', (_, content, expected) => {
  expect(hasControls(content)).toBe(expected)
})

function Row({end}: {end: ReactNode}) {
  return end
}
