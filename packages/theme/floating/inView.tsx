import {NavigationContext, type NavigationProp} from '@react-navigation/native'
import {createContext, type ReactNode, useCallback, useContext, useMemo, useSyncExternalStore} from 'react'

type Screen = Pick<NavigationProp<object>, 'isFocused' | 'addListener'>

const nowhere: {screen?: Screen; shown: boolean} = {shown: true}

/** Where a component lies, in the app's own frame. A navigator of a remote application's own knows nothing of that. */
export const PlaceContext = createContext(nowhere)

type PlaceProps = {
  /** Of the root stack. */
  screen?: Screen
  /** Whether a part of a screen is the one that shows, such as a tab. */
  shown?: boolean
  children: ReactNode
}

/** Tells what lies in it whether it is in view. */
export function Place({screen, shown = true, children}: PlaceProps) {
  const around = useContext(PlaceContext)
  const place = useMemo(
    () => ({screen: screen ?? around.screen, shown: shown && around.shown}),
    [screen, shown, around],
  )
  return <PlaceContext value={place}>{children}</PlaceContext>
}

/** For what belongs to no screen, whoever draws it: what floats in it shows over the one that is in view. */
export const Everywhere = ({children}: {children: ReactNode}) => (
  <PlaceContext value={nowhere}>
    <NavigationContext value={undefined}>{children}</NavigationContext>
  </PlaceContext>
)

/**
 * Gives the question whether the component's screen is in view now. What lies in none always is. A back arrow asks: a busy
 * phone hands over both taps of a double one at once, and the second would close the page beneath.
 */
export function useIsInView() {
  const {screen, shown} = useContext(PlaceContext)
  const own = useContext(NavigationContext)
  return useCallback(() => shown && [screen, own].every(each => each?.isFocused() ?? true), [screen, shown, own])
}

/** Whether the component's screen is in view. */
export function useInView() {
  const {screen} = useContext(PlaceContext)
  const own = useContext(NavigationContext)
  const follow = useCallback(
    (changed: () => void) => {
      const stops = [screen, own].flatMap(each =>
        each ? [each.addListener('focus', changed), each.addListener('blur', changed)] : [],
      )
      return () => {
        for (const stop of stops) stop()
      }
    },
    [screen, own],
  )
  return useSyncExternalStore(follow, useIsInView())
}
