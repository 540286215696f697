/*
 * Turns calls to the scale module into functions that answer with a result object and keep the
 * hook's state in step. A command goes through three layers: `command` leaves out the data, `run`
 * writes state before and after, and `ask` makes the call and catches its failure. The two status
 * queries use `ask` directly, so they don't touch the state, and the clear functions write state
 * without calling the scale.
 */
import {MtArivaScale} from '@tamo/phone/network-scale'
import type {ScaleModule} from '@tamo/phone/network-scale/types'
import type {ScaleState} from './state'

type ScaleResult<Data = undefined> = {success: boolean; error?: string; data?: Data}
type Call<Data> = (scale: ScaleModule) => Promise<Data>
/**
 * State to merge in as the call starts, after it succeeds and after it fails.
 */
type Effects = Partial<Record<'before' | 'done' | 'failed', Partial<ScaleState>>>

const unavailable = 'MtArivaScale is not available on this platform (iOS not supported)'

/** `step` names the call in the text of a failure that brings none. */
async function ask<Data>(step: string, call: Call<Data>): Promise<ScaleResult<Data>> {
  if (!MtArivaScale) return {success: false, error: unavailable}
  try {
    return {success: true, data: await call(MtArivaScale)}
  } catch (error) {
    // `||` also covers an empty message, and `?.` a rejection with nothing: a failed `stopScan`
    // then reads 'Unknown stop scan error'.
    return {success: false, error: (error as Error | undefined)?.message || `Unknown ${step} error`}
  }
}

/** None of them fails: each answers how it went. */
export function operationsOn(set: (part: Partial<ScaleState>) => void) {
  async function run<Data>(name: string, step: string, call: Call<Data>, {before, done, failed}: Effects = {}) {
    // The old error goes before the call starts, so an error seen afterwards isn't left over from
    // an earlier operation.
    set({error: undefined, lastOperation: name, ...before})
    const result = await ask(step, call)
    // Without `done`, the spread gives an empty object and success changes nothing more.
    set(result.success ? {...done} : {error: result.error, ...failed})
    return result
  }

  async function command(...operation: Parameters<typeof run>): Promise<ScaleResult> {
    // Commands answer without a `data` key; `getWeightInfo` uses `run` itself because its caller
    // needs the data.
    const {data: _, ...result} = await run(...operation)
    return result
  }

  return {
    initialize: () =>
      command('initialize', 'initialization', scale => scale.initializeScale(), {done: {isInitialized: true}}),
    // The lists are emptied before the call, so they stay empty if it fails. There is no `done`:
    // success means that the scan was started, and the status stays 'scanning'.
    startScan: (seconds = 10) =>
      command('startScan', 'scan', scale => scale.startScan(seconds), {
        before: {scanStatus: 'scanning', devices: [], scanMessages: []},
        failed: {scanStatus: 'error'},
      }),
    stopScan: () => command('stopScan', 'stop scan', scale => scale.stopScan()),
    // Success doesn't set `isConnected`, as the module's answer isn't taken as proof of a
    // connection.
    connect: (ipAddress: string) =>
      command('connect', 'connection', scale => scale.connectToScale(ipAddress), {
        before: {connectionStatus: 'connecting'},
        failed: {connectionStatus: 'error'},
      }),
    disconnect: () =>
      command('disconnect', 'disconnect', scale => scale.disconnectScale(), {
        done: {isConnected: false, connectionStatus: 'disconnected'},
      }),
    setPrice: (price: number) => command('setPrice', 'set price', scale => scale.setPrice(price)),
    setTare: (tare: number) => command('setTare', 'set tare', scale => scale.setTare(tare)),
    zero: () => command('zero', 'zero', scale => scale.zeroScale()),
    tare: () => command('tare', 'tare', scale => scale.tareScale()),
    clearTare: () => command('clearTare', 'clear tare', scale => scale.clearTare()),
    getWeightInfo: () => run('getWeightInfo', 'get weight info', scale => scale.getWeightInfo()),
    getConnectionStatus: () => ask('get connection status', scale => scale.getConnectionStatus()),
    getScanStatus: () => ask('get scan status', scale => scale.getScanStatus()),
    clearScannedDevices: () => set({devices: []}),
    clearScanMessages: () => set({scanMessages: []}),
    clearError: () => set({error: undefined}),
  }
}
