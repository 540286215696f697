/*
 * Draws a member of the second set by its name.
 */
import {memo} from 'react'
import type {IconProps} from './icon'
import * as second from './second'

const members = {...second}

export type TamoIconName = keyof typeof members

export const TamoIcon = memo(function TamoIcon({name, ...rest}: IconProps & {name?: TamoIconName}) {
  // `toString` is reachable on any plain object by inheritance, yet is no icon.
  if (!name || !Object.hasOwn(members, name)) return null
  const Member = members[name]
  return <Member {...rest} />
})
Object.assign(TamoIcon, {isMovable: true})
