/*
 * Draws a state as one row of up to three lines of text, with an optional button for another try.
 * `PageBody` uses it for failures as well as for loading and empty parts.
 */
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, Text, View} from 'react-native'
import {TamoButton} from '../button'

/**
 * `failed` sets only the role and the colours. The button depends on `onRetry` alone, so a failure
 * without a handler is shown without one.
 */
type StateLineProps = {text: string; failed?: boolean; onRetry?: () => unknown}

export function StateLine({text, failed, onRetry}: StateLineProps) {
  return (
    <View accessibilityRole={failed ? 'alert' : undefined} style={[styles.line, failed && styles.failed]}>
      <Text numberOfLines={3} style={[styles.text, failed && styles.failedText]}>
        {text}
      </Text>
      {onRetry ? (
        <TamoButton size="s" square type="ghost" onPress={() => onRetry()}>
          重试
        </TamoButton>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_3,
    paddingHorizontal: TOKEN.space_3,
    paddingVertical: TOKEN.space_2,
    backgroundColor: colors.white,
  },
  failed: {backgroundColor: TOKEN.yellow_1},
  text: {flex: 1, color: TOKEN.grey_45, fontSize: TOKEN.font_size_4},
  failedText: {color: TOKEN.grey_7},
})
