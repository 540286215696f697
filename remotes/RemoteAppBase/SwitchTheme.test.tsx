/*
 * Checks that the theme chosen last wins, in the store and in the saved account, although earlier
 * saves are still under way. The tests click quickly through the real page while the service for
 * diy.update is made slow or refuses, then wait for things to settle.
 */
import {NavigationContainer} from '@react-navigation/native'
import {getAccountPagediy} from '@tamo/core/requests/endpoints'
import {sleep} from '@tamo/core/session'
import {getSystemStore} from '@tamo/core/stores'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {servicesSignedInAs} from '../../backend/signedInForTests'
import SwitchTheme from './SwitchTheme'

/**
 * One sign-in serves all the tests, so the theme left by one is still there for the next.
 */
const services = await servicesSignedInAs('lina')

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const open = () =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <SwitchTheme />
      </NavigationContainer>
    </SafeAreaProvider>,
  )
/**
 * Found by the aria-label, which is the theme's Chinese label.
 */
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', {name}))

test.each([
  ['the one that still shows', '蓝色', 'blue', {delay: 200}],
  ['another one', '橙色', 'orange', {delay: 200}],
  ['one after a refusal', '橙色', 'orange', {code: 9}],
])('the last choice stays when the page was left with others on their way: %s', async (_, last, themeName, answer) => {
  // Blue is the start, so the first case goes back to the theme that still shows and must be saved
  // nevertheless.
  getSystemStore().getState().setThemeName('blue')
  services.fail({path: 'diy.update', ...answer})
  const left = open()
  choose('绿色')
  choose('默认')
  left.unmount()
  open()
  choose(last)
  await act(() => sleep(1000))
  // A busy machine takes longer.
  await waitFor(async () => expect((await getAccountPagediy.data())?.value).toMatchObject({themeName}))
  await waitFor(() => expect(getSystemStore().getState().themeName).toBe(themeName))
})

// The second 绿色 differs from the 默认 chosen just before it, so it must not be taken for a repeat.
test('a choice that is made again while others are on their way is the last one', async () => {
  services.fail({path: 'diy.update', delay: 200})
  open()
  for (const name of ['绿色', '默认', '绿色']) choose(name)
  await act(() => sleep(1000))
  await waitFor(() => expect(getSystemStore().getState().themeName).toBe('green'))
})
