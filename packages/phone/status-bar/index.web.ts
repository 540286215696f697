import {offerKnob} from '../simulator/index.web'
import type {StatusBarControl, StatusBarStyle} from './types'

export type {StatusBarStyle} from './types'

let style: StatusBarStyle = 'dark-content'
let painted: {style: StatusBarStyle}[] = []
offerKnob('statusBar', () => painted.at(-1)?.style ?? style)

/** The page has no bar of its own; it only remembers how one would look. */
export const statusBar: StatusBarControl = {
  setStyle(next) {
    style = next
  },
  setTransparent() {},
  paint(next) {
    const entry = {style: next}
    painted.push(entry)
    return () => {
      painted = painted.filter(other => other !== entry)
    }
  },
  height: () => 0,
}
