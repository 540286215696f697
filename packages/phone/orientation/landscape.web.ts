import {phoneRecord} from '../simulator/index.web'

/** The simulator turns its phone by this, and sets it upright whenever the app starts. */
export const landscape = phoneRecord('landscape', false)
