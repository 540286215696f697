import {appState} from '@tamo/phone/app-state'

const today = () => new Date().toDateString()

/** Calls `refresh` when the app comes back on another day: many phones keep it open overnight. */
export function onNextDay(refresh: () => void) {
  let day = today()
  return appState.listen(state => {
    if (state !== 'active' || day === today()) return
    day = today()
    refresh()
  })
}
