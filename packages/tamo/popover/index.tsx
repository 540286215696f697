/*
 * Opens a card of arbitrary content next to the trigger that was pressed, and reports the value of
 * the item chosen in it. `useAnchored` supplies the trigger's box and the open state, while
 * `usePresence` keeps the card drawn as it fades out. Items reach `select` through the `Select`
 * context, so they may sit at any depth of the content. `Card` has to be laid out once before its
 * position can be worked out.
 */
import {useAnchored} from '@tamo/theme/anchored'
import {Backdrop, type Box, placePanel, usePresence} from '@tamo/theme/floating'
import {colors, normalize} from '@tamo/theme/foundation'
import {ScrollBox} from '@tamo/theme/scroll-box'
import {createContext, type ReactNode, useContext, useRef, useState} from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native'
import {coverStringAndNodeToNode} from '../text'
import {ThemedPortal} from '../theme'

type TamoPopoverProps<Value> = {
  /** Any content; a press on a `TamoPopover.Text` in it closes the popover and reports the item's value. */
  content?: ReactNode
  /**
   * Runs only for a chosen item; closing by the backdrop or by going back reports nothing.
   */
  onSelect?: (value: Value) => void
  /** What the popover opens from. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * The default does nothing, so an item drawn outside a popover can be pressed without effect.
 */
const Select = createContext<(value: unknown) => void>(() => undefined)

export function TamoPopover<Value>({content, onSelect, children, style}: TamoPopoverProps<Value>) {
  const {trigger, anchor, visible, setVisible, open} = useAnchored()
  const progress = usePresence(visible, 150)

  // State is seen by `select` only after the next draw, whereas a ref can be changed between two
  // taps. Each draw sets it to `visible` again, which makes the popover ready for its next
  // opening.
  const isOpen = useRef(visible)
  isOpen.current = visible

  const close = () => setVisible(false)
  const select = (value: unknown) => {
    // A busy phone hands over a second tap before the popover has gone.
    if (!isOpen.current) return
    // Shut here and not at the next draw: of two quick taps on items 1 and 2, the first reports 1
    // and the second returns above.
    isOpen.current = false
    close()
    // Closing has been asked for by now, so it goes ahead even if the handler throws. The cast
    // checks nothing: item values must match `Value` by the caller's care.
    onSelect?.(value as Value)
  }

  return (
    <>
      <Pressable ref={trigger} onPress={open} style={style} accessibilityRole="button">
        {coverStringAndNodeToNode(children)}
      </Pressable>
      {progress && anchor ? (
        <ThemedPortal onBack={visible ? close : undefined}>
          <Select value={select}>
            <Animated.View
              style={[StyleSheet.absoluteFill, {opacity: progress}]}
              pointerEvents={visible ? 'auto' : 'none'}
            >
              <Backdrop color="transparent" onPress={close} />
              <Card anchor={anchor}>{coverStringAndNodeToNode(content)}</Card>
            </Animated.View>
          </Select>
        </ThemedPortal>
      ) : null}
    </>
  )
}
TamoPopover.displayName = 'TamoPopover'
// `PopoverText` is a function declaration and therefore hoisted, so it can be attached above its
// own body.
TamoPopover.Text = PopoverText

/** Measured first, then shown in its place. */
function Card({anchor, children}: {anchor: Box; children: ReactNode}) {
  const layer = useRef<View>(null)
  // Invisible but laid out, because `onLayout` has to give the card's size first. `settle`
  // replaces this whole object, and the zero opacity goes with it.
  const [position, setPosition] = useState<ViewStyle>({opacity: 0})

  // Runs again whenever the card's layout changes, so content that grows while open is placed
  // anew.
  const settle = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    // The layer may start below the window's top edge.
    layer.current?.measureInWindow((x, y, width, height) => {
      // Turns the anchor from window coordinates into those of the layer: if the layer starts at y
      // 24, an anchor at y 100 lies at 76 within it. The layer's own size serves as the room
      // available.
      setPosition(placePanel({...anchor, x: anchor.x - x, y: anchor.y - y}, layout, {width, height}, 6))
    })

  return (
    <View ref={layer} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <View style={[styles.card, position]} onLayout={settle}>
        <ScrollBox>{children}</ScrollBox>
      </View>
    </View>
  )
}

type PopoverTextProps = {value?: unknown; disabled?: boolean; children?: ReactNode}

/**
 * A disabled item gets no press and leaves the popover open. One without a `value` still closes it
 * and reports undefined.
 */
function PopoverText({value, disabled, children}: PopoverTextProps) {
  const select = useContext(Select)
  return (
    <Pressable
      style={({pressed}) => [styles.item, pressed && styles.pressed]}
      disabled={disabled}
      onPress={() => select(value)}
      accessibilityRole="menuitem"
    >
      <Text style={[styles.text, disabled && styles.disabled]}>{children}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    minWidth: normalize(96),
    maxWidth: '95%',
    maxHeight: '60%',
    paddingVertical: normalize(4),
    borderRadius: normalize(8),
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(29, 33, 41, 0.16)',
  },
  item: {paddingHorizontal: normalize(16), paddingVertical: normalize(11)},
  pressed: {backgroundColor: colors.greyBg},
  text: {fontSize: normalize(15), color: colors.black},
  disabled: {color: colors.placeholderGrey},
})
