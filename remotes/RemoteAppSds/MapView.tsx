/*
 * Draws a map with pins in one of two modes, which the route parameter `disabled` chooses. When it
 * is set, the page shows the `selected` place; otherwise the person picks one of the `nearby`
 * places and confirms it. The choice goes back to the opener through the `onSelect` callback in
 * the parameters, and the page then closes itself. The card below the map describes whichever
 * place counts in that mode.
 */
import {PageWrapper} from '@tamo/common'
import {TamoButton} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import Svg, {Circle, Path} from 'react-native-svg'
import type {RemoteScreenProps} from '../types'
import {Streets} from './Streets'

type Place = {name?: string; address?: string; longitude: number; latitude: number}
type Params = {selected?: Place; disabled?: boolean; onSelect?(place: Place): void}

/**
 * The point in the middle of the map, from which `percent` measures. A place 0.0004 degrees to the
 * east lies at about 50 + 4 = 54% from the left; 0.005 degrees either way reaches the edge. For
 * the top the subtraction is turned round, as latitude grows upwards: 0.0002 to the north gives
 * about 48%.
 */
const centre = {longitude: 113.9544, latitude: 22.5405}
/**
 * These objects are made once, so `place === picked` can compare by identity. Their names are the
 * keys and must differ.
 */
const nearby: Place[] = [
  {name: '科技园地铁口', address: '南山区深南大道9988号', longitude: 113.9548, latitude: 22.5407},
  {name: '科苑花园', address: '南山区科苑路6号', longitude: 113.9523, latitude: 22.543},
  {name: '荔香广场', address: '南山区高新南一道12号', longitude: 113.9569, latitude: 22.5386},
]

/** The map is a hundredth of a degree wide and high. */
const percent = (degrees: number) => `${50 + degrees * 10_000}%` as const

/** Shows a point, or lets the person pick one of the places nearby. */
export default function MapView({route, navigation}: RemoteScreenProps) {
  // The cast checks nothing at run time, which is why the card puts a dash for a missing name,
  // address or coordinate. Without parameters the page is in picking mode.
  const {selected, disabled, onSelect} = (route.params ?? {}) as Params
  const [picked, setPicked] = useState<Place>()
  // A ref, since it changes at once: a second press before the next draw would still find the old
  // value of a state.
  const sent = useRef(false)
  // The pin of a shown place stands in the middle whatever its coordinates; the card gives the
  // real ones.
  const shown = disabled ? selected : picked

  function send() {
    if (!picked || sent.current) return
    // Set before the callback, so that two quick presses neither report the place twice nor go
    // back two screens.
    sent.current = true
    onSelect?.(picked)
    navigation.goBack()
  }

  return (
    <PageWrapper title={disabled ? '查看位置' : '选择位置'} theme="light-content">
      <View style={styles.map}>
        <Streets />
        {disabled ? (
          <View style={[styles.marker, {left: '50%', top: '50%'}]}>
            <Pin chosen />
          </View>
        ) : (
          nearby.map(place => (
            <Pressable
              key={place.name}
              role="radio"
              aria-label={place.name}
              aria-checked={place === picked}
              onPress={() => setPicked(place)}
              style={[
                styles.marker,
                {left: percent(place.longitude - centre.longitude), top: percent(centre.latitude - place.latitude)},
              ]}
            >
              <Pin chosen={place === picked} />
              <Text style={styles.caption}>{place.name}</Text>
            </Pressable>
          ))
        )}
      </View>
      <View style={styles.card}>
        <Text style={styles.name}>{shown ? String(shown.name || '-') : '请在地图上选择位置'}</Text>
        <Text style={styles.detail}>{String(shown?.address || '-')}</Text>
        <Text style={styles.detail}>{shown ? `${shown.longitude ?? '-'}, ${shown.latitude ?? '-'}` : '-'}</Text>
        {disabled ? null : (
          <TamoButton type="primary" size="xl" disabled={!picked} style={styles.send} onPress={send}>
            确定
          </TamoButton>
        )}
      </View>
    </PageWrapper>
  )
}

/**
 * The tip of the drop is at 14, 36, the middle of the lower edge; the margins of `marker` count on
 * that.
 */
const Pin = ({chosen}: {chosen: boolean}) => (
  <Svg width={28} height={36} viewBox="0 0 28 36">
    <Path d="M14 36C5 25 1 20 1 13a13 13 0 0 1 26 0c0 7-4 12-13 23Z" fill={chosen ? '#F53F3F' : '#1A6AFF'} />
    <Circle cx={14} cy={13} r={5} fill="#fff" />
  </Svg>
)

/**
 * The left margin of `marker` is half its width of 96 and the top margin the pin's height of 36,
 * so the tip and not the corner lands on the point. Changing the size of the pin means changing
 * these too.
 */
const styles = StyleSheet.create({
  map: {flex: 1, overflow: 'hidden'},
  marker: {position: 'absolute', width: 96, marginLeft: -48, marginTop: -36, alignItems: 'center'},
  caption: {marginTop: 2, fontSize: 12, fontWeight: '500', color: '#1D2129'},
  card: {padding: 16, gap: 4, backgroundColor: '#fff'},
  name: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: '#1D2129'},
  detail: {fontSize: 13, lineHeight: 18, color: '#86909C'},
  send: {marginTop: 12},
})
