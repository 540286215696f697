/*
 * Draws a bar with a centred title between two sides, and paints the status bar when it mounts.
 * The sides take one part each and the title three, so the title stays in the middle even when a
 * side is empty.
 */
import {statusBar} from '@tamo/phone/status-bar'
import {coverWords} from '@tamo/tamo/text'
import {colors, normalize} from '@tamo/theme/constants'
import {type ReactNode, useEffect} from 'react'
import {type ColorValue, StyleSheet, Text, View} from 'react-native'
import {XText} from '../XText'

type XAppBarProps = {title?: string | null; left?: ReactNode; right?: ReactNode; bg?: ColorValue}

export function XAppBar({title = '页面名称', left, right, bg = colors.primary}: XAppBarProps) {
  // The empty list keeps this to mounting: a later `bg` changes the bar, not the status bar.
  useEffect(() => statusBar.paint({style: 'light-content', color: colors.blue, hidden: false}), [])
  return (
    <View style={[styles.bar, {backgroundColor: bg}]}>
      <View style={styles.side}>{coverWords(left, <XText white />)}</View>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.side}>{coverWords(right, <XText white />)}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around'},
  side: {flex: 1},
  title: {flex: 3, color: colors.white, fontSize: normalize(18), textAlign: 'center'},
})
