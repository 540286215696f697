/*
 * An application with its own navigation container and two screens, a list of shelves and a count.
 * It also sets a global error handler, handles the phone's back button and picks documents.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  type ParamListBase,
  useFocusEffect,
} from '@react-navigation/native'
import {createNativeStackNavigator, type NativeStackScreenProps} from '@react-navigation/native-stack'
import {Files} from '@tamo/common'
import {pickers} from '@tamo/phone/pickers'
import {useCallback, useState} from 'react'
import {BackHandler, Button, TextInput} from 'react-native'

// Runs once, when the module loads, and replaces the handler set before.
ErrorUtils.setGlobalHandler(error => console.log(`清点应用出错：${error.message}`))

const Stack = createNativeStackNavigator()

/**
 * Thrown from a press, not while rendering, so the error goes to the global handler and not to an
 * error boundary.
 */
function fail() {
  throw new Error('货架不存在')
}

const Shelves = ({navigation}: NativeStackScreenProps<ParamListBase>) => (
  <>
    <Button title="清点" onPress={() => navigation.navigate('Count')} />
    <Button title="扫描货架" onPress={fail} />
    <Button title="退出" onPress={() => BackHandler.exitApp()} />
  </>
)

/** The first "back" only warns. */
let backs = 0

function Count() {
  const [papers, setPapers] = useState<string[]>([])
  // True means handled: at the first press `backs` is 0, so the screen stays; from the second on,
  // the press goes to the handlers registered earlier. `useCallback` keeps the effect from running
  // again at each render, and `remove` ends the listening when the screen loses focus.
  useFocusEffect(useCallback(() => BackHandler.addEventListener('hardwareBackPress', () => !backs++).remove, []))
  async function add() {
    const picked = await pickers.pickDocuments({multiple: true})
    // A new pick replaces the papers of the last one.
    setPapers(picked.map(({uri}) => uri))
  }
  return (
    <>
      <TextInput placeholder="数量" />
      <Button title="添加附件" onPress={add} />
      <Files data={papers} />
    </>
  )
}

/** The root of an application that was an app before, as it was. */
export default function OwnContainer() {
  // React Navigation refuses a container inside another one unless this separates them.
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Shelves" component={Shelves} />
          <Stack.Screen name="Count" component={Count} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}
