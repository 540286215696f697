import {offerKnob} from '../simulator/index.web'

const listeners: Array<() => boolean | null | undefined> = []

offerKnob('pressBack', () => [...listeners].reverse().some(listener => listener()))

export const BackHandler = {
  addEventListener(_event: string, listener: () => boolean | null | undefined) {
    listeners.push(listener)
    return {
      remove() {
        const place = listeners.lastIndexOf(listener)
        if (place >= 0) listeners.splice(place, 1)
      },
    }
  },
  exitApp() {},
}
