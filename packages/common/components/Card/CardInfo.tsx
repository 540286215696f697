/*
 * Draws one line of a `Card`: `InfoLine` does the layout, with `cardLook` and an arrow that runs
 * the line's own `action`.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {commonStyles} from '../../styles'
import {CardArrow} from './CardArrow'
import {InfoLine, type InfoLineProps} from './InfoLine'

export function CardInfo(line: InfoLineProps) {
  const arrow = <CardArrow color={colors.first} onPress={line.action} style={styles.arrow} />
  return <InfoLine {...line} look={{...cardLook, arrow}} />
}

const styles = StyleSheet.create({
  time: {fontSize: fonts.size12, color: colors.font999},
  arrow: {marginRight: 20},
})

/**
 * Has to stand after `styles`, which it reads while the module loads.
 */
export const cardLook = {text: commonStyles.hometext, time: styles.time}
