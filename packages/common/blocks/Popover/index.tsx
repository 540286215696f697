/*
 * Draws a trigger and, while `visible` is true, a panel in a modal window placed next to it. The
 * parent owns the open state: presses only call `onOpen` and `onClose`. Placing needs two
 * measurements, the trigger's box in the window and the panel's own size from its layout. Until
 * both are there the panel is drawn fully transparent, since it has to be laid out to be measured.
 */
import {coverWords} from '@tamo/tamo/text'
import {Backdrop, type Box, ModalWindow, placePanel} from '@tamo/theme/floating'
import {ScrollBox} from '@tamo/theme/scroll-box'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {
  type ColorValue,
  type DimensionValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'

export type PopoverProps = {
  /** What opens it on a press. */
  children: ReactNode
  /** Of a trigger without a text. */
  accessibilityLabel?: string
  popover: ReactNode
  /**
   * The panel opens and closes by this prop alone: a press changes nothing until the parent
   * answers the callback with a new value.
   */
  visible?: boolean
  onOpen?: () => void
  onClose?: () => void
  width?: DimensionValue
  withPointer?: boolean
  backgroundColor?: ColorValue
  overlayColor?: ColorValue
  /**
   * Comes after `width` and `backgroundColor` and so can override both, but not the computed left
   * and top. The pointer takes its colour from `backgroundColor`, so a colour set here doesn't
   * reach it.
   */
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Half the side of the pointer's square, 12 by 12. With an offset of -6 its centre lies on the
 * panel's edge, so half of the turned square sticks out.
 */
const pointer = 6

/** A small panel beside its trigger, over the whole window. A press outside closes it. */
export function Popover({
  children,
  accessibilityLabel,
  popover,
  // Without an answer a system window opens.
  visible = false,
  onOpen,
  onClose,
  width,
  withPointer = true,
  backgroundColor = '#fff',
  overlayColor = 'rgba(0, 0, 0, 0.1)',
  containerStyle,
}: PopoverProps) {
  const window = useWindowDimensions()
  const area = useRef<View>(null)
  const [trigger, setTrigger] = useState<Box>()
  // Unset while the panel is hidden, so that each opening waits for a fresh layout instead of
  // using the size of an earlier content.
  const [size, setSize] = useState<{width: number; height: number}>()

  // A phone that is turned moves the trigger
  useEffect(() => {
    // Window coordinates, because the panel lies in a window of its own and not beside the trigger
    // in the layout.
    if (visible) area.current?.measureInWindow((x, y, width, height) => setTrigger({x, y, width, height}))
    else setSize(undefined)
  }, [visible, window.width])

  // Stays undefined until both boxes are known. The gap is 8 with a pointer, 2 without. The
  // pointer's left is counted from the panel: a trigger at x 100, 40 wide, with the panel at 60
  // gives 100 + 20 - 60 - 6 = 54, which puts its centre at 120 in the window, the middle of the
  // trigger.
  const place = trigger && size && placePanel(trigger, size, window, withPointer ? pointer + 2 : 2)
  return (
    <>
      <Pressable ref={area} onPress={onOpen} accessibilityRole="button" accessibilityLabel={accessibilityLabel}>
        <View pointerEvents="none">{coverWords(children)}</View>
      </Pressable>
      <ModalWindow transparent animationType="fade" visible={visible} onRequestClose={onClose}>
        <Backdrop color={overlayColor} onPress={onClose} />
        <View
          onLayout={({nativeEvent}) => setSize(nativeEvent.layout)}
          style={[
            styles.panel,
            styles.rounded,
            {width, backgroundColor},
            containerStyle,
            place ? {left: place.left, top: place.top} : styles.unmeasured,
          ]}
        >
          <ScrollBox within={containerStyle} style={styles.rounded}>
            {coverWords(popover)}
          </ScrollBox>
          {withPointer && place ? (
            <View
              style={[
                styles.pointer,
                {left: trigger.x + trigger.width / 2 - place.left - pointer, backgroundColor},
                place.top > trigger.y ? {top: -pointer} : {bottom: -pointer},
              ]}
            />
          ) : null}
        </View>
      </ModalWindow>
    </>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    maxWidth: '95%',
    maxHeight: '60%',
    boxShadow: '0 4px 16px rgba(29, 33, 41, 0.16)',
  },
  rounded: {borderRadius: 6},
  unmeasured: {opacity: 0},
  pointer: {position: 'absolute', width: 2 * pointer, height: 2 * pointer, transform: [{rotate: '45deg'}]},
})
