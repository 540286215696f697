import {Dimensions, NativeModules} from 'react-native'
import Orientation from 'react-native-orientation-locker'
import {whichPhone} from '../device'
import type {ScreenOrientation} from './types'

const {ScreenRotateManager} = NativeModules

/** The window may be only a part of it. */
const screen = () => Dimensions.get('screen')
const isLandscape = () => screen().width > screen().height
const isPhone = () => Math.min(screen().width, screen().height) < 600

/** At first, an iPad may still be turned by a page that a restart of the scripts has closed. */
let held: 'landscape' | 'portrait' | undefined = 'portrait'

let tell = (_landscape: boolean) => {}

export const orientation: ScreenOrientation = {
  toLandscape() {
    if (whichPhone() === 'ios') ScreenRotateManager?.rotateScreenToDirection('Right')
    else Orientation.lockToLandscapeLeft()
    held = 'landscape'
    tell(true)
  },
  toPortrait() {
    if (isPhone()) {
      if (whichPhone() === 'ios') ScreenRotateManager?.resetScreenDirection()
      else Orientation.lockToPortrait()
      held = 'portrait'
    } else if (held) {
      Orientation.unlockAllOrientations()
      held = undefined
    }
    tell(false)
  },
  listen(listener) {
    let told = isLandscape()
    function hear() {
      const now = isLandscape()
      // Sizes also change without a turn, such as when the status bar goes.
      if (now !== told) listener(now)
      told = now
    }
    const subscription = Dimensions.addEventListener('change', hear)
    return () => subscription.remove()
  },
  follow(follower) {
    tell = follower
    // What is larger is turned by the person who holds it.
    orientation.listen(landscape => isPhone() && follower(landscape))
  },
}

// Unfolded, a phone is as large as a tablet.
let wasPhone = isPhone()
Dimensions.addEventListener('change', () => {
  if (isPhone() === wasPhone) return
  wasPhone = isPhone()
  if (held !== 'landscape') orientation.toPortrait()
})
