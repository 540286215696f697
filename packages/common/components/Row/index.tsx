/*
 * Lays children side by side in a PressBox and lets them wrap; the caller's `style` comes last and
 * can override both.
 */
import {StyleSheet} from 'react-native'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'

type RowProps = Pick<PressBoxProps, 'style' | 'onPress' | 'children'>

export function Row({style, onPress, children}: RowProps) {
  return (
    <PressBox style={[styles.row, style]} onPress={onPress}>
      {children}
    </PressBox>
  )
}
Row.displayName = 'Row'

const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap'}})
