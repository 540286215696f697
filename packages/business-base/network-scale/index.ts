import {onScaleEvent} from '@tamo/phone/network-scale'
import {useEffect, useState} from 'react'
import {ErrorCodes} from './ErrorCodes'
import {operationsOn} from './operations'
import {initialState, type ScaleState, withReport} from './state'

export type {ScaleDevice} from './state'

/** Only `autoInitialize` counts: the hook neither reads by the clock nor reconnects. */
type Options = {
  autoInitialize?: boolean
  weightUpdateInterval?: number
  autoReconnect?: boolean
  reconnectDelay?: number
}

/** The network scale as one screen sees it. The connection belongs to the whole app and outlives the screen. */
export function useMtArivaScale({autoInitialize = true}: Options = {}) {
  const [state, setState] = useState(initialState)
  const set = (part: Partial<ScaleState>) => setState(last => ({...last, ...part}))
  const [operations] = useState(() => operationsOn(set))

  useEffect(() => {
    const subscriptions = [
      onScaleEvent('onScaleConnectionChanged', event => {
        const isConnected = event?.status === 1
        set({isConnected, connectionStatus: isConnected ? 'connected' : 'disconnected', error: undefined})
      }),
      onScaleEvent('onWeightUpdate', weightData => set({weightData})),
      onScaleEvent('onScaleScanStatus', event => {
        const isScanning = event?.status === 'started'
        set({isScanning, scanStatus: isScanning ? 'scanning' : 'completed'})
      }),
      onScaleEvent('onScaleScanResult', report => setState(last => withReport(last, report))),
      onScaleEvent('ERRORLOG', record => console.log('MtArivaScale:', record)),
    ]
    if (autoInitialize) operations.initialize()
    return () => {
      for (const end of subscriptions) end()
    }
  }, [])

  return {
    ...state,
    ...operations,
    hasDevices: state.devices.length > 0,
    isReady: state.isConnected && state.isInitialized,
    ErrorCodes,
  }
}

// Remote applications find the hook here.
globalThis.useMtArivaScale = useMtArivaScale
