import {phoneRecord} from '../simulator/index.web'

/** Handheld scanners and tablets have no dialler. */
export const hasDialler = phoneRecord('dialler', true)
