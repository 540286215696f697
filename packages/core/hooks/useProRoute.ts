import {type NavigationProp, type RouteProp, useNavigation, useRoute} from '@react-navigation/native'
import type {Routes} from '@tamo/core/navigation'

/** The navigation handle and the route of the screen that asks; `Params`: what its opener passes. */
export function useProRoute<Params extends object = Record<string, unknown>>() {
  const navigation = useNavigation<NavigationProp<Routes>>()
  const route = useRoute<RouteProp<{screen: Params}, 'screen'>>()
  return {navigation, route}
}
