/*
 * Holds what the virtual printers have in common: the state they report and the labels they have
 * printed.
 */
import {phoneRecord} from '../simulator/index.web'
import type {LabelCommand} from './types'

export type PrinterState = 'ready' | 'lowBattery' | 'noPaper' | 'coverOpen' | 'noRibbon'

export const printerState = phoneRecord<PrinterState>('printer-state', 'ready')

export type PrintedLabel = {printer: string; steps: LabelCommand[]}

/** The newest first. */
export const printedLabels = phoneRecord<PrintedLabel[]>('labels', [])
