/*
 * Plays Bluetooth in the browser against a simulated surrounding: power, reach and the devices
 * come from around.web, and permissions are checked as on the phone being played. A scan passes
 * devices on one by one through a callback, while discovery gathers them and answers once.
 * Discovery keeps its state in the module, so that cancelling can end one that another caller
 * began.
 */
import {whichPhone} from '../device'
import {permissions} from '../permissions'
import {android} from '../permissions/named'
import {Alert} from '../react-native/Alert.web'
import {bluetoothOn, inReach, nearDevices} from './around.web'
import type {Bluetooth, BluetoothDevice} from './types'

export type {BluetoothDevice} from './types'

const advertisementGap = 200
const discoveryTime = 12_000

const [connecting] = android('BLUETOOTH_CONNECT')

const plain = ({id, name}: BluetoothDevice) => ({id, name})

function scanPermission() {
  if (whichPhone() === 'ios') return permissions.check('ios.permission.BLUETOOTH')
  // API level 30 still checks the location permission, 31 the scan permission.
  return permissions.check(
    `android.permission.${permissions.apiLevel() > 30 ? 'BLUETOOTH_SCAN' : 'ACCESS_FINE_LOCATION'}`,
  )
}

let discovery: Promise<BluetoothDevice[]> | undefined
let endDiscovery = () => {}

export const bluetooth: Bluetooth = {
  isPoweredOff: async () => !bluetoothOn.get(),

  async switchOn() {
    if (bluetoothOn.get()) return true
    // From Android 12 on the question needs this permission.
    if (permissions.apiLevel() > 30 && (await permissions.check(connecting)) !== 'granted') return false
    const agreed = await new Promise<boolean>(answer =>
      Alert.alert('蓝牙', 'Orvane 想要开启蓝牙', [
        {text: '拒绝', style: 'cancel', onPress: () => answer(false)},
        {text: '允许', onPress: () => answer(true)},
      ]),
    )
    if (agreed) bluetoothOn.set(true)
    return bluetoothOn.get()
  },

  scan(report) {
    const advertising = nearDevices.filter(device => !device.classic)
    let turn = 0
    const timer = setInterval(async () => {
      const permission = await scanPermission()
      // An iPhone's scan waits for the answer to the prompt.
      if (permission === 'denied' && whichPhone() === 'ios') return
      // Checked again at every tick, so switching Bluetooth off during a scan ends it with an
      // error.
      if (permission !== 'granted' || !bluetoothOn.get()) {
        clearInterval(timer)
        return report(new Error('Bluetooth is off or not permitted'), null)
      }
      // Devices take turns: with three of them the order is 0, 1, 2, 0. One out of reach still
      // uses up its turn, in silence.
      const device = advertising[turn++ % advertising.length]
      if (inReach(device.id)) report(null, plain(device))
    }, advertisementGap)
    return () => clearInterval(timer)
  },

  async discover() {
    if (!bluetoothOn.get()) throw new Error('Bluetooth is powered off')
    // A second call while one is running joins it and gets the same list.
    discovery ??= new Promise(report => {
      const timer = setTimeout(() => endDiscovery(), discoveryTime)
      // Runs on timeout and on cancelling alike, so a cancelled discovery resolves with what is in
      // reach at that moment instead of failing.
      endDiscovery = () => {
        clearTimeout(timer)
        discovery = undefined
        const heard = nearDevices.filter(({id, kind}) => inReach(id) && (kind === 'printer' || kind === 'other'))
        // Classic discovery names a nameless device by its address.
        report(heard.map(({id, name}) => ({id, name: name ?? id})))
      }
    })
    return discovery
  },

  cancelDiscovery: async () => endDiscovery(),
}
