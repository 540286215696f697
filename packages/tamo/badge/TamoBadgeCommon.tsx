import {normalize} from '@tamo/theme/foundation'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {useLocale} from '../theme'

const statusColours = {
  default: 'error6',
  success: 'success6',
  processing: 'primary6',
  error: 'error6',
  warning: 'warning6',
}

export type TamoBadgeCommonProps = {
  count?: number | string | null
  dot?: boolean
  max?: number
  showZero?: boolean
  /** Nothing is drawn meanwhile. */
  loading?: boolean
  /** An empty one leaves the choice to `status`. */
  color?: string | null
  /** The built-in themes have a colour for "processing" only. */
  status?: keyof typeof statusColours
  countStyle?: StyleProp<ViewStyle>
  countTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

function countText(count: number | string, max?: number) {
  const number = Number(count)
  if (number > 999) return '999+'
  if (typeof max !== 'number' || Number.isNaN(number)) return count
  return number > max ? `${max}+` : number
}

/** A count in a bubble, or a dot. */
export function TamoBadgeCommon({
  count = 0,
  dot = false,
  max,
  showZero = false,
  loading = false,
  color = '#d31b1b',
  status = 'default',
  countStyle,
  countTextStyle,
  style,
}: TamoBadgeCommonProps) {
  const {Theme} = useLocale({})
  if (loading || !(dot || showZero || Number(count) > 0)) return null
  const backgroundColor = color || Theme[statusColours[status]]
  return (
    <View style={[{backgroundColor}, dot ? styles.dot : styles.bubble, countStyle, style]}>
      {dot ? null : <Text style={[styles.text, countTextStyle]}>{countText(count ?? 0, max)}</Text>}
    </View>
  )
}

const side = normalize(14)

const styles = StyleSheet.create({
  dot: {width: normalize(8), height: normalize(8), borderRadius: normalize(8)},
  bubble: {minWidth: side, height: side, justifyContent: 'center', paddingHorizontal: 4, borderRadius: side},
  text: {color: '#fff', fontSize: normalize(10), lineHeight: side, textAlign: 'center'},
})
