import {phoneRecord} from '../simulator/index.web'

/** A device near the simulated phone. */
export type NearDevice = {
  id: string
  name: string | null
  kind: 'printer' | 'scale' | 'scanner' | 'other'
  /** A printer's: only the native module of that family connects it. */
  family?: 0 | 1 | 2 | 3
  /** Only classic discovery hears it. */
  classic?: boolean
}

export const nearDevices: NearDevice[] = [
  {id: 'DC:0D:30:12:34:56', name: 'HM-A300', kind: 'printer', family: 0},
  {id: 'DC:1D:30:20:71:0A', name: 'GP-M322', kind: 'printer', family: 1},
  {id: '00:13:04:8C:52:3E', name: 'CC3-523E', kind: 'printer', family: 2},
  {id: '8C:DE:52:41:07:B9', name: 'BTP-P33', kind: 'printer', family: 3},
  {id: 'DC:0D:30:65:43:21', name: 'HM-A300-4321', kind: 'printer', family: 0, classic: true},
  {id: 'C8:47:8C:10:2B:61', name: 'HC-08', kind: 'scale'},
  {id: 'C8:47:8C:10:9F:04', name: 'HC-08', kind: 'scale'},
  {id: 'E4:15:F6:3A:80:17', name: 'BarScan-8017', kind: 'scanner'},
  {id: '5A:91:0E:77:C2:48', name: null, kind: 'other'},
]

export const bluetoothOn = phoneRecord('bluetooth', true)

/** The ids of the devices that are out of reach, and of those that refuse a connection. */
export const awayDevices = phoneRecord<string[]>('devices-away', [])
export const refusingDevices = phoneRecord<string[]>('devices-refusing', [])

export const inReach = (id: string) => bluetoothOn.get() && !awayDevices.get().includes(id)

/** The device that answers a connect to this address: its id on Android, its name on an iPhone. */
export const connectable = (address: string, fits: (device: NearDevice) => boolean) =>
  nearDevices.find(
    device =>
      [device.id, device.name].includes(address) &&
      fits(device) &&
      inReach(device.id) &&
      !refusingDevices.get().includes(device.id),
  )

/** Tells when a device may have gone out of reach or come back, also by the knobs of the page around the app. */
export function onReachChange(listener: () => void) {
  bluetoothOn.listen(listener)
  awayDevices.listen(listener)
  addEventListener('storage', listener)
}
