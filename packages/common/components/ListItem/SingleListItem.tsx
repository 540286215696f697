/*
 * A row with one label of at most two lines, which reports `true` when it is pressed.
 */
import {Pressable, type StyleProp, Text, View, type ViewStyle} from 'react-native'
import {rowStyles} from './rowStyles'

type SingleListItemProps = {label?: string; onChange?: (picked: true) => void; style?: StyleProp<ViewStyle>}

export function SingleListItem({label, onChange, style}: SingleListItemProps) {
  const look = [rowStyles.row, rowStyles.line, {paddingVertical: 6}, style]
  const text = (
    <Text numberOfLines={2} style={rowStyles.label}>
      {label}
    </Text>
  )
  // Without a handler the row is a plain view, so it is not announced as a button.
  if (!onChange) return <View style={look}>{text}</View>
  return (
    <Pressable role="button" style={look} onPress={() => onChange(true)}>
      {text}
    </Pressable>
  )
}
