/*
 * Draws a small card of four text rows: a name, a value and two labelled comparisons. TamoCard
 * separates the box properties from those of the view and hands each entry of cardItem to Line,
 * which lays out one row.
 */
import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {baseTheme} from '@tamo/theme/base'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {XText} from '../../components/XText'

type Shown = string | number | null

type TamoCardProps = BoxStyleProps &
  ViewProps & {
    cardItem: {name?: Shown; value?: Shown; chain?: Shown; chainValue?: Shown}
  }

/** A figure of a report, and how it compares with the period before. */
export function TamoCard({cardItem, style, children: _children, ...box}: TamoCardProps) {
  // The look is laid over the card's defaults and style over both, so a w of 160 replaces the
  // width of 140.
  const [look, view] = splitView(box)
  return (
    <View {...view} style={[styles.card, look, style]}>
      <Line value={cardItem.name} />
      <Line value={cardItem.value} />
      <Line label="环比" value={cardItem.chain} />
      <Line label="环比额" value={cardItem.chainValue} />
    </View>
  )
}

/**
 * A missing value still leaves a row at least 20 high, so the rows below keep their place.
 */
const Line = ({label, value}: {label?: string; value?: Shown}) => (
  <View style={styles.line}>
    {label ? <XText allowFontScaling={false}>{label}</XText> : null}
    <XText allowFontScaling={false} style={styles.value} numberOfLines={1}>
      {value}
    </XText>
  </View>
)

const styles = StyleSheet.create({
  card: {width: 140, height: 100, padding: baseTheme.space[2], borderRadius: 10, backgroundColor: colors.white},
  line: {minHeight: 20, flexDirection: 'row', justifyContent: 'space-between', gap: 4},
  value: {flexShrink: 1},
})
