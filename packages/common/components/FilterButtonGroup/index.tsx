/*
 * Draws a reset and a confirm button of equal width side by side and hands their presses to the
 * caller; it keeps no state of its own.
 */
import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {XText} from '../XText'

type FilterButtonGroupProps = {onReset: () => void; onConfirm: () => void}

/** The flat pair at the foot of a filter. */
export function FilterButtonGroup({onReset, onConfirm}: FilterButtonGroupProps) {
  // The callbacks are wrapped so that they don't receive the press event. Only confirm goes
  // through `once`, and each render makes a new wrapper.
  return (
    <View style={cs.row}>
      <TouchableOpacity accessibilityRole="button" style={styles.half} onPress={() => onReset()}>
        <XText red>重置</XText>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.half} onPress={once(() => onConfirm())}>
        <XText blue>确定</XText>
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  half: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: '#F4F4F4',
    backgroundColor: colors.white,
  },
})
