/*
 * Runs the app inside the page's root element, once ./register and the other imports have been
 * evaluated.
 */
import './register'
import '@tamo/phone/permissions/states.web'
import '@tamo/tamo/iconfont/fonts.css'
import {AppRegistry} from 'react-native'

AppRegistry.runApplication('HostAppTamo', {rootTag: document.getElementById('root')})
