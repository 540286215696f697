import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack'
import type {HostRoutes, ScreenGroup} from '@tamo/core/navigation'
import {useRefreshStore} from '@tamo/core/stores'
import {countPage} from './followScreens'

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

/** The app's root stack. The groups have to stay the same from draw to draw: hundreds of screens hang on them. */
export function ScreenStack({first, groups}: {first: keyof HostRoutes; groups: ScreenGroup[]}) {
  const homeRefresh = useRefreshStore(state => state.homeRefresh)
  return (
    <Stack.Navigator
      key={homeRefresh}
      initialRouteName={first}
      screenOptions={defaultScreenOptions}
      screenListeners={({route, navigation}) => ({
        focus() {
          if (navigation.getState().routes.length > 1) countPage(route)
        },
      })}
    >
      {groups.map(({screenOptions, screens}) => (
        <Stack.Group key={Object.keys(screens)[0]} screenOptions={screenOptions}>
          {Object.entries(screens).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Group>
      ))}
    </Stack.Navigator>
  )
}
