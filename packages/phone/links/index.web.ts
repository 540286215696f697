/*
 * Plays the phone's links in the browser. The recorded start link is read and cleared while the
 * module loads, so that it counts for one start only; openLink calls the current listeners
 * directly.
 */
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {Links} from './types'

const opening = phoneRecord<string | null>('opening-link', null)
const initial = opening.get()
opening.set(null)

const listeners = new Set<(address: string) => void>()

offerKnob('openLink', (address: string) => {
  for (const listener of listeners) listener(address)
})
// The next start of the app is one by this link.
offerKnob('startByLink', opening.set)

export const links: Links = {
  initial: async () => initial,
  listen(listener) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
  async open(address) {
    // Other schemes fail as on a phone without a matching app: "foo:1" gives "nothing opens foo
    // links".
    if (!/^\s*(https?|tel|mailto|sms):/i.test(address)) throw new Error(`nothing opens ${address.split(':')[0]} links`)
    window.open(address, '_blank', 'noopener')
  },
}
