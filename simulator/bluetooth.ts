/*
 * Builds the simulator's controls for Bluetooth. Each select writes a device's trouble into the
 * shared records, and reads it back from them when storage changes elsewhere.
 */
import {awayDevices, bluetoothOn, type NearDevice, nearDevices, refusingDevices} from '@tamo/phone/bluetooth/around.web'
import {notRunning, phone} from './app'
import {element, form, input, row, section, select, toggle} from './elements'

const kinds = {printer: '打印机', scale: '蓝牙秤', scanner: '扫码枪', other: '其他'}
const troubles = {away: awayDevices, refusing: refusingDevices}

function deviceKnob({id, name, kind, classic}: NearDevice) {
  // Devices that share a name are told apart by the last five characters of their id.
  const isAlone = nearDevices.filter(other => other.name === name).length === 1
  const title = [kinds[kind], name ?? '(无名称)', classic && '(经典蓝牙)', !isAlone && id.slice(-5)]
    .filter(Boolean)
    .join(' ')
  const knob = select(`${title} ${id}`, {在附近: '', 不在附近: 'away', 拒绝连接: 'refusing'}, chosen => {
    // The id is taken out of both records and put into the chosen one at most, so a device has one
    // trouble or, for '', none.
    for (const [trouble, record] of Object.entries(troubles))
      record.set([...record.get().filter(other => other !== id), ...(trouble === chosen ? [id] : [])])
  })
  const show = () => {
    knob.value = Object.entries(troubles).find(([, record]) => record.get().includes(id))?.[0] ?? ''
  }
  show()
  addEventListener('storage', show)
  return element('label', {className: 'device', title: id}, element('span', {textContent: title}), knob)
}

/** The phone's Bluetooth, the devices around it, and the trigger of the connected scanner. */
export function bluetoothKnobs() {
  // The empty code only asks whether a scanner is connected: a falsy answer, or no such function
  // yet, gives the hint.
  const noScanner = () => notRunning() || (!phone().scanByBluetooth?.('') && '扫码枪未连接：设置 → 硬件设置 → 扫描设备')
  return section(
    '蓝牙设备',
    row(toggle('蓝牙', ['开', '关'], bluetoothOn)),
    ...nearDevices.map(deviceKnob),
    form('蓝牙扫码', [input('扫码枪前的码', '6901234567892')], code => phone().scanByBluetooth?.(code), noScanner),
  )
}
