/*
 * Draws a button that can be dragged about and that comes to rest at the left or right side. The
 * resting place is kept apart from the animated offset: a drag starts from it and a drop replaces
 * it. A change of the window only computes a new offset from it, so a turn of the phone loses
 * nothing.
 */
import {whichPhone} from '@tamo/phone/device'
import {statusBar} from '@tamo/phone/status-bar'
import {isDrag, type Moved, useDragging} from '@tamo/theme/dragging'
import {useEffect, useRef, useState} from 'react'
import {Animated, Dimensions, Pressable, StyleSheet, Text} from 'react-native'
import {Path, Svg} from 'react-native-svg'
import {BUTTON, landing, type Offset} from './landing'

type Props = {showModal: boolean; clickClose(): void}

/**
 * Reads the window at each call, since its size may have changed since the last one.
 */
const land = (offset: Offset) => landing(offset, {...Dimensions.get('window'), statusBar: statusBar.height()})

/** Moves with the finger, then springs to a side of the screen, where it stays when the phone is turned or folded. */
function useFloating() {
  const [offset] = useState(() => new Animated.ValueXY())
  // The place chosen by the last drop. Its x is either 0 or Infinity, so it has to go through
  // land() before it is drawn.
  const home = useRef({x: 0, y: 0})
  const placeAt = ({dx, dy}: Moved) => {
    // Starts from the landed place: added to Infinity, the finger's movement would be lost.
    const {x, y} = land(home.current)
    return {x: x + dx, y: y + dy}
  }
  const {handlers} = useDragging({
    startsAt: isDrag,
    onMove: moved => offset.setValue(placeAt(moved)),
    onDrop(moved) {
      // With a width of 390, a drop at x = 250 rests at 266 and is kept as Infinity, which
      // landing() sends to the right side of any window. A rest at 0 stays 0, the left side.
      const rest = land(placeAt(moved))
      // How far the right side is depends on the window.
      home.current = {x: rest.x && Infinity, y: rest.y}
      Animated.spring(offset, {toValue: rest, speed: 150, bounciness: 0, useNativeDriver: false}).start()
    },
  })
  useEffect(() => {
    // Leaves home.current as it is. A y of 500 that a low window pushes up to 170 comes back when
    // the window is high again.
    const turns = Dimensions.addEventListener('change', () => offset.setValue(land(home.current)))
    return () => turns.remove()
  }, [offset])
  return {offset, handlers}
}

/** The way back to the map while its navigation is put aside. */
export function MiniNaviModal({showModal, clickClose}: Props) {
  // Called before the early return, as hooks must be. It also keeps the resting place while the
  // button is hidden.
  const {offset, handlers} = useFloating()
  if (!showModal) return null
  const top = BUTTON.margin + (whichPhone() === 'ios' ? statusBar.height() : 0)
  return (
    <Animated.View {...handlers} style={[styles.button, {top, transform: offset.getTranslateTransform()}]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => clickClose()}
        style={({pressed}) => [styles.content, pressed && styles.pressed]}
      >
        <Svg width={38} height={45} viewBox="0 0 38 45">
          <Path d="M19 2l17 39a1.500 1.500 0 0 1-2 2L19 36L4 43a1.500 1.500 0 0 1-2-2z" fill="#6A9EFD" />
          <Path d="M19 2v34L4 43a1.500 1.500 0 0 1-2-2z" fill="#DFEEFF" />
        </Svg>
        <Text style={styles.text}>返回导航</Text>
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 999,
    left: BUTTON.margin,
    width: BUTTON.width,
    height: BUTTON.height,
    borderRadius: 12,
    backgroundColor: 'rgba(29, 33, 41, 0.9)',
  },
  content: {flex: 1, alignItems: 'center', paddingTop: 20},
  pressed: {opacity: 0.7},
  text: {marginTop: 20, color: '#fff', fontSize: 16, lineHeight: 22.5},
})
