import {phoneRecord} from '../simulator/index.web'
import type {LabelCommand} from './types'

export type PrinterState = 'ready' | 'lowBattery' | 'noPaper' | 'coverOpen' | 'outOfReach'

export const printerState = phoneRecord<PrinterState>('printer', 'ready')

/** The newest first. */
export const printedLabels = phoneRecord<LabelCommand[][]>('printed-labels', [])
