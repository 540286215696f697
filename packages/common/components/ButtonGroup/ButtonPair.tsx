/*
 * Draws up to two buttons side by side, reset before OK, and rounds the outer ends of the row. The
 * buttons themselves are square; each sits in a half that clips it to the round ends. The caller's
 * styles come last in their lists and win over the defaults, and both handlers are called without
 * the press event.
 */
import {colors} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Button} from '../Button'

export type ButtonPairProps = {
  resetText?: string
  okText?: string
  onReset?: () => void
  onOk?: () => void
  /** On the reset button. */
  redDot?: boolean
  /** A thin gap between the two. */
  isSplit?: boolean
  containerStyle?: StyleProp<ViewStyle>
  resetContainerStyle?: StyleProp<ViewStyle>
  resetButtonStyle?: StyleProp<ViewStyle>
  resetTitleStyle?: StyleProp<TextStyle>
  okContainerStyle?: StyleProp<ViewStyle>
  okButtonStyle?: StyleProp<ViewStyle>
  okTitleStyle?: StyleProp<TextStyle>
}

/** The outer ends are round, so a button that stands alone has two. */
export function ButtonPair({
  hasReset,
  hasOk,
  resetText = '重置',
  okText = '确定',
  ...props
}: ButtonPairProps & {hasReset: boolean; hasOk: boolean}) {
  // Beside the other button only its left end is round. Alone, with `hasOk` false, it gets both
  // round ends and, through `flex: 1`, the whole width.
  const resetEnds = [styles.leftEnd, !hasOk && styles.rightEnd]
  // The mirror image: the left end is rounded only when no reset button stands before it.
  const okEnds = [styles.rightEnd, !hasReset && styles.leftEnd]
  return (
    <View style={[styles.pair, props.isSplit && styles.split, props.containerStyle]}>
      {hasReset ? (
        <View style={[styles.half, resetEnds, props.resetContainerStyle]}>
          <Button
            title={resetText}
            radius={0}
            buttonStyle={[styles.button, styles.reset, props.resetButtonStyle]}
            titleStyle={[styles.resetTitle, props.resetTitleStyle]}
            onPress={() => props.onReset?.()}
          />
          {props.redDot ? <View testID="red-dot" style={styles.dot} /> : null}
        </View>
      ) : null}
      {hasOk ? (
        <View style={[styles.half, okEnds, props.okContainerStyle]}>
          <Button
            title={okText}
            radius={0}
            buttonStyle={[styles.button, props.okButtonStyle]}
            titleStyle={props.okTitleStyle}
            onPress={once(() => props.onOk?.())}
          />
        </View>
      ) : null}
    </View>
  )
}

/**
 * The ends' radius of 20 is half the button's height of 40, which makes them half circles, so the
 * two change together. `pointerEvents: 'none'` lets a press on the dot reach the button under it.
 */
const styles = StyleSheet.create({
  pair: {flexDirection: 'row', marginTop: 10},
  split: {gap: 1},
  half: {flex: 1, overflow: 'hidden'},
  leftEnd: {borderTopLeftRadius: 20, borderBottomLeftRadius: 20},
  rightEnd: {borderTopRightRadius: 20, borderBottomRightRadius: 20},
  button: {height: 40},
  reset: {backgroundColor: colors.btnGrey},
  resetTitle: {color: colors.black},
  dot: {
    position: 'absolute',
    top: 8,
    right: 16,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.danger,
    pointerEvents: 'none',
  },
})
