import type {BleManager} from 'react-native-ble-plx'
import type {Bluetooth, BluetoothDevice} from './types'

export type {BluetoothDevice} from './types'

const settleTime = 3000

let manager: Promise<BleManager> | undefined

/** Made when first used: on an iPhone that brings the system's prompt. */
function client() {
  manager ??= import('react-native-ble-plx').then(({BleManager}) => new BleManager())
  return manager
}

const classic = async () => (await import('react-native-bluetooth-classic')).default

/** An iPhone's new client doesn't know the adapter's state at first, and refuses to scan until it does. */
async function settledClient() {
  const central = await client()
  await new Promise<void>(settled => {
    const end = () => {
      clearTimeout(timer)
      subscription.remove()
      settled()
    }
    const timer = setTimeout(end, settleTime)
    const subscription = central.onStateChange(state => state !== 'Unknown' && state !== 'Resetting' && end(), true)
  })
  return central
}

/** The libraries' devices carry their module along. */
const plain = ({id, name}: BluetoothDevice) => ({id, name})

let discovery: Promise<BluetoothDevice[]> | undefined

export const bluetooth: Bluetooth = {
  isPoweredOff: async () => (await (await settledClient()).state()) === 'PoweredOff',

  // From Android 12 on the LE client's `enable` asks nobody and may never answer. A refusal comes as a failure.
  switchOn: () =>
    classic()
      .then(module => module.requestBluetoothEnabled())
      .catch(() => false),

  scan(report) {
    let stopped = false
    let scanning: BleManager | undefined
    settledClient()
      .then(central => {
        if (stopped) return
        scanning = central
        return central.startDeviceScan(null, null, (error, device) => report(error, device && plain(device)))
      })
      .catch(error => stopped || report(error, null))
    return () => {
      stopped = true
      scanning?.stopDeviceScan().catch(error => console.warn('Stopping the Bluetooth scan failed', error))
      scanning = undefined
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
