import {tellFault} from '.'

type Listener = (...values: never[]) => unknown

const known = new WeakMap<Listener, Listener>()

/**
 * React ends an endless round of updates by throwing into it, the engine one of calls. Held back, the round would go on, and
 * the app stand still.
 */
const endsRound = (error: unknown) =>
  error instanceof RangeError || /Maximum update depth|React error #185/.test((error as Error)?.message)

/**
 * The listener for one of several that are called in turn: what it throws is told, and the others go on. The same
 * listener always gives the same, for whoever knows it again to remove it. `begin` is called before it, and gives what it
 * answers if it throws.
 */
export function apart<Given extends Listener>(listener: Given, begin?: () => () => unknown): Given {
  const made = known.get(listener) as Given | undefined
  if (made) return made
  const guarded = function (this: unknown, ...values: never[]) {
    const otherwise = begin?.()
    try {
      return listener.apply(this, values)
    } catch (error) {
      if (endsRound(error)) throw error
      tellFault(error)
      return otherwise?.()
    }
  } as Given
  known.set(listener, guarded)
  return guarded
}
