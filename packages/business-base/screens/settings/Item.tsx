/*
 * Lays out one row of the settings pages: an optional icon, a label, a text at the right and
 * something at the end, by default an icon. Each part can be replaced by the caller's own element.
 * With `onPress` the whole row is a button, without it a plain view.
 */
import {IconFont, type IconFontName} from '@tamo/common/assets/icons'
import {TOKEN} from '@tamo/theme/foundation'
import {guardedScale as normalize} from '@tamo/theme/scaling'
import type {ReactNode} from 'react'
import {type AccessibilityProps, StyleSheet, Text, TouchableOpacity, View} from 'react-native'

export type ItemProps = AccessibilityProps & {
  iconName?: IconFontName
  rightIconName?: IconFontName
  label?: string
  subLabel?: string
  /**
   * Leave it out when the row holds a control of its own, such as a switch or a drop-down, which
   * then takes the presses itself.
   */
  onPress?: () => void
  /**
   * Scaled to the screen together with the padding, unlike the row's height.
   */
  marginTop?: number
  /** In the place of the right icon; null for none. */
  renderRightButton?: ReactNode
  /**
   * Null falls back to `subLabel` here, and likewise to `label` below. Only for the right button
   * does null mean nothing at all.
   */
  renderSubLabel?: ReactNode
  renderLabel?: ReactNode
  boxStyle?: 'box' | 'miniBox'
}

/** A row of the settings pages. */
export function Item({
  iconName,
  rightIconName = 'iconleft',
  label,
  subLabel,
  onPress,
  marginTop = 12,
  renderRightButton = <IconFont name={rightIconName} size={16} />,
  renderSubLabel,
  renderLabel,
  boxStyle = 'box',
  ...accessibility
}: ItemProps) {
  // The margin stands last, since later styles win over earlier ones.
  const style = [styles.row, styles[boxStyle], {marginTop: normalize(marginTop)}]
  const content = (
    <>
      {iconName ? <IconFont name={iconName} size={20} style={styles.icon} /> : null}
      {renderLabel ?? (
        <Text numberOfLines={1} style={itemStyles.label}>
          {label}
        </Text>
      )}
      <View style={styles.middle}>
        {renderSubLabel ?? (
          <Text numberOfLines={1} style={itemStyles.subLabel}>
            {subLabel}
          </Text>
        )}
      </View>
      {renderRightButton}
    </>
  )
  // The accessibility props go to the button only; there they come after the role, so a caller can
  // give another one.
  if (!onPress) return <View style={style}>{content}</View>
  return (
    <TouchableOpacity activeOpacity={0.6} accessibilityRole="button" {...accessibility} style={style} onPress={onPress}>
      {content}
    </TouchableOpacity>
  )
}

/** For what stands in the place of a row's texts. */
export const itemStyles = StyleSheet.create({
  label: {flexShrink: 1, color: TOKEN.grey_10, fontSize: 15},
  subLabel: {maxWidth: '100%', color: TOKEN.grey_45, fontSize: 14, textAlign: 'right'},
})

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', borderRadius: normalize(8), backgroundColor: '#fff'},
  // No padding above and below: a phone would cut tall texts to what it leaves.
  box: {height: 56, paddingHorizontal: normalize(20)},
  miniBox: {height: 48, paddingHorizontal: normalize(12)},
  icon: {marginRight: 16},
  middle: {flex: 1, alignItems: 'flex-end', marginLeft: 8, marginRight: 4},
})
