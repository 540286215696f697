/*
 * Builds the simulator's select for the camera permission, which sets the stored state and shows
 * it again when storage changes.
 */
import {whichPhone} from '@tamo/phone/device'
import {cameraPermissions, setPermissions, stateOf} from '@tamo/phone/permissions/table.web'
import type {PermissionState} from '@tamo/phone/permissions/types'
import {row, section, select} from './elements'

export function cameraKnobs() {
  const permission = select(
    '相机权限',
    {'相机：已允许': 'granted', '相机：先询问': 'denied', '相机：已拒绝': 'blocked'},
    state => setPermissions(state as PermissionState, cameraPermissions),
  )
  const show = () => {
    permission.value = stateOf(`${whichPhone()}.permission.CAMERA`)
  }
  show()
  // Browsers send this event only for changes made by other documents, such as the app's frame.
  addEventListener('storage', show)
  return section('相机', row(permission))
}
