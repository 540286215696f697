import {navigationRef, rootNavigation} from '@tamo/core/navigation'
import {signInNumber} from '@tamo/core/session'
import {on} from '@tamo/phone/events'

const topKey = () => navigationRef.current?.getRootState()?.routes.at(-1)?.key

/** The screen of the last notification. */
let last: {route: string; params?: object; key?: string; signIn: number} | undefined
let interrupted: typeof last

export function open(route: string, params?: object) {
  rootNavigation.interrupt(route, params)
  if (route !== 'Home') last = {route, params, key: topKey(), signIn: signInNumber()}
}

// The tap that opens a notification also wakes the app, which then renews an old sign-in and closes every screen.
on('signInRenewed', () => {
  if (last?.key === topKey()) interrupted = last
})

/** For the home that is built after a renewal. */
export function reopenInterrupted() {
  if (interrupted?.signIn === signInNumber()) open(interrupted.route, interrupted.params)
  interrupted = undefined
}
