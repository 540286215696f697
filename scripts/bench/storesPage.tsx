/*
 * Draws 3,000 stores and a "全选" below them at once, with no request and no call from a script. The
 * ticks live in the rows themselves, so a tick replaces the array.
 */
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useState} from 'react'
import {AppRegistry, Pressable, Text, View} from 'react-native'

const stores = Array.from({length: 3000}, (_, id) => ({id, name: `第 ${id + 1} 家门店`, checked: false}))

const Tick = ({name, checked, onPress}: {name: string; checked: boolean; onPress: () => void}) => (
  <Pressable role="checkbox" aria-checked={checked} style={{height: 40, justifyContent: 'center'}} onPress={onPress}>
    <Text>{`${checked ? '✓' : '○'} ${name}`}</Text>
  </Pressable>
)

/** The least that ticking among so many rows takes. */
function Stores() {
  const [rows, setRows] = useState(stores)
  // Worked out anew at each render, so unticking a single row also unticks "全选", and the next
  // press ticks all again.
  const all = rows.every(row => row.checked)
  // Only the ticked row becomes a new object; the other 2,999 are passed on as they are.
  const tick = (id: number) => setRows(rows.map(row => (row.id === id ? {...row, checked: !row.checked} : row)))
  return (
    <View style={{flex: 1}}>
      <RecyclingList stateless data={rows} renderItem={({item}) => <Tick {...item} onPress={() => tick(item.id)} />} />
      <Tick name="全选" checked={all} onPress={() => setRows(rows.map(row => ({...row, checked: !all})))} />
    </View>
  )
}

AppRegistry.registerComponent('Stores', () => Stores)
AppRegistry.runApplication('Stores', {rootTag: document.getElementById('root')})
