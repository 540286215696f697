/*
 * Lists the pages for hardware, each row opening its route when pressed. Rows marked `androidOnly`
 * are left out on other phones, so that iOS shows the first two of the four.
 */
import {useOpenRoute} from '@tamo/core/navigation'
import {whichPhone} from '@tamo/phone/device'
import {Item} from './Item'
import {SettingsPage} from './SettingsPage'

const rows = [
  {label: '标签打印机', route: 'LabelPrintPage'},
  {label: '扫描设备', route: 'ScanPage'},
  {label: '蓝牙称设备', route: 'BluetoothSaid', androidOnly: true},
  {label: 'Ariva-S电子秤', route: 'ArivaSaid', androidOnly: true},
]

export function HardwareSetting() {
  const open = useOpenRoute()
  return (
    <SettingsPage title="硬件设置">
      {rows
        .filter(({androidOnly}) => !androidOnly || whichPhone() === 'android')
        .map(({label, route}) => (
          <Item key={route} boxStyle="miniBox" label={label} onPress={() => open(route)} />
        ))}
    </SettingsPage>
  )
}
