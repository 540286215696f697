import {jsonStorage} from '@tamo/core/storage'
import {useEffect, useRef, useState} from 'react'
import {SwitchItem} from '../SwitchItem'
import {DeviceList} from './DeviceList'
import {DevicePage} from './DevicePage'
import type {FoundDevice} from './devices'
import type {DeviceStore} from './stores'
import {useDeviceSearch} from './useDeviceSearch'

type SwitchedDevicePageProps = {
  title: string
  useStore: DeviceStore
  textOf?: (device: FoundDevice) => string
  connect: (device: FoundDevice) => void
  disconnect: (device: Partial<FoundDevice>) => unknown
  /** Asked before the switch moves and before a device is connected. */
  mayUse?: () => Promise<boolean>
  onUse?: (inUse: boolean) => unknown
  /** Asked where the page opens with its switch off: the other page's switch lets go only of its own device. */
  isInUse?: () => Promise<boolean>
  /** The search that the page begins by itself has started. */
  onOpeningSearch?: () => void
}

const searchTime = 10_000

/** The scale's page and the scanner's share the stored switch. */
const switchKey = 'isScan'

/** Switches one kind of Bluetooth device on, searches for it, and hands the choice to its native module. */
export function SwitchedDevicePage({title, useStore, textOf, ...kind}: SwitchedDevicePageProps) {
  const {isScan, setIsScan, scanItem, setScanItem} = useStore()
  const search = useDeviceSearch(searchTime)
  const [devices, setDevices] = useState<FoundDevice[]>([])
  const switching = useRef(false)

  function find(onStart?: () => void) {
    const found: FoundDevice[] = []
    search.start({
      onStart,
      onDevice: device => found.some(({name}) => name === device.name) || found.push(device),
      onEnd: () => found.length && setDevices(found),
    })
  }

  useEffect(() => {
    let open = true
    jsonStorage
      .getItem(switchKey)
      .catch(error => console.warn('Reading the Bluetooth switch failed:', error))
      .then(on => {
        if (!open) return
        setIsScan(Boolean(on))
        if (on) return find(kind.onOpeningSearch)
        search.ask()
        return endUse()
      })
    return () => {
      open = false
    }
  }, [])

  async function disconnect() {
    await kind.disconnect(scanItem)
    setScanItem({})
  }

  async function endUse() {
    switching.current = true
    try {
      if (!(await kind.isInUse?.())) return
      await disconnect()
      await kind.onUse?.(false)
    } catch (error) {
      console.warn('Disconnecting the device failed:', error)
    } finally {
      switching.current = false
    }
  }

  async function toggle() {
    if (switching.current) return
    switching.current = true
    try {
      if (kind.mayUse && !(await kind.mayUse())) return
      if (isScan) {
        search.stop()
        await disconnect()
      }
      setIsScan(!isScan)
      await Promise.all([jsonStorage.setItem(switchKey, !isScan), kind.onUse?.(!isScan)])
    } catch (error) {
      console.warn('Switching Bluetooth failed:', error)
    } finally {
      switching.current = false
    }
  }

  // The other page may have moved the switch, past this kind's rules.
  async function choose(device: FoundDevice) {
    try {
      if (kind.mayUse && !(await kind.mayUse())) return
      kind.connect(device)
      setScanItem(device)
      await kind.onUse?.(true)
    } catch (error) {
      console.warn('Connecting the device failed:', error)
    }
  }

  return (
    <DevicePage title={title} busy={search.busy}>
      <SwitchItem label={isScan ? '断开蓝牙连接' : '打开蓝牙连接'} value={isScan} onValueChange={toggle} />
      {isScan ? (
        <DeviceList
          chosen={scanItem}
          groups={[{devices}]}
          state={search.state}
          busy={search.busy}
          textOf={textOf}
          onSearch={find}
          onChoose={choose}
        />
      ) : null}
    </DevicePage>
  )
}
