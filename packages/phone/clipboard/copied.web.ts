import {phoneRecord} from '../simulator/index.web'

/** The simulator reads it by itself: the app fetches the clipboard's script only when it needs it. */
export const copied = phoneRecord('clipboard', '')
