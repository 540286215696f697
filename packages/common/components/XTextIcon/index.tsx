/*
 * Draws an icon with a text beside it in one row, where the text may shrink.
 */
import type {IconFontName} from '@tamo/common/assets/icons'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {XIcon} from '../XIcon'
import {XText, type XTextProps} from '../XText'

type XTextIconProps = ViewProps & {
  name?: string
  iconName?: IconFontName
  numberOfLines?: number
  textProps?: XTextProps
}

/**
 * A `style` among the row's props replaces the row's own style entirely, whereas `textProps.style`
 * is added to the text's. A `numberOfLines` in `textProps` wins over the direct one.
 */
export function XTextIcon({name = '', iconName = 'tag', numberOfLines, textProps, ...row}: XTextIconProps) {
  return (
    <View style={styles.row} {...row}>
      <XIcon name={iconName} />
      <XText numberOfLines={numberOfLines} {...textProps} style={[styles.text, textProps?.style]}>
        {name}
      </XText>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexShrink: 1, minHeight: 20, flexDirection: 'row', alignItems: 'center'},
  text: {flexShrink: 1},
})
