/*
 * Mounts the workbench in a real navigator, leaves it for another page and comes back, expecting
 * the scanner to be started on each return. Staging starts it on Android alone, so whichPhone()
 * has to answer 'android' here.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {ScanStr} from '@tamo/phone/scan-str'
import {act, render} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {Staging} from './Staging'

const Stack = createNativeStackNavigator()

test('codes are received again after each page that may have stopped the scanner', () => {
  const start = vi.spyOn(ScanStr, 'startBoardcast')
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Staging} />
        <Stack.Screen name="Scan" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Two rounds, since an effect that ran again only once would pass the first.
  for (let page = 0; page < 2; page++) {
    act(() => rootNavigation.navigate('Scan'))
    // Cleared after leaving, so that the starts at mount or on the way out don't count for the
    // return.
    start.mockClear()
    act(() => rootNavigation.goBack())
    expect(start).toHaveBeenCalled()
  }
})
