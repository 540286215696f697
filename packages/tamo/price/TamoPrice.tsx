/*
 * Draws an amount as nested texts: a small currency sign, a large integer part and small decimals.
 * `formatValue` rounds and groups first, and its result is then split at the point. When `hidden`,
 * a mask stands for both parts but the sign stays.
 */
import type {Rounding} from '@tamo/core/numbers'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native'
import {formatValue} from './formatValue'

type TamoPriceProps = {
  /**
   * Undefined counts as 0, but null doesn't: it formats to an empty text, which leaves the sign
   * alone.
   */
  value?: number | string | null
  color?: string
  /** Font size of all but the integer part. */
  size?: number
  bigSize?: number
  limitDecimals?: number | null
  round?: Rounding
  /** The currency sign. */
  type?: string
  hidden?: boolean
  style?: StyleProp<TextStyle>
  bigStyle?: StyleProp<TextStyle>
  smallStyle?: StyleProp<TextStyle>
}

export function TamoPrice({
  value = 0,
  color = TOKEN.red_10,
  size = 12,
  bigSize = 18,
  limitDecimals,
  round = 'ROUND_DOWN',
  type = '¥',
  hidden = false,
  style,
  bigStyle,
  smallStyle,
}: TamoPriceProps) {
  // 1234.5 becomes `1,234` and `50`. With 0 places there is no second part, and the point goes
  // too.
  const [whole, decimals] = formatValue(value, limitDecimals ?? 2, round).split('.')
  const small = [styles.small, {fontSize: normalize(size), color}]
  return (
    <Text style={style}>
      {type ? <Text style={[small, smallStyle]}>{type}</Text> : null}
      {hidden ? (
        <Text style={[small, styles.mask, smallStyle]}>***</Text>
      ) : (
        <>
          <Text style={[styles.big, {fontSize: normalize(bigSize), color}, bigStyle]}>{whole}</Text>
          {decimals ? <Text style={[small, smallStyle]}>.{decimals}</Text> : null}
        </>
      )}
    </Text>
  )
}
TamoPrice.isText = true
TamoPrice.isPrice = true

const styles = StyleSheet.create({
  small: {fontFamily: 'HarmonyOS_Sans_Medium', fontWeight: '500'},
  big: {fontFamily: 'HarmonyOS_Sans_Medium', fontWeight: 'bold'},
  mask: {marginLeft: normalize(2)},
})
