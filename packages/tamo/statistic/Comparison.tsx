/*
 * Draws one line under a figure: a label, and a change whose sign picks both the colour and the
 * arrow. The value itself is shown as it was given, except that the outcome of a division by 0
 * becomes "--".
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {Path, Svg} from 'react-native-svg'
import {TamoText} from '../text'
import {type FigureValue, isNoFigure} from './figureText'
import {statisticStyles} from './statisticStyles'

export type ComparisonProps = {label?: string | null; value?: FigureValue; hasArrow?: boolean}

const arrow = (path: string, color: string) => (
  <Svg width={normalize(16)} height={normalize(16)} viewBox="0 0 16 16">
    <Path d={path} fill={color} />
  </Svg>
)

/** As at the stock exchange here: red rises, green falls. */
function getArrowColor(value: FigureValue) {
  // Only the sign matters, so parseFloat may stop at the "%": "-2.1%" gives -2.1. Infinity is made
  // 0 first, or it would get an arrow beside its "--". Text such as "--" gives NaN, which fails
  // both comparisons and ends up grey.
  const change = isNoFigure(value) ? 0 : Number.parseFloat(String(value))
  if (change < 0) return {textColor: TOKEN.green_10, icon: arrow('M8 13L4 8h2.75V3h2.5v5H12z', TOKEN.green_10)}
  if (change > 0) return {textColor: TOKEN.red_10, icon: arrow('M8 3L4 8h2.75v5h2.5V8H12z', TOKEN.red_10)}
  return {textColor: TOKEN.grey_10, icon: null}
}

const pale = 'rgba(30,33,38,0.45)'

export function Comparison({label, value, hasArrow = true}: ComparisonProps) {
  // Without arrows the sign isn't read at all, and the value is as pale as its label.
  const {textColor, icon} = hasArrow ? getArrowColor(value) : {textColor: pale, icon: null}
  return (
    <View style={[statisticStyles['statistic-ft'], styles.line]}>
      <TamoText font_size_3 style={styles.label}>
        {label}
      </TamoText>
      <View style={[statisticStyles['statistic-ft'], styles.within]}>
        {icon}
        <TamoText font_size_3 style={[styles.value, {color: textColor}]}>
          {isNoFigure(value) ? '--' : value}
        </TamoText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {flexWrap: 'wrap'},
  within: {maxWidth: '100%'},
  label: {flexShrink: 1, marginRight: normalize(4), color: pale},
  value: {flexShrink: 1},
})
