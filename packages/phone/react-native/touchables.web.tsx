import {type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef} from 'react'
import type {PressableProps, PressableStateCallbackType, TouchableOpacityProps} from 'react-native'
import {View, Pressable as WebPressable, TouchableOpacity as WebTouchableOpacity} from 'react-native-web'

type Reach = Pick<PressableProps, 'hitSlop' | 'disabled'>
type Roles = Pick<PressableProps, 'role' | 'accessibilityRole'>

/** The browser knows no `hitSlop`: an unseen child that stands out by so much takes the touches for its parent. */
function withSlop(children: ReactNode, {hitSlop, disabled}: Reach) {
  if (!hitSlop) return children
  const sides = typeof hitSlop === 'number' ? {top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop} : hitSlop
  const {top = 0, right = 0, bottom = 0, left = 0} = sides
  const area = {position: 'absolute', zIndex: -1, top: -top, right: -right, bottom: -bottom, left: -left}
  return (
    <>
      {children}
      {disabled ? null : <View style={area} />}
    </>
  )
}

/** A browser's own button may hold no other, and takes a space typed within it for a press: ours only has the role. */
function useButtonRole({role, accessibilityRole, ref}: Roles & {ref?: Ref<HTMLElement>}) {
  const node = useRef<HTMLElement>(null)
  const given = role ?? accessibilityRole
  const isButton = given === 'button'
  useImperativeHandle(ref, () => node.current as HTMLElement, [])
  useLayoutEffect(() => {
    if (isButton) node.current?.setAttribute('role', 'button')
    else if (!given) node.current?.removeAttribute('role')
  }, [isButton, given])
  return isButton ? {ref: node, role: undefined, accessibilityRole: undefined} : {ref: node}
}

export const Pressable = ({children, ...props}: PressableProps) => (
  <WebPressable {...props} {...useButtonRole(props)}>
    {typeof children === 'function'
      ? (state: PressableStateCallbackType) => withSlop(children(state), props)
      : withSlop(children, props)}
  </WebPressable>
)

/** Drops `role`, as on a phone, where only `accessibilityRole` reaches a screen reader. */
export const TouchableOpacity = ({children, role: _role, ...props}: TouchableOpacityProps) => (
  <WebTouchableOpacity {...props} {...useButtonRole(props)}>
    {withSlop(children, props)}
  </WebTouchableOpacity>
)
