import {whichPhone} from '@tamo/phone/device'
import {PrintFunction} from '@tamo/phone/printer'
import type {LabelCommand, PrinterDevice} from '@tamo/phone/printer/types'
import {showToast} from '@tamo/theme/floating'
import {Alert} from 'react-native'
import {blueSetting} from './blueSetting'

const troubles: Record<string, string> = {
  2: '请检查打印机是否缺纸',
  3: '请检查打印机是否缺纸',
  6: '请检查打印机是否开盖',
}

// A line break in a text would start a command of its own.
const withoutControls = (step: LabelCommand) => ({
  ...step,
  value: step.value.map(text => text.replace(/[^ -~\u00a0-\uffff]/g, ' ')),
})

function reconnect({id, name}: Partial<PrinterDevice>, send: () => void) {
  if (!id) return showToast('无可用的打印机，请先到设置界面设置打印机')
  const connect = () =>
    PrintFunction?.connectPage(id, code => {
      showToast(code === 0 ? '打印机重连成功' : '打印机重连失败，请到设置界面设置打印机')
      if (code === 0) send()
    })
  Alert.alert('断线重连提示', `请确认打印机 ${name || '-'} 是否处于可连接状态`, [
    {text: '关机状态', style: 'cancel'},
    {text: '开机状态', onPress: connect},
  ])
}

type Job = {label: LabelCommand[]; done?: () => void}

function print(jobs: Job[]) {
  const {isPrint, connectItem} = blueSetting.getState()
  if (whichPhone() === 'ios') return showToast('ios暂不支持蓝牙打印')
  if (!isPrint && !connectItem.id) return showToast('请先设置蓝牙打印机')

  function send() {
    for (const {label, done} of jobs) {
      PrintFunction?.printPage_customize(label.map(withoutControls))
      done?.()
    }
  }

  PrintFunction?.printStatus(code => {
    if (code === 8) showToast('打印机电量不足，请及时充电')
    if (code === 0 || code === 8) send()
    else if (code === -1 || code === 'error') reconnect(connectItem, send)
    else showToast(troubles[code] ?? '未知错误，请联系开发处理')
  })
}

const gathered: Job[] = []

/** `done` hears only of a label that went to the printer; whatever hinders it is told to the person. */
export function printLabel(label: LabelCommand[], done?: () => void) {
  // Labels that come together share one question: Android shows only the last of several, and the others would be lost.
  if (gathered.push({label, done}) === 1) queueMicrotask(() => print(gathered.splice(0)))
}
