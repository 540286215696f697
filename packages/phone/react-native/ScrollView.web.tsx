import {type ComponentProps, createContext, type Ref, useCallback, useContext, useEffect, useRef} from 'react'
import type {NativeScrollEvent, ScrollView as NativeScrollView} from 'react-native'
import {StyleSheet, View, ScrollView as WebScrollView} from 'react-native-web'
import {followMouseDrag} from './mouse'
import {restingPlace} from './snapping'

type ScrollViewProps = Omit<ComponentProps<typeof NativeScrollView>, 'ref'> & {ref?: Ref<unknown>}
type ScrollNode = Omit<HTMLElement, 'scrollTo'> & {
  scrollTo(place: {x?: number; y?: number; animated?: boolean}): void
}

/** Nothing has moved for this long: the scroll has come to rest. */
const restMilliseconds = 120

const describe = (node: ScrollNode): NativeScrollEvent => ({
  contentOffset: {x: node.scrollLeft, y: node.scrollTop},
  contentSize: {width: node.scrollWidth, height: node.scrollHeight},
  layoutMeasurement: {width: node.offsetWidth, height: node.offsetHeight},
  contentInset: {top: 0, right: 0, bottom: 0, left: 0},
  zoomScale: 1,
})

/** The browser puts a covered list at 0, and back to its place when it is shown again. */
const isHidden = (node?: ScrollNode | null) => node?.checkVisibility?.() === false

/** Tells the drag and the momentum of a browser's scroll, and brings it to rest where the properties ask for. */
function followScroll(node: ScrollNode, current: () => ScrollViewProps) {
  let rest: ReturnType<typeof setTimeout> | undefined
  let frame = 0
  let touched = false
  let wheeled = false
  let dragging = false
  let gliding = false
  let jumped = false
  let aimed: number | undefined

  const tell = (name: 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd') =>
    current()[name]?.({nativeEvent: describe(node)} as never)

  const stopWaiting = () => {
    clearTimeout(rest)
    cancelAnimationFrame(frame)
  }
  const waitForRest = () => {
    stopWaiting()
    // A busy page draws no frames, and only the next one tells whether the scroll goes on.
    rest = setTimeout(() => (frame = requestAnimationFrame(settle)), restMilliseconds)
  }
  const endDrag = () => {
    if (!dragging) return
    dragging = false
    tell('onScrollEndDrag')
  }
  function settle() {
    if (touched) return
    if (isHidden(node)) return waitForRest()
    wheeled = false
    endDrag()
    const {horizontal} = current()
    const target = restingPlace(describe(node), current())
    if (target !== undefined && target !== aimed) {
      aimed = target
      node.scrollTo({[horizontal ? 'x' : 'y']: target, animated: true})
      waitForRest()
      return
    }
    aimed = undefined
    rest = undefined
    gliding = false
    tell('onMomentumScrollEnd')
  }
  const hold = () => {
    touched = true
    aimed = undefined
  }
  const release = () => {
    touched = false
    endDrag()
    // Also after a finger that has only stopped the glide.
    if (rest) waitForRest()
  }

  // A jump without animation is no momentum, on phones as here.
  const {scrollTo} = node
  node.scrollTo = place => {
    const before = [node.scrollLeft, node.scrollTop]
    scrollTo(place)
    if (place?.animated === false) jumped = before[0] !== node.scrollLeft || before[1] !== node.scrollTop
  }

  const handlers = {
    scroll: ({target}: Event) => {
      if (target !== node) return
      if (jumped) {
        jumped = false
        return
      }
      if (!dragging && (touched || wheeled)) {
        dragging = true
        tell('onScrollBeginDrag')
      } else if (!dragging && !gliding) {
        gliding = true
        tell('onMomentumScrollBegin')
      }
      waitForRest()
    },
    wheel: () => {
      wheeled = true
    },
    touchstart: ({target}: Event) => {
      hold()
      // Heard at the row itself: once a long list has dropped that row, its touch no longer reaches the list.
      const lift = ({type}: Event) => {
        target?.removeEventListener(type === 'touchend' ? 'touchcancel' : 'touchend', lift)
        release()
      }
      for (const name of ['touchend', 'touchcancel']) target?.addEventListener(name, lift, {once: true, passive: true})
    },
  }
  const stopMouse = followMouseDrag(node as unknown as HTMLElement, {
    horizontal: () => Boolean(current().horizontal),
    enabled: () => current().scrollEnabled !== false,
    onStart: hold,
    onEnd: release,
  })
  const entries = Object.entries(handlers)
  for (const [name, handler] of entries) node.addEventListener(name, handler as EventListener, {passive: true})
  return () => {
    stopWaiting()
    rest = undefined
    dragging = false
    stopMouse()
    for (const [name, handler] of entries) node.removeEventListener(name, handler as EventListener)
  }
}

function Scroll({ref, ...props}: ScrollViewProps) {
  const current = useRef(props)
  current.current = props
  const node = useRef<ScrollNode>(null)

  const attach = useCallback(
    (made: ScrollNode | null) => {
      node.current = made
      if (typeof ref === 'function') ref(made)
      else if (ref) ref.current = made
    },
    [ref],
  )

  useEffect(() => {
    if (!node.current) return
    const {contentOffset} = current.current
    if (contentOffset) node.current.scrollTo({...contentOffset, animated: false})
    return followScroll(node.current, () => current.current)
  }, [])

  const style = StyleSheet.flatten(props.style)?.overflow === 'visible' ? [props.style, unclipped] : props.style
  const missed = useRef<ResizeObserver>(undefined)
  useEffect(() => () => missed.current?.disconnect(), [])
  const onScroll: ScrollViewProps['onScroll'] = event => {
    const list = node.current
    if (!list || !isHidden(list)) return props.onScroll?.(event)
    // Told when it is shown again: a list would go on drawing the rows of the place before.
    missed.current ??= new ResizeObserver(() => {
      if (isHidden(list)) return
      missed.current?.disconnect()
      missed.current = undefined
      current.current.onScroll?.({nativeEvent: describe(list)} as never)
    })
    missed.current.observe(list as unknown as HTMLElement)
  }
  const marks = {dataSet: props.horizontal ? {} : {scrolls: ''}}
  return <WebScrollView scrollEventThrottle={16} {...marks} {...props} style={style} ref={attach} onScroll={onScroll} />
}

// The browser's scroll view sets each direction by itself, which wins over `overflow`.
const unclipped = {overflowX: 'visible', overflowY: 'visible'}

/** Whether the list around scrolls sideways; undefined outside of lists. */
const ListAround = createContext<boolean | undefined>(undefined)

export function ScrollView(props: ScrollViewProps) {
  return (
    <ListAround value={undefined}>
      <Scroll {...props} />
    </ListAround>
  )
}

// By this name react-native-gesture-handler knows what scrolls.
ScrollView.displayName = 'ScrollView'

/** What a list scrolls in. A list within a list of the same direction leaves the scrolling to the outer one. */
export function ListScroll(props: ScrollViewProps) {
  const sideways = Boolean(props.horizontal)
  if (useContext(ListAround) === sideways) return <View {...props} />
  return (
    <ListAround value={sideways}>
      <Scroll {...props} />
    </ListAround>
  )
}
