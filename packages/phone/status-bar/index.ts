/*
 * Controls the bar through React Native's `StatusBar`. `paint` pushes an entry on its stack and
 * returns the operation that removes that very entry, so looks may end in another order than they
 * began.
 */
import {StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {whichPhone} from '../device'
import type {StatusBarControl} from './types'

export type {StatusBarStyle} from './types'

export const statusBar: StatusBarControl = {
  setStyle: style => StatusBar.setBarStyle(style),
  setTransparent() {
    if (whichPhone() !== 'android') return
    StatusBar.setBackgroundColor('transparent')
    StatusBar.setTranslucent(true)
  },
  paint(barStyle, backgroundColor, more) {
    const entry = StatusBar.pushStackEntry({barStyle, backgroundColor, hidden: false, ...more})
    return () => StatusBar.popStackEntry(entry)
  },
  // `currentHeight` exists on Android only; an iPhone gets the top inset measured at the start.
  height: () => StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
}
