import {Backdrop, freeBesideSheet, useKeyboardAway, usePresence} from '@tamo/theme/floating'
import {normalize} from '@tamo/theme/foundation'
import {hasSetHeight} from '@tamo/theme/scroll-box'
import {type ReactNode, useContext, useState} from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {coverWords} from '../text'
import {ThemedPortal} from '../theme'
import {KeyboardShim} from './KeyboardShim'
import {PopupHeader} from './PopupHeader'
import {PopupPage} from './PopupPage'

type Position = 'top' | 'bottom' | 'left' | 'right'

type TamoPopupProps = Omit<ViewProps, 'style'> & {
  visible?: boolean
  /** The side it slides in from. */
  position?: Position
  round?: boolean
  /** A panel over the right half, whatever the position and style. */
  horizontal?: boolean
  safeAreaInsetTop?: boolean
  safeAreaInsetBottom?: boolean
  /** Once shown, its content stays mounted between openings, and its fields in the form around it. */
  lasting?: boolean
  onPressOverlay?: () => void
  /** Asked to close by the back button, and by the overlay when that has no handler of its own. */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Unless it is `lasting`, its content lives as long as it shows. */
export function TamoPopup({
  visible = false,
  position = 'bottom',
  round = true,
  horizontal = false,
  safeAreaInsetTop = position !== 'bottom',
  safeAreaInsetBottom = position !== 'top',
  lasting = false,
  onPressOverlay,
  onClose,
  style,
  children,
  ...view
}: TamoPopupProps) {
  const insets = useContext(SafeAreaInsetsContext)
  const window = useWindowDimensions()
  const present = usePresence(visible)
  useKeyboardAway(visible)
  const [kept, setKept] = useState(present)
  if (lasting && present && !kept) setKept(present)
  const progress = present ?? (lasting ? kept : undefined)
  const side = horizontal ? 'right' : position
  const {distance, measure} = useDistance(side)
  const [room, setRoom] = useState(window.height)
  if (!progress) return null

  const away = side === 'top' || side === 'left' ? -distance : distance
  const shift = progress.interpolate({inputRange: [0, 1], outputRange: [away, 0]})
  const vertical = side === 'top' || side === 'bottom'
  const pressOverlay = onPressOverlay ?? onClose
  const {top, bottom, left, right} = StyleSheet.flatten(style) ?? {}
  // Lying free there, the panel doesn't shrink with the box around it.
  const hasOwnPlace = vertical && [top, bottom, left, right].some(edge => edge !== undefined)
  const offset = Number(side === 'top' ? top : bottom) || 0
  const hasHeight = hasSetHeight(style) || (side === 'bottom' ? top : bottom) !== undefined
  return (
    <ThemedPortal onBack={visible ? () => (onClose ?? onPressOverlay)?.() : undefined}>
      {present ? (
        <Animated.View style={[StyleSheet.absoluteFill, {opacity: progress}]} pointerEvents={visible ? 'auto' : 'none'}>
          <Backdrop onPress={pressOverlay} />
        </Animated.View>
      ) : null}
      <View
        style={[StyleSheet.absoluteFill, side === 'bottom' && [styles.low, {top: insets?.top}]]}
        pointerEvents="box-none"
        onLayout={({nativeEvent: {layout}}) => setRoom(layout.height)}
      >
        <Animated.View
          {...view}
          onLayout={measure}
          pointerEvents={visible ? 'auto' : 'none'}
          style={[
            styles.panel,
            places[side],
            vertical &&
              !hasHeight && {
                maxHeight: hasOwnPlace ? room - Math.max(freeBesideSheet, offset) : window.height - freeBesideSheet,
              },
            hasOwnPlace && [styles.placed, {[side]: 0}],
            round && !horizontal && corners[side],
            {paddingTop: safeAreaInsetTop ? insets?.top : 0, paddingBottom: safeAreaInsetBottom ? insets?.bottom : 0},
            horizontal ? styles.half : style,
            {transform: [vertical ? {translateY: shift} : {translateX: shift}]},
            !present && styles.away,
          ]}
        >
          {coverWords(children)}
        </Animated.View>
      </View>
    </ThemedPortal>
  )
}
TamoPopup.Header = PopupHeader
TamoPopup.Page = PopupPage
TamoPopup.KeyboardShim = KeyboardShim

/** The panel's own size, so that it leaves no faster than it came; the window's until it is laid out. */
function useDistance(side: Position) {
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState<{width: number; height: number}>()
  const {width, height} = measured ?? window
  // A panel that is put away has no size.
  const measure = ({nativeEvent: {layout}}: LayoutChangeEvent) => layout.height && setMeasured(layout)
  return {distance: side === 'top' || side === 'bottom' ? height : width, measure}
}

const radius = normalize(12)

/** However high the panel is meant to be, it ends at the keyboard, and its head below the status bar. */
const upright: ViewStyle = {position: 'relative', flexShrink: 1, maxHeight: '100%'}

const places = StyleSheet.create({
  top: upright,
  bottom: upright,
  left: {top: 0, bottom: 0, left: 0, maxWidth: '100%'},
  right: {top: 0, bottom: 0, right: 0, maxWidth: '100%'},
})

const corners = StyleSheet.create({
  top: {borderBottomLeftRadius: radius, borderBottomRightRadius: radius},
  bottom: {borderTopLeftRadius: radius, borderTopRightRadius: radius},
  left: {borderTopRightRadius: radius, borderBottomRightRadius: radius},
  right: {borderTopLeftRadius: radius, borderBottomLeftRadius: radius},
})

const styles = StyleSheet.create({
  panel: {position: 'absolute', overflow: 'hidden', backgroundColor: '#fff'},
  placed: {position: 'absolute', left: 0, right: 0},
  low: {justifyContent: 'flex-end'},
  half: {width: '50%'},
  away: {display: 'none'},
})
