/*
 * Draws a white bar with "全选" at its left end, "重置" and "确定" at its right, and the safe area
 * below. It holds no state: the screen passes in what is ticked, how many and whether it is busy,
 * and learns of presses through the callbacks.
 */
import {CheckPress} from '@tamo/theme/check-press'
import {colors, fonts} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'
import {Button} from '../../components/Button'
import {CheckMark} from '../../components/CheckBox'
import {SafeBottom} from '../../components/SafeBottom'

type SelectionBarProps = {
  /**
   * Shown only together with `onAll`; the bar doesn't work it out from `count`.
   */
  all?: boolean
  /** Without it there is no "全选". */
  onAll?: () => void
  allStyle?: StyleProp<TextStyle>
  /** Without it there is no "重置". */
  onReset?: () => void
  /** Stands on "确定". */
  count?: number
  /** The selection is about to change: it can't be confirmed yet. */
  busy?: boolean
  /**
   * Like the other two callbacks it is called without arguments, so the press event can't slip
   * into an optional parameter of the screen's function.
   */
  onConfirm: () => void
}

/** The foot of a screen on which several records are picked. */
export function SelectionBar({all = false, onAll, allStyle, onReset, count, busy, onConfirm}: SelectionBarProps) {
  // A count of 0 is still a count: it gives "确定(0)" on the wide button, 155 by 42. Only undefined
  // gives the plain "确定", 76 by 36. A test for truthiness would make the button jump in size when
  // the last record is unticked.
  const counted = count !== undefined
  return (
    <>
      <View style={styles.bar}>
        {onAll ? (
          <CheckPress checked={all} style={styles.all} onPress={() => onAll()}>
            <CheckMark checked={all} />
            <Text style={[styles.text, allStyle]}>全选</Text>
          </CheckPress>
        ) : null}
        {onReset ? (
          <Button
            title="重置"
            radius={6}
            titleStyle={styles.text}
            buttonStyle={[styles.button, styles.reset]}
            onPress={() => onReset()}
          />
        ) : null}
        <Button
          title={counted ? `确定(${count})` : '确定'}
          radius={6}
          disabled={busy}
          titleStyle={styles.confirm}
          containerStyle={styles.yielding}
          buttonStyle={[styles.button, counted && styles.wide]}
          onPress={() => onConfirm()}
        />
      </View>
      <SafeBottom />
    </>
  )
}

/**
 * The automatic right margin of "全选" takes up the free space and so pushes the buttons to the
 * right. On a narrow screen the container of "确定" shrinks, and the button's `maxWidth` makes it
 * follow.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingRight: 12,
    backgroundColor: colors.white,
  },
  all: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginRight: 'auto',
    paddingLeft: 20,
  },
  text: {color: colors.black, fontSize: fonts.size14},
  button: {width: 76, maxWidth: '100%', height: 36, paddingVertical: 0},
  reset: {backgroundColor: colors.btnGrey},
  confirm: {fontSize: fonts.size14},
  wide: {width: 155, height: 42},
  yielding: {flexShrink: 1},
})
