/*
 * Exports an empty map of screens, checked against Screens without taking on its wider type.
 */
import type {Screens} from './types'

export default {} satisfies Screens
