import {isValidElement, type ReactNode} from 'react'
import type {PressableProps} from 'react-native'

export type PressGroundProps = Omit<PressableProps, 'children'> & {
  /** What a screen reader calls it where it can't read out all that lies within. */
  name?: ReactNode
  /** For controls that nobody can tell from outside of a component. */
  holdsControls?: boolean
  children?: ReactNode
}

/** Whatever is given a function may be pressed. */
export function hasControls(content: unknown): boolean {
  if (Array.isArray(content)) return content.some(hasControls)
  if (!isValidElement<object>(content)) return false
  return Object.values(content.props).some(value => typeof value === 'function' || hasControls(value))
}
