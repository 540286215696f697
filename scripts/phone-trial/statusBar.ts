import type {StatusBar} from 'react-native'
import {sees} from './edgeToEdge'
import type {RoomOf} from './rooms'

/** An iPhone's obeys only the screens, also when an application turns to React Native. Here, a web page colours it. */
export async function tryStatusBar(roomOf: RoomOf) {
  await sees({statusBarStyle: 'light', statusBarHidden: false})
  const native = await roomOf<{StatusBar: typeof StatusBar}>('react-native')
  native.StatusBar.setHidden(true)
  await sees({statusBarStyle: 'light', statusBarHidden: true})
  native.StatusBar.setHidden(false)
}
