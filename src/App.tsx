import {NavigationContainer} from '@react-navigation/native'
import {Watermark} from '@tamo/common/components/Watermark'
import {navigationRef} from '@tamo/core/navigation'
import {useMapNaviStore} from '@tamo/core/stores'
import {crashReporter} from '@tamo/phone/crash-reporter'
import {offerKnob} from '@tamo/phone/simulator'
import {later} from './later'
import {RootStack, styleStatusBar} from './navigation'
import {StartScreen, useStart} from './start'

offerKnob('openRoute', (route: string, params?: object) => navigationRef.current?.navigate(route, params))

const MiniNaviModal = later(() => import('./floating-button').then(module => module.MiniNaviModal))

function backToMap() {
  const {setShowMiniNavi, setVisible} = useMapNaviStore.getState()
  setShowMiniNavi(false)
  setVisible(true)
}

export function App() {
  const shown = useStart()
  const showMiniNavi = useMapNaviStore(state => state.showMiniNavi)
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => navigationRef.current && crashReporter.followNavigation(navigationRef.current)}
      onStateChange={styleStatusBar}
    >
      <Watermark />
      {shown ? <RootStack /> : <StartScreen />}
      <MiniNaviModal showModal={showMiniNavi} clickClose={backToMap} />
    </NavigationContainer>
  )
}
