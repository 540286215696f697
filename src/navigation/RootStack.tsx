import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack'
import {type ApplicationFields, applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import type {ScreenGroup} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {useRefreshStore} from '@tamo/core/stores'
import type {ReactElement} from 'react'
import {countPage} from './followScreens'
import {signedInScreens, signedOutScreens} from './screens'

const Stack = createNativeStackNavigator()

export const defaultScreenOptions: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitleStyle: {fontSize: 18, color: '#061B17FF', fontWeight: '500'},
  headerBackButtonMenuEnabled: false,
  headerTintColor: '#000E18FF',
  headerBackVisible: false,
  contentStyle: {backgroundColor: '#F4F5F7'},
}

const elements = (groups: ScreenGroup[]) =>
  groups.map(({screenOptions, screens}) => (
    <Stack.Group key={Object.keys(screens)[0]} screenOptions={screenOptions}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Group>
  ))

/** No screen outlives a sign-in or a sign-out, not even one that both sets have. */
const signedOut = <Stack.Group navigationKey="signed-out">{elements(signedOutScreens)}</Stack.Group>

let signedIn: {menu: ApplicationFields; screens: ReactElement} | undefined

/** Made once for each menu: an application that has been loaded stays so when the screens begin anew. */
function signedInFor(menu: ApplicationFields) {
  if (signedIn?.menu !== menu) {
    signedIn = {menu, screens: <Stack.Group navigationKey="signed-in">{elements(signedInScreens(menu))}</Stack.Group>}
  }
  return signedIn.screens
}

export function RootStack() {
  const isLoggedIn = authModel.use(state => state.isLoggedIn)
  const homeRefresh = useRefreshStore(state => state.homeRefresh)
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  return (
    <Stack.Navigator
      key={homeRefresh}
      screenOptions={defaultScreenOptions}
      screenListeners={({route, navigation}) => ({
        focus() {
          if (navigation.getState().routes.length > 1) countPage(route)
        },
      })}
    >
      {isLoggedIn ? signedInFor(menu) : signedOut}
    </Stack.Navigator>
  )
}
