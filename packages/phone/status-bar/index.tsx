import {StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {whichPhone} from '../device'
import {looks} from './behind'
import type {StatusBarControl} from './types'

export {StatusBarGround, StatusBarRoom} from './behind'
export type {StatusBarLook, StatusBarStyle} from './types'

export const statusBar: StatusBarControl = {
  setStyle: style => StatusBar.setBarStyle(style),
  setColor(color) {
    if (whichPhone() !== 'android') return
    StatusBar.setBackgroundColor(color)
    looks.set({color})
  },
  setHidden(hidden) {
    StatusBar.setHidden(hidden)
    looks.set({hidden})
  },
  setTransparent(color = 'transparent') {
    if (whichPhone() !== 'android') return
    StatusBar.setBackgroundColor(color)
    StatusBar.setTranslucent(true)
    looks.set({color})
  },
  paint({style, color, translucent, hidden}) {
    const entry = StatusBar.pushStackEntry({
      barStyle: style,
      backgroundColor: color,
      translucent,
      hidden,
      animated: true,
    })
    const unpaint = looks.paint({...(color !== undefined && {color}), ...(hidden !== undefined && {hidden})})
    return () => {
      StatusBar.popStackEntry(entry)
      unpaint()
    }
  },
  height: () => StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
}
