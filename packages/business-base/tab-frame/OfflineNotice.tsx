/*
 * Shows a bar while the phone has no network and nothing otherwise; pressing it opens the network
 * settings. `network.listen` drives the one piece of state, and what it returns serves as the
 * effect's cleanup.
 */
import {network} from '@tamo/phone/network'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useLayoutEffect, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'

const text = '请检查你的网络设置'

export function OfflineNotice() {
  // Starts as unconnected, so the bar stays until the listener has heard true.
  const [connected, setConnected] = useState(false)
  // Before the first frame, so that the notice doesn't flash up on a phone that knows it is connected.
  useLayoutEffect(() => network.listen(setConnected), [])
  if (connected) return null
  return (
    <Pressable role="link" aria-label={text} style={styles.bar} onPress={() => network.openSettings()}>
      <TamoIconfont name="bohui" size={15} color={TOKEN.red_10} />
      <TamoText font_size_4 numberOfLines={1} style={styles.text}>
        {text}
      </TamoText>
      <TamoIconfont name="youjiantou" size={14} color={TOKEN.grey_45} />
    </Pressable>
  )
}

/**
 * `text` takes the free width, which keeps the arrow at the far end.
 */
const styles = StyleSheet.create({
  bar: {
    height: normalize(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_4,
    backgroundColor: '#FFECE8',
  },
  text: {flex: 1, color: TOKEN.grey_10},
})
