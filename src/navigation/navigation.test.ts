/*
 * Checks the rules of navigation that need no drawn screen: the look of the status bar, the effect
 * of a back press, and the tables of routes. The first two are pure functions, fed with rows of
 * input. The tables are the real ones, so a feature or a menu entry added with a clashing or
 * missing route fails here.
 */
import {applicationFields, applicationsArr} from '@tamo/common/config/remoteRoute'
import type {Feature} from '@tamo/core/navigation'
import {REMOTE_APP_NAMES} from '@tamo/remote/containers'
import {expect, test} from 'vitest'
import {applicationRoutes} from './applicationRoutes'
import * as features from './features'
import {statusBarOver} from './statusBarRule'
import {backPress} from './useBack'

// Over the home the tab decides: `messages` is pale, so its bar is dark even in the blue theme,
// while `HelpPage` ignores the tab. An application's route is not among the listed ones and gets
// the dark style after 900 ms.
test.each([
  ['Home', 'newHome', 'blue', 'light-content', 0],
  ['Home', 'newHome', 'default', 'dark-content', 0],
  ['Home', 'messages', 'blue', 'dark-content', 0],
  ['HelpPage', 'messages', 'blue', 'light-content', 0],
  ['Agreement', 'newHome', 'blue', 'dark-content', 0],
  ['RemoteAppErp.StoreOrder', 'newHome', 'blue', 'dark-content', 900],
  ['RemoteAppErp.StoreOrder', 'newHome', 'default', 'dark-content', 900],
])('over %s, with the tab %s and in the theme %s, the status bar is %s', (route, tab, theme, style, delay) => {
  expect(statusBarOver(route, theme, tab)).toEqual({style, delay})
})

// The limit itself still counts as twice: 2000 ms ends the app, 2001 ms gives the hint again.
test.each([
  [undefined, 5000, 'go back'],
  [2, 5000, 'go back'],
  [1, 5000, 'hint'],
  [1, 2001, 'hint'],
  [1, 2000, 'end app'],
  // The clock was put back.
  [1, -5000, 'hint'],
])('with %s open screens, %i ms after the last press: %s', (routes, since, effect) => {
  expect(backPress(routes, 100_000 + since, 100_000)).toBe(effect)
})

// Signed-out and signed-in names are compared apart, since both stacks may have a route such as
// `Agreement`. Within one stack a second claim would silently replace the first when the tables
// are merged.
test('no two features claim a route of one stack', () => {
  const tables: Feature[] = Object.values(features)
  const signedOut = tables.flatMap(({signedOut = {}}) => Object.keys(signedOut))
  const signedIn = tables.flatMap(({signedOut, ...groups}) => Object.values(groups).flatMap(Object.keys))
  for (const names of [signedOut, signedIn]) {
    // `indexOf` finds the first place of a name, so what is left are the repeated ones, and a
    // failure shows them.
    expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([])
  }
})

test('every entry of the menu has its screen, in an application that there is', () => {
  const routes = applicationRoutes(applicationFields)
  const lost = applicationsArr.filter(
    ({route}) => !routes.includes(route) || !REMOTE_APP_NAMES.includes(route.split('.')[0]),
  )
  expect(lost).toEqual([])
})

// Of four entries one remains: the empty route and the hidden one are dropped, and the second
// `RemoteAppErp.A` falls together with the first.
test('entries that share a route get one screen', () => {
  const entry = {moduleName: '', name: ''}
  const menu = {
    ERP: [
      {...entry, route: 'RemoteAppErp.A'},
      {...entry, route: ''},
    ],
    SCM: [
      {...entry, route: 'RemoteAppErp.A'},
      {...entry, route: 'RemoteAppErp.B', hiddenStack: true as const},
    ],
  }
  expect(applicationRoutes(menu)).toEqual(['RemoteAppErp.A'])
})
