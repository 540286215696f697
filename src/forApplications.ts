// What remote applications find by name, whether or not the host has a use for it. No screen before the sign-in has.
import './globals'
import '@tamo/business-base/network-scale'
import '@tamo/business-base/printing/blueSetting'
import '@tamo/core/im'
import '@tamo/core/stores/published'
import '@tamo/remote/resolver'
import {permissionManager} from '@tamo/business-base/permission-manager'
import {erpOrders} from '@tamo/core/requests/endpoints/erpOrders'
import {containerLoader} from '@tamo/phone/containers'

globalThis.PermissionManager = permissionManager
globalThis.TAMOErpApi ??= erpOrders

containerLoader.offerRooms(() => import('./rooms'))
