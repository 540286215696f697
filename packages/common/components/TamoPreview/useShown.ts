import {useEffect, useState} from 'react'

/** Whether an overlay is shown. Its handle decides, and each change of `open` to a value. */
export function useShown(open?: boolean) {
  const [shown, setShown] = useState(false)
  useEffect(() => {
    if (open !== undefined) setShown(open)
  }, [open])
  return {shown, handle: {open: () => setShown(true), close: () => setShown(false)}}
}
