/*
 * Turns touches into the animated values that move the pages and the picture. During a drag `move`
 * or `pinch` sets them directly; on release `onDrop` decides whether the page turns or the viewer
 * closes, and lets the row and the pull glide to rest. `zoom`, `gesture` and `firstTap` are refs,
 * so they change without a render. A turn goes to the caller, whose new `index` comes back and
 * resets the zoom in the effect.
 */
import {type Finger, isDrag, type Moved, useDragging} from '@tamo/theme/dragging'
import {useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'
import {inFrame, type Point, type Size, whole, type Zoom, zoomed} from './zoom'

const TURNS_PAGE = 50
const CLOSES = 100
const SECOND_TAP = 280

type Viewer = {
  index: number
  count: number
  frame: Size
  /** The size of the picture in view before it is zoomed. */
  drawn: Size
  onTurn(index: number): void
  onTap?(): void
  onSwipeDown?(): void
}

/**
 * Settled by the first movement and kept until the drop, so a pull can't become a page turn
 * halfway. Only a second finger changes it, into a pinch.
 */
type Gesture =
  | {kind: 'move'; from: Zoom; beyond: number}
  | {kind: 'pull'}
  | {kind: 'pinch'; start?: {from: Zoom; middle: Point; spread: number}}

const glide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: 180, useNativeDriver: false}).start()

/** One finger moves a zoomed picture and, past its edge, the row of pictures; two fingers or a double tap zoom. */
export function useGestures({index, count, frame, drawn, onTurn, onTap, onSwipeDown}: Viewer) {
  const [values] = useState(() => ({
    // In pages, so that it holds when the screen turns.
    row: new Animated.Value(index),
    pull: new Animated.Value(0),
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }))
  // The zoom that is aimed at; while a glide runs, the animated values still lag behind it.
  const zoom = useRef(whole)
  const gesture = useRef<Gesture>(undefined)
  const firstTap = useRef<ReturnType<typeof setTimeout>>(undefined)

  function show(next: Zoom, gently = false) {
    zoom.current = next
    for (const key of ['scale', 'x', 'y'] as const) {
      if (gently) glide(values[key], next[key])
      else values[key].setValue(next[key])
    }
  }

  function forgetTap() {
    clearTimeout(firstTap.current)
    firstTap.current = undefined
  }

  // A new page or a new frame width starts unzoomed. The cleanup drops a waiting tap, so `onTap`
  // isn't called after unmounting.
  useEffect(() => {
    show(whole)
    glide(values.row, index)
    return forgetTap
  }, [index, frame.width])

  const placeOf = ({pageX, pageY}: Finger) => ({x: pageX - frame.width / 2, y: pageY - frame.height / 2})
  // A drag to the right has a positive `beyond` and leads to the page before. Past either end the
  // result is `index` itself.
  const neighbour = (beyond: number) => Math.min(count - 1, Math.max(0, index - Math.sign(beyond)))

  function pinch(a: Point, b: Point) {
    const middle = {x: (a.x + b.x) / 2, y: (a.y + b.y) / 2}
    // Two fingers on one spot have a spread of 0, by which a later step would divide.
    const spread = Math.hypot(a.x - b.x, a.y - b.y) || 1
    // Each step is reckoned from the start of the pinch, not from the step before, so clamping on
    // the way leaves no error behind.
    const start = (gesture.current?.kind === 'pinch' && gesture.current.start) || {from: zoom.current, middle, spread}
    gesture.current = {kind: 'pinch', start}
    values.row.setValue(index)
    values.pull.setValue(0)
    show(zoomed(start.from, spread / start.spread, start.middle, middle, drawn, frame))
  }

  function move({dx, dy}: Moved) {
    const pulls = onSwipeDown && zoom.current.scale === 1 && dy > Math.abs(dx)
    gesture.current ??= pulls ? {kind: 'pull'} : {kind: 'move', from: zoom.current, beyond: 0}
    const now = gesture.current
    if (now.kind === 'pull') values.pull.setValue(Math.max(0, dy))
    // The finger that is left of a pinch moves nothing.
    else if (now.kind === 'pinch') now.start = undefined
    else {
      show(inFrame({...now.from, x: now.from.x + dx, y: now.from.y + dy}, drawn, frame))
      // What the frame doesn't allow moves the row instead. An unzoomed picture dragged by -90 in
      // a frame 360 wide stays at 0, so `beyond` is -90 and the row goes on by 0.25, or by a third
      // of that where there is no neighbour.
      now.beyond = now.from.x + dx - zoom.current.x
      values.row.setValue(index - now.beyond / frame.width / (neighbour(now.beyond) === index ? 3 : 1))
    }
  }

  const {handlers} = useDragging({
    startsAt: (moved, fingers) => fingers.length > 1 || isDrag(moved),
    onMove(moved, fingers) {
      forgetTap()
      if (fingers.length > 1) pinch(placeOf(fingers[0]), placeOf(fingers[1]))
      else move(moved)
    },
    onDrop({dy}, cancelled) {
      // A cancelled gesture neither turns nor closes, but the row and the pull still glide back.
      const ended = cancelled ? undefined : gesture.current
      gesture.current = undefined
      const next = ended?.kind === 'move' && Math.abs(ended.beyond) > TURNS_PAGE ? neighbour(ended.beyond) : index
      glide(values.row, next)
      glide(values.pull, 0)
      if (next !== index) onTurn(next)
      if (ended?.kind === 'pull' && dy > CLOSES) onSwipeDown?.()
    },
  })

  // The first tap only starts the timer, so `onTap` comes 280 ms late; a second one within that
  // time zooms in, or back out.
  function tap(finger?: Finger) {
    const second = firstTap.current !== undefined
    forgetTap()
    if (!second) {
      firstTap.current = setTimeout(() => {
        forgetTap()
        onTap?.()
      }, SECOND_TAP)
      return
    }
    // A key presses at no place.
    const at = finger?.pageX === undefined ? whole : placeOf(finger)
    // A receipt drawn 72 wide in a frame of 360 is enlarged 5 times and fills the width; a picture
    // as wide as the frame, 2.5 times.
    const by = Math.max(2.5, frame.width / drawn.width)
    show(zoom.current.scale > 1 ? whole : zoomed(whole, by, at, at, drawn, frame), true)
  }

  return {handlers, tap, ...values}
}
