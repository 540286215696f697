/*
 * Shows the gap for pulling to refresh and decides when a pull counts. `followPull` reports the
 * distance pulled on the parent element; the callbacks turn it into `pulled`, which gives the
 * height until `refreshing` takes over.
 */
import {useEffect, useRef, useState} from 'react'
import type {RefreshControlProps} from 'react-native'
import {ActivityIndicator, Text, View} from 'react-native-web'
import {followPull} from './pull'

/** From this height on a release refreshes; it is also what stays open meanwhile. */
const open = 56

/** Stands as the first child of what scrolls, and opens a gap there when that is pulled down beyond its top. */
export function RefreshControl(props: RefreshControlProps) {
  const {refreshing, enabled = true, title, titleColor, tintColor, colors, progressViewOffset = 0} = props
  // Holds the latest properties, as the effect runs anew only when `enabled` changes and would
  // otherwise keep calling an old `onRefresh`.
  const current = useRef(props)
  current.current = props
  const gap = useRef<HTMLElement>(null)
  const [pulled, setPulled] = useState(0)

  useEffect(() => {
    const list = gap.current?.parentElement
    if (!list || !enabled) return
    return followPull(list, {
      onPull: distance => {
        // The gap follows at half the distance, up to 84: a pull of 60 opens 30, one of 200 opens
        // 84.
        if (!current.current.refreshing) setPulled(Math.min(distance / 2, open * 1.5))
      },
      onRelease: distance => {
        setPulled(0)
        // A pull of 112 is the least that refreshes (112 / 2 = 56). The gap then stays open only
        // if the owner sets `refreshing`.
        if (distance / 2 >= open && !current.current.refreshing) current.current.onRefresh?.()
      },
    })
  }, [enabled])

  // `progressViewOffset` is added only to a height above 0, so a closed gap takes no room.
  const height = refreshing ? open : pulled
  const color = tintColor ?? (Array.isArray(colors) ? colors[0] : undefined) ?? '#86909C'
  return (
    <View
      ref={gap}
      aria-hidden={!refreshing}
      style={{
        height: height && height + progressViewOffset,
        flexShrink: 0,
        overflow: 'hidden',
        alignItems: 'center',
        justifyContent: 'flex-end',
        transitionProperty: 'height',
        transitionDuration: pulled ? '0ms' : '200ms',
      }}
    >
      <View style={{height: open, alignItems: 'center', justifyContent: 'center', opacity: Math.min(height / open, 1)}}>
        <ActivityIndicator
          aria-label={refreshing ? '加载中' : undefined}
          color={color}
          animating={refreshing || pulled >= open}
          hidesWhenStopped={false}
        />
        {title ? <Text style={{marginTop: 4, fontSize: 12, color: titleColor ?? color}}>{title}</Text> : null}
      </View>
    </View>
  )
}
