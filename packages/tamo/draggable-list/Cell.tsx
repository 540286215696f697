import {aside} from '@tamo/theme/dragging/order'
import {createContext, useContext, useLayoutEffect, useRef, useState} from 'react'
import {Animated, type CellRendererProps, StyleSheet, type View} from 'react-native'

export type Lifted = {from: number; to: number; height: number}

type Drag = {
  lifted?: Lifted
  /** Of the lifted row from its place. */
  offset: Animated.Value
  /** By row key. */
  heights: Map<string, number>
  onLift: (row: View) => void
}

export const DragContext = createContext({} as Drag)

/** A row with its separator: it follows the finger above the others, or makes room for the one that does. */
export function Cell({cellKey, index, item: _, style, onLayout, ...props}: CellRendererProps<unknown>) {
  const {lifted, offset, heights, onLift} = useContext(DragContext)
  const row = useRef<View>(null)
  const [room] = useState(() => new Animated.Value(0))
  const shift = lifted && aside(index, lifted.from, lifted.to) * lifted.height

  // After a drop the rows have their new places, so the room closes in the same frame.
  useLayoutEffect(() => {
    if (shift === undefined) return room.setValue(0)
    const step = Animated.timing(room, {toValue: shift, duration: 150, useNativeDriver: false})
    step.start()
    return () => step.stop()
  }, [room, shift])

  const isActive = lifted?.from === index
  useLayoutEffect(() => {
    if (isActive && row.current) onLift(row.current)
  }, [isActive])

  return (
    <Animated.View
      {...(props as object)}
      ref={row}
      style={[style, isActive && styles.above, {transform: [{translateY: isActive ? offset : room}]}]}
      onLayout={event => {
        heights.set(cellKey, event.nativeEvent.layout.height)
        onLayout?.(event)
      }}
    />
  )
}

const styles = StyleSheet.create({above: {zIndex: 1}})
