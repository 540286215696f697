/*
 * Gives a ref that is true between mount and unmount.
 */
import {useEffect, useRef} from 'react'

export function useMountedRef() {
  const mounted = useRef(false)
  useEffect(() => {
    mounted.current = true
    return () => {
      mounted.current = false
    }
  }, [])
  return mounted
}
