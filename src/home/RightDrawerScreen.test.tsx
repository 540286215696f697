/*
 * Checks when a renewed sign-in leads to a new home. Each case covers the home in its own way,
 * renews the sign-in, and reads the store's refresh counter before and after uncovering. Real
 * navigation and the real floating host are used, since they decide whether something lies over
 * the home.
 */
import {DrawerActions, NavigationContainer, StackActions} from '@react-navigation/native'
import {navigationRef} from '@tamo/core/navigation'
import {useRefreshStore} from '@tamo/core/stores'
import {alertId, FloatingHost, floating} from '@tamo/theme/floating'
import {act, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {ScreenStack} from '../navigation/ScreenStack'
import {useRenewals} from '../start/signInCheck'
import {RightDrawerScreen} from './RightDrawerScreen'

vi.mock('./HomeTabs', () => ({HomeTabs: () => <Text>首页</Text>}))
vi.mock('@tamo/business-base/screens/profile', () => ({Mine: () => null}))

const screens = {Home: RightDrawerScreen, Receipt: () => <Text>half typed</Text>}
const groups = [{screenOptions: {headerShown: false}, screens}]

const homes = () => useRefreshStore.getState().homeRefresh
/**
 * Changes the count of renewals directly, without signing in.
 */
const renew = () => act(() => useRenewals.setState(count => count + 1))
const go = (action: Parameters<NonNullable<typeof navigationRef.current>['dispatch']>[0]) =>
  act(() => navigationRef.current?.dispatch(action))

test.each([
  ['a page', () => go(StackActions.push('Receipt')), () => go(StackActions.popToTop())],
  ['the drawer', () => go(DrawerActions.openDrawer()), () => go(DrawerActions.closeDrawer())],
  [
    'a question',
    () => act(() => void floating.show(<Text>sure?</Text>, {id: alertId})),
    () => act(() => floating.close(alertId)),
  ],
])('a renewed sign-in builds one new home, once %s has gone', (_, cover, uncover) => {
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <ScreenStack first="Home" groups={groups} />
      </NavigationContainer>
      <FloatingHost />
    </>,
  )
  // The store outlives each case, so the counter is compared with its value at the start, not with
  // zero.
  const before = homes()
  cover()
  renew()
  expect(homes()).toBe(before)
  uncover()
  expect(homes()).toBe(before + 1)
  // Covering and uncovering once more, without a renewal, must not build another home.
  cover()
  uncover()
  expect(homes()).toBe(before + 1)
  // Nothing lies over the home now, so this renewal takes effect at once.
  renew()
  expect(homes()).toBe(before + 2)

  // Another person or store has a new one already.
  cover()
  renew()
  act(() => useRefreshStore.getState().setHomeRefresh())
  uncover()
  // The third refresh is the one made by hand while the home was covered. A fourth would mean that
  // the same renewal had been answered twice. The page with the half typed text must be gone too.
  expect([homes(), screen.queryByText('half typed')]).toEqual([before + 3, null])
})
