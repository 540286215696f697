/*
 * Checks that the scanner is started when the home is first drawn and once more on each return to
 * it. The home stays mounted beneath the other page, so an effect that runs only on mounting would
 * fail here.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {ScanStr} from '@tamo/phone/scan-str'
import {act, render} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {useHomeServices} from './useHomeServices'

const Stack = createNativeStackNavigator()

function Home() {
  useHomeServices()
  return null
}

test('codes are received from the start, and again after each page that may have stopped the scanner', () => {
  const start = vi.spyOn(ScanStr, 'startBoardcast')
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Scan" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(start).toHaveBeenCalled()
  // Two rounds, since a start that happens only on the first return would pass with one.
  for (let page = 0; page < 2; page++) {
    act(() => rootNavigation.navigate('Scan'))
    // Cleared while the other page is open, so that only a start caused by going back counts.
    start.mockClear()
    act(() => rootNavigation.goBack())
    expect(start).toHaveBeenCalled()
  }
})
