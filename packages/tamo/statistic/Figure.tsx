/*
 * Splits a figure's text at its first dot and draws the part before it large and the rest small.
 * Only the large part can roll, and only if it is made of plain digits; anything else is drawn
 * still.
 */
import {formatWithCommas} from '@tamo/core/numbers'
import {normalize} from '@tamo/theme/foundation'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {TamoText} from '../text'
import {AnimatedNumber} from './AnimatedNumber'
import type {FigureType} from './figureText'

export type FigureLook = {
  type?: FigureType
  /** The integer part rolls to its value. */
  isAnimate?: boolean
  /**
   * Goes to the integer part, still or rolling, after the built-in look and so wins over it. The
   * fraction takes decimalValueStyle alone.
   */
  valueStyle?: StyleProp<TextStyle>
  decimalValueStyle?: StyleProp<TextStyle>
}

/** A large integer part and a smaller fraction. */
export function Figure({text, style, ...look}: FigureLook & {text: string; style: StyleProp<ViewStyle>}) {
  // "1234.**" gives "1234" and "**". With nothing behind the dot, the dot isn't drawn either.
  const [whole, ...rest] = text.split('.')
  const fraction = rest.join('.')
  return (
    <View style={[styles.row, style]}>
      {renderNumber(whole, Boolean(fraction), look)}
      {fraction ? (
        <TamoText font_size_4 style={[styles.text, styles.fraction, look.decimalValueStyle]}>
          .{fraction}
        </TamoText>
      ) : null}
    </View>
  )
}

function renderNumber(whole: string, hasFraction: boolean, {type, isAnimate, valueStyle}: FigureLook) {
  const grouped = (text: string) => (type === 'price' ? formatWithCommas(text) : text)
  const still = (text: string) => (
    <TamoText font_size_8 style={[styles.text, valueStyle]}>
      {text}
    </TamoText>
  )
  // The sign is read from the text: the "-0" of -0.5 is no negative number.
  const [, sign, digits] = /^([+-]?)(\d+)$/.exec(type === 'percent' ? whole.replace('%', '') : whole) ?? []
  // A masked "1234***" or a "--" has no match and stays still. From "-12%" come "-" and "12", and
  // the "%" is put back behind the digits; in "-0.5%" it comes with the fraction.
  if (!isAnimate || !digits) return still(grouped(whole))
  return (
    <>
      {sign === '-' ? still(sign) : null}
      <AnimatedNumber text={grouped(digits)} style={[styles.text, styles.rolling, valueStyle]} />
      {type === 'percent' && !hasFraction ? <TamoText>%</TamoText> : null}
    </>
  )
}

const styles = StyleSheet.create({
  // A figure that is cut would be a wrong one.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end'},
  text: {maxWidth: '100%', color: '#1F2126', fontFamily: 'HarmonyOS_Sans_Medium'},
  rolling: {fontSize: normalize(18)},
  fraction: {marginBottom: 1},
})
