import type {ReactNode, RefObject} from 'react'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'

const draws = createStore(() => ({count: 0}))

/**
 * Has all that floats drawn together with its owners. A control that draws itself at a touch would else be given its old
 * value first, and its owner's answer one draw later: a field loses its cursor, and the word that is being spelt.
 */
export const drawAlong = () => draws.setState(({count}) => ({count: count + 1}))

/** What its owner has drawn last: in the same draw, where that comes before the host. */
export function Newest({of}: {of: RefObject<ReactNode>}) {
  useStore(draws)
  return of.current
}
