/*
 * Runs the offline page in a real stack navigator and checks by route names that it removes
 * itself, both under another page and when opened with the network already back.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {NoNetWork} from '.'

declare const phone: {setNetwork(on: boolean): void}

const Stack = createNativeStackNavigator()
const Page = () => null

test('the page closes itself when the network is back, not what was opened over it', () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>()
  // Off before the first render, since the page leaves at once when it opens with the network on.
  phone.setNetwork(false)
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Orders" component={Page} />
        <Stack.Screen name="NoNetWork" component={NoNetWork} />
        <Stack.Screen name="Help" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const open = () => navigation.getRootState()?.routes.map(({name}) => name)
  act(() => navigation.navigate('NoNetWork'))
  act(() => navigation.navigate('Help'))
  expect(open()).toEqual(['Orders', 'NoNetWork', 'Help'])
  act(() => phone.setNetwork(true))
  // A plain pop would have taken Help, the topmost route, and left the offline page standing.
  expect(open()).toEqual(['Orders', 'Help'])
  act(() => navigation.navigate('NoNetWork'))
  // No change of network happens here: the page has to learn the present state as it starts to
  // listen.
  expect(open()).toEqual(['Orders', 'Help'])
})
