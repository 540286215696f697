import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {create} from 'zustand'
import {permissions} from '../permissions'
import {looksOn} from './looks'

const useLook = create(() => ({color: 'transparent', hidden: false}))

export const looks = looksOn({get: useLook.getState, set: useLook.setState})

/** From Android 15 on the app always lies behind the bar, which has no colour of its own. */
const liesBehind = () => permissions.apiLevel() >= 35

/** The bar's colour, over the app. */
export function StatusBarGround() {
  const {color, hidden} = useLook()
  const {top} = useSafeAreaInsets()
  if (!liesBehind() || hidden) return null
  return <View style={[styles.ground, {height: top, backgroundColor: color}]} pointerEvents="none" />
}

/** Keeps what follows it clear of a coloured bar. It takes up no room where something else does so already. */
export function StatusBarRoom() {
  const {top} = useSafeAreaInsets()
  const view = useRef<View>(null)
  const [place, setPlace] = useState(top)
  if (!liesBehind()) return null
  const measure = () => view.current?.measureInWindow((_left, y) => setPlace(y))
  return <View ref={view} onLayout={measure} style={{height: Math.max(0, top - place)}} />
}

const styles = StyleSheet.create({ground: {position: 'absolute', top: 0, right: 0, left: 0}})
