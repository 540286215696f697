/*
 * Simulates a scale with one connection for the whole app. Operations change the state held here
 * and report through DeviceEventEmitter. Changes from outside, in the records, in another tab or
 * in the network, lead to followSurroundings, which sends a new weight or ends a lost connection.
 * An empty address means disconnected, and hold keeps the address and the connectedScale record in
 * step.
 */
import {DeviceEventEmitter} from 'react-native'
import {network} from '../network'
import {connectedScale, networkScales, scaleLoad, scaleStates} from './records.web'
import type {ScaleEvents, ScaleModule, Weight} from './types'

const capacity = 15
const codes = {good: 0, underload: 31, overload: 32}

let online = true
let address = ''
let plate = {zero: 0, tare: 0, unitPrice: 0}
let connecting: ReturnType<typeof setTimeout> | undefined
let scan: ReturnType<typeof setTimeout>[] = []

const tell = <Name extends keyof ScaleEvents>(name: Name, payload: ScaleEvents[Name]) =>
  DeviceEventEmitter.emit(name, payload)

/**
 * Without a network every scale is away, and so is an unknown address; a listed one without a
 * recorded state is ready.
 */
const stateOf = (ipAddress: string) =>
  online && networkScales.some(scale => scale.ipAddress === ipAddress)
    ? (scaleStates.get()[ipAddress] ?? 'ready')
    : 'away'

const gross = () => scaleLoad.get() - plate.zero

/**
 * With a load of 1.25, a zero of 0, a tare of 0.25 and a unit price of 9.9, the weight is 1 and
 * the total 9.9. Overload is judged by the whole load, so zeroing the plate doesn't raise the
 * limit of 15. Rounding to three places removes floating-point remainders that could pass for an
 * underload.
 */
function weigh(): Weight {
  const {tare, unitPrice} = plate
  const weight = Number((gross() - tare).toFixed(3))
  const status = scaleLoad.get() > capacity ? codes.overload : weight < 0 ? codes.underload : codes.good
  return {status, weight, tare, unitPrice, totalPrice: status ? 0 : Math.round(weight * unitPrice * 100) / 100}
}

function report() {
  tell('onScaleConnectionChanged', {status: address ? 1 : 0})
  if (address) tell('onWeightUpdate', weigh())
}

function hold(ipAddress: string) {
  // A pending attempt must not settle later and overwrite the address set here.
  clearTimeout(connecting)
  address = ipAddress
  plate = {zero: 0, tare: 0, unitPrice: 0}
  connectedScale.set(ipAddress)
}

function settle(ipAddress: string) {
  hold(ipAddress)
  report()
}

function needConnection() {
  if (!address) throw new Error('电子秤未连接')
}

async function adjust(change: Partial<typeof plate>) {
  needConnection()
  // NaN fails this comparison as well as negative numbers. So does tareScale once the gross weight
  // is below zero, for example after zeroing at 1.25 and emptying the plate.
  if (!Object.values(change).every(value => value >= 0)) throw new Error('数值无效')
  plate = {...plate, ...change}
  tell('onWeightUpdate', weigh())
}

/**
 * Only a scan under way is reported, and startScan passes no status, so a scan that it replaces
 * ends silently.
 */
function endScan(status?: string) {
  if (scan.length && status) tell('onScaleScanStatus', {status})
  for (const timer of scan) clearTimeout(timer)
  scan = []
}

function followSurroundings() {
  if (!address) return
  // A scale that turns to "refusing" keeps its connection; being away or a changed record ends it.
  if (connectedScale.get() === address && stateOf(address) !== 'away') return tell('onWeightUpdate', weigh())
  tell('ERRORLOG', {message: `lost the connection to ${address}`})
  settle('')
}

// A connection ends with the app.
hold('')
// The microtask waits for the running call, so settle has sent its connection event before a
// weight follows from here.
for (const record of [connectedScale, scaleStates, scaleLoad]) record.listen(() => queueMicrotask(followSurroundings))
// The browser sends storage events only for changes made by other documents, such as a second tab.
// Clearing the whole storage gives a null key, which is passed over.
addEventListener('storage', ({key}) => key?.includes('network-scale') && followSurroundings())
network.listen(connected => {
  online = connected
  followSurroundings()
})

export const scale: ScaleModule = {
  initializeScale: async () => report(),
  async startScan(seconds) {
    endScan()
    if (!online) throw new Error('手机未连接网络')
    tell('onScaleScanStatus', {status: 'started'})
    tell('onScaleScanResult', {type: 'discovery', message: '正在搜索 192.168.1.0/24'})
    const answer = (found: (typeof networkScales)[number]) =>
      stateOf(found.ipAddress) !== 'away' && tell('onScaleScanResult', {type: 'device', ...found})
    scan = networkScales.map((found, place) => setTimeout(answer, 300 * (place + 1), found))
    // The end timer joins the list, which stays filled until endScan, so getScanStatus reports a
    // scan until then. A scan of 1 second hears the answers at 300, 600 and 900 milliseconds and
    // drops the one at 1200.
    scan.push(setTimeout(endScan, seconds * 1000, 'completed'))
  },
  stopScan: async () => endScan('stopped'),
  async connectToScale(ipAddress) {
    hold('')
    if (stateOf(ipAddress) === 'away') throw new Error(`无法访问 ${ipAddress}`)
    // The state is read again after the wait, so a scale that refuses, or has gone away meanwhile,
    // ends in status 0.
    connecting = setTimeout(() => settle(stateOf(ipAddress) === 'ready' ? ipAddress : ''), 500)
  },
  disconnectScale: async () => settle(''),
  setPrice: unitPrice => adjust({unitPrice}),
  setTare: tare => adjust({tare}),
  zeroScale: () => adjust({zero: scaleLoad.get(), tare: 0}),
  tareScale: () => adjust({tare: gross()}),
  clearTare: () => adjust({tare: 0}),
  async getWeightInfo() {
    needConnection()
    return weigh()
  },
  getConnectionStatus: async () => (address ? {isConnected: true, ipAddress: address} : {isConnected: false}),
  getScanStatus: async () => ({isScanning: scan.length > 0}),
}
