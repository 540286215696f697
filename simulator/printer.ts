import {type PrinterState, printedLabels, printerState} from '@tamo/phone/printer/records.web'
import type {LabelCommand, PrinterDevice} from '@tamo/phone/printer/types'
import {button, element, row, section, select} from './elements'

const states: Record<string, PrinterState> = {
  正常: 'ready',
  电量不足: 'lowBattery',
  缺纸: 'noPaper',
  开盖: 'coverOpen',
  不在附近: 'outOfReach',
}

/** A label's texts, row by row. */
function wordsOf(label: LabelCommand[]) {
  const rows: string[] = []
  const texts = label.filter(({type}) => type === 'text').map(({value: [, , x, y, text]}) => ({x: +x, y: +y, text}))
  for (const {y, text} of texts.sort((a, b) => a.x - b.x)) {
    const place = Math.round((y - 20) / 40)
    rows[place] = rows[place] ? `${rows[place]} ${text}` : text
  }
  return rows.join('\n')
}

/** Sets the label printer up, makes it fail, and lists what it has printed. */
export function printerKnobs(frame: HTMLIFrameElement) {
  const state = select('打印机', states, value => printerState.set(value as PrinterState))
  const labels = element('div', {className: 'long'})
  const connect = button('', () => {
    const {phone} = frame.contentWindow as unknown as {phone?: {setUpPrinter?(device: PrinterDevice): void}}
    if (!phone?.setUpPrinter) return alert('请先打开一个网页')
    phone.setUpPrinter({id: 'DC:0D:30:12:34:56', name: 'HM-A300'})
    showConnected(true)
  })

  const showConnected = (connected: boolean) =>
    Object.assign(connect, {textContent: connected ? '已连接' : '连接打印机', className: connected ? 'quiet' : ''})

  function show() {
    state.value = printerState.get()
    const printed = printedLabels.get().map(label => element('pre', {textContent: wordsOf(label)}))
    labels.replaceChildren(...(printed.length ? printed : [element('p', {textContent: '还没有打印标签'})]))
  }
  function clear() {
    printedLabels.set([])
    show()
  }

  show()
  showConnected(false)
  addEventListener('storage', show)
  frame.addEventListener('load', () => showConnected(false))
  return section('标签打印机', row(state, connect, button('清空', clear, 'quiet')), labels)
}
