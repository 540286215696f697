/*
 * Loads globals and shared components before registering the root component.
 */
import './globals'
import './sharedComponents'
import '@tamo/phone/crash-reporter'
import {AppRegistry} from 'react-native'
import {Root} from './Root'

AppRegistry.registerComponent('HostAppTamo', () => Root)
