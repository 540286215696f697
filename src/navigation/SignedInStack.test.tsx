/*
 * Checks that an open application page survives new menus without being mounted again. Menus are
 * delivered through the store while the page holds typed text, and the page itself delivers one
 * when it mounts. The text, the identity of the input and the number of mounts together show that
 * the component stayed the same.
 */
import {NavigationContainer} from '@react-navigation/native'
import {type ApplicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {remoteAppsConfig} from '@tamo/remote/containers'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {useEffect} from 'react'
import {TextInput} from 'react-native'
import {expect, test, vi} from 'vitest'
import {SignedInStack} from './SignedInStack'

vi.mock('@tamo/business-base/screens/home', () => ({Home: () => null}))

/**
 * Builds a new menu object each time, which is what makes the stack put its groups together again.
 */
const deliver = (...routes: string[]) => {
  const menu: ApplicationFields = {ERP: routes.map(route => ({moduleName: '', name: '', route}))}
  act(() => useRemoteRouteStore.getState().setRemoteRoute(menu))
}

/**
 * Leaves out the very page that asks. If that gave the page a new component, it would mount and
 * ask again without end.
 */
const askForMenus = vi.fn(() => useRemoteRouteStore.getState().setRemoteRoute({ERP: []}))
function Order() {
  useEffect(askForMenus, [])
  return <TextInput placeholder="备注" />
}

test('new menus leave an open page as it is, also one that asks for them and one that they leave out', async () => {
  remoteAppsConfig.RemoteAppErp = {importFn: async () => ({default: Order})}
  render(
    <NavigationContainer ref={navigationRef}>
      <SignedInStack />
    </NavigationContainer>,
  )
  deliver('RemoteAppErp.Order')
  act(() => rootNavigation.navigate('RemoteAppErp.Order'))
  const memo = await screen.findByPlaceholderText('备注')
  fireEvent.change(memo, {target: {value: '加急'}})
  deliver('RemoteAppErp.Other', 'RemoteAppErp.Order')
  deliver('RemoteAppErp.Other')
  // The same element, not just the same text.
  expect(screen.getByDisplayValue('加急')).toBe(memo)
  expect(askForMenus).toHaveBeenCalledTimes(1)
})
