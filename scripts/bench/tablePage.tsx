/*
 * Draws the demo rows either in the smart table or in a plain FlatList, by the address. Nothing
 * but a text is drawn until a script calls the global `show`, which keeps the loading of the page
 * out of the time measured.
 */
import {demoRows, sortableColumns} from '@tamo/business-base/screens/demo/tableData'
import {SmartTable} from '@tamo/common/components/SmartTable'
import {useState} from 'react'
import {AppRegistry, FlatList, Text, View} from 'react-native'

/**
 * Both sides take their cells from these columns. The plain list reads only `code` and gives each
 * cell a width of 60.
 */
const columns = [{name: '名称', code: 'name', width: 100, lock: true}, ...sortableColumns]

// The yardstick: the same cells in one list, without a header or a locked column.
const plain = (
  <FlatList
    data={demoRows}
    getItemLayout={(_, index) => ({length: 44, offset: 44 * index, index})}
    renderItem={({item}) => (
      <View style={{flexDirection: 'row', height: 44}}>
        {columns.map(({code}) => (
          <View key={code} style={{width: 60, alignItems: 'center', justifyContent: 'center'}}>
            <Text style={{fontSize: 13}}>{item[code as keyof typeof item]}</Text>
          </View>
        ))}
      </View>
    )}
  />
)

function Page() {
  const [shown, setShown] = useState(false)
  Object.assign(globalThis, {show: () => setShown(true)})
  if (!shown) return <Text>准备</Text>
  // Exactly "?plain" gives the list, any other query or none the smart table.
  return location.search === '?plain' ? plain : <SmartTable dataSource={demoRows} columns={columns} />
}

AppRegistry.registerComponent('Table', () => Page)
AppRegistry.runApplication('Table', {rootTag: document.getElementById('root')})
