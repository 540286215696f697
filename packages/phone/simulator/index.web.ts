import type {offerKnob as OfferKnob} from './index'

/** What the page around the app, and every browser test, may turn: `window.phone`. */
const knobs: Record<string, unknown> = {}
Object.assign(globalThis, {phone: knobs})

export const offerKnob: typeof OfferKnob = (name, operation) => {
  knobs[name] = operation
}

const prefix = 'phone.'

/** A stand-in's own record. It lies outside the app's storage, so it outlives a sign-out, as the phone itself does. */
export function phoneRecord<T>(name: string, initial: T) {
  const key = prefix + name
  const listeners = new Set<(value: T) => void>()
  const get = (): T => {
    const text = localStorage.getItem(key)
    return text === null ? initial : JSON.parse(text)
  }
  return {
    get,
    set(value: T) {
      localStorage.setItem(key, JSON.stringify(value))
      for (const listener of listeners) listener(value)
    },
    listen(listener: (value: T) => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
