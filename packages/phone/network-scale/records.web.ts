import {phoneRecord} from '../simulator/index.web'

/** The scales on the simulated phone's network, in the order in which they answer a scan. */
export const networkScales = [
  {ipAddress: '192.168.1.61', deviceName: 'Ariva-S 生鲜区'},
  {ipAddress: '192.168.1.62', deviceName: 'Ariva-S 收银台'},
  {ipAddress: '192.168.1.63', deviceName: 'Ariva-S 收银台'},
  {ipAddress: '192.168.1.64'},
]

export type ScaleState = 'ready' | 'refusing' | 'away'

/** By address; a scale that isn't in here is ready. */
export const scaleStates = phoneRecord<Record<string, ScaleState>>('network-scales', {'192.168.1.63': 'refusing'})

/** The connected scale's address. Emptied from outside, the connection drops. */
export const connectedScale = phoneRecord('network-scale', '')

/** What lies on the plate, in kilograms. */
export const scaleLoad = phoneRecord('network-scale-load', 1.25)
