import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {PressGround} from '@tamo/theme/press-ground'
import type {ReactNode} from 'react'
import {type PressableProps, StyleSheet, View} from 'react-native'
import {TamoIconfont} from '../iconfont'
import {TamoText, type TamoTextProps} from '../text'
import {Comparison, type ComparisonProps} from './Comparison'
import {Explanation} from './Explanation'
import {Figure, type FigureLook} from './Figure'
import {type FigureValue, figureText} from './figureText'
import {statisticStyles} from './statisticStyles'

export {formatWithCommas as formatAsCurrency} from '@tamo/core/numbers'
export {statisticStyles}

type StatisticCardProps = FigureLook & {
  data: {name?: string | null; value?: FigureValue}
  /** After the name; prices have their own. */
  unit?: string | null
  /** What the figure means, behind a question mark. */
  tips?: ReactNode
  footer?: GivenList<ComparisonProps>
  isLink?: boolean
  onPress?: PressableProps['onPress']
  nameTextProps?: TamoTextProps
  /** Stand to the right of the figure. */
  children?: ReactNode
}

/** A key figure with its name, and how it compares. */
export function StatisticCard({
  data,
  unit,
  tips,
  footer,
  isLink = false,
  onPress,
  nameTextProps,
  children,
  ...look
}: StatisticCardProps) {
  const figure = figureText(data.value, look.type, unit)
  // Without a handler a press belongs to the card that it stands in.
  const Frame = (onPress ? PressGround : View) as typeof PressGround
  return (
    <Frame
      name={data.name}
      holdsControls={tips ? true : undefined}
      accessibilityRole={onPress ? 'link' : undefined}
      onPress={onPress}
      style={[styles.row, styles.free]}
    >
      <View style={styles.free}>
        <View style={statisticStyles['statistic-hd']}>
          <TamoText
            font_size_3
            {...nameTextProps}
            style={[statisticStyles['statistic-hd__text'], styles.name, nameTextProps?.style]}
          >
            {data.name}
            {figure.unit}
          </TamoText>
          {tips ? <Explanation name={data.name} tips={tips} /> : null}
        </View>
        <Figure {...look} text={figure.text} style={footer && styles.aboveLines} />
        <View style={styles.lines}>
          {entriesIn(footer).map((line, place) => (
            <Comparison key={place} {...line} />
          ))}
        </View>
      </View>
      {isLink ? <TamoIconfont name="youjiantou" size={16} color="rgba(154, 155, 157, 1)" /> : null}
      {children}
    </Frame>
  )
}

/** The figure on a pale tile. */
export function StatisticCardWrap({active = false, ...card}: StatisticCardProps & {active?: boolean}) {
  return (
    <View style={[styles.tile, statisticStyles.statistic, active && styles.active]}>
      <StatisticCard {...card} />
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {backgroundColor: TOKEN.low_bg},
  active: {borderWidth: StyleSheet.hairlineWidth, borderColor: TOKEN.primary_7},
  row: {flexDirection: 'row', alignItems: 'center'},
  free: {flexGrow: 1, flexShrink: 1},
  // A long name takes more lines: cut, it would lose the unit at its end.
  name: {flexShrink: 1, height: 'auto', minHeight: normalize(18)},
  aboveLines: {marginBottom: normalize(4)},
  lines: {gap: normalize(4)},
})
