import {CommonActions, type NavigationContainerRef} from '@react-navigation/native'
import {createRef} from 'react'
import type {Routes} from './routes'

/** The app's one navigation container, for code that has no screen of its own; empty until the app root mounts it. */
export const navigationRef = createRef<NavigationContainerRef<Routes>>()

const ready = () => (navigationRef.current?.isReady() ? navigationRef.current : undefined)

export const rootNavigation = {
  /** Takes any name: for those that come as data, with menus, notices and links. */
  navigate: (name: string, params?: object) =>
    // There is one home: a second would lie over the open screens, with no way back to them.
    ready()?.dispatch(CommonActions.navigate(name, params, name === 'Home' ? {pop: true} : undefined)),
  goBack() {
    if (ready()?.canGoBack()) navigationRef.current?.goBack()
  },
  /** Puts a screen in the place of the top one of the root stack, whatever is nested in it. */
  relpace(name: string) {
    const container = ready()
    container?.dispatch({type: 'REPLACE', payload: {name}, target: container.getRootState()?.key})
  },
}
