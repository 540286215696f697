import {useEffect, useState} from 'react'
import {Animated, type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'

type AnimatedNumberProps = {
  /** Digits, and commas between them. */
  text: string
  style: StyleProp<TextStyle>
}

const duration = 500
const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]

/** Each digit rolls to its new value; one that wasn't there before starts from 0. */
export function AnimatedNumber({text, style}: AnimatedNumberProps) {
  return (
    <View accessible accessibilityLabel={text} style={styles.number}>
      {[...text].map((sign, place) =>
        // Counted from the right, so that the ones stay the ones when the number grows.
        sign === ',' ? (
          <Text key={text.length - place} style={style}>
            {sign}
          </Text>
        ) : (
          <Digit key={text.length - place} digit={Number(sign)} style={style} />
        ),
      )}
    </View>
  )
}

/** At rest it is a plain text: the band of ten is there only while it rolls. */
function Digit({digit, style}: {digit: number; style: StyleProp<TextStyle>}) {
  const [position] = useState(() => new Animated.Value(0))
  const [height, setHeight] = useState(0)
  const [resting, setResting] = useState<number | undefined>(0)
  const rolling = resting !== digit

  useEffect(() => {
    if (!rolling) return
    // Sent back half-way, it has to roll back as well.
    setResting(undefined)
    const roll = Animated.timing(position, {toValue: digit, duration, useNativeDriver: true})
    roll.start(({finished}) => finished && setResting(digit))
    return () => roll.stop()
  }, [digit, rolling, position])

  return (
    <View style={styles.window} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
      <Text style={[style, rolling && styles.hidden]}>{digit}</Text>
      {rolling ? (
        <Animated.View
          aria-hidden
          style={[styles.band, {transform: [{translateY: Animated.multiply(position, -height)}]}]}
        >
          {digits.map(each => (
            <View key={each} style={styles.cell}>
              <Text style={style}>{each}</Text>
            </View>
          ))}
        </Animated.View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  number: {maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap'},
  window: {overflow: 'hidden'},
  hidden: {opacity: 0},
  band: {position: 'absolute', top: 0, right: 0, left: 0, height: '1000%'},
  cell: {flex: 1, alignItems: 'center'},
})
