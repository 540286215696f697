import type {ReactNode} from 'react'
import type {PressableProps, PressableStateCallbackType, TouchableOpacityProps} from 'react-native'
import {View, Pressable as WebPressable, TouchableOpacity as WebTouchableOpacity} from 'react-native-web'

type Reach = Pick<PressableProps, 'hitSlop' | 'disabled'>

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

export const Pressable = ({children, ...props}: PressableProps) => (
  <WebPressable {...props}>
    {typeof children === 'function'
      ? (state: PressableStateCallbackType) => withSlop(children(state), props)
      : withSlop(children, props)}
  </WebPressable>
)

export const TouchableOpacity = ({children, ...props}: TouchableOpacityProps) => (
  <WebTouchableOpacity {...props}>{withSlop(children, props)}</WebTouchableOpacity>
)
