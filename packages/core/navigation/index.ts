import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'
import {createRef} from 'react'

export type {ScreenGroup} from './screenGroup'

/** The app's one navigation container, for code that has no screen of its own; empty until the app root mounts it. */
export const navigationRef = createRef<NavigationContainerRef<ParamListBase>>()

const ready = () => (navigationRef.current?.isReady() ? navigationRef.current : undefined)

export const rootNavigation = {
  navigate: (name: string, params?: object) => ready()?.navigate(name, params),
  goBack() {
    if (ready()?.canGoBack()) navigationRef.current?.goBack()
  },
  /** Puts a screen in the place of the top one of the root stack, whatever is nested in it. */
  relpace(name: string) {
    const container = ready()
    container?.dispatch({type: 'REPLACE', payload: {name}, target: container.getRootState()?.key})
  },
}
