/*
 * Draws a box in the place of options: a spinner during a first load, otherwise the failure or the
 * empty text, and nothing when there is neither. A failure also makes the box an alert and adds a
 * button that calls `again`.
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {TamoButton} from '../button'
import {TamoText} from '../text'
import {useLocale} from '../theme'

export type OptionsLoad = {options: unknown[]; loading: boolean; failed?: string; again?: () => unknown}

/** Tells why options are missing. `emptyText` is said only when none are on their way and nothing has failed. */
export function OptionsState({options, loading, failed, again, emptyText}: OptionsLoad & {emptyText?: string}) {
  const {Theme} = useLocale({})
  // Loading over options that are already there does not count: with none it is true, with three
  // it is false.
  const waiting = loading && !options.length
  // A failure comes before the empty text, so a failed load is not passed off as an empty result.
  const text = failed ?? emptyText
  if (!waiting && !text) return null
  return (
    <View role={failed ? 'alert' : undefined} style={styles.box}>
      {waiting ? (
        <ActivityIndicator accessibilityLabel="加载中" color={Theme.primary6} />
      ) : (
        <TamoText grey_45 numberOfLines={3} style={styles.text}>
          {text}
        </TamoText>
      )}
      {failed ? (
        <TamoButton size="s" square type="ghost" onPress={() => again?.()}>
          重试
        </TamoButton>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    minHeight: normalize(88),
    alignItems: 'center',
    justifyContent: 'center',
    gap: TOKEN.space_2,
    padding: TOKEN.space_3,
  },
  text: {textAlign: 'center'},
})
