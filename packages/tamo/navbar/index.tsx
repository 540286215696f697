/*
 * Builds the bar at the top of a screen: a title between two optional sides, with its size taken
 * from `barSize`. The sides are placed absolutely and can't push the title away, so each reports
 * its width through `useRoom` and `TitleBar` reserves that much. The first render therefore knows
 * only the bare margin, and the layout that follows brings the true width. A title that
 * `useIsLine` doesn't count as a line is drawn without these rooms.
 */
import {whichPhone} from '@tamo/phone/device'
import {statusBar} from '@tamo/phone/status-bar'
import {semiBoldWeight} from '@tamo/theme/constants'
import {useIsMeant} from '@tamo/theme/floating'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {TitleBar} from '@tamo/theme/title-bar'
import {type ReactNode, useContext, useState} from 'react'
import {type LayoutChangeEvent, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode, coverWords, isWord, TamoText, useIsLine} from '../text'
import {useLocale} from '../theme'
import {barSize} from './barSize'

export {TamoNavBarTheme} from '../theme'

type TamoNavbarProps = {
  title?: ReactNode
  showBackArrow?: boolean
  onPressBackArrow?: () => void
  /** Stands after the back arrow. */
  leftExtra?: ReactNode
  leftStyle?: StyleProp<ViewStyle>
  /** A function is told the title's colour. */
  rightExtra?: ReactNode | ((look: {color: string}) => ReactNode)
  rightStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

/** The top of a screen, with the status bar in it. It has no ground of its own: in a coloured theme it writes white. */
export function TamoNavbar({
  title,
  showBackArrow = true,
  onPressBackArrow,
  leftExtra,
  leftStyle,
  rightExtra,
  rightStyle,
  onLayout,
}: TamoNavbarProps) {
  const color = useLocale({}).Theme.navbar_title_color
  // The context is null where there is no provider; read this way the bar still renders, with an
  // inset of 0.
  const inset = useContext(SafeAreaInsetsContext)?.top ?? 0
  const isMeant = useIsMeant()
  const isLine = useIsLine(title)
  const [leftRoom, measureLeft] = useRoom()
  const [rightRoom, measureRight] = useRoom()
  // An empty string becomes `false`, so it neither draws a side nor keeps room for one.
  const extra = (content: ReactNode) => content !== '' && coverStringAndNodeToNode(content, [styles.extra, {color}], 1)
  const left = extra(leftExtra)
  // Called before the content is looked at, since both `extra` and `isWord` need the result and
  // not the function.
  const rightContent = typeof rightExtra === 'function' ? rightExtra({color}) : rightExtra
  const right = extra(rightContent)
  const hasLeft = showBackArrow || left

  // A side that goes away leaves its last measured width in the state, hence the tests of
  // `hasLeft` and `right` before a room is used.
  return (
    <View style={[styles.bar, barSize(whichPhone(), statusBar.height(), inset)]} onLayout={onLayout}>
      {hasLeft ? (
        <View
          style={[styles.side, styles.left, isWord(leftExtra) && styles.textSide, leftStyle]}
          onLayout={measureLeft}
        >
          {showBackArrow ? (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="返回"
              activeOpacity={0.6}
              hitSlop={{left: 10, right: 10}}
              style={styles.back}
              onPress={event => isMeant(event) && onPressBackArrow?.()}
            >
              <TamoIconfontNew name="zuojiantou" size={normalize(18)} color={color} />
            </TouchableOpacity>
          ) : null}
          {left}
        </View>
      ) : null}
      {isLine ? (
        // The sides lie over the bar; the title keeps clear of them.
        <TitleBar
          style={styles.middle}
          leftStyle={[styles.room, {width: hasLeft ? leftRoom : TOKEN.space_4}]}
          rightStyle={[styles.room, {width: right ? rightRoom : TOKEN.space_4}]}
        >
          {coverStringAndNodeToNode(title, [styles.title, {color}], 1)}
        </TitleBar>
      ) : (
        coverWords(title, <TamoText style={[styles.title, {color}]} />)
      )}
      {right ? (
        <View
          style={[styles.side, styles.right, isWord(rightContent) && styles.textSide, rightStyle]}
          onLayout={measureRight}
        >
          {right}
        </View>
      ) : null}
    </View>
  )
}
TamoNavbar.displayName = 'TamoNavbar'

/** How far a side reaches into the bar. */
function useRoom() {
  // A side starts `space_4` from the edge, so one that is 60 wide needs `space_4` + 60.
  const [width, setWidth] = useState(0)
  return [TOKEN.space_4 + width, ({nativeEvent}: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)] as const
}

/**
 * `left` sits on the bottom edge and `back` is as tall as the row under the status bar, which
 * centres the arrow in that row. Sides made of words take at most 32% each unless restyled, so two
 * of them leave the title 36% of the bar, less the margins.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  middle: {flex: 1},
  room: {flexShrink: 0},
  title: {maxWidth: '100%', fontSize: normalize(17), fontWeight: semiBoldWeight},
  side: {position: 'absolute', zIndex: 3, flexDirection: 'row', alignItems: 'center'},
  left: {left: TOKEN.space_4, bottom: 0},
  right: {right: TOKEN.space_4, bottom: '20%'},
  back: {minWidth: normalize(22), height: normalize(44), justifyContent: 'center'},
  textSide: {maxWidth: '32%'},
  extra: {flexShrink: 1},
})
