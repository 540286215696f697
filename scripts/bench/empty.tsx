import {AppRegistry, Text, View} from 'react-native'

// The yardstick: one screen, one text, on the same framework.
AppRegistry.registerComponent('Empty', () => () => (
  <View>
    <Text>空页面</Text>
  </View>
))
AppRegistry.runApplication('Empty', {rootTag: document.getElementById('root')})
