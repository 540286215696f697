import {type StatusBarLook, statusBar} from '@tamo/phone/status-bar'
import {colors} from '@tamo/theme/constants'
import {useInView} from '@tamo/theme/floating'
import {useCallback, useEffect, useMemo, useState} from 'react'

const first: StatusBarLook = {style: 'light-content', color: colors.primary, translucent: false, hidden: false}

/** The phone's status bar as the page has it, which shows only while the page is in view. `isOwn`: from the start on. */
export function useStatusBar(isOwn: boolean) {
  const inView = useInView()
  const [isDropped, setIsDropped] = useState(false)
  const [changes, setChanges] = useState<StatusBarLook>({})
  const hasOwn = isOwn && !isDropped
  const look = useMemo(() => ({...(hasOwn && first), ...changes}), [hasOwn, changes])
  useEffect(() => {
    if (inView && Object.keys(look).length) return statusBar.paint(look)
  }, [inView, look])

  const change = useCallback((part: StatusBarLook) => setChanges(now => ({...now, ...part})), [])
  /** In the place of the one that the page has had from the start. */
  const replace = useCallback(
    (whole: StatusBarLook) => {
      setIsDropped(true)
      change(whole)
    },
    [change],
  )
  return {hasOwn, change, replace}
}
