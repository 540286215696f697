import type {NavigationProp, ParamListBase, RouteProp} from '@react-navigation/native'
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'
import type {ComponentType} from 'react'

type ScreenProps = {route: RouteProp<ParamListBase, string>; navigation: NavigationProp<ParamListBase>}

/** Screens of the root stack by route name, with what their headers have in common. */
export type ScreenGroup = {
  screenOptions?: NativeStackNavigationOptions
  screens: Record<string, ComponentType<ScreenProps> | ComponentType>
}
