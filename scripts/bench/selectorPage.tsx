import {RecyclingList} from '@tamo/theme/recycling-list'
import {useEffect, useState} from 'react'
import {AppRegistry, Pressable, Text} from 'react-native'

function Name({name}: {name: string}) {
  const [checked, setChecked] = useState(false)
  return (
    <Pressable role="checkbox" aria-checked={checked} style={{height: 44}} onPress={() => setChecked(!checked)}>
      <Text>{`${checked ? '✓' : '○'} ${name}`}</Text>
    </Pressable>
  )
}

/** The least that showing a first page of stores takes. */
function Names() {
  const [stores, setStores] = useState<{store_name: string}[]>()
  useEffect(() => {
    Object.assign(globalThis, {
      async openList(address: string, request: RequestInit) {
        const reply = await (await fetch(address, request)).json()
        setStores(reply.data.content)
      },
      closeList: () => setStores(undefined),
    })
  }, [])
  return stores && <RecyclingList data={stores} renderItem={({item}) => <Name name={item.store_name} />} />
}

AppRegistry.registerComponent('Names', () => Names)
AppRegistry.runApplication('Names', {rootTag: document.getElementById('root')})
