import {whichPhone} from '../device'
import {printedLabels, printerState} from './records.web'
import type {PrintModule} from './types'

const codes = {ready: 0, lowBattery: 8, noPaper: 2, coverOpen: 6, outOfReach: -1}
const kept = 20

const printer: PrintModule = {
  printStatus: answer => void setTimeout(() => answer(codes[printerState.get()]), 100),
  printPage_customize(commands) {
    if (!['ready', 'lowBattery'].includes(printerState.get())) return
    printedLabels.set([commands, ...printedLabels.get()].slice(0, kept))
  },
  connectPage: (_, answer) => void setTimeout(() => answer(printerState.get() === 'outOfReach' ? -1 : 0), 300),
}

export const PrintFunction: PrintModule | undefined = whichPhone() === 'android' ? printer : undefined
