import './register'
import {AppRegistry} from 'react-native'

AppRegistry.runApplication('HostAppTamo', {rootTag: document.getElementById('root')})
