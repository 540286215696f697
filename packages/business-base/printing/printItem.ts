import {whichPhone} from '@tamo/phone/device'
import {printers} from '@tamo/phone/printer'
import {step, withoutControls} from '@tamo/phone/printer/steps'
import type {LabelCommand, PrinterDevice, PrinterStatus, StatusModule} from '@tamo/phone/printer/types'
import {showToast} from '@tamo/theme/floating'
import {askIfOn} from './askIfOn'
import {blueSetting} from './blueSetting'
import {connect, currentPrinter, noPrinter, type PrintUser} from './connection'
import {getPermission, permissionAnswered} from './getPermission'

/** True stands for the goods label; a function gives a record's steps. */
export type Customize<Data> = boolean | ((record: Data) => LabelCommand[])

export type PrintJob<Data> = {
  records: Data[]
  mode?: string
  customize?: Customize<Data>
  customMode?: number
  /** Hears of each label that went to the printer. What hinders one is told to the person only. */
  onPrinted?: () => void
}

const noPaper = '请检查打印机是否缺纸'
const unknownTrouble = '未知错误，请联系开发处理'
const failureTime = 3000

function stepsOf<Data extends object>(record: Data, customize?: Customize<Data>) {
  const build = typeof customize === 'function' ? customize : blueSetting.getState().customizeSetting
  return build(record).map(({type, command, value}) => step(type, command, ...value))
}

/** For a module's own layout, which puts the texts into commands as well. */
const bare = (record: object): object =>
  JSON.parse(JSON.stringify(record), (_, value) => (typeof value === 'string' ? withoutControls(value) : value))

async function offerAgain(again: (printer: PrinterDevice) => void) {
  // While Bluetooth is still being asked for, no answer to this question could help.
  await permissionAnswered()
  const printer = currentPrinter()
  if (!printer) showToast(noPrinter)
  else if (await askIfOn('断线重连提示', printer)) again(printer)
}

function printHanYin<Data extends object>({records, customize, onPrinted}: PrintJob<Data>, {setLoading}: PrintUser) {
  const module = printers.PrintFunction

  function send(warning?: string) {
    for (const record of records) {
      if (warning) showToast(warning)
      const steps = customize ? stepsOf(record, customize) : []
      if (steps.length) module?.printPage_customize(steps)
      else module?.printPage(bare(record))
      onPrinted?.()
    }
  }

  async function reconnect(printer: PrinterDevice) {
    setLoading(true)
    const connected = await connect(0, printer)
    setLoading(false)
    showToast(connected ? '打印机重连成功' : '打印机重连失败，请到设置界面设置打印机')
    if (connected) send()
  }

  module?.printStatus(code => {
    if (code === 0) send()
    else if (code === 8) send('打印机电量不足，请及时充电')
    else if (code === -1 || code === 'error') offerAgain(reconnect)
    else if (code === 2 || code === 3) showToast(noPaper)
    else showToast(code === 6 ? '请检查打印机是否开盖' : unknownTrouble)
  })
}

function printJiaBo<Data extends object>({records, mode, customize, customMode, onPrinted}: PrintJob<Data>) {
  const module = printers.GPrintFunction
  if (!module) return
  for (const record of records) {
    const steps = customMode === 1 && typeof customize === 'function' ? stepsOf(record, customize) : undefined
    if (steps?.length === 0) continue
    let told = false

    // The module tells only of failures, so silence counts as printed.
    const send = (onFail?: () => void) => {
      const silence = setTimeout(() => {
        if (!told) onPrinted?.()
        told = true
      }, failureTime)
      const failed = () => {
        clearTimeout(silence)
        onFail?.()
      }
      if (steps) module.printPage_customize(steps, failed)
      else module[mode === 'inStore' ? 'printInPage' : 'printPage'](bare(record), failed)
    }

    send(async () => {
      const printer = currentPrinter()
      if (!printer) showToast(noPrinter)
      else if (await connect(1, printer)) send()
      else showToast('蓝牙重新连接失败')
    })
  }
}

/** What a status leads to: `tell` is a toast. */
type Verdict = 'print' | 'notConnected' | {tell: string} | undefined

function zhiKeVerdict(code: PrinterStatus): Verdict {
  if (code === 0 || (code === -1 && currentPrinter())) return 'print'
  if (code === -1 || code === 'error') return 'notConnected'
  return {tell: code === 2 ? noPaper : unknownTrouble}
}

function xinBeiYangVerdict(code: PrinterStatus): Verdict {
  if (code === null) return 'notConnected'
  if (code === 4) return {tell: '打印机碳带用尽'}
  const verdicts: Record<string, Verdict> = {1: 'print', 2: {tell: noPaper}, 3: {tell: '打印机上盖抬起'}}
  return verdicts[code]
}

/** These modules have no layout of their own, and are asked for their status before each label. */
function printOneByOne<Data extends object>(
  {records, customize, onPrinted}: PrintJob<Data>,
  module: StatusModule | undefined,
  verdictOn: (code: PrinterStatus) => Verdict,
) {
  const print = (steps: LabelCommand[]) =>
    module?.printStatus(code => {
      const verdict = verdictOn(code)
      if (verdict === 'print') {
        module.printPage_customize(steps)
        onPrinted?.()
      }
      // Each label has a question of its own, so an answer repeats that one alone.
      else if (verdict === 'notConnected') offerAgain(() => print(steps))
      else if (verdict) showToast(verdict.tell)
    })
  for (const steps of records.map(record => stepsOf(record, customize))) if (steps.length) print(steps)
}

export function printItem<Data extends object>(user: PrintUser, job: PrintJob<Data>) {
  if (whichPhone() === 'ios') return showToast('ios暂不支持蓝牙打印')
  if (!blueSetting.getState().isPrint && !currentPrinter()) return showToast('请先设置蓝牙打印机')
  getPermission()
  if (user.family === 0) printHanYin(job, user)
  else if (user.family === 1) printJiaBo(job)
  else if (user.family === 2) printOneByOne(job, printers.ZiCoxPrintFunc, zhiKeVerdict)
  else if (user.family === 3) printOneByOne(job, printers.SnbcPrintFunc, xinBeiYangVerdict)
  else showToast('请先选择打印机类型')
}
