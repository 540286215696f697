import {navigationRef} from '@tamo/core/navigation'
import {onBackPress} from '@tamo/phone/back-button'
import {ScanStr} from '@tamo/phone/scan-str'
import {showToast} from '@tamo/theme/floating'
import {useEffect} from 'react'

const TWICE_WITHIN = 2000

/** `pressedAt` is the last press that only gave the hint. */
export function backPress(rootRoutes: number | undefined, now: number, pressedAt: number) {
  if (rootRoutes !== 1) return 'go back'
  // Either way: the phone's clock may have been put back since.
  return Math.abs(now - pressedAt) > TWICE_WITHIN ? 'hint' : 'end app'
}

/** On the home the back button ends the app, at the second press. */
export function useBack() {
  useEffect(() => {
    let pressedAt = 0
    return onBackPress(() => {
      const now = Date.now()
      const effect = backPress(navigationRef.current?.getRootState()?.routes.length, now, pressedAt)
      if (effect === 'go back') return false
      if (effect === 'end app') ScanStr.killAppProcess()
      else {
        pressedAt = now
        showToast('再按一次退出应用', {duration: 2000})
      }
      return true
    })
  }, [])
}
