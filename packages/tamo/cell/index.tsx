import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode} from '../text'
import {commonTheme} from '../theme'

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
  divider?: boolean
  dividerRightGap?: number
  innerStyle?: StyleProp<ViewStyle>
  theme?: {cell_icon_color?: string; cell_icon_size?: number}
  onPress?: PressableProps['onPress']
}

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
  divider = true,
  dividerRightGap = SIDE,
  innerStyle,
  theme: {cell_icon_color = commonTheme.text3, cell_icon_size = 16} = {},
  onPress,
  style,
  ...view
}: TamoCellProps) {
  const content = (
    <>
      <View style={[styles.inner, innerStyle]}>
        {titleExtra}
        <View style={styles.title}>{coverStringAndNodeToNode(title, [styles.titleText, titleTextStyle])}</View>
        <View style={[styles.value, value ? styles.filled : null]}>
          {coverStringAndNodeToNode(value, styles.valueText, valueTextNumberOfLines)}
        </View>
        {valueExtra}
        {isLink && <TamoIconfontNew name="youjiantou" size={cell_icon_size} color={cell_icon_color} />}
      </View>
      {divider && <View style={[styles.divider, {marginRight: dividerRightGap}]} />}
    </>
  )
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

const styles = StyleSheet.create({
  inner: {flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 50, padding: SIDE},
  title: {flexShrink: 1},
  titleText: {fontSize: 15, color: commonTheme.text1},
  value: {flex: 1, alignItems: 'flex-end'},
  // A long title would leave it one letter a line.
  filled: {minWidth: '30%'},
  valueText: {fontSize: 15, color: commonTheme.text3, textAlign: 'right'},
  divider: {height: StyleSheet.hairlineWidth, marginLeft: SIDE, backgroundColor: commonTheme.border1},
  pressed: {backgroundColor: TOKEN.grey_05},
})
