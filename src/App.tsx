import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {HomeScreen} from '@tamo/business-base/screens/home'
import {LoginScreen} from '@tamo/business-base/screens/login'
import {Watermark} from '@tamo/common/components/Watermark'
import {navigationRef} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {useRefreshStore} from '@tamo/core/stores'
import {offerKnob} from '@tamo/phone/simulator'
import {getRemoteComponent} from '@tamo/remote/screen'

const Stack = createNativeStackNavigator()

const remoteScreens = settings.sampleRoutes.map(route => {
  const [container, screen] = route.split('.')
  return {route, component: getRemoteComponent(container, screen)}
})

offerKnob('openRoute', (route: string, params?: object) => navigationRef.current?.navigate(route, params))

export function App() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  const homeRefresh = useRefreshStore(state => state.homeRefresh)
  return (
    <NavigationContainer ref={navigationRef}>
      <Watermark />
      <Stack.Navigator key={homeRefresh} screenOptions={{headerShown: false}}>
        {isLoggedIn ? (
          <Stack.Group navigationKey="signed-in">
            <Stack.Screen name="Home" component={HomeScreen} />
            {remoteScreens.map(({route, component}) => (
              <Stack.Screen key={route} name={route} component={component} />
            ))}
          </Stack.Group>
        ) : (
          <Stack.Group navigationKey="signed-out">
            <Stack.Screen name="Login" component={LoginScreen} />
          </Stack.Group>
        )}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
