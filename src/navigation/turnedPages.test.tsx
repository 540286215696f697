/*
 * Opens pages that turn the phone in different ways and checks that each keeps its own direction
 * while others come and go above it. The pages are drawn in a real `ScreenStack`, and the
 * direction is read from the web version of the landscape switch. `effects` says what a page does
 * on opening, under the name of its route.
 */
import {NavigationContainer, useFocusEffect, useRoute} from '@react-navigation/native'
import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {orientation} from '@tamo/phone/orientation'
import {landscape} from '@tamo/phone/orientation/landscape.web'
import {act, render} from '@testing-library/react'
import {useCallback, useEffect} from 'react'
import {expect, test, vi} from 'vitest'
import {ScreenStack} from './ScreenStack'

const {toLandscape, toPortrait} = orientation

/**
 * Returns the way back to portrait, which React runs as the clean-up of the effect.
 */
function turnForAWhile() {
  toLandscape()
  return toPortrait
}

/** What each page does when it opens. */
const effects: Record<string, () => void> = {
  Plain() {},
  Upright: toPortrait,
  Careless: toLandscape,
  // Turns the phone past `orientation`, as a page would that uses the system directly.
  Native: () => landscape.set(true),
  Careful: turnForAWhile,
}
/**
 * The clean-up runs when the page is removed, not when another covers it. So `Careful` stays
 * turned beneath the page above.
 */
function Page() {
  useEffect(effects[useRoute().name], [])
  return null
}
/**
 * Unlike in `Page`, the clean-up runs as soon as another page covers this one, and the effect
 * again on return. `useCallback` keeps the function the same, or each render would start it anew.
 */
function WhileInView() {
  useFocusEffect(useCallback(turnForAWhile, []))
  return null
}
const screens = {Home: () => null, ...Object.fromEntries(Object.keys(effects).map(name => [name, Page])), WhileInView}
const groups = [{screenOptions: {}, screens}]

test.each(['Careless', 'Native', 'Careful', 'WhileInView'])(
  'only the page is in landscape that has turned the phone: %s',
  page => {
    render(
      <NavigationContainer ref={navigationRef}>
        <ScreenStack first="Home" groups={groups} />
      </NavigationContainer>,
    )
    const after = (way: () => void) => {
      act(way)
      return landscape.get()
    }
    const open = (name: string) => after(() => rootNavigation.navigate(name))
    const back = () => after(rootNavigation.goBack)

    // Every other page is opened above the turned one and closed again. `Plain` and `Upright` must
    // be upright, the rest turned, and the way back must find landscape each time. The name is
    // compared too, so a failure tells which page it was.
    expect(open(page)).toBe(true)
    for (const above of Object.keys(screens)
      .slice(1)
      .filter(name => name !== page)) {
      expect([above, open(above), back()]).toEqual([above, !['Plain', 'Upright'].includes(above), true])
    }
    // Takes the place of the turned page, so its landscape must not pass to the next one. Then the
    // page is opened over `Plain`, and both steps back must be upright.
    expect(after(() => rootNavigation.relpace('Plain'))).toBe(false)
    open(page)
    expect([back(), back()]).toEqual([false, false])
  },
)

test('an upright phone is left to a page that turns it past the app as it opens, until the home shows', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <ScreenStack first="Home" groups={groups} />
    </NavigationContainer>,
  )
  // The spy starts after the home was drawn, so the hold of that first view is not counted. It
  // sees calls through `orientation`, not those of the functions taken from it above.
  const hold = vi.spyOn(orientation, 'toPortrait')
  act(() => rootNavigation.navigate('Plain'))
  expect(hold).not.toHaveBeenCalled()
  act(rootNavigation.goBack)
  expect(hold).toHaveBeenCalled()
})
