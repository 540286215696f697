import {useCallback, useState} from 'react'

/** An open flag and the operation that turns it over. */
export function useClose(initial = false) {
  const [open, setOpen] = useState(initial)
  const toggle = useCallback(() => setOpen(now => !now), [])
  return [open, toggle] as const
}
