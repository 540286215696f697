/*
 * Holds three lists of the same rows and draws the one whose name a script passes to the global
 * `show`. Until then a text tells that the page is ready.
 */
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useState} from 'react'
import {AppRegistry, FlatList, Text, View} from 'react-native'

/**
 * From "10001" to "20000": each code occurs once, so the FlatList can take it as its key.
 */
const rows = Array.from({length: 10_000}, (_, index) => ({
  code: String(10_001 + index),
  name: `第 ${index + 1} 家门店`,
}))

/**
 * All three lists share this row, so they differ only in how they mount it. The script finds and
 * counts rows by the test id.
 */
const renderItem = ({item}: {item: (typeof rows)[number]}) => (
  <View testID="row" style={{height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}}>
    <Text>{item.name}</Text>
    <Text>{item.code}</Text>
  </View>
)

const lists = {
  stateless: <RecyclingList testID="list" data={rows} renderItem={renderItem} stateless />,
  keyed: <RecyclingList testID="list" data={rows} renderItem={renderItem} />,
  flat: <FlatList testID="list" data={rows} renderItem={renderItem} keyExtractor={({code}) => code} />,
}

function Rows() {
  const [shown, show] = useState<keyof typeof lists>()
  Object.assign(globalThis, {show})
  return <View style={{flex: 1}}>{shown ? lists[shown] : <Text>等待</Text>}</View>
}

AppRegistry.registerComponent('Rows', () => Rows)
AppRegistry.runApplication('Rows', {rootTag: document.getElementById('root')})
