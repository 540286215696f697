/*
 * Draws one row of a sheet whose entries can be ticked: the label, and behind it a check mark if
 * the row is selected. The owner's `style` comes after the look of a selected row and can override
 * it, while the pressed background comes last and shows on any row. In the same way `fontStyle`
 * follows the label's colour, so a colour in it also replaces the blue of a selected label.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle} from 'react-native'
import type {GivenItem} from '../ActionSheet/ActionSheetContent'

type ActionSheetContentProps = {
  data: GivenItem
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  selected?: boolean
  fontStyle?: StyleProp<TextStyle>
}

export function ActionSheetContent({data, onPress, style, selected = false, fontStyle}: ActionSheetContentProps) {
  return (
    <Pressable
      accessibilityRole="menuitem"
      aria-selected={selected}
      onPress={onPress}
      style={({pressed}) => [styles.row, selected && cs.js, style, pressed && styles.pressed]}
    >
      <Text
        style={[cs.fz14, cs.fw400, styles.label, {color: selected ? colors.blue : colors.black}, fontStyle]}
        numberOfLines={2}
      >
        {data.label}
      </Text>
      {selected ? <IconFont name="checked" style={styles.tick} /> : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: colors.lineGrey,
    backgroundColor: '#fff',
  },
  pressed: {backgroundColor: colors.greyBg},
  label: {flexShrink: 1, marginRight: 8},
  tick: {flexShrink: 0, marginRight: 8},
})
