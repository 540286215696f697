/*
 * Chooses the look of one `CardNew` line and leaves the drawing to `InfoLine`. Lines without an
 * `action` take the new look; pressable ones borrow parts of `cardLook`.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {cs} from '../../styles'
import {CardArrow} from '../Card/CardArrow'
import {cardLook} from '../Card/CardInfo'
import {InfoLine, type InfoLineProps, isPair} from '../Card/InfoLine'

export function CardInfo(line: InfoLineProps) {
  const {label, time, action, IconArrowRightAction} = line
  if (!action) {
    // Only a single label with a time goes without the margin. `infoStyle` is dropped for these
    // lines, so a second column looks like the first.
    const spaced = isPair(label) || !time
    return <InfoLine {...line} infoStyle={undefined} look={{...newLook, line: spaced && cs.mb4}} />
  }
  // Pressable pairs and times look as on `Card`.
  if (isPair(label)) return <InfoLine {...line} look={cardLook} />
  const arrow = IconArrowRightAction ? <CardArrow color={colors.primary_reduce2} onPress={action} /> : null
  return <InfoLine {...line} look={{...(time ? cardLook : newLook), line: cs.mb4, arrow}} />
}

const styles = StyleSheet.create({
  text: {fontSize: 13, fontWeight: '400', color: colors.primary_reduce2},
  time: {fontSize: 13, color: colors.second},
})

const newLook = {text: styles.text, time: styles.time, timeLabel: styles.text}
