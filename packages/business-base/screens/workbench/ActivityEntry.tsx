/*
 * Shows a banner while the server reports a running activity, and nothing otherwise. A tap hands a
 * route and its parameters to the caller's `goTo`. The server's picture comes first; the app's own
 * replaces it when there is no address or loading fails.
 */
import {references} from '@tamo/common/assets/references'
import {workbenchPictures} from '@tamo/common/assets/workbenchPictures'
import {useLoad} from '@tamo/core/requests'
import {getActivityEntrance} from '@tamo/core/requests/endpoints'
import {textIn} from '@tamo/core/utilities'
import {useState} from 'react'
import {Image, StyleSheet, TouchableOpacity, useWindowDimensions} from 'react-native'

const pictures = references(workbenchPictures)

/** The banner of a running activity. */
export function ActivityEntry({goTo}: {goTo(route: string, params: object): void}) {
  const {data} = useLoad(getActivityEntrance)
  const {width} = useWindowDimensions()
  // Keeps the address that failed, not just a flag, so that a different address from a later load
  // is tried again.
  const [broken, setBroken] = useState<string>()
  if (!data?.is_work) return null

  const uri = textIn(data.url)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="活动备货"
      activeOpacity={0.9}
      style={styles.area}
      onPress={() => goTo('RemoteAppErp.StoreReplenishment', {activityEntry: true})}
    >
      <Image
        source={uri && uri !== broken ? {uri} : pictures.spring_festival_banner}
        resizeMethod="resize"
        resizeMode="contain"
        style={{width: '100%', height: (width - 12) * 0.18}}
        onError={() => setBroken(uri)}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({area: {marginTop: 4}})
