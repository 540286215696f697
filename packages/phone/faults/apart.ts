import {tellFault} from '.'

type Listener = (...values: never[]) => unknown

const known = new WeakMap<Listener, Listener>()

/** How many listeners are being called within each other. */
let depth = 0

/**
 * React ends an endless round of updates by throwing into it. Held back, the round would go on, and the app stand still. So
 * would listeners that call each other without end, but for the outermost.
 */
function endsRound(error: unknown) {
  const {message} = Object(error)
  return /Maximum update depth|React error #185/.test(message) || (depth > 1 && /Maximum call stack/.test(message))
}

/**
 * The listener for one of several that are called in turn: what it throws is told, and the others go on. The same
 * listener always gives the same, for whoever knows it again to remove it. One that has changed the `place` answers true.
 */
export function apart<Given extends Listener>(listener: Given, place?: () => unknown): Given {
  const made = known.get(listener) as Given | undefined
  if (made) return made
  const guarded = function (this: unknown, ...values: never[]) {
    const before = place?.()
    const hasLeft = () => place && place() !== before
    depth++
    try {
      return listener.apply(this, values) || hasLeft()
    } catch (error) {
      if (endsRound(error)) throw error
      tellFault(error)
      return hasLeft()
    } finally {
      depth--
    }
  } as Given
  known.set(listener, guarded)
  return guarded
}
