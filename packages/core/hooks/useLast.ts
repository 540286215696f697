import {useRef} from 'react'

/** The value or, while there is none, the last one. */
export function useLast<Value extends object>(value?: Value) {
  const last = useRef(value)
  last.current = value || last.current
  return last.current
}
