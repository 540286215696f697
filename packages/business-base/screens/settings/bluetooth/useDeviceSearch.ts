import {appState} from '@tamo/phone/app-state'
import {bluetooth} from '@tamo/phone/bluetooth'
import {isLocationOff, type ScanError} from '@tamo/phone/bluetooth/types'
import {useCallback, useEffect, useRef, useState} from 'react'
import devicePermissions from '../../../device-permissions'
import {type FoundDevice, isListable} from './devices'
import {getPermission} from './getPermission'

/** How the last search stands: "over" is one that met no trouble. */
export type SearchState = 'none' | 'running' | 'over' | 'noPermission' | 'poweredOff' | 'locationOff' | 'failed'

type Listeners = {
  /** After the permission step, with its answer. */
  onStart?(granted: boolean): void
  /** For every advertisement of a device with name and address. */
  onDevice(device: FoundDevice): void
  onError?(): void
  /** When the time is up, after an error too, or the app is left. */
  onEnd(): void
}

async function stateAfter(failure?: ScanError): Promise<SearchState> {
  try {
    if (!(await devicePermissions.checkBluetoothPermission())) return 'noPermission'
    if (await bluetooth.isPoweredOff()) return 'poweredOff'
    if (!failure) return 'over'
    return isLocationOff(failure) ? 'locationOff' : 'failed'
  } catch {
    return 'failed'
  }
}

/** Searches for Bluetooth LE devices for `time` ms. A new search, `stop` and leaving the page or the app end it. */
export function useDeviceSearch(time: number) {
  const [state, setState] = useState<SearchState>('none')
  const [busy, setBusy] = useState(false)
  const own = useRef({round: 0, asking: undefined as Promise<boolean> | undefined, end() {}}).current

  const stop = useCallback(() => {
    own.round++
    own.end()
    own.end = () => {}
    setBusy(false)
    setState('none')
  }, [own])
  useEffect(() => stop, [stop])

  /** The permission step; one that is under way is joined, so that nothing is asked twice. */
  function ask() {
    own.asking ??= getPermission().finally(() => {
      own.asking = undefined
    })
    return own.asking
  }

  async function start({onStart, onDevice, onError, onEnd}: Listeners) {
    stop()
    const {round} = own
    const granted = await ask()
    if (round !== own.round) return
    setBusy(true)
    setState('running')

    let failure: ScanError | undefined
    async function conclude() {
      setBusy(false)
      const state = await stateAfter(failure)
      if (round === own.round) setState(state)
    }
    onStart?.(granted)
    const stopScan = bluetooth.scan((error, device) => {
      if (isListable(device) && !error) onDevice(device)
      if (!error || failure) return
      failure = error
      conclude()
      onError?.()
    })
    const timer = setTimeout(() => {
      own.end()
      onEnd()
      if (!failure) conclude()
    }, time)
    // The timer stands still in the background: the phone would go on searching in the pocket.
    const unlisten = appState.listen(state => {
      if (state !== 'background') return
      stop()
      onEnd()
    })
    own.end = () => {
      clearTimeout(timer)
      unlisten()
      stopScan()
    }
  }

  return {state, busy, setBusy, ask, start, stop}
}
