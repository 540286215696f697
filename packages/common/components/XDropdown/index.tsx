/*
 * Lays a shade over its parent from `top` downwards, with the children first and a pressable area
 * after them that closes it. The caller owns the open state; a press just calls
 * `setIsShow(false)`.
 */
import {useSecondTap} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {Pressable, View} from 'react-native'
import {xDropdownStyles} from './xDropdownStyles'

type XDropdownProps = {
  isShow?: boolean
  setIsShow: (isShow: boolean) => void
  /** How far below the parent's top it begins. */
  top?: number
  children?: ReactNode
}

export function XDropdown({isShow, setIsShow, top = 0, children}: XDropdownProps) {
  // It stands before the early return because hooks must run in every render.
  useSecondTap(Boolean(isShow))
  if (!isShow) return null
  return (
    <View style={[xDropdownStyles.container, {top, left: 0}]}>
      {children}
      <Pressable style={xDropdownStyles.height} onPress={() => setIsShow(false)} accessibilityLabel="关闭" />
    </View>
  )
}
