/*
 * Shows the chosen device with the search button, then either the found devices or a hint why
 * there are none. It keeps no state: the search state picks the hint, and taps go back to the page
 * through onSearch and onChoose. The printer, scale and scanner pages share it.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {CheckMark} from '@tamo/common/components/CheckBox'
import type {BluetoothDevice} from '@tamo/phone/bluetooth'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {Fragment} from 'react'
import {StyleSheet, Text, TouchableOpacity} from 'react-native'
import {Caption} from '../Caption'
import {Hint} from '../Hint'
import {Item} from '../Item'
import type {DeviceGroup, FoundDevice} from './devices'
import {NoBluetoothPicture} from './NoBluetoothPicture'
import type {SearchState} from './useDeviceSearch'

/**
 * `chosen` may be empty, as it is after a disconnect; the row then says that nothing is chosen. A
 * group without a title gets no caption, and without `textOf` a device is shown by its name.
 */
type DeviceListProps = {
  chosen: BluetoothDevice
  groups: DeviceGroup[]
  state: SearchState
  busy: boolean
  textOf?: (device: FoundDevice) => string
  onSearch: () => void
  onChoose: (device: FoundDevice) => void
}

/**
 * Reasons that kept a search from running or finishing. They are shown even above devices from an
 * earlier search, together with the picture.
 */
const troubles: Partial<Record<SearchState, string>> = {
  noPermission: '未获得蓝牙权限，请允许后重新搜索',
  poweredOff: '蓝牙未开启，请开启后重新搜索',
  locationOff: '定位服务未开启，请开启后重新搜索',
  failed: '搜索没有完成，请重新搜索',
}

/**
 * Shown only while no group has a device. A state in neither table gives no hint at all.
 */
const withoutDevices: Partial<Record<SearchState, string>> = {
  none: '打开设备电源，点击“搜索”查找',
  over: '未发现设备，请确认设备已开机并在附近',
}

/** The chosen device, and those that the search has found or why there are none. */
export function DeviceList({chosen, groups, state, busy, textOf, onSearch, onChoose}: DeviceListProps) {
  const trouble = troubles[state]
  // A trouble wins over the list. With 'over' and `[{devices: []}]` no group has a device, so the
  // "nothing found" text appears; with one device in it the hint is undefined. With 'poweredOff'
  // the text appears in both cases.
  const hint = trouble ?? (groups.some(group => group.devices.length) ? undefined : withoutDevices[state])
  return (
    <>
      <Caption title="我的设备" />
      <Item
        boxStyle="miniBox"
        label={chosen.name || '未选择'}
        renderRightButton={
          <TouchableOpacity accessibilityRole="button" style={styles.search} onPress={() => onSearch()}>
            <Text style={styles.searchText}>搜索</Text>
          </TouchableOpacity>
        }
      />
      <Caption title="可用蓝牙设备">{busy ? <IconFont name="iconLoading" size={12} /> : null}</Caption>
      {hint ? <Hint tips={hint} source={trouble ? <NoBluetoothPicture /> : undefined} /> : null}
      {groups.map(({title, devices}) => (
        <Fragment key={title ?? ''}>
          {title ? <Caption title={title} /> : null}
          {devices.map(device => (
            <Item
              key={`${device.name} ${device.id}`}
              boxStyle="miniBox"
              accessibilityRole="checkbox"
              aria-checked={device.id === chosen.id}
              label={textOf?.(device) ?? device.name}
              renderRightButton={<CheckMark checked={device.id === chosen.id} size={18} />}
              onPress={() => onChoose(device)}
            />
          ))}
        </Fragment>
      ))}
    </>
  )
}

/**
 * The negative margin takes back the row's padding and the same padding inside puts the text where
 * it was, so only the touch area grows.
 */
const styles = StyleSheet.create({
  // As high as its row, and up to the row's edge.
  search: {height: 48, justifyContent: 'center', marginRight: -TOKEN.space_3, paddingHorizontal: TOKEN.space_3},
  searchText: {color: colors.primary, fontSize: 15},
})
