import './register'
import '@tamo/tamo/iconfont/fonts.css'
import {AppRegistry} from 'react-native'

AppRegistry.runApplication('HostAppTamo', {rootTag: document.getElementById('root')})
