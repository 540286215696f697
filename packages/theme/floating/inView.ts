import {NavigationContext, type NavigationProp} from '@react-navigation/native'
import {createContext, useCallback, useContext, useSyncExternalStore} from 'react'

type Screen = Pick<NavigationProp<object>, 'isFocused' | 'addListener'>

/** The screen of the root stack that a component lies in. A navigator of a remote application's own knows nothing of it. */
export const RootScreenContext = createContext<Screen | undefined>(undefined)

/** Gives the question whether the component's screen is in view now. What lies in none always is. */
export function useIsInView() {
  const root = useContext(RootScreenContext)
  const own = useContext(NavigationContext)
  return useCallback(() => [root, own].every(screen => screen?.isFocused() ?? true), [root, own])
}

/** Whether the component's screen is in view. */
export function useInView() {
  const root = useContext(RootScreenContext)
  const own = useContext(NavigationContext)
  const follow = useCallback(
    (changed: () => void) => {
      const stops = [root, own].flatMap(screen =>
        screen ? [screen.addListener('focus', changed), screen.addListener('blur', changed)] : [],
      )
      return () => {
        for (const stop of stops) stop()
      }
    },
    [root, own],
  )
  return useSyncExternalStore(follow, useIsInView())
}
