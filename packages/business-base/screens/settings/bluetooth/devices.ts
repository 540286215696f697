import type {BluetoothDevice} from '@tamo/phone/bluetooth'

/** A device that can be listed and connected. */
export type FoundDevice = {id: string; name: string}

export type DeviceGroup = {title?: string; devices: FoundDevice[]}

export const isListable = (device: BluetoothDevice | null): device is FoundDevice => Boolean(device?.id && device.name)

const address = /([\da-f]{2}:){5}[\da-f]{2}/i

/** Classic discovery hears everything; a printer is told by the name that it has for Bluetooth LE. */
function isPrinter({id, name}: FoundDevice, standard: FoundDevice[]) {
  if (address.test(name)) return false
  const namesake = standard.filter(other => other.name === name).at(-1)
  if (namesake) return namesake.id !== id
  return standard.some(other => other.name.startsWith(name) || name.startsWith(other.name))
}

/** The Bluetooth LE devices and, where there are any, the classic printers. */
export function printerGroups(standard: FoundDevice[], classic: BluetoothDevice[]): DeviceGroup[] {
  const compatible = classic.filter(isListable).filter(device => isPrinter(device, standard))
  return [
    {title: '标准模式', devices: [...standard]},
    {title: '兼容模式', devices: compatible},
  ].filter(group => group.devices.length)
}
