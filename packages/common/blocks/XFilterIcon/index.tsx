/*
 * Draws a filter icon in a padded press area, with any children after it.
 */
import {IconFont, type IconProps} from '@tamo/common/assets/icons'
import {Pressable, StyleSheet, View, type ViewProps} from 'react-native'

/**
 * The view's props, `style` among them, go to the inner view and not to the press area around it.
 */
type XFilterIconProps = ViewProps & {color?: IconProps['color']; onPress?: () => void}

/** The filter button beside a search bar. */
export function XFilterIcon({color, onPress, children, ...view}: XFilterIconProps) {
  return (
    <Pressable style={styles.area} onPress={onPress} accessibilityRole="button" accessibilityLabel="筛选">
      <View {...view}>
        <IconFont name="filter" size={20} color={color} />
        {children}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({area: {paddingHorizontal: 10, justifyContent: 'center'}})
