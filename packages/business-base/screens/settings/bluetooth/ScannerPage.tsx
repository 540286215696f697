/*
 * Sets up SwitchedDevicePage for the scanner, which has neither a rule against other devices nor a
 * flag of its own.
 */
import {jsonStorage} from '@tamo/core/storage'
import {ScanFeasyBlue} from '@tamo/phone/bluetooth-scanner'
import {whichPhone} from '@tamo/phone/device'
import {SwitchedDevicePage} from './SwitchedDevicePage'
import {useBluetoothScannerStore} from './stores'

/**
 * Ignores the device it is handed, as closeConnect takes none.
 */
function disconnect() {
  ScanFeasyBlue?.closeConnect?.()
  return jsonStorage.removeItem('scanItem')
}

/**
 * An iPhone connects by name, other phones by id.
 */
export const ScanPage = () => (
  <SwitchedDevicePage
    title="设备连接"
    useStore={useBluetoothScannerStore}
    connect={({id, name}) => ScanFeasyBlue?.connectPage(whichPhone() === 'ios' ? name : id)}
    disconnect={disconnect}
  />
)
