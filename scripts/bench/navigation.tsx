import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {AppRegistry, Text} from 'react-native'

const Stack = createNativeStackNavigator()

const Only = () => <Text>只有导航</Text>

// The nearest limit: no app with this navigation draws its first screen sooner.
AppRegistry.registerComponent('Navigation', () => () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="Only" component={Only} />
    </Stack.Navigator>
  </NavigationContainer>
))
AppRegistry.runApplication('Navigation', {rootTag: document.getElementById('root')})
