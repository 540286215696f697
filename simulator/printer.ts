/*
 * Sets the condition of all label printers together, and draws each printed label from its
 * recorded steps. Being away is kept apart from the other conditions, in the list of devices that
 * aren't near, so one choice here may write two records.
 */
import {awayDevices, nearDevices} from '@tamo/phone/bluetooth/around.web'
import {type PrintedLabel, type PrinterState, printedLabels, printerState} from '@tamo/phone/printer/records.web'
import {drawLabel} from './drawLabel'
import {button, element, row, section, select} from './elements'

const states: Record<string, PrinterState | 'away'> = {
  正常: 'ready',
  电量不足: 'lowBattery',
  缺纸: 'noPaper',
  开盖: 'coverOpen',
  碳带用尽: 'noRibbon',
  不在附近: 'away',
}

const printerIds = nearDevices.filter(({kind}) => kind === 'printer').map(({id}) => id)
const allAway = () => printerIds.every(id => awayDevices.get().includes(id))

/**
 * Other devices in the away list are left alone. With [s1] away and printers p1 and p2, choosing
 * `away` gives [s1, p1, p2], and choosing `noPaper` after that gives [s1] again.
 */
function setState(state: string) {
  const others = awayDevices.get().filter(id => !printerIds.includes(id))
  if (state === 'away') awayDevices.set([...others, ...printerIds])
  else if (allAway()) awayDevices.set(others)
  // `away` is no state of a printer, so `ready` is stored in its place, and no earlier trouble is
  // left over.
  printerState.set(state === 'away' ? 'ready' : (state as PrinterState))
}

function drawing({printer, steps}: PrintedLabel) {
  // The words on a canvas can't be read as text, so those of the text steps are repeated in its
  // label.
  const canvas = Object.assign(drawLabel(steps), {
    role: 'img',
    ariaLabel: steps.flatMap(({type, value}) => (type === 'text' ? value[4] : [])).join(' '),
    style:
      'display: block; box-sizing: border-box; width: 100%; padding: 6px; border: 1px solid #c9cdd4; border-radius: 6px',
  })
  return element('figure', {style: 'margin: 0 0 8px'}, canvas, element('figcaption', {textContent: printer}))
}

/** Makes the label printers fail, and shows what they have printed. */
export function printerKnobs() {
  const state = select('打印机', states, setState)
  const labels = element('div', {className: 'long', style: 'max-height: 560px'})

  function showState() {
    state.value = allAway() ? 'away' : printerState.get()
  }
  function showLabels() {
    const printed = printedLabels.get().map(drawing)
    labels.replaceChildren(...(printed.length ? printed : [element('p', {textContent: '还没有打印标签'})]))
  }

  showState()
  showLabels()
  // The panel's own changes raise no storage event in this document, so they are heard through
  // `listen`; the event below brings those of other documents.
  awayDevices.listen(showState)
  printedLabels.listen(showLabels)
  // Drawing the labels costs more than reading the state, so it is done only when their own key
  // has changed.
  addEventListener('storage', ({key}) => (key === 'phone.labels' ? showLabels() : showState()))
  const clear = button('清空', () => printedLabels.set([]))
  return section('标签打印机', row(state, clear), labels)
}
