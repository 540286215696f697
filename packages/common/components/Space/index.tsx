/*
 * Lays a PressBox's children in a wrapping row, spread apart; the caller's style comes last and
 * wins.
 */
import {StyleSheet} from 'react-native'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'

export function Space({style, ...box}: PressBoxProps) {
  return <PressBox {...box} style={[styles.space, style]} />
}
Space.displayName = 'Space'

const styles = StyleSheet.create({space: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'}})
