import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native'
import type {NativeStackNavigationProp} from '@react-navigation/native-stack'
import type {Routes} from '@tamo/core/navigation'
import type {GivenRecord} from '@tamo/theme/entries'

/** The navigation handle and the route of the screen that asks; `Params`: what its opener passes. */
export function useProRoute<Params extends object = GivenRecord>() {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>()
  const route = useRoute<RouteProp<{screen: Params}, 'screen'>>()
  return {navigation, route}
}
