/*
 * Lays out a row with a title part on the left and a value part on the right, or one above the
 * other when `vertical`. Both parts are built once and then placed in either layout, followed by
 * the extra content and the divider. The same content goes into a pressable when there is an
 * `onPress` and into a plain view otherwise.
 */
import {colors, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode, coverWords} from '../text'
import {commonTheme} from '../theme'

/**
 * Props of a view that aren't named here go to the outermost element, as does `style`.
 */
export type TamoCellProps = ViewProps & {
  title?: ReactNode
  titleTextStyle?: StyleProp<TextStyle>
  /** Stands before the title. */
  titleExtra?: ReactNode
  value?: ReactNode
  valueTextNumberOfLines?: number
  /** Stands after the value. */
  valueExtra?: ReactNode
  /** Ends in an arrow. */
  isLink?: boolean
  /** Marks the title, in the margin before it. */
  required?: boolean
  /** The value stands under the title. */
  vertical?: boolean
  /** Of the value's line, when `vertical`. */
  contentStyle?: StyleProp<ViewStyle>
  /** Stands under the row, above the divider. */
  extra?: ReactNode
  divider?: boolean
  dividerLeftGap?: number
  dividerRightGap?: number
  innerStyle?: StyleProp<ViewStyle>
  /**
   * Each field falls back to its own default, so a partial theme is enough. The title height has
   * no default, and counts as a minimum only when there is a title.
   */
  theme?: {
    cell_icon_color?: string
    cell_icon_size?: number
    cell_padding_horizontal?: number
    cell_padding_vertical?: number
    cell_title_height?: number
  }
  onPress?: PressableProps['onPress']
}

/**
 * Shared by the padding and the gaps of the divider, so by default the line starts and ends flush
 * with the content.
 */
const SIDE = 12

/** A row of a list or a form: what it is on the left, what it holds on the right. */
export function TamoCell({
  title,
  titleTextStyle,
  titleExtra,
  value,
  valueTextNumberOfLines,
  valueExtra,
  isLink = true,
  required,
  vertical,
  contentStyle,
  extra,
  divider = true,
  dividerLeftGap = SIDE,
  dividerRightGap = SIDE,
  innerStyle,
  theme: {
    cell_icon_color = commonTheme.text3,
    cell_icon_size = 16,
    cell_padding_horizontal: paddingHorizontal = SIDE,
    cell_padding_vertical: paddingVertical = SIDE,
    cell_title_height,
  } = {},
  onPress,
  style,
  ...view
}: TamoCellProps) {
  const head = (
    <>
      {coverWords(titleExtra)}
      <View style={[styles.title, title ? {minHeight: cell_title_height} : null]}>
        {required && (
          <Text aria-label="必填" style={styles.mark}>
            *
          </Text>
        )}
        {coverStringAndNodeToNode(title, [styles.titleText, titleTextStyle])}
      </View>
    </>
  )
  // The value's view is there even when empty: its `flex: 1` takes up the free width and so pushes
  // the extra and the arrow to the right edge.
  const tail = (
    <>
      <View style={[styles.value, value ? styles.filled : null]}>
        {coverStringAndNodeToNode(value, styles.valueText, valueTextNumberOfLines)}
      </View>
      {coverWords(valueExtra)}
      {isLink && <TamoIconfontNew name="youjiantou" size={cell_icon_size} color={cell_icon_color} />}
    </>
  )
  // In a row, the pieces of both parts are direct children of the inner view and share its gap.
  // Stacked, each part needs a line of its own, or its pieces would stand under each other. The
  // extra and the divider lie outside the padding, which is why the divider has gaps of its own.
  const content = (
    <>
      <View style={[styles.inner, vertical && styles.stacked, {paddingHorizontal, paddingVertical}, innerStyle]}>
        {vertical ? <View style={styles.line}>{head}</View> : head}
        {vertical ? <View style={[styles.line, contentStyle]}>{tail}</View> : tail}
      </View>
      {coverWords(extra)}
      {divider && <View style={[styles.divider, {marginLeft: dividerLeftGap, marginRight: dividerRightGap}]} />}
    </>
  )
  // `role` stands before the spread, so the owner can replace it. The pressed colour comes after
  // `style` and shows over a background given there.
  return onPress ? (
    <Pressable role="button" {...view} style={({pressed}) => [style, pressed && styles.pressed]} onPress={onPress}>
      {content}
    </Pressable>
  ) : (
    <View {...view} style={style}>
      {content}
    </View>
  )
}

TamoCell.displayName = 'TamoCell'

/**
 * The mark is placed absolutely, so a required title starts at the same place as the others. Its
 * offset of 9 fits into the default padding of 12.
 */
const styles = StyleSheet.create({
  inner: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 50},
  stacked: {flexDirection: 'column', alignItems: 'stretch', gap: 0},
  line: {flexDirection: 'row', alignItems: 'center', gap: 4},
  title: {flexShrink: 1, justifyContent: 'center'},
  mark: {position: 'absolute', left: -9, fontSize: 14, color: colors.danger},
  titleText: {fontSize: 15, color: commonTheme.text1},
  value: {flex: 1, alignItems: 'flex-end'},
  // A long title would leave it one letter a line.
  filled: {minWidth: '30%'},
  valueText: {fontSize: 15, color: commonTheme.text3, textAlign: 'right'},
  divider: {height: StyleSheet.hairlineWidth, backgroundColor: commonTheme.border1},
  pressed: {backgroundColor: TOKEN.grey_05},
})
