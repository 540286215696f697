/*
 * Draws a centred caption between two horizontal lines.
 */
import {type ColorValue, StyleSheet, Text, View} from 'react-native'

type TextWithLinesProps = {text?: string | null; lineColor?: ColorValue}

export function TextWithLines({text, lineColor = 'rgba(187, 193, 200, 0.5)'}: TextWithLinesProps) {
  // One element serves both sides. Its `flex: 1` shares the width left by the text equally, and a
  // long text shrinks and wraps.
  const line = <View style={[styles.line, {backgroundColor: lineColor}]} />
  return (
    <View style={styles.row}>
      {line}
      <Text style={styles.text}>{text}</Text>
      {line}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginHorizontal: 10, marginVertical: 14},
  line: {flex: 1, height: 1},
  text: {flexShrink: 1, marginHorizontal: 10, color: 'rgba(187, 193, 200, 0.8)', fontSize: 12, textAlign: 'center'},
})
