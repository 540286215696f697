import {type Moved, useDragging} from '@tamo/theme/dragging'
import {type ReactNode, useCallback, useEffect, useState} from 'react'
import {Animated, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

type SwipeRowProps = {
  /** Lies behind the right end of the row. */
  action: ReactNode
  actionWidth: number
  /** The list's to know, so that it can keep one row open at a time. */
  open: boolean
  onOpenChange(open: boolean): void
  style?: StyleProp<ViewStyle>
  /** Covers the action, so it needs a background. */
  children: ReactNode
}

/** A row that is swiped to the left to uncover an action. */
export function SwipeRow({action, actionWidth, open, onOpenChange, style, children}: SwipeRowProps) {
  const rest = open ? -actionWidth : 0
  const [shift] = useState(() => new Animated.Value(rest))
  const slideTo = useCallback(
    (toValue: number) => Animated.timing(shift, {toValue, duration: 160, useNativeDriver: false}).start(),
    [shift],
  )
  useEffect(() => slideTo(rest), [slideTo, rest])

  const placeAfter = ({dx}: Moved) => Math.min(0, Math.max(-actionWidth, rest + dx))
  const {handlers} = useDragging({
    startsAt: ({dx, dy}) => Math.abs(dx) > Math.max(5, Math.abs(dy)),
    onMove: moved => shift.setValue(placeAfter(moved)),
    onDrop(moved, cancelled) {
      if (cancelled || Math.abs(placeAfter(moved) - rest) < actionWidth / 3) slideTo(rest)
      else onOpenChange(!open)
    },
  })

  // Otherwise its colour shows along the edges of a closed row.
  const opacity = shift.interpolate({inputRange: [-1, 0], outputRange: [1, 0], extrapolate: 'clamp'})
  return (
    <View {...handlers} style={[styles.row, style]}>
      <Animated.View style={[styles.action, {width: actionWidth, opacity}]}>{action}</Animated.View>
      <Animated.View style={{transform: [{translateX: shift}]}}>{children}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {overflow: 'hidden'},
  action: {position: 'absolute', top: 0, right: 0, bottom: 0},
})
