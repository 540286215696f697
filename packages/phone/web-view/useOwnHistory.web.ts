import {useEffect} from 'react'

/** A page may go back by several steps at once. */
const DEPTH = 5

const missing = () => DEPTH - (history.state?.beforeFrames ?? 0)

/**
 * Frames share the history of the app, and a page's `history.back()` would leave it where a phone's does nothing. So
 * entries of the app's own lie before theirs, and it returns from each.
 */
export function useOwnHistory() {
  useEffect(() => {
    for (let left = missing(); left > 0; left--) history.pushState({beforeFrames: DEPTH - left + 1}, '')
    function comeBack(event: PopStateEvent) {
      if (!missing()) return
      // Another page beneath would go the same way once more.
      event.stopImmediatePropagation()
      history.go(missing())
    }
    addEventListener('popstate', comeBack)
    return () => removeEventListener('popstate', comeBack)
  }, [])
}
