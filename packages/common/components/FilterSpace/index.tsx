/*
 * Draws a bar of two pressable halves, each a label with a down arrow. It holds no state: the
 * caller supplies the texts and opens the choices from the press handlers.
 */
import {IconNewArrowDown} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, Text, TouchableOpacity} from 'react-native'
import {Item} from '../Item'

type FilterSpaceProps = {leftText?: string; rightText?: string; onLeftPress?: () => void; onRightPress?: () => void}

/** A bar with two labels, each of which opens a choice. */
export function FilterSpace({leftText, rightText, onLeftPress, onRightPress}: FilterSpaceProps) {
  return (
    <Item containerStyle={styles.bar}>
      <Half text={leftText} onPress={onLeftPress} />
      <Half text={rightText} onPress={onRightPress} />
    </Item>
  )
}

/**
 * The wrapper drops the press event and allows for a missing handler.
 */
const Half = ({text, onPress}: {text?: string; onPress?: () => void}) => (
  <TouchableOpacity accessibilityRole="button" style={styles.half} onPress={() => onPress?.()}>
    <Text numberOfLines={1} style={[cs.fz14, cs.black, styles.text]}>
      {text}
    </Text>
    <IconNewArrowDown size={12} color={colors.textGrey} style={styles.arrow} />
  </TouchableOpacity>
)

/**
 * An equal flex gives both halves the same width whatever their texts. A long text shrinks to one
 * cut line, and the arrow keeps its size.
 */
const styles = StyleSheet.create({
  bar: {height: 42, flexDirection: 'row', padding: 0},
  half: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 8},
  text: {flexShrink: 1},
  arrow: {flexShrink: 0},
})
