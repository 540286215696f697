/*
 * Holds the shape and the starting value of the hook's state, and folds scan reports into it.
 * `withReport` sends a report either to the device list or to the messages, and returns a new
 * state in place of changing the old one.
 */
import type {ScanReport, Weight} from '@tamo/phone/network-scale/types'

export type ScaleDevice = {deviceName: string; ipAddress: string; rawData: string; timestamp: number}

type ScaleScanMessage = {id: number; type: 'discovery' | 'unknown'; message: string; timestamp: number}

export type ScaleState = {
  isConnected: boolean
  isScanning: boolean
  isInitialized: boolean
  connectionStatus: 'disconnected' | 'connecting' | 'connected' | 'error'
  scanStatus: 'idle' | 'scanning' | 'completed' | 'error'
  weightData?: Weight
  devices: ScaleDevice[]
  scanMessages: ScaleScanMessage[]
  error?: string
  lastOperation?: string
}

export const initialState: ScaleState = {
  isConnected: false,
  isScanning: false,
  isInitialized: false,
  connectionStatus: 'disconnected',
  scanStatus: 'idle',
  devices: [],
  scanMessages: [],
}

/** A scale keeps the place of its first report. */
export function withReport(state: ScaleState, report?: ScanReport): ScaleState {
  // An absent report reads as one without a type and ends up as an 'unknown' message.
  const {type, ipAddress, deviceName, rawData, message} = report ?? {}
  const timestamp = Date.now()
  if (type === 'device') {
    // Returning the same object leaves the state as it was, without even a message.
    if (!ipAddress || !deviceName) return state
    // Setting a key that a Map already has replaces the value but not its position: a, b, then a
    // again gives a, b.
    const devices = new Map(state.devices.map(device => [device.ipAddress, device]))
    devices.set(ipAddress, {deviceName, ipAddress, rawData: rawData || '', timestamp})
    return {...state, devices: Array.from(devices.values())}
  }
  // Text comes from `message` for a discovery, but from `rawData` for an unknown report.
  const note: Pick<ScaleScanMessage, 'type' | 'message'> =
    type === 'discovery'
      ? {type, message: message || 'Discovery message'}
      : {type: 'unknown', message: rawData || 'Unknown scan result'}
  return {...state, scanMessages: [...state.scanMessages, {id: timestamp, ...note, timestamp}]}
}
