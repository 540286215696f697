/*
 * Sends the bar's colour and visibility to two places: React Native's `StatusBar`, and `looks`,
 * from which `StatusBarGround` draws where the app lies behind the bar. What `paint` returns must
 * undo both, or the two would show different looks.
 */
import {StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {whichPhone} from '../device'
import {looks} from './behind'
import type {StatusBarControl} from './types'

export {StatusBarGround, StatusBarRoom} from './behind'
export {useBarOfScreens} from './screens'
export type {StatusBarLook, StatusBarStyle} from './types'

export const statusBar: StatusBarControl = {
  setStyle: style => StatusBar.setBarStyle(style),
  setTransparent() {
    if (whichPhone() !== 'android') return
    StatusBar.setBackgroundColor('transparent')
    StatusBar.setTranslucent(true)
    looks.set({color: 'transparent'})
  },
  paint({style, translucent, ...ground}) {
    const {color, hidden} = ground
    const entry = StatusBar.pushStackEntry({
      barStyle: style,
      backgroundColor: color,
      translucent,
      hidden,
      animated: true,
    })
    // For {style: 'light-content'} `ground` is empty and the colour below stays. Passing `color:
    // undefined` instead would override it when `looksOn` spreads the parts.
    const unpaint = looks.paint(ground)
    return () => {
      StatusBar.popStackEntry(entry)
      unpaint()
    }
  },
  height: () => StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
}
