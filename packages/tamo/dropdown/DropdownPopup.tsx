import {useWindowBox} from '@tamo/theme/anchored'
import {Backdrop, usePresence} from '@tamo/theme/floating'
import {normalize} from '@tamo/theme/foundation'
import {type ReactNode, useContext, useState} from 'react'
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {KeyboardShim} from '../popup/KeyboardShim'
import {ThemedPortal} from '../theme'

/** Where the trigger stands in the window. */
export type DropdownAnchor = {targetPageY: number; targetHeight: number}

export type DropdownPopupProps = DropdownAnchor & {
  visible?: boolean
  /** Panel and overlay leave so much free at the left. */
  targetPageX?: number
  /** Opens below its trigger even where there is more room above. */
  downwards?: boolean
  /** The shade is clear, and lies over the trigger and the side on which the panel doesn't open. */
  onPressShade?: (event: GestureResponderEvent) => void
  /** The overlay dims what the panel leaves of its side. The back button counts as a press on it. */
  onPressOverlay?: () => void
  /** False: the page under the shade stays in use. */
  showShade?: boolean
  /** False: the shade swallows its presses. */
  closeOnPressOutside?: boolean
  safeAreaInset?: boolean
  zIndex?: number
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** As wide as the window, on the side of its trigger that has more room. */
export function DropdownPopup(props: DropdownPopupProps) {
  const {visible = false, onPressOverlay, showShade = true, targetPageX = 0} = props
  const progress = usePresence(visible, 200)
  if (!progress) return null
  return (
    <ThemedPortal onBack={visible ? onPressOverlay : undefined} beside={!showShade || targetPageX > 0}>
      <Layer {...props} progress={progress} />
    </ThemedPortal>
  )
}

function Layer({
  visible,
  targetPageY,
  targetHeight,
  targetPageX = 0,
  downwards,
  onPressShade,
  onPressOverlay,
  showShade = true,
  closeOnPressOutside = true,
  safeAreaInset = true,
  zIndex,
  contentStyle,
  children,
  progress,
}: DropdownPopupProps & {progress: Animated.Value}) {
  const {top = 0, bottom = 0} = useContext(SafeAreaInsetsContext) ?? {}
  // As at the opening: a keyboard that shrinks the window must not send the panel to the other side.
  const [{height}] = useState(useWindowDimensions())
  const below = height - targetPageY - targetHeight
  const upwards = !downwards && targetPageY - top >= below - bottom
  // The layer may start below the window's top edge.
  const layer = useWindowBox()
  const edge = Math.max(0, targetPageY + (upwards ? 0 : targetHeight) - (layer.box?.y ?? 0))
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [upwards ? slide : -slide, 0]})
  const presses = visible ? 'box-none' : 'none'

  const shade = (
    <View style={upwards ? styles.rest : [styles.yielding, {height: edge}]} pointerEvents={presses}>
      {showShade && <Backdrop color="transparent" onPress={closeOnPressOutside ? onPressShade : undefined} />}
    </View>
  )
  return (
    <View
      ref={layer.view}
      onLayout={() => layer.measure()}
      style={[StyleSheet.absoluteFill, {zIndex}]}
      pointerEvents={presses}
    >
      {!upwards && shade}
      <Animated.View
        style={[
          styles.side,
          upwards ? [styles.above, {height: edge}] : [styles.rest, {minHeight: Math.min(below, leastRoom)}],
          safeAreaInset && (upwards ? {paddingTop: top} : {paddingBottom: bottom}),
          {marginLeft: targetPageX, opacity: progress},
        ]}
      >
        <Backdrop onPress={onPressOverlay} />
        <Animated.View
          role="dialog"
          style={[styles.panel, upwards ? turnedOver(contentStyle) : contentStyle, {transform: [{translateY}]}]}
        >
          {children}
        </Animated.View>
      </Animated.View>
      {upwards && shade}
      <KeyboardShim />
    </View>
  )
}

const slide = 24
/** For a search bar, a few rows and the buttons. Where a keyboard leaves less, the panel moves up over its trigger. */
const leastRoom = normalize(260)

/** Callers round the lower corners, and mean those away from the trigger. */
function turnedOver(style: StyleProp<ViewStyle>): ViewStyle {
  const {borderBottomLeftRadius, borderBottomRightRadius, ...rest} = StyleSheet.flatten(style) ?? {}
  return {borderTopLeftRadius: borderBottomLeftRadius, borderTopRightRadius: borderBottomRightRadius, ...rest}
}

const styles = StyleSheet.create({
  rest: {flex: 1},
  yielding: {flexShrink: 1},
  side: {overflow: 'hidden'},
  above: {flexShrink: 1, justifyContent: 'flex-end'},
  panel: {flexShrink: 1, overflow: 'hidden', backgroundColor: '#fff'},
})
