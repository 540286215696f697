/*
 * Lists the scales found in the network and lets the person switch their use on and connect one.
 * `useMtArivaScale` does the initialising and searching and holds the devices, while
 * `useConnection` adds the switch and knows which scale is connected or pending. On opening,
 * `start` initialises and then searches; pulling down or the button under an empty list repeats
 * what is needed. A tap on a row goes to `connect`, and the rows draw their state from `address`
 * and `pending`.
 */
import {helpAndScalePictures} from '@tamo/common/assets/helpAndScalePictures'
import {references} from '@tamo/common/assets/references'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {TamoButton} from '@tamo/tamo/button'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect, useState} from 'react'
import {ActivityIndicator, Image, RefreshControl, StyleSheet, Text, View} from 'react-native'
import {type ScaleDevice, useMtArivaScale} from '../../../network-scale'
import {Caption} from '../Caption'
import {Hint} from '../Hint'
import {Item, itemStyles} from '../Item'
import {SettingsPage} from '../SettingsPage'
import {SwitchItem} from '../SwitchItem'
import {useConnection} from './useConnection'

const {networkScale} = references(helpAndScalePictures)

const options = {autoInitialize: true, weightUpdateInterval: 100, autoReconnect: true, reconnectDelay: 3000}

type ScaleRowProps = {device: ScaleDevice; connected: boolean; busy: boolean; onPress: () => void}

function ScaleRow({device, connected, busy, onPress}: ScaleRowProps) {
  const name = (
    <View style={styles.device}>
      <Text numberOfLines={1} style={itemStyles.label}>
        {device.deviceName}
      </Text>
      <Text style={styles.address}>MAC地址: {device.ipAddress}</Text>
    </View>
  )
  // `busy` comes from the page's one `pending` scale, so during an attempt all rows show the
  // spinner, not just the tapped one.
  const state = busy ? (
    <ActivityIndicator accessibilityLabel="连接中" color={TOKEN.primary_10} />
  ) : (
    <Text style={[itemStyles.subLabel, connected && styles.connected]}>{connected ? '已连接' : '未连接'}</Text>
  )
  return <Item boxStyle="miniBox" renderLabel={name} renderRightButton={state} onPress={onPress} />
}

export function BasicScaleExample() {
  const scale = useMtArivaScale(options)
  const {isOn, address, pending, connect, toggle} = useConnection(scale)
  const [refreshing, setRefreshing] = useState(false)
  const [initFailed, setInitFailed] = useState(false)

  // The pull-down spinner ends with either outcome. A failure is only logged here; what the page
  // tells the person depends on `scanStatus`.
  async function search() {
    const {success, error} = await scale.startScan(15)
    setRefreshing(false)
    if (!success) console.log('扫描失败:', error)
  }

  async function start() {
    // A search needs a successful initialisation. After a failure no search follows that would end
    // the pull-down spinner, so it is ended here.
    const {success, error} = await scale.initialize()
    setInitFailed(!success)
    if (success) return search()
    setRefreshing(false)
    console.log('初始化失败:', error)
  }

  // After a failed initialisation a retry has to begin with that step; otherwise a new search is
  // enough.
  const again = initFailed ? start : search
  function refresh() {
    setRefreshing(true)
    again()
  }

  useEffect(() => {
    start()
  }, [])

  // When initialising fails, no search is started whose status could show the trouble, so
  // `initFailed` counts as well.
  const failed = initFailed || scale.scanStatus === 'error'
  // Each status but 'error' and 'completed' counts as searching, even before the first search has
  // begun. Otherwise the page would open with "none found" and a retry button.
  const searching = !failed && scale.scanStatus !== 'completed'
  const whyNone = failed ? '无法搜索电子秤，请检查手机的网络' : '未找到电子秤\n请确认它已开机，并与手机连接同一网络'

  return (
    <SettingsPage
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      footer={<ShadowFooter show={false} shadow={false} />}
    >
      <View style={styles.panel}>
        <Image source={networkScale} style={styles.picture} />
        <Text style={styles.name}>Arival-S电子秤</Text>
        <SwitchItem label="状态" marginTop={4} value={isOn} onValueChange={toggle} />
      </View>
      <Caption title="设备名称">
        {searching && <ActivityIndicator accessibilityLabel="搜索中" size={12} color={TOKEN.grey_45} />}
      </Caption>
      {scale.devices.map(device => (
        <ScaleRow
          key={device.ipAddress}
          device={device}
          connected={device.ipAddress === address}
          busy={Boolean(pending)}
          onPress={() => connect(device)}
        />
      ))}
      {!scale.hasDevices && (
        <Hint tips={searching ? '正在搜索电子秤...' : whyNone}>
          {!searching && (
            <TamoButton size="s" square type="ghost" style={styles.again} onPress={() => again()}>
              重新搜索
            </TamoButton>
          )}
        </Hint>
      )}
    </SettingsPage>
  )
}

const styles = StyleSheet.create({
  panel: {marginTop: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  picture: {alignSelf: 'center', width: 160, height: 110, marginTop: TOKEN.space_4},
  name: {marginTop: TOKEN.space_2, color: TOKEN.grey_10, fontSize: 17, fontWeight: '600', textAlign: 'center'},
  device: {flexShrink: 1},
  address: {color: TOKEN.grey_45, fontSize: 12},
  connected: {color: TOKEN.primary_10},
  again: {marginTop: TOKEN.space_3},
})
