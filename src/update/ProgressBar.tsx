/*
 * Draws a labelled bar whose gradient fill is as wide as the given percentage of its track, with a
 * round badge for a rank in front if one is given. It keeps no state: one number feeds the printed
 * percentage, the value for screen readers and the width, so a caller moves the bar by rendering
 * it again.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {Gradient} from '@tamo/theme/gradient'
import {StyleSheet, Text, View} from 'react-native'

type ProgressBarProps = {
  label?: string
  /** 0 to 100. */
  progress?: number
  /** Gradient of the bar, from left to right. */
  colors?: readonly string[]
  /** Place in a ranking, counted from 0. */
  rankNum?: number
  /**
   * Hides just the printed number; the bar and its accessibility value stay.
   */
  needPercent?: boolean
}

const orange = ['#FFE2C2', '#FF9C40']

/**
 * The progress is used as it comes, neither rounded nor limited: 42.5 prints "42.5%".
 */
export function ProgressBar({
  label,
  progress = 0,
  colors: stops = orange,
  rankNum,
  needPercent = true,
}: ProgressBarProps) {
  // The rank is compared with undefined because 0 is a real place, which shows as 1.
  return (
    <View style={styles.row}>
      {rankNum === undefined ? null : (
        <View style={styles.badge}>
          <Text style={styles.rank}>{rankNum + 1}</Text>
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.texts}>
          <Text style={styles.text}>{label}</Text>
          {needPercent ? <Text style={styles.text}>{progress}%</Text> : null}
        </View>
        <View
          style={styles.track}
          accessibilityRole="progressbar"
          accessibilityValue={{min: 0, max: 100, now: progress}}
        >
          <Gradient
            colors={stops}
            start={{x: 0, y: 0}}
            end={{x: 1, y: 0}}
            style={[styles.bar, {width: `${progress}%`}]}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * The track hides its overflow, which keeps the fill within the rounded ends.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  badge: {
    width: 20,
    height: 20,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.orange,
  },
  rank: {color: colors.white, fontSize: fonts.size12},
  column: {flex: 1},
  texts: {flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6},
  text: {color: colors.blackGray, fontSize: fonts.size12},
  track: {height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.greyBg},
  bar: {height: 8, borderRadius: 4},
})
