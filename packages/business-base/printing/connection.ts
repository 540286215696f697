/*
 * Connects, remembers and closes the label printer for the four printer families. The current
 * printer lives in `blueSetting`, and storage keeps one remembered printer for each family.
 * `getConnectItem` restores the stored choice and hands it to `connectPrint`, which goes through
 * `connect` to the family's module. A shared counter tells a running connection that the printer
 * was closed in the meantime.
 */
import {whichPhone} from '@tamo/phone/device'
import {printers} from '@tamo/phone/printer'
import type {PrinterDevice} from '@tamo/phone/printer/types'
import {showToast} from '@tamo/theme/floating'
import {askIfOn} from './askIfOn'
import {blueSetting} from './blueSetting'
import {storedSettings} from './storedSettings'

/** What each user of the service has of its own. */
export type PrintUser = {family: number; setLoading(loading: boolean): void}

const isZero = (answer: unknown) => answer === 0

/**
 * The position is the family number that is stored and passed around, so the order must stay. The
 * modules differ in what means success: 0 for families 0 and 3, a truthy answer for 1 and 2.
 */
const families = [
  {module: 'PrintFunction', connected: isZero},
  {module: 'GPrintFunction', connected: Boolean},
  {module: 'ZiCoxPrintFunc', connected: Boolean},
  {module: 'SnbcPrintFunc', connected: isZero},
] as const

export const noPrinter = '无可用的打印机，请先到设置界面设置打印机'

export function currentPrinter() {
  const {connectItem} = blueSetting.getState()
  // With no printer set, `connectItem` is an empty object, so the id decides.
  return connectItem?.id ? (connectItem as PrinterDevice) : undefined
}

/** Whether the family's module has connected the printer. */
export const connect = (family: number, {id, name}: PrinterDevice) =>
  new Promise<boolean>(answer => {
    const {module, connected} = families[family]
    // iOS connects by name, Android by id.
    const address = whichPhone() === 'ios' ? name : id
    if (!printers[module] || !address) return answer(false)
    printers[module].connectPage(address, code => answer(connected(code)))
  })

async function remember(family: number, device: PrinterDevice) {
  // The current printer isn't written again; this is also the case after `getConnectItem`, which
  // sets it before connecting.
  if (device.id === currentPrinter()?.id) return
  blueSetting.setState({connectItem: device})
  // Merging keeps the printers of the other families.
  await storedSettings.printers.set({...(await storedSettings.printers.get()), [family]: device})
}

let closings = 0

export async function connectPrint({family, setLoading}: PrintUser, device?: PrinterDevice, silent = false) {
  const printer = device ?? currentPrinter()
  if (!families[family] || !printer) {
    setLoading(false)
    // An unknown family is told first, since no printer could be used without one.
    return showToast(families[family] ? (family === 0 ? noPrinter : '需要先设置打印机') : '需要先设置打印机类型')
  }
  const before = closings
  const connected = await connect(family, printer)
  setLoading(false)
  // A late answer must not bring back the printer that was closed meanwhile.
  if (silent || before !== closings) return
  showToast(connected ? '连接成功' : '连接失败')
  if (!connected) return
  // A connection proves that the printer is on, so the question may be asked again later.
  if (family === 0) blueSetting.setState({isPowerOff: false})
  if (device) await remember(family, device)
}

export async function closePrint({family}: PrintUser) {
  closings++
  // This must come before `connectItem` is emptied, because `currentPrinter` reads it.
  if (families[family] && (family !== 2 || currentPrinter())) printers[families[family].module]?.closePrint()
  blueSetting.setState({connectItem: {}})
  await storedSettings.printers.remove()
}

export async function getConnectItem(user: PrintUser, silent?: boolean) {
  if (!blueSetting.getState().isPrint) return
  const [remembered, family] = await Promise.all([storedSettings.printers.get(), storedSettings.family.get()])
  user.family = family ?? blueSetting.getState().printType
  const printer = remembered?.[user.family]
  if (!printer || printer.id === currentPrinter()?.id) return
  if (user.family === 0) {
    if (blueSetting.getState().isPowerOff) return
    const isOn = await askIfOn('打印机重连提示', printer)
    // Only a clear "off" is kept. A dismissed question gives undefined, which stops this attempt
    // but not the next question.
    if (isOn === false) blueSetting.setState({isPowerOff: true})
    if (!isOn) return
  }
  blueSetting.setState({connectItem: printer})
  connectPrint(user, printer, silent)
}
