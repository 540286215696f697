import {statusBar} from '@tamo/phone/status-bar'
import {isDrag, type Moved, useDragging} from '@tamo/theme/dragging'
import {useEffect, useRef, useState} from 'react'
import {Animated, Dimensions, type LayoutChangeEvent, type PointerEvent} from 'react-native'
import {type FloatConfig, placesOf, type Side} from './places'

type Options = {config?: FloatConfig; startSide: Side; newStyle: boolean; hasButtons: boolean}
type Point = {x: number; y: number}

type Column = {
  side: Side
  rest: Point
  height: number
  /** The lower end of the scroll view. */
  floor: number
  /** Where it stood when the finger took it. */
  grabbedAt?: Point
  /** Runs while a column of the new style stands in full sight. */
  hiding?: ReturnType<typeof setTimeout>
  /** The last layout of the scroll view. */
  frame?: string
}

const useNativeDriver = false

/** Moves the floating column: by the finger, and out of the way of a scroll. */
export function useFloatingColumn({config, startSide, newStyle, hasButtons}: Options) {
  const [position] = useState(() => new Animated.ValueXY())
  const [opacity] = useState(() => new Animated.Value(0))
  const [shown, setShown] = useState(false)
  const column = useRef<Column>({side: startSide, rest: {x: 0, y: 0}, height: 0, floor: 0}).current

  const places = () =>
    placesOf(config, {...Dimensions.get('window'), statusBar: statusBar.height(), newStyle, hasButtons})
  const spring = (toValue: Point, more?: {tension: number; delay?: number}) =>
    Animated.spring(position, {toValue, useNativeDriver, ...more}).start()
  function settle(rest: Point) {
    column.rest = rest
    spring(rest)
  }
  function stopHiding() {
    clearTimeout(column.hiding)
    column.hiding = undefined
  }

  useEffect(() => {
    if (!shown) return
    Animated.timing(opacity, {toValue: 1, delay: 10, duration: 300, useNativeDriver}).start()
    return () => {
      opacity.stopAnimation()
      position.stopAnimation()
      clearTimeout(column.hiding)
    }
  }, [shown, opacity, position, column])

  function placeAfter({dx, dy}: Moved) {
    const {x, y} = column.grabbedAt ?? column.rest
    // Below a scroll view that is shorter than the page, it would be cut off and out of reach.
    return {x: x + dx, y: Math.min(places().boundedY(y + dy, column.height), column.floor - column.height)}
  }
  const {handlers, cameDownAt} = useDragging({
    startsAt: isDrag,
    onMove(moved) {
      if (!column.grabbedAt) {
        stopHiding()
        position.stopAnimation(place => {
          column.grabbedAt = place
        })
      }
      position.setValue(placeAfter(moved))
    },
    onDrop(moved) {
      column.side = places().sideAt(cameDownAt().x + moved.dx)
      settle({x: places().inSight(column.side), y: placeAfter(moved).y})
      column.grabbedAt = undefined
      stopHiding()
      if (!newStyle) return
      column.hiding = setTimeout(() => {
        stopHiding()
        settle({...column.rest, x: places().halfHidden(column.side)})
      }, 3000)
    },
  })

  return {
    shown,
    /** For the view that floats. */
    style: {left: position.x, top: position.y, opacity},
    handlers: {
      ...handlers,
      // A mouse can leave so small a view before it has moved far enough to drag.
      onPointerDown({target, nativeEvent}: PointerEvent) {
        if (typeof target !== 'number') target.setPointerCapture?.(nativeEvent.pointerId)
      },
      onLayout({nativeEvent}: LayoutChangeEvent) {
        column.height = nativeEvent.layout.height
      },
    },
    place({nativeEvent: {layout}}: LayoutChangeEvent) {
      // A browser lays a page out to nothing while another lies over it, and back again.
      const frame = [layout.x, layout.y, layout.width, layout.height].join()
      if (!(layout.width || layout.height) || frame === column.frame) return
      stopHiding()
      Object.assign(column, {frame, side: startSide, rest: places().start(startSide, layout.height)})
      column.floor = layout.y + layout.height
      position.setValue(column.rest)
      setShown(true)
    },
    slideOut() {
      if (column.grabbedAt || (newStyle && !column.hiding)) return
      spring({...column.rest, x: column.rest.x + places().slide(column.side)}, {tension: 20})
    },
    comeBack() {
      if (!newStyle && !column.grabbedAt) spring(column.rest, {tension: 20, delay: 500})
    },
  }
}
