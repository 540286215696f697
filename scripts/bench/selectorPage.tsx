/*
 * Draws a list of stores that a script opens and closes through two globals. `openList` sends the
 * request it is given and shows the reply, `closeList` takes the list away but leaves the
 * component mounted. One set of ids holds the ticks for the rows and for "全选".
 */
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useEffect, useState} from 'react'
import {AppRegistry, Pressable, Text, View} from 'react-native'

type Store = {id: number; store_name: string}

const Tick = ({name, checked, onPress}: {name: string; checked: boolean; onPress: () => void}) => (
  <Pressable role="checkbox" aria-checked={checked} style={{height: 44}} onPress={onPress}>
    <Text>{`${checked ? '✓' : '○'} ${name}`}</Text>
  </Pressable>
)

/** The least that showing stores and ticking among them takes. */
function Names() {
  const [stores, setStores] = useState<Store[]>()
  // Replaced at each tick, not changed, since React only sees a new set. With 1 and 2 ticked, a
  // tick on 2 filters 1, 2, 2 down to 1, and one on 3 gives 1, 2, 3.
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set())
  useEffect(() => {
    Object.assign(globalThis, {
      async openList(address: string, request: RequestInit) {
        const {data} = await (await fetch(address, request)).json()
        // The ticks outlive `closeList`, so without this a list would open with those of the round
        // before.
        setTicked(new Set())
        // The stores come under either name, depending on the service asked.
        setStores(data.content ?? data.list)
      },
      closeList: () => setStores(undefined),
    })
  }, [])
  if (!stores) return null
  const all = ticked.size === stores.length
  return (
    <View style={{flex: 1}}>
      <RecyclingList
        stateless
        data={stores}
        extraData={ticked}
        renderItem={({item: {id, store_name}}) => (
          <Tick
            name={store_name}
            checked={ticked.has(id)}
            onPress={() => setTicked(new Set([...ticked, id].filter(one => one !== id || !ticked.has(id))))}
          />
        )}
      />
      <Tick name="全选" checked={all} onPress={() => setTicked(new Set(all ? [] : stores.map(({id}) => id)))} />
    </View>
  )
}

AppRegistry.registerComponent('Names', () => Names)
AppRegistry.runApplication('Names', {rootTag: document.getElementById('root')})
