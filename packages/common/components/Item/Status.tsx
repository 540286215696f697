/*
 * Draws a small label of at most one line, with an optional icon before it, in two shapes that
 * differ only in which corners are rounded. Both exported components hand their props to one
 * shared chip and add the corners. The chip looks its colours up by name and lays them over the
 * base style; the caller's styles come last, so they win.
 */
import {coverWords} from '@tamo/tamo/text'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'
import {ProText} from '../ProText'
import {colorsOf} from './statusColors'

export type StatusProps = {
  value?: ReactNode
  /** A name of `statusColors`. */
  type?: string
  viewStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onPress?: PressBoxProps['onPress']
  icon?: ReactNode
}

function Chip({value, type = 'red', viewStyle, textStyle, onPress, icon, corners}: StatusProps & {corners: ViewStyle}) {
  // Undefined for a name outside the palette: the chip then keeps the red background of its base
  // style, and only `textStyle` can colour the text from here.
  const colors = colorsOf(type)
  const text = [styles.text, colors && {color: colors.text}, textStyle]
  return (
    <PressBox onPress={onPress} style={[styles.chip, corners, colors && {backgroundColor: colors.chip}, viewStyle]}>
      {icon ? <View style={styles.icon}>{coverWords(icon, <ProText style={text} />)}</View> : null}
      <ProText numberOfLines={1} style={text}>
        {value}
      </ProText>
    </PressBox>
  )
}

/** Sits in the upper right corner of a card. */
export function Status(props: StatusProps) {
  return <Chip {...props} corners={styles.corner} />
}
Status.displayName = 'Status'

export function ConfirmState(props: StatusProps) {
  return <Chip {...props} corners={styles.box} />
}
ConfirmState.displayName = 'ConfirmState'

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: 'rgba(245, 63, 63, 1)',
  },
  corner: {borderTopRightRadius: 10, borderBottomLeftRadius: 10},
  box: {borderRadius: 2},
  icon: {marginRight: 2},
  text: {flexShrink: 1, fontSize: 12},
})
