/*
 * Both ways of listening hear the same record, which the two turns set.
 */
import {landscape} from './landscape.web'
import type {ScreenOrientation} from './types'

export const orientation: ScreenOrientation = {
  toLandscape: () => landscape.set(true),
  toPortrait: () => landscape.set(false),
  listen: landscape.listen,
  follow: landscape.listen,
}
