import {type ReactNode, useRef} from 'react'
import {useStore} from 'zustand'
import {isPinned} from './windowOrder'
import {windowStore} from './windowTurns'

/**
 * Leaves the pages as they are while the system's camera, or another window of its own, lies over a sheet of theirs. The
 * sheet of a page that went before would stay for good, unseen, and take every touch.
 */
export function PagesUnderCamera({children}: {children: ReactNode}) {
  const isHeld = useStore(windowStore, ({windows}) => isPinned(windows))
  const drawn = useRef(children)
  if (!isHeld) drawn.current = children
  return drawn.current
}
