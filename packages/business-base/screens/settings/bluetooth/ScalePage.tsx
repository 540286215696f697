/*
 * Sets up SwitchedDevicePage for the Bluetooth scale and its native module. The scale's own stored
 * flag, '1' or '0', lies beside the switch it shares with the scanner, and tells whether the scale
 * is still to be let go.
 */
import {jsonStorage} from '@tamo/core/storage'
import {HoldBluetooth} from '@tamo/phone/bluetooth-scale'
import {on} from '@tamo/phone/events'
import {showToast} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {BLUETOOTH_SCALE_KEY, NETWORK_SCALE_KEY} from '../scaleKeys'
import {tell} from '../tell'
import {SwitchedDevicePage} from './SwitchedDevicePage'
import {useBluetoothScaleStore} from './stores'

/**
 * Any truthy stored value counts as on; a missing one allows the Bluetooth scale.
 */
async function networkScaleIsOff() {
  if (!(await jsonStorage.getItem(NETWORK_SCALE_KEY))) return true
  tell('蓝牙秤与Ariva-S电子秤不能同时打开，请先关闭电子秤')
  return false
}

export function ScanPage() {
  useEffect(() => {
    HoldBluetooth?.initDataListener()
    // The connection's outcome arrives as an event, not from connectSaid. Returning what `on`
    // gives ends the listening when the page closes.
    return on('saidConnectStatus', connected => showToast(connected ? '蓝牙秤连接成功' : '蓝牙秤连接失败'))
  }, [])

  return (
    <SwitchedDevicePage
      title="蓝牙秤设备"
      useStore={useBluetoothScaleStore}
      textOf={({name, id}) => `${name} - ${id}`}
      connect={({id}) => HoldBluetooth?.connectSaid(id)}
      disconnect={({id}) => HoldBluetooth?.disconnectSaid(id)}
      mayUse={networkScaleIsOff}
      onUse={inUse => jsonStorage.setItem(BLUETOOTH_SCALE_KEY, inUse ? '1' : '0')}
      isInUse={async () => (await jsonStorage.getItem(BLUETOOTH_SCALE_KEY)) === '1'}
      onOpeningSearch={() => HoldBluetooth?.scanSaid()}
    />
  )
}
