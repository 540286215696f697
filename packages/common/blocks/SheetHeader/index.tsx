/*
 * Draws the top row of a sheet: "取消", a title of one line and a confirm button. The sheet itself
 * stays with the parent, which closes it in its callbacks.
 */
import {cs} from '@tamo/common/styles'
import {once} from '@tamo/theme/floating'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native'
import {Space} from '../../components/Space'

type SheetHeaderProps = {
  title?: string | null
  /**
   * An empty text gives "确定" as well.
   */
  confirmText?: string
  onCancel: () => void
  onConfirm?: () => void
  /** For a sheet that has its button elsewhere. */
  confirmUnseen?: boolean
  /**
   * Goes to all three texts; `titleStyle` and `confirmStyle` come after it and win.
   */
  fontStyle?: StyleProp<TextStyle>
  titleStyle?: StyleProp<TextStyle>
  confirmStyle?: StyleProp<TextStyle>
}

/**
 * Unless the caller says otherwise, the confirm button is unseen just when there is no
 * `onConfirm`. With an explicit false and no handler it is visible but disabled.
 */
export function SheetHeader({
  title,
  confirmText,
  onCancel,
  onConfirm,
  confirmUnseen = !onConfirm,
  fontStyle,
  titleStyle,
  confirmStyle,
}: SheetHeaderProps) {
  return (
    <Space style={styles.header}>
      <Pressable onPress={onCancel} hitSlop={12} accessibilityRole="button">
        <Text style={[cs.second, cs.fz14, fontStyle]}>取消</Text>
      </Pressable>
      <Text style={[cs.fw500, cs.fz14, cs.black, styles.title, fontStyle, titleStyle]} numberOfLines={1}>
        {title}
      </Text>
      {/* With nothing to confirm it is unseen and keeps the title in the middle. */}
      <Pressable
        style={confirmUnseen && styles.unseen}
        onPress={once(onConfirm)}
        disabled={!onConfirm}
        hitSlop={12}
        accessibilityRole="button"
        aria-hidden={confirmUnseen}
      >
        <Text style={[cs.fw500, cs.first, cs.fz14, fontStyle, confirmStyle]}>{confirmText || '确定'}</Text>
      </Pressable>
    </Space>
  )
}

/**
 * The title shrinks and is cut, so that a long one doesn't push the buttons out of the row.
 */
const styles = StyleSheet.create({
  header: {flexWrap: 'nowrap', alignItems: 'center', paddingBottom: 14},
  title: {flexShrink: 1, marginHorizontal: 12},
  unseen: {opacity: 0},
})
