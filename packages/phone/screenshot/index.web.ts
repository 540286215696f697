/*
 * Writes the switch to the `screenshotsAllowed` record, whose listeners hear of it at once.
 */
import {screenshotsAllowed} from './allowed.web'
import type {ScreenshotSwitch} from './types'

export const screenshotSwitch: ScreenshotSwitch = {
  setScreenShotShouldEnable: async enable => screenshotsAllowed.set(enable),
}
