import type {ParamListBase} from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack'
import {useChanges} from '@tamo/core/hooks'
import {type HostRoutes, later, type ScreenGroup, ScreenOnItsWay} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {useRefreshStore} from '@tamo/core/stores'
import {useBarOfScreens} from '@tamo/phone/status-bar'
import {Boundary} from '@tamo/theme/boundary'
import {PagesUnderCamera, Place, swallowSecondTap, withdrawAlert} from '@tamo/theme/floating'
import {type ComponentProps, type ReactElement, useEffect} from 'react'
import {wayOut} from '../wayOut'
import {firstStays} from './firstStays'
import {countPage} from './followScreens'
import {holdPhone} from './turnedPages'

const Stack = createNativeStackNavigator()

export const defaultScreenOptions: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerTitleStyle: {fontSize: 18, color: '#061B17FF', fontWeight: '500'},
  headerBackButtonMenuEnabled: false,
  // An iPhone would show the route of the screen beneath.
  headerBackTitle: '返回',
  headerTintColor: '#000E18FF',
  headerBackVisible: false,
  contentStyle: {backgroundColor: '#F4F5F7'},
}

const registration = (screen: ScreenGroup['screens'][string]) =>
  'title' in screen
    ? {component: screen.component, options: {title: screen.title, headerShown: true}}
    : {component: screen}

const FailedScreen = later(() => import('./FailedScreen').then(module => module.FailedScreen), ScreenOnItsWay)

type Layout = {
  navigation: NativeStackNavigationProp<ParamListBase>
  options: NativeStackNavigationOptions
  children: ReactElement
}

/** A screen that throws fails alone. The first one has nothing behind it. */
const caught = ({navigation, options, children}: Layout) => (
  <Place screen={navigation}>
    <Boundary
      fallback={(error, again) =>
        navigation.canGoBack() ? <FailedScreen again={again} titled={options.headerShown} /> : wayOut(error, again)
      }
    >
      {children}
    </Boundary>
  </Place>
)

/** Apart from what draws the screens' list: a new look of the status bar leaves that as it is. */
const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
  <Stack.Navigator {...props} screenOptions={{...defaultScreenOptions, ...useBarOfScreens()}} />
)

/** Nothing ever opens the first screen but a new home, which takes the place of all that was open. */
const inPlace: NativeStackNavigationOptions = {animation: 'none'}

/** The app's root stack. The groups have to stay the same from draw to draw: hundreds of screens hang on them. */
export function ScreenStack({first, groups}: {first: keyof HostRoutes; groups: ScreenGroup[]}) {
  const homeRefresh = useRefreshStore(state => state.homeRefresh)
  // An iPhone's camera can outlast a sign-in, and the stack with it.
  const signIns = useChanges(authModel.use(state => state.isLoggedIn))
  // What a screen has asked goes with it.
  useEffect(
    () => useRefreshStore.subscribe((now, before) => now.homeRefresh !== before.homeRefresh && withdrawAlert()),
    [],
  )
  return (
    <Navigator
      initialRouteName={first}
      UNSTABLE_router={firstStays}
      screenLayout={caught}
      layout={({children}) => <PagesUnderCamera>{children}</PagesUnderCamera>}
      screenListeners={({route, navigation}) => ({
        focus() {
          swallowSecondTap()
          holdPhone()
          if (navigation.getState().routes.length > 1) countPage(route)
        },
      })}
    >
      {groups.map(({screenOptions, screens}) => (
        // A new key closes all screens, whatever they ask before they are left.
        <Stack.Group
          key={Object.keys(screens)[0]}
          navigationKey={`${homeRefresh} ${signIns}`}
          screenOptions={screenOptions}
        >
          {Object.entries(screens).map(([name, screen]) => (
            <Stack.Screen
              key={name}
              name={name}
              options={name === first ? inPlace : undefined}
              {...registration(screen)}
            />
          ))}
        </Stack.Group>
      ))}
    </Navigator>
  )
}
