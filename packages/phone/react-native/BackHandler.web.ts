import {offerKnob} from '../simulator/index.web'

type Listener = () => boolean | null | undefined

const listeners: Listener[] = []
const windows: Array<() => void> = []

const remove = <T>(list: T[], member: T) => {
  const place = list.lastIndexOf(member)
  if (place >= 0) list.splice(place, 1)
}

/** An open window of the system (Modal, Alert) takes the button before any listener hears of it. */
export function takeBackButton(close: () => void) {
  windows.push(close)
  return () => remove(windows, close)
}

offerKnob('pressBack', () => {
  const close = windows.at(-1)
  if (close) close()
  return Boolean(close) || [...listeners].reverse().some(listener => listener())
})

export const BackHandler = {
  addEventListener(_event: string, listener: Listener) {
    listeners.push(listener)
    return {remove: () => remove(listeners, listener)}
  },
  exitApp() {},
}
