import type {RouteProp} from '@react-navigation/native'
import type {NativeStackNavigationOptions, NativeStackNavigationProp} from '@react-navigation/native-stack'
import type {ComponentType} from 'react'

/**
 * The host's own routes with their parameters. A feature adds its routes in the file that names its screens, where the
 * types of their parameters are known:
 *
 *     declare module '@tamo/core/navigation/routes' {
 *       interface HostRoutes {
 *         StoreDetail: {id: number}
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to.
export interface HostRoutes {}

/** What `navigate` takes. A name that comes as data goes through `rootNavigation.navigate`. */
export type Routes = Pick<HostRoutes, keyof HostRoutes> & Record<`RemoteApp${string}`, object | undefined>

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}

export type ScreenProps<Name extends keyof HostRoutes> = {
  route: RouteProp<Routes, Name>
  navigation: NativeStackNavigationProp<Routes>
}

/** A screen under the stack's own header. Any other draws one itself. */
export type TitledScreen = {title: string; component: ComponentType}

/**
 * The screens of a feature by route, in the groups of the root stack: "signedOut" is the stack before the sign-in,
 * "signedIn" has what belongs to none of the four groups with a name.
 */
export type Feature = {
  [Group in 'signedOut' | 'signedIn' | 'mine' | 'common' | 'staging' | 'base']?: {
    [Name in keyof HostRoutes]?: ComponentType<ScreenProps<Name>> | ComponentType | TitledScreen
  }
}

/** Screens of the root stack by route name, with what their headers have in common. */
export type ScreenGroup = {
  screenOptions?: NativeStackNavigationOptions
  screens: Record<string, ComponentType | TitledScreen>
}
