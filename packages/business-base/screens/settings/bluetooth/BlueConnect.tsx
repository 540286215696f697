/*
 * Looks for printers in two ways at once: a Bluetooth LE scan run by useDeviceSearch and, once the
 * permission is granted, a classic discovery. Both gather into `heard`, from which printerGroups
 * makes the lists when either of them ends. A tapped device goes to useBlueHook, which connects
 * it, and the page is covered while a search or a connection is under way.
 */
import {type BluetoothDevice, bluetooth} from '@tamo/phone/bluetooth'
import {showToast} from '@tamo/theme/floating'
import {useEffect, useRef, useState} from 'react'
import {blueSetting} from '../../../printing/blueSetting'
import {useBlueHook} from '../../../printing/useBlueHook'
import {DeviceList} from './DeviceList'
import {DevicePage} from './DevicePage'
import {type DeviceGroup, type FoundDevice, printerGroups} from './devices'
import {useDeviceSearch} from './useDeviceSearch'

const searchTime = 5000

/** Searches for label printers and connects the one that is tapped. */
export function BlueConnect() {
  const printer = useBlueHook()
  const connectItem = blueSetting(state => state.connectItem)
  const search = useDeviceSearch(searchTime)
  const [groups, setGroups] = useState<DeviceGroup[]>([])
  // A ref that callbacks of any render can write to; only setGroups brings its contents to the
  // screen. `standard` is not emptied between searches, so a repeated search adds to it, while
  // `classic` is replaced by each discovery that succeeds.
  const heard = useRef({standard: [] as FoundDevice[], classic: [] as BluetoothDevice[], discovering: false}).current
  const busy = search.busy || printer.loading

  function endDiscovery() {
    if (heard.discovering) bluetooth.cancelDiscovery().catch(error => console.warn('Ending discovery failed:', error))
  }

  // If the page closes while the permission is still being asked for, `open` keeps the saved
  // printer from being connected behind another page.
  useEffect(() => {
    let open = true
    search
      .ask()
      .then(() => (open ? printer.getConnectItem() : undefined))
      .catch(error => console.warn('Reconnecting the printer failed:', error))
    return () => {
      open = false
      endDiscovery()
    }
  }, [])

  async function discover() {
    heard.discovering = true
    try {
      heard.classic = await bluetooth.discover()
      // Drawn here as well as in onEnd, because the discovery may answer after the scan has ended.
      setGroups(printerGroups(heard.standard, heard.classic))
    } catch (error) {
      console.warn('Discovery failed:', error)
    }
    heard.discovering = false
    search.setBusy(false)
  }

  const scanBlueDevice = () =>
    search.start({
      // From Android 12 on, a discovery without the permission ends the app.
      onStart: granted => granted && discover(),
      onDevice(device) {
        // Id and name must both match to count as a repeat: two devices called HC-08 with
        // different ids are both kept.
        if (!heard.standard.some(({id, name}) => id === device.id && name === device.name)) heard.standard.push(device)
      },
      onError: () => showToast('扫描失败'),
      onEnd() {
        endDiscovery()
        const titled = printerGroups(heard.standard, heard.classic)
        // Titles are of use only when there are two groups. A classic printer is listed only by
        // comparison with an LE name, so a single group is the LE one and is shown without a
        // title.
        setGroups(titled.length > 1 ? titled : [{devices: [...heard.standard]}])
      },
    })

  // The old connection is closed before the new one is opened, except with print type 2. A failed
  // closing is only logged, and the new printer is tried all the same. The type is taken with
  // getState, since the render's copy may be older.
  async function connect(device: FoundDevice) {
    printer.setLoading(true)
    printer.getPrintType()
    printer.getPrintPaperSpecification()
    if (blueSetting.getState().printType !== 2)
      await printer.closePrint().catch(error => console.warn('Closing the printer failed:', error))
    printer.connectPrint(device)
  }

  return (
    <DevicePage title="打印机设置" busy={busy}>
      <DeviceList
        chosen={connectItem}
        groups={groups}
        state={search.state}
        busy={busy}
        onSearch={scanBlueDevice}
        onChoose={connect}
      />
    </DevicePage>
  )
}
