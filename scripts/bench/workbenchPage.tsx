import {useState} from 'react'
import {AppRegistry, Image, Pressable, ScrollView, Text, View} from 'react-native'

/** Handed in by the bench: those that the workbench has drawn. */
declare const tiles: {id: number; name: string; uri: string}[]

/** The least that so many pictures and names take. */
function Tiles() {
  const [shown, setShown] = useState(false)
  if (!shown) {
    return (
      <Pressable role="tab" onPress={() => setShown(true)}>
        <Text>工作台</Text>
      </Pressable>
    )
  }
  return (
    <ScrollView testID="section-all" contentContainerStyle={{flexDirection: 'row', flexWrap: 'wrap'}}>
      {tiles.map(({id, name, uri}) => (
        <View key={id} style={{width: '25%', alignItems: 'center', paddingVertical: 6}}>
          <Image source={{uri}} style={{width: 48, height: 48}} />
          <Text style={{fontSize: 12}}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  )
}

AppRegistry.registerComponent('Tiles', () => Tiles)
AppRegistry.runApplication('Tiles', {rootTag: document.getElementById('root')})
