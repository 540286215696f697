/*
 * Draws a text button from the label and lock state of a countdown, and words the message that a
 * code was sent.
 */
import type {useCountdown} from '@tamo/core/hooks'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native'

type CodeButtonProps = Pick<ReturnType<typeof useCountdown>, 'label' | 'locked'> & {
  style?: StyleProp<TextStyle>
  onPress: () => void
}

/**
 * Shows the last four digits only: 13911110001 gives 0001.
 */
export const codeSentText = (phone: string) => `验证码已发送到尾号为${phone.slice(-4)}的手机上`

/**
 * "locked" only changes the label's colour; a press reaches onPress in either state.
 */
export const CodeButton = ({label, locked, style, onPress}: CodeButtonProps) => (
  <Pressable accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Text style={[styles.label, locked && styles.waiting, style]}>{label}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {height: 44, justifyContent: 'center', paddingLeft: TOKEN.space_2},
  label: {color: TOKEN.primary_10, fontSize: TOKEN.font_size_5, fontVariant: ['tabular-nums']},
  waiting: {color: TOKEN.grey_45},
})
