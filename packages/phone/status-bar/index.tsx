import {StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {whichPhone} from '../device'
import type {StatusBarControl} from './types'

export type {StatusBarStyle} from './types'

export const statusBar: StatusBarControl = {
  setStyle: style => StatusBar.setBarStyle(style),
  setColor(color) {
    if (whichPhone() === 'android') StatusBar.setBackgroundColor(color)
  },
  setHidden: hidden => StatusBar.setHidden(hidden),
  setTransparent(color = 'transparent') {
    if (whichPhone() !== 'android') return
    StatusBar.setBackgroundColor(color)
    StatusBar.setTranslucent(true)
  },
  paint(barStyle, backgroundColor, more) {
    const entry = StatusBar.pushStackEntry({barStyle, backgroundColor, hidden: false, ...more})
    return () => StatusBar.popStackEntry(entry)
  },
  height: () => StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
}
