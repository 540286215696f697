import {NativeModules} from 'react-native'
import Orientation from 'react-native-orientation-locker'
import {whichPhone} from '../device'
import type {ScreenOrientation} from './types'

const {ScreenRotateManager} = NativeModules

export const orientation: ScreenOrientation = {
  toLandscape() {
    if (whichPhone() === 'ios') ScreenRotateManager?.rotateScreenToDirection('Right')
    else Orientation.lockToLandscapeLeft()
  },
  toPortrait() {
    if (whichPhone() === 'ios') ScreenRotateManager?.resetScreenDirection()
    else Orientation.lockToPortrait()
  },
  listen(listener) {
    const hear = (now: string) => listener(now !== 'PORTRAIT')
    Orientation.addOrientationListener(hear)
    return () => Orientation.removeOrientationListener(hear)
  },
}
