import './globals'
import './sharedComponents'
import '@tamo/business-base/printing/blueSetting'
import '@tamo/business-base/network-scale'
import '@tamo/remote/resolver'
import {AppRegistry} from 'react-native'
import {Root} from './Root'

AppRegistry.registerComponent('HostAppTamo', () => Root)
