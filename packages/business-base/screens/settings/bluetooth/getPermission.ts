import {bluetooth} from '@tamo/phone/bluetooth'
import {ScanFeasyBlue} from '@tamo/phone/bluetooth-scanner'
import {whichPhone} from '@tamo/phone/device'
import {showToast} from '@tamo/theme/floating'
import devicePermissions from '../../../device-permissions'

/**
 * Asks for what a search needs: the permission, then Bluetooth itself. Answers whether Android has given the
 * permission; an iPhone's answers aren't waited for.
 */
export async function getPermission() {
  try {
    if (whichPhone() === 'ios') {
      ScanFeasyBlue?.checkPermissions(
        text => showToast(text),
        () => void devicePermissions.requestBluetoothPermission(),
      )
      return false
    }
    const granted =
      (await devicePermissions.checkBluetoothPermission()) || (await devicePermissions.requestBluetoothPermission())
    if (granted && (await bluetooth.isPoweredOff())) await bluetooth.switchOn()
    return granted
  } catch (error) {
    console.warn('Asking for Bluetooth failed:', error)
    return false
  }
}
