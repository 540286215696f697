/*
 * Draws a faint gradient 16 wide just outside the right edge of its parent, darkest beside that
 * edge and gone after four fifths of the strip, without taking touches.
 */
import {useGradientId} from '@tamo/theme/gradient'
import {StyleSheet, View} from 'react-native'
import {Defs, LinearGradient, Rect, Stop, Svg} from 'react-native-svg'

/** Falls from the right edge of a cell on its neighbour. */
export function ShadowStrip() {
  const id = useGradientId()
  return (
    <View pointerEvents="none" style={styles.strip}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={0.8} y1={0} x2={0} y2={0}>
            <Stop offset={0} stopColor="#000" stopOpacity={0} />
            <Stop offset={1} stopColor="#000" stopOpacity={0.4} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" opacity={0.4} fill={`url(#${id})`} />
      </Svg>
    </View>
  )
}

/**
 * The opacities multiply: at its darkest the shadow is 0.4 × 0.4 × 0.3, about 0.05.
 */
const styles = StyleSheet.create({
  strip: {position: 'absolute', top: 0, right: -16, bottom: 0, width: 16, opacity: 0.3},
})
