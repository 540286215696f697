import {landscape} from './landscape.web'
import type {ScreenOrientation} from './types'

export const orientation: ScreenOrientation = {
  toLandscape: () => landscape.set(true),
  toPortrait: () => landscape.set(false),
  listen(listener) {
    listener(landscape.get())
    return landscape.listen(listener)
  },
}
