/*
 * Draws a notice in the theme's yellows, with an arrow when it can be pressed and a close glyph
 * when it can be closed. It holds no state: both presses go straight to the owner.
 */
import {normalize} from '@tamo/theme/foundation'
import {PressGround} from '@tamo/theme/press-ground'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle} from 'react-native'
import {TamoIconfont, TamoIconfontNew} from '../iconfont'
import {useLocale} from '../theme'

type TamoNoticeBarProps = {
  message?: ReactNode
  /** Makes the whole bar a link. */
  onPress?: () => void
  /** Adds a close glyph; the owner takes the bar away. */
  onClose?: () => void
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function TamoNoticeBar({message, onPress, onClose, numberOfLines, style, textStyle}: TamoNoticeBarProps) {
  const {Theme} = useLocale({})
  // The glyphs take this colour directly, so a `textStyle` with another colour changes the message
  // alone.
  const color = Theme.yellow6
  return (
    <PressGround
      name={message}
      style={[styles.bar, {backgroundColor: Theme.yellow1}, style]}
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole={onPress ? 'link' : 'alert'}
    >
      <Text style={[styles.text, {color}, textStyle]} numberOfLines={numberOfLines}>
        {message}
      </Text>
      {onPress ? <TamoIconfont name="youjiantou" size={14} color={color} /> : null}
      {onClose ? (
        <Pressable onPress={onClose} hitSlop={normalize(8)} accessibilityRole="button" accessibilityLabel="关闭">
          <TamoIconfontNew name="guanbi" size={16} color={color} />
        </Pressable>
      ) : null}
    </PressGround>
  )
}

/**
 * `flex: 1` gives the text all the width the glyphs leave, which keeps them at the right end
 * however short the message is. The gap equals the close glyph's `hitSlop`, so its touch area ends
 * where its neighbour begins.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(10),
  },
  text: {flex: 1, fontSize: normalize(14), lineHeight: normalize(20)},
})
