import {type BoxStyleProps, boxStyle} from '@tamo/common/styles/boxStyle'
import {coverWords} from '@tamo/tamo/text'
import {colors, fonts} from '@tamo/theme/constants'
import {Children, isValidElement, type ReactNode} from 'react'
import {Dimensions, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'

/** Style entries such as `width` or `flex` can be given as properties of their own. */
type XTableCellProps = BoxStyleProps &
  Pick<TextStyle, 'textAlign' | 'color' | 'fontSize'> & {
    name?: ReactNode
    /** In the place of `name`. */
    children?: ReactNode
    hasBorderRight?: boolean
    sm?: boolean
    isLeft?: boolean
    isRight?: boolean
    bold?: boolean
    medium?: boolean
    style?: StyleProp<ViewStyle>
  }

/** Of a cell that doesn't share the width: where this cuts one share, a phone gives the others none. */
export const widestCell = Dimensions.get('window').width / 2

export function XTableCell({
  name,
  children,
  textAlign = 'center',
  color = colors.font333,
  fontSize = fonts.size14,
  hasBorderRight,
  sm,
  isLeft,
  isRight,
  bold,
  medium,
  style,
  ...placement
}: XTableCellProps) {
  const content = children ?? name
  const alignItems = isLeft ? 'flex-start' : isRight ? 'flex-end' : 'center'
  const fontWeight = bold ? 'bold' : medium ? '500' : 'normal'
  const text = (words: ReactNode) => (
    <Text style={[styles.text, {textAlign, color, fontSize, fontWeight}]}>{words}</Text>
  )
  return (
    <View
      style={[
        styles.cell,
        {alignItems, maxWidth: placement.flex ? undefined : widestCell},
        sm && styles.small,
        hasBorderRight && styles.rule,
        boxStyle(placement),
        style,
      ]}
    >
      {Children.toArray(content).some(isValidElement) ? coverWords(content, text(null)) : text(content)}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    minWidth: 40,
    justifyContent: 'center',
    paddingHorizontal: 5,
    paddingVertical: 12,
  },
  small: {paddingVertical: 5},
  rule: {borderRightWidth: 0.5, borderRightColor: colors.bgf0},
  text: {maxWidth: '100%'},
})
