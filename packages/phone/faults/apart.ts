import {tellFault} from '.'

type Listener = (...values: never[]) => unknown

const known = new WeakMap<Listener, Listener>()

/**
 * React ends an endless round of updates by throwing into it, the engine one of calls. Held back, the round would go on, and
 * the app stand still.
 */
const endsRound = (error: unknown) =>
  /Maximum (update depth|call stack)|React error #185/.test((error as Error)?.message)

/**
 * The listener for one of several that are called in turn: what it throws is told, and the others go on. The same
 * listener always gives the same, for whoever knows it again to remove it. One that has changed the `place` before it
 * throws answers true.
 */
export function apart<Given extends Listener>(listener: Given, place?: () => unknown): Given {
  const made = known.get(listener) as Given | undefined
  if (made) return made
  const guarded = function (this: unknown, ...values: never[]) {
    const before = place?.()
    try {
      return listener.apply(this, values)
    } catch (error) {
      if (endsRound(error)) throw error
      tellFault(error)
      return place && place() !== before
    }
  } as Given
  known.set(listener, guarded)
  return guarded
}
