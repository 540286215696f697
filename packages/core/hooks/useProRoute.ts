import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native'

/** The navigation handle and the route of the screen that asks; `Params`: what its opener passes. */
export function useProRoute<Params extends object = Record<string, unknown>>() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const route = useRoute<RouteProp<{screen: Params}, 'screen'>>()
  return {navigation, route}
}
