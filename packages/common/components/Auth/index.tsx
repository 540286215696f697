import {type HasAuthSpec, hasRight} from '@tamo/core/permissions'
import type {ReactNode} from 'react'

type AuthProps = {
  auth?: HasAuthSpec
  show?: boolean
  children?: ReactNode
}

/** Shows its children only to people who have the right. */
export function Auth({auth, show = true, children}: AuthProps) {
  return show && hasRight(auth) ? children : null
}
