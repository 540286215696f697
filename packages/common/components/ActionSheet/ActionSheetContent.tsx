import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import type {GivenRecord} from '@tamo/theme/entries'
import {Pressable, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'

/** An entry of an action sheet. It is handed back as it is, with all that its owner put into it. */
export type ActionSheetItem = {label: string; [field: string]: unknown}

/**
 * The same as services and an `interface` have it. A list may hold these beside the kind that its handler gets: two lists
 * can take turns, and a handler can name fewer fields or more.
 */
export type GivenItem = GivenRecord & {label?: string | null}

type ActionSheetContentProps = {data: GivenItem; onPress?: () => void; style?: StyleProp<ViewStyle>}

export function ActionSheetContent({data, onPress, style}: ActionSheetContentProps) {
  return (
    <Pressable
      accessibilityRole="menuitem"
      onPress={onPress}
      style={({pressed}) => [styles.row, style, pressed && styles.pressed]}
    >
      <Text style={[cs.fz14, cs.fw400, styles.label]} numberOfLines={2}>
        {data.label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 49,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: colors.lineGrey,
    backgroundColor: '#fff',
  },
  pressed: {backgroundColor: colors.greyBg},
  label: {width: '100%', color: colors.black, textAlign: 'center'},
})
