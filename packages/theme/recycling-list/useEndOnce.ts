import {useRef} from 'react'

/**
 * The recycling list tells its end anew for every copy of the rows; an owner would skip pages, or ask without end.
 * `end` names the end that the rows have now.
 */
export function useEndOnce(end: string, onEnd?: () => void) {
  const toldAt = useRef<string>(undefined)
  const forget = () => {
    toldAt.current = undefined
  }
  if (toldAt.current !== end) forget()
  function tellEnd() {
    if (toldAt.current === end) return
    toldAt.current = end
    onEnd?.()
  }
  return {tellEnd, forget}
}
