import {semiBoldWeight} from '@tamo/theme/constants'
import {normalize, STYLES} from '@tamo/theme/foundation'
import {givingWay} from '@tamo/theme/long-label'
import {Children, type ReactNode, useState} from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native'
import {coverWords, isWord} from '../text'
import {type ThemeRecord, useLocale} from '../theme'

export type TamoButtonProps = Omit<TouchableOpacityProps, 'style'> & {
  type?: 'default' | 'primary' | 'ghost'
  size?: 'xs' | 's' | 'm' | 'l' | 'xl'
  /** Pill corners. */
  round?: boolean
  /** Small corners; wins over `round`. */
  square?: boolean
  /** Locks the button without a change of its look. */
  loading?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  numberOfLines?: number
  icon?: unknown
}

export function TamoButton({
  type = 'default',
  size = 'l',
  round = true,
  square = false,
  disabled = false,
  loading = false,
  style,
  textStyle,
  numberOfLines = 1,
  icon: _icon,
  children,
  ...touchable
}: TamoButtonProps) {
  const {STYLES: colours} = useLocale({styleCreator})
  const {fontSize, ...measures} = sizes[size] ?? otherSize
  const {color, ...box} = colours[type] ?? colours.default
  const {height: given} = StyleSheet.flatten([measures, style])
  const grows = numberOfLines !== 1 && given === measures.height
  const [lines, setLines] = useState(0)
  const measure = ({nativeEvent}: LayoutChangeEvent) => setLines(nativeEvent.layout.height + 2 * aroundLines)
  // Fractions leave a rest, by which a phone divides once all in a low sheet are at their least height.
  const height = typeof given === 'number' ? Math.round(grows ? Math.max(given, lines) : given) : given
  const label = (text: ReactNode, place?: TextStyle) => (
    <Text
      numberOfLines={numberOfLines}
      onLayout={grows ? measure : undefined}
      style={[styles.label, grows && [styles.lines, place], {color, fontSize, fontWeight: semiBoldWeight}, textStyle]}
    >
      {text}
    </Text>
  )
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      {...touchable}
      // Another value, such as the 0 of a service, ends the app on Android.
      disabled={Boolean(disabled || loading)}
      style={[
        STYLES.button,
        styles.within,
        box,
        round && STYLES.button_round,
        square && STYLES.button_square,
        disabled && STYLES.button_disabled,
        measures,
        givingWay(children, height),
        style,
        {height},
      ]}
    >
      {Children.toArray(children).every(isWord) ? (
        // A phone would press its lines into the button instead.
        label(children, styles.whole)
      ) : (
        <View style={[styles.row, styles.within]}>{coverWords(children, label(null))}</View>
      )}
    </TouchableOpacity>
  )
}

const size = (height: number, fontSize: number, paddingHorizontal: number) => ({
  height: normalize(height),
  fontSize: normalize(fontSize),
  paddingHorizontal: normalize(paddingHorizontal),
})

const sizes = {xs: size(24, 12, 8), s: size(28, 13, 10), m: size(32, 14, 12), l: size(40, 16, 20), xl: size(44, 16, 24)}
const otherSize = {...sizes.m, paddingHorizontal: 0}

/** Room above and below several lines. */
const aroundLines = 2

const styleCreator = ({primary6}: ThemeRecord) => ({
  primary: {backgroundColor: primary6, borderColor: primary6, borderWidth: 0, color: '#fff'},
  ghost: {backgroundColor: '#FFF', borderColor: primary6, borderWidth: 1, color: primary6},
  default: {
    backgroundColor: 'rgba(31, 33, 38, 0.05)',
    borderColor: 'rgba(31, 33, 38, 0.05)',
    borderWidth: 1,
    color: 'rgba(31, 33, 38, 1)',
  },
})

const styles = StyleSheet.create({
  within: {maxWidth: '100%'},
  row: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1},
  lines: {textAlign: 'center'},
  whole: {flexShrink: 0},
})
