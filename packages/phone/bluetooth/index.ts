import type {BleManager} from 'react-native-ble-plx'
import {appState} from '../app-state'
import type {Bluetooth, BluetoothDevice} from './types'

export type {BluetoothDevice} from './types'

let manager: Promise<BleManager> | undefined

/** Made when first used: on an iPhone that brings the system's prompt. */
function client() {
  manager ??= import('react-native-ble-plx').then(({BleManager}) => new BleManager())
  return manager
}

const classic = async () => (await import('react-native-bluetooth-classic')).default

/** The libraries' devices carry their module along. */
const plain = ({id, name}: BluetoothDevice) => ({id, name})

let discovery: Promise<BluetoothDevice[]> | undefined

// When the app is left, the library drops a running discovery without ever answering it.
appState.listen(state => {
  if (state === 'background') discovery = undefined
})

export const bluetooth: Bluetooth = {
  isPoweredOff: async () => (await (await client()).state()) === 'PoweredOff',

  // From Android 12 on the LE client's `enable` asks nobody and may never answer. A refusal comes as a failure.
  switchOn: () =>
    classic()
      .then(module => module.requestBluetoothEnabled())
      .catch(() => false),

  scan(report) {
    let stopped = false
    let end = () => {}
    const fail = (error: Error) => stopped || report(error, null)
    function start(central: BleManager) {
      end = () => void central.stopDeviceScan().catch(error => console.warn('Stopping the scan failed:', error))
      central.startDeviceScan(null, null, (error, device) => report(error, device && plain(device))).catch(fail)
    }
    client()
      .then(central => {
        if (stopped) return
        // A new client on an iPhone refuses to scan until it knows the adapter's state, which waits for the prompt.
        const waiting = central.onStateChange(state => {
          if (state === 'Unknown' || state === 'Resetting') return
          waiting.remove()
          start(central)
        }, true)
        end = () => waiting.remove()
      })
      .catch(fail)
    return () => {
      if (!stopped) end()
      stopped = true
    }
  },

  discover() {
    // The library refuses a second discovery while one runs.
    discovery ??= classic()
      .then(async module => (await module.startDiscovery()).map(plain))
      .finally(() => {
        discovery = undefined
      })
    return discovery
  },

  async cancelDiscovery() {
    if (discovery) await (await classic()).cancelDiscovery()
  },
}
