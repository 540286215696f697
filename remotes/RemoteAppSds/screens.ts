/*
 * Names the only screen of this remote, imported when it is asked for.
 */
import type {Screens} from '../types'

export default {
  MapView: () => import('./MapView'),
} satisfies Screens
