/*
 * Puts the navigation container around the app's screens, with the watermark and the button that
 * leads back to the map as neighbours in boundaries of their own. Until useStart reports that it
 * is done, a placeholder stands where the root stack will be. Outside the component, a knob lets
 * the simulator open a route by name and learn whether the name exists.
 */
import {NavigationContainer, type NavigationState, type PartialState} from '@react-navigation/native'
import {Watermark} from '@tamo/common/components/Watermark'
import {later, navigationRef, rootNavigation, ScreenOnItsWay} from '@tamo/core/navigation'
import {useSignInNumber} from '@tamo/core/session'
import {useMapNaviStore} from '@tamo/core/stores'
import {crashReporter} from '@tamo/phone/crash-reporter'
import {offerKnob} from '@tamo/phone/simulator'
import {Boundary} from '@tamo/theme/boundary'
import {UnderPopups} from '@tamo/theme/floating'
import {RootStack, styleStatusBar} from './navigation'
import {useStart} from './start'

type State = NavigationState | PartialState<NavigationState>

/**
 * Searches a navigator and those nested in its routes. A nested navigator that has not been
 * mounted has no state yet, so its names are not found.
 */
const offers = (state: State | undefined, name: string): boolean =>
  Boolean(state?.routeNames?.includes(name) || state?.routes.some(route => offers(route.state, name)))

offerKnob('openRoute', (name: string, params?: object) => {
  rootNavigation.navigate(name, params)
  // The answer comes from the names that the mounted navigators know, not from the route that is
  // now open.
  return offers(navigationRef.current?.getRootState(), name)
})

const MiniNaviModal = later(() => import('./floating-button').then(module => module.MiniNaviModal))

/**
 * Both flags change together: the floating button goes away as the map becomes visible again.
 */
function backToMap() {
  const {setShowMiniNavi, setVisible} = useMapNaviStore.getState()
  setShowMiniNavi(false)
  setVisible(true)
}

export function App() {
  const shown = useStart()
  // Used as a key below: a new number mounts the watermark afresh, along with its boundary.
  const signIn = useSignInNumber()
  const showMiniNavi = useMapNaviStore(state => state.showMiniNavi)
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => navigationRef.current && crashReporter.followNavigation(navigationRef.current)}
      onStateChange={styleStatusBar}
    >
      <Boundary key={signIn}>
        <Watermark />
      </Boundary>
      <UnderPopups>{shown ? <RootStack /> : <ScreenOnItsWay />}</UnderPopups>
      <Boundary>
        <MiniNaviModal showModal={showMiniNavi} clickClose={backToMap} />
      </Boundary>
    </NavigationContainer>
  )
}
