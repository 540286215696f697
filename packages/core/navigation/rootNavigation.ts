import {CommonActions, type NavigationContainerRef, StackActions} from '@react-navigation/native'
import {useAppLock} from '@tamo/core/session'
import {pages} from '@tamo/phone/events/listeners'
import {withdrawAlert} from '@tamo/theme/floating'
import {createRef} from 'react'
import {Keyboard} from 'react-native'
import type {Routes} from './routes'

/** The app's one navigation container, for code that has no screen of its own; empty until the app root mounts it. */
export const navigationRef = createRef<NavigationContainerRef<Routes>>()

const ready = () => (navigationRef.current?.isReady() ? navigationRef.current : undefined)

/** How many pages lie over the home, or over the login page. */
export const pagesOverHome = () => (ready()?.getRootState()?.routes.length ?? 1) - 1

/** Tells the uppermost page from every other that is opened, also from the same screen opened again. */
export const topPage = () => ready()?.getRootState()?.routes.at(-1)?.key

pages.inFront = topPage
pages.isCovered = page => {
  const {routes = []} = ready()?.getRootState() ?? {}
  return routes.slice(1, -1).some(({key}) => key === page)
}
pages.closeFront = () => {
  if (!pagesOverHome()) return false
  // Whatever is nested in it.
  ready()?.dispatch({...StackActions.pop(), target: ready()?.getRootState()?.key})
  return true
}

/** Whether all that a screen would be opened with is there; it may have gained more. */
const holds = (params: object | undefined, wanted: object = {}) =>
  Object.entries(wanted).every(([field, value]) => JSON.stringify(Object(params)[field]) === JSON.stringify(value))

export const rootNavigation = {
  /** Takes any name: for those that come as data, with menus, notices and links. */
  navigate: (name: string, params?: object) => ready()?.dispatch(CommonActions.navigate(name, params)),
  /**
   * For notifications and links, which open a screen whatever the person is at. What the present page has asked goes
   * unanswered with it; what the locked app asks stays.
   */
  interrupt(name: string, params?: object) {
    if (!useAppLock.getState().holder) withdrawAlert()
    Keyboard.dismiss()
    const top = ready()?.getRootState()?.routes.at(-1)
    if (top?.name !== name || name === 'Home') rootNavigation.navigate(name, params)
    // `navigate` would put the new document into the page of the last, under its sheets and what was typed there.
    else if (!holds(top.params, params)) ready()?.dispatch(StackActions.push(name, params))
  },
  goBack() {
    if (ready()?.canGoBack()) navigationRef.current?.goBack()
  },
  /** Puts a screen in the place of the top one of the root stack, whatever is nested in it. */
  relpace(name: string) {
    const container = ready()
    container?.dispatch({type: 'REPLACE', payload: {name}, target: container.getRootState()?.key})
  },
}
