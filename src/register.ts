import './globals'
import './sharedComponents'
import './faults'
import {AppRegistry} from 'react-native'
import {Root} from './Root'

AppRegistry.registerComponent('HostAppTamo', () => Root)
