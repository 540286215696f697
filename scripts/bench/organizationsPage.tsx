/*
 * Draws a waiting text until a script calls the global `show(true)`, then a recycling list in
 * which one row can be ticked.
 */
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useState} from 'react'
import {AppRegistry, Pressable, Text, View} from 'react-native'
import {organizations} from '../../backend/seed/organizations'

// The yardstick: the same names in a plain list, at hand and without a page around them.
function Rows() {
  // One id and not a set: a tick on another row takes the first one's away.
  const [ticked, tick] = useState<unknown>()
  return (
    <View style={{flex: 1}}>
      <RecyclingList
        data={organizations}
        stateless
        renderItem={({item: {id, name}}) => (
          <Pressable role="checkbox" aria-checked={id === ticked} style={{height: 44}} onPress={() => tick(id)}>
            <Text>{name}</Text>
          </Pressable>
        )}
      />
    </View>
  )
}

function Page() {
  const [shown, show] = useState(false)
  Object.assign(globalThis, {show})
  // `show(false)` unmounts the rows and their tick with them, so each opening starts with nothing
  // ticked.
  return shown ? <Rows /> : <Text>等待</Text>
}

AppRegistry.registerComponent('Page', () => Page)
AppRegistry.runApplication('Page', {rootTag: document.getElementById('root')})
