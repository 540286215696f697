/*
 * Draws a small label in the danger colour, with a default text that gives way to any given one,
 * even an empty one.
 */
import {XText} from '@tamo/common/components/XText'
import {colors} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'

type TamoTagProps = {text?: string; tagStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle>}

/** The red corner of an application's tile; the tile places it. */
export function TamoTag({text = 'NEW!', tagStyle, textStyle}: TamoTagProps) {
  // The caller's `tagStyle` comes last and so can override the padding, corners and colour as well
  // as add a position.
  return (
    <View style={[styles.tag, tagStyle]}>
      <XText size10 white style={textStyle}>
        {text}
      </XText>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.danger,
  },
})
