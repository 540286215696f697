import './globals'
import './sharedComponents'
import '@tamo/business-base/printing/blueSetting'
import '@tamo/business-base/network-scale'
import '@tamo/remote/resolver'
import {permissionManager} from '@tamo/business-base/permission-manager'
import {erpOrders} from '@tamo/core/requests/endpoints/erpOrders'
import {containerLoader} from '@tamo/phone/containers'
import {AppRegistry} from 'react-native'
import {Root} from './Root'

globalThis.PermissionManager = permissionManager
globalThis.TAMOErpApi ??= erpOrders

containerLoader.offerRooms(() => import('./rooms'))

AppRegistry.registerComponent('HostAppTamo', () => Root)
