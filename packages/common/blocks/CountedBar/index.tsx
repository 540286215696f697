/*
 * Draws the foot of a tick list and leaves all decisions to its owner. It keeps no state: `all`
 * sets the tick, and a tap calls `onAll` without a value, so the owner must work out whether to
 * tick or to clear.
 */
import {commonStyles} from '@tamo/common/styles'
import {CheckPress} from '@tamo/theme/check-press'
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {CheckMark} from '../../components/CheckBox'
import {XButton} from '../../components/XButton'

type CountedBarProps = {
  all: boolean
  onAll: () => void
  /**
   * The finished text, not a number; it wraps to two lines at most.
   */
  count: string
  onConfirm: () => void
  /**
   * Applied after the bar's own button style, so it can replace the width or the colour.
   */
  confirmStyle?: ViewStyle
}

/** The foot of a list whose rows are ticked: all of them, how many, done. */
export const CountedBar = ({all, onAll, count, onConfirm, confirmStyle}: CountedBarProps) => (
  <View style={styles.bar}>
    <CheckPress checked={all} style={styles.all} onPress={onAll}>
      <CheckMark checked={all} />
      <Text style={styles.text}>全选</Text>
    </CheckPress>
    <Text numberOfLines={2} style={[styles.text, styles.count]}>
      {count}
    </Text>
    <XButton title="确定" buttonStyle={[styles.confirm, confirmStyle]} onPress={onConfirm} />
  </View>
)

/**
 * The outer two parts have fixed widths, 100 and 90, and the count takes what is left between
 * them.
 */
const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 15,
    borderTopWidth: 1,
    borderColor: '#F0F0F0',
    backgroundColor: colors.white,
  },
  all: {width: 100, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15},
  text: {color: colors.font333, fontSize: fonts.size14},
  count: {flex: 1, textAlign: 'center'},
  confirm: {...commonStyles.buttonStyle, width: 90, backgroundColor: colors.primary},
})
