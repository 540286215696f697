/*
 * Draws the map choices for a point from two pieces of state: whether the card shows and what it
 * describes. Both can be set by the properties or through the ref, where openMap replaces the
 * point and then shows the card. Without a point nothing is drawn, even when open.
 */
import {useFollow, useHeld} from '@tamo/tamo/held'
import {type Ref, useImperativeHandle} from 'react'
import {StyleSheet, View} from 'react-native'
import {TamoMapSelect} from '../TamoMapSelect'
import type {Place} from '../TamoMapSelect/maps'
import {useShown} from '../TamoPreview/useShown'

type MapPoint = {point?: Place['distance'] | null; name?: string | null; address?: string | null}

export type TamoOpenMapHandle = {open(): void; close(): void; openMap(data: MapPoint): void}

type TamoOpenMapProps = MapPoint & {
  open?: boolean
  /** Never called. */
  onClose?: () => void
  ref?: Ref<TamoOpenMapHandle>
}

/** The card of one point, over the foot of its parent, until a map app has been chosen. */
export function TamoOpenMap({open, ref, ...given}: TamoOpenMapProps) {
  const {shown, handle} = useShown(open)
  const [{point, name, address}, setContent] = useHeld<MapPoint>(given)
  // Comparing the JSON text means that a parent which renders again with a new but equal point
  // object doesn't undo what openMap set.
  useFollow(JSON.stringify([given.point, given.name, given.address]), () => setContent(given))

  useImperativeHandle(ref, () => ({
    ...handle,
    openMap(data) {
      setContent(data)
      handle.open()
    },
  }))

  if (!shown || !point) return null
  return (
    <View style={styles.card}>
      <TamoMapSelect distance={point} pointLocation={name || '-'} location={address || '-'} onSelect={handle.close} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {position: 'absolute', left: 12, right: 12, bottom: 12, borderRadius: 20, boxShadow: '0 2px 16px #00000026'},
})
