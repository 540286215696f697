import {useState} from 'react'
import {AppRegistry, TextInput} from 'react-native'

// The yardstick: an input that keeps its text and does nothing else.
function Page() {
  const [text, setText] = useState('60')
  return <TextInput aria-label="单价" value={text} onChangeText={setText} />
}

AppRegistry.registerComponent('Page', () => Page)
AppRegistry.runApplication('Page', {rootTag: document.getElementById('root')})
