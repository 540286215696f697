import {StyleSheet, View} from 'react-native'

export const frame = {gap: 12, padding: 12, borderRadius: 8, backgroundColor: '#fff'}

/** Grey lines that keep the room of what is on its way. */
export const Waiting = ({height}: {height: number}) => (
  <View accessibilityRole="progressbar" accessibilityLabel="加载中" style={[styles.lines, {height}]}>
    {Array.from({length: Math.round(height / 32)}, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines are all alike
      <View key={at} style={[styles.line, at % 3 === 2 && styles.short]} />
    ))}
  </View>
)

export const WaitingCard = () => (
  <View style={frame}>
    <Waiting height={156} />
  </View>
)

const styles = StyleSheet.create({
  lines: {justifyContent: 'space-around'},
  line: {height: 16, borderRadius: 4, backgroundColor: '#F2F3F5'},
  short: {width: '70%'},
})
