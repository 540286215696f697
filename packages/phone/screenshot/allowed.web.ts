import {phoneRecord} from '../simulator/index.web'

/** The simulator shows it, and allows screenshots whenever the app starts. */
export const screenshotsAllowed = phoneRecord('screenshots', true)
