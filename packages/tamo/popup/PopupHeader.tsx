import {colors, normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode} from '../text'

export type PopupHeaderProps = {
  title?: ReactNode
  leftExtra?: ReactNode
  /** Stands in the place of the close glyph. */
  rightExtra?: ReactNode
  onClose?: () => void
}

export function PopupHeader({title, leftExtra, rightExtra, onClose}: PopupHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.side}>{coverStringAndNodeToNode(leftExtra)}</View>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>
        {coverStringAndNodeToNode(rightExtra) || (
          <Pressable onPress={onClose} hitSlop={12} accessibilityRole="button" accessibilityLabel="关闭">
            <TamoIconfontNew name="guanbi" size={20} color="#86909C" />
          </Pressable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', height: normalize(56), paddingHorizontal: normalize(16)},
  // Equal shares keep the title in the middle, however wide the extras are; a long title leaves them four letters.
  side: {flexGrow: 1, flexBasis: 0, minWidth: normalize(60), flexDirection: 'row', alignItems: 'center'},
  right: {justifyContent: 'flex-end'},
  title: {
    flexShrink: 1,
    marginHorizontal: normalize(8),
    fontSize: normalize(17),
    fontWeight: '500',
    color: colors.black,
    textAlign: 'center',
  },
})
