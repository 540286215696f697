/*
 * Draws its children while `show` is truthy, otherwise nothing; 0 and the empty text hide them
 * too.
 */
import type {ReactNode} from 'react'

export function Show({show, children}: {show?: unknown; children?: ReactNode}) {
  return show ? children : null
}
Show.displayName = 'Show'
