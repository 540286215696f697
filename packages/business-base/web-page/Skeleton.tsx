/*
 * Covers its parent with thirty grey bars of uneven width on white.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet, View} from 'react-native'

const widths = [
  100, 100, 70, 100, 100, 20, 100, 100, 70, 100, 100, 70, 100, 100, 70, 100, 70, 100, 70, 100, 70, 70, 100, 70, 70, 100,
]
/**
 * The list gives widths for places 0 to 25; the last four rows fall back to 100%.
 */
const rows = Array.from({length: 30}, (_, place) => ({place, width: `${widths[place] ?? 100}%` as const}))

/** Lines without words, over a page that loads. */
export const Skeleton = () => (
  <View style={styles.cover} accessible accessibilityRole="progressbar" accessibilityLabel="加载中">
    {rows.map(({place, width}) => (
      <View key={place} style={[styles.row, {width}]} />
    ))}
  </View>
)

/**
 * Rows, gaps and padding add up to a height of 860; what a shorter parent can't show is cut off.
 */
const styles = StyleSheet.create({
  cover: {position: 'absolute', inset: 0, gap: 12, padding: 16, overflow: 'hidden', backgroundColor: colors.white},
  row: {height: 16, borderRadius: 4, backgroundColor: colors.btnGrey},
})
