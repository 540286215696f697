import {offerKnob} from '../simulator/index.web'
import type {StatusBarControl, StatusBarStyle} from './types'

export type {StatusBarStyle} from './types'

let style: StatusBarStyle = 'dark-content'
offerKnob('statusBar', () => style)

/** The page has no bar of its own; it only remembers how one would look. */
export const statusBar: StatusBarControl = {
  setStyle(next) {
    style = next
  },
  setTransparent() {},
  height: () => 0,
}
