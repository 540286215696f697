/*
 * Lays its children side by side in a press box, with an optional grey ground and a thin line
 * below. `onPress` goes to the press box unchanged, and is undefined for a row that has none.
 */
import {type BoxStyleProps, boxStyle} from '@tamo/common/styles/boxStyle'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'

/** Style entries can be given as properties of their own. */
type XTableRowProps = BoxStyleProps & {
  hasBg?: boolean
  hasBorderBottom?: boolean
  onPress?: PressBoxProps['onPress']
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Later styles win: the two switches over the base row, then the style entries given as
 * properties, then `style`.
 */
export function XTableRow({hasBg, hasBorderBottom, onPress, style, children, ...placement}: XTableRowProps) {
  return (
    <PressBox
      onPress={onPress}
      style={[styles.row, hasBg && styles.grey, hasBorderBottom && styles.rule, boxStyle(placement), style]}
    >
      {children}
    </PressBox>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  grey: {backgroundColor: colors.bgf7},
  rule: {borderBottomWidth: 0.5, borderBottomColor: colors.bgf0},
})
