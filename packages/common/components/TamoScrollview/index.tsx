/*
 * Wraps a ScrollView and lays a clipped layer over it for a column of buttons, a node of the
 * caller's, or both. useFloatingColumn owns the position; this component feeds it the scroll
 * view's layout and scroll events, then passes those events on to the caller. Touches outside the
 * floating views fall through the layer to the content.
 */
import {useTileHeld} from '@tamo/theme/draggable-grid/useTileHeld'
import {entriesIn, type GivenList, placesIn} from '@tamo/theme/entries'
import type {ReactNode, Ref} from 'react'
import {
  Animated,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import {XIcon, type XIconProps} from '../XIcon'
import type {FloatConfig} from './places'
import sheet from './tamoScrollviewStyles'
import {useFloatingColumn} from './useFloatingColumn'

type FloatButton = {key?: string | number; icon?: XIconProps; style?: StyleProp<ViewStyle>}

type TamoScrollviewProps = ScrollViewProps & {
  floatBtns?: GivenList<FloatButton>
  floatNode?: ReactNode
  /** With a button's key, or its position when it has none; with nothing for `floatNode`. */
  onClick?: (key?: string | number) => void
  /** Anything but "right" is the left side. */
  defaultSide?: string
  floatConfig?: FloatConfig
  /** Half hidden in the edge, except for a while after a drag. */
  newStyle?: boolean
  ref?: Ref<ScrollView>
}

/** A scroll view under floating buttons, which can be dragged to either side. */
export function TamoScrollview({
  floatBtns: given,
  floatNode,
  onClick,
  defaultSide = 'right',
  floatConfig,
  newStyle = false,
  style,
  ...scroll
}: TamoScrollviewProps) {
  const floatBtns = entriesIn(given)
  const places = placesIn(given)
  // While this is true, scrolling is off whatever the caller asks; otherwise only an explicit
  // false turns it off.
  const tileHeld = useTileHeld()
  const column = useFloatingColumn({
    config: floatConfig,
    startSide: defaultSide === 'right' ? 'right' : 'left',
    newStyle,
    hasButtons: floatBtns.length > 0,
  })
  // The column's style comes last because the sheet sets opacity to 0, and the animated opacity
  // has to replace it. The handlers also report the wrapper's height, which limits how low it can
  // be dropped.
  const floating = (content: ReactNode) => (
    <Animated.View {...column.handlers} style={[sheet['tamo_scrollview-floatWrap'], column.style]}>
      {content}
    </Animated.View>
  )
  // The index serves as React key, so equal or missing button keys can't collide. For onClick, a
  // key of 0 or an empty string counts as none and the position is sent. The margin replaces the
  // sheet's 8: three buttons measure 3 * 48 + 2 * 16 = 176, with nothing below the last.
  const button = ({key, icon, style: discStyle}: FloatButton, index: number, all: FloatButton[]) => (
    <TouchableOpacity
      key={index}
      accessibilityRole="button"
      accessibilityLabel={icon?.accessibilityLabel ?? String(key || icon?.name || places[index])}
      activeOpacity={0.9}
      style={[sheet['tamo_scrollview-touch'], {marginBottom: index < all.length - 1 ? 16 : 0}]}
      onPress={() => onClick?.(key || places[index])}
    >
      <View style={[sheet['tamo_scrollview-floatBtn'], styles.shadow, discStyle]}>
        {icon ? <XIcon color="#4e5969" {...icon} /> : null}
      </View>
    </TouchableOpacity>
  )

  // The caller's props are spread first, so the handlers below replace the caller's own and must
  // call them. Nothing floats until a layout with some size has arrived, since the start is
  // measured from its height: 800 gives a y of 700 by default.
  return (
    <>
      <ScrollView
        {...scroll}
        scrollEnabled={!tileHeld && scroll.scrollEnabled !== false}
        style={[sheet.tamo_scrollview, style]}
        onLayout={event => {
          column.place(event)
          scroll.onLayout?.(event)
        }}
        onScrollBeginDrag={event => {
          column.slideOut()
          scroll.onScrollBeginDrag?.(event)
        }}
        onScroll={event => {
          // The return is asked for on each scroll event with a delay of half a second; in the new
          // style this does nothing.
          column.comeBack()
          scroll.onScroll?.(event)
        }}
        onMomentumScrollEnd={event => {
          column.comeBack()
          scroll.onMomentumScrollEnd?.(event)
        }}
      />
      {column.shown ? (
        <View style={styles.layer}>
          {floatBtns.length ? floating(floatBtns.map(button)) : null}
          {floatNode
            ? floating(
                <TouchableOpacity
                  accessibilityRole="button"
                  activeOpacity={0.9}
                  style={sheet['tamo_scrollview-touch']}
                  onPress={() => onClick?.()}
                >
                  {floatNode}
                </TouchableOpacity>,
              )
            : null}
        </View>
      ) : null}
    </>
  )
}

TamoScrollview.displayName = 'TamoScrollview'

const styles = StyleSheet.create({
  // What stands out of the edge would let a browser scroll the whole page sideways.
  layer: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden', pointerEvents: 'box-none'},
  shadow: {boxShadow: '0 1px 6px rgba(0,0,0,0.15)'},
})
