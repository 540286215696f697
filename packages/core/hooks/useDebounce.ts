import {useCallback, useEffect, useRef} from 'react'

/** Runs the last of several calls, once `wait` milliseconds have passed without another; never after the screen closed. */
export function useDebounce<Args extends unknown[]>(fn: (...args: Args) => unknown, wait: number) {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined)
  const closed = useRef(false)
  useEffect(() => {
    closed.current = false
    return () => {
      closed.current = true
      clearTimeout(pending.current)
    }
  }, [])
  return useCallback(
    (...args: Args) => {
      clearTimeout(pending.current)
      if (!closed.current) pending.current = setTimeout(fn, wait, ...args)
    },
    [fn, wait],
  )
}
