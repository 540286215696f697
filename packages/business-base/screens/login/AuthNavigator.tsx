/*
 * Gives the login screen a native stack of its own, with that single route and no header.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {LoginScreen} from '.'

const Stack = createNativeStackNavigator()

export const AuthNavigator = () => (
  <Stack.Navigator screenOptions={{headerShown: false, gestureDirection: 'horizontal'}}>
    <Stack.Screen name="login" component={LoginScreen} />
  </Stack.Navigator>
)
