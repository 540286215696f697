/*
 * Stands in for two Bluetooth libraries that both find the same printer, and checks what the app
 * makes of their answers. Scanning is tried on every platform, switching on and discovery only on
 * Android.
 */
import assert from 'node:assert/strict'
import type * as Bluetooth from '../../packages/phone/bluetooth'
import type {RoomOf} from './rooms'

const printer = {id: 'DC:0D:30:12:34:56', name: 'HM-A300'}

export const bluetoothModules = (emit: (event: string, values: unknown[]) => void) => ({
  BlePlx: {
    ScanEvent: 'ScanEvent',
    StateChangeEvent: 'StateChangeEvent',
    state: async () => 'PoweredOn',
    startDeviceScan: async () => emit('ScanEvent', [null, {...printer, rssi: -60}]),
  },
  RNBluetoothClassic: {
    requestBluetoothEnabled: async () => true,
    startDiscovery: async () => [{...printer, address: printer.id}],
  },
})

/** Both libraries load only when they are used. What they find has to be fit for storing. */
export async function tryBluetooth(roomOf: RoomOf, platform: string) {
  const {bluetooth} = await roomOf<typeof Bluetooth>('@tamo/phone/bluetooth')
  assert.equal(await bluetooth.isPoweredOff(), false)
  let stop = () => {}
  const found = await new Promise((heard, failed) => {
    // The executor runs at once, so `stop` is already the real function when the awaited device
    // arrives.
    stop = bluetooth.scan((error, device) => (error ? failed(error) : heard(device)))
  })
  stop()
  // Equal JSON means that the extra `rssi` is gone; below, the same holds for `address`.
  assert.equal(JSON.stringify(found), JSON.stringify(printer))
  if (platform !== 'android') return
  assert.equal(await bluetooth.switchOn(), true)
  assert.equal(JSON.stringify(await bluetooth.discover()), JSON.stringify([printer]))
}
