/*
 * Draws the button that asks for a code, with label and colour following a countdown that the
 * parent owns.
 */
import type {useCountdown} from '@tamo/core/hooks'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, Text, TouchableOpacity} from 'react-native'

type CodeButtonProps = {countdown: ReturnType<typeof useCountdown>; color: string; onPress: () => void}

/**
 * A locked countdown greys the label but does not disable the button, so onPress still hears taps
 * made during the wait.
 */
export const CodeButton = ({countdown, color, onPress}: CodeButtonProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Text style={[styles.label, {color: countdown.locked ? colors.textGrey : color}]}>{countdown.label}</Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  button: {alignSelf: 'stretch', justifyContent: 'center', paddingLeft: TOKEN.space_2},
  label: {fontSize: TOKEN.font_size_4},
})
