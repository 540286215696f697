/*
 * Forwards the switch to the native module; in a build without one the call resolves and changes
 * nothing.
 */
import {NativeModules} from 'react-native'
import type {ScreenshotSwitch} from './types'

export const screenshotSwitch: ScreenshotSwitch = {
  setScreenShotShouldEnable: async enable => NativeModules.ScreenShotModule?.setScreenShotShouldEnable(enable),
}
