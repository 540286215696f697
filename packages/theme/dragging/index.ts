import {useRef, useState} from 'react'
import {PanResponder, type PanResponderGestureState, type ViewProps} from 'react-native'

/** How far the finger is from where it came down. */
export type Moved = {dx: number; dy: number}

/** A place in the window. */
export type Finger = {pageX: number; pageY: number}

type Dragging = {
  /** Whether a finger that has come so far drags. Without it, only `lift` begins a drag. */
  startsAt?(moved: Moved, fingers: Finger[]): boolean
  /** `fingers` are all that are down. */
  onMove(moved: Moved, fingers: Finger[]): void
  /** Ends every drag, once. It is `cancelled` when the system has taken the finger away. */
  onDrop(moved: Moved, cancelled: boolean): void
}

/** A finger that moves less than this taps. */
export const isDrag = ({dx, dy}: Moved) => Math.abs(dx) > 5 || Math.abs(dy) > 5

const unmoved = {dx: 0, dy: 0}

function follow(current: () => Dragging) {
  let finger: 'up' | 'down' | 'lifting' | 'dragging' = 'up'
  let origin = {x: 0, y: 0}
  // The responder counts from where it takes over; this is the way up to there.
  let lead = unmoved
  const whole = ({dx, dy}: PanResponderGestureState) => ({dx: lead.dx + dx, dy: lead.dy + dy})

  const drop = (moved: Moved, cancelled: boolean) => {
    finger = 'up'
    current().onDrop(moved, cancelled)
  }
  // Until the finger moves it belongs to what it pressed, and the responder hears nothing of its end.
  const leave = (cancelled: boolean) => () => {
    if (finger === 'lifting') drop(unmoved, cancelled)
    else if (finger === 'down') finger = 'up'
  }

  const {panHandlers} = PanResponder.create({
    onStartShouldSetPanResponderCapture({nativeEvent: {touches, pageX, pageY}}) {
      // A phone tells no end of a finger whose view has gone.
      if (touches.length === 1 && (finger === 'lifting' || finger === 'dragging')) drop(unmoved, true)
      if (finger === 'up') finger = 'down'
      if (finger === 'down') origin = {x: pageX, y: pageY}
      return false
    },
    onMoveShouldSetPanResponderCapture({nativeEvent}, {dx, dy}) {
      lead = {dx, dy}
      return finger === 'lifting' || (finger === 'down' && Boolean(current().startsAt?.(lead, nativeEvent.touches)))
    },
    onPanResponderGrant({nativeEvent}) {
      finger = 'dragging'
      current().onMove(lead, nativeEvent.touches)
    },
    onPanResponderMove: ({nativeEvent}, gesture) => current().onMove(whole(gesture), nativeEvent.touches),
    onPanResponderTerminationRequest: () => false,
    onPanResponderReject: () => drop(lead, true),
    onPanResponderRelease: (_, gesture) => drop(whole(gesture), false),
    onPanResponderTerminate: (_, gesture) => drop(whole(gesture), true),
  })
  const handlers: ViewProps = {
    ...panHandlers,
    onTouchEnd: leave(false),
    onTouchCancel: leave(true),
    onPointerUp: leave(false),
    onPointerLeave: leave(true),
  }

  const lift = () => {
    if (finger !== 'down') return false
    finger = 'lifting'
    return true
  }
  return {handlers, lift, cameDownAt: () => origin}
}

/**
 * `handlers` go on the view in which a drag may begin; what lies in it can still be pressed.
 * `lift` begins a drag with the finger that is down, as after a long press, and tells whether there was a free one.
 * `cameDownAt` is the place in the window from which the finger's way is counted.
 */
export function useDragging(dragging: Dragging) {
  const current = useRef(dragging)
  current.current = dragging
  const [drag] = useState(() => follow(() => current.current))
  return drag
}
